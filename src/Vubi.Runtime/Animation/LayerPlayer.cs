/*
 * Keeps the state of one animator layer, its time and its waiting triggers, and writes the
 * resulting pose to the figure's parts. Fire only queues a trigger; Advance uses the queue, lets
 * time pass, follows the ways that open at a motion's end, and poses last. Enter is the one way
 * into a state after construction: it notes where each joint is now, so that Pose can blend from
 * there. Restart must come before the first Advance, because the constructor sets the state
 * without binding the joints to its motion.
 */
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;
using static Vubi.Runtime.Animation.Motion;

namespace Vubi.Runtime.Animation;

/// <summary>Plays one layer on one figure.</summary>
sealed class LayerPlayer
{
    /// <summary>One movable measure of one part: it blends from where it was to where the state wants it.</summary>
    sealed class Joint(SceneObject part, Channel channel, string name)
    {
        public readonly SceneObject Part = part;
        public readonly Channel Channel = channel;
        public readonly string Name = name;
        /// <summary>
        /// Taken when the player is built, so the figure must stand at rest by then; places, turns
        /// and sizes are reckoned from it.
        /// </summary>
        public readonly float Rest = Read(part, channel);
        public Func<float, float>? Value;
        public float From;

        /// <summary>
        /// Rests on the order of Channel, where Opacity and Shown come after ScaleY. Those two are
        /// written without a blend, and stay as they are when a motion doesn't name them.
        /// </summary>
        public bool IsPose => Channel <= Channel.ScaleY;
    }

    readonly Animator animator;
    readonly AnimatorLayer layer;
    readonly List<Joint> joints = [];
    /// <summary>
    /// In the order of firing, each trigger at most once.
    /// </summary>
    readonly List<string> pending = [];
    float blend, blendLength;

    public LayerPlayer(Animator animator, AnimatorLayer layer)
    {
        (this.animator, this.layer) = (animator, layer);
        // Joints are gathered from all states, not just the first, so that a state can bring back
        // to rest what another has moved.
        foreach (var motion in layer.States.Values)
            foreach (var track in motion.Tracks)
                if (!joints.Exists(j => j.Name == track.Part && j.Channel == track.Channel) && animator.Part(track.Part) is { } part)
                    joints.Add(new Joint(part, track.Channel, track.Part));
        (State, Motion) = (layer.First, layer.States[layer.First]);
    }

    public string State { get; private set; }
    public Motion Motion { get; private set; }

    /// <summary>Seconds since the state began, past its length where it loops or stays.</summary>
    public float Time { get; private set; }

    /// <summary>False if no state of the layer ever listens to it.</summary>
    public bool Fire(string trigger)
    {
        var known = layer.Knows(trigger);
        if (known && !pending.Contains(trigger))
            pending.Add(trigger);
        return known;
    }

    public void Clear(string trigger) => pending.Remove(trigger);

    public bool Has(string state) => layer.States.ContainsKey(state);

    public void Restart()
    {
        pending.Clear();
        Enter(layer.First, 0);
        Pose();
    }

    public void Enter(string state, float blendSeconds)
    {
        State = state;
        Motion = layer.States[state];
        Time = 0;
        (blend, blendLength) = (0, blendSeconds);
        foreach (var joint in joints)
        {
            // The present pose, not the old state's goal: a blend that is broken off halfway goes
            // on from there without a jump.
            joint.From = Read(joint.Part, joint.Channel);
            joint.Value = null;
            foreach (var track in Motion.Tracks)
                if (track.Part == joint.Name && track.Channel == joint.Channel)
                    joint.Value = track.Value;
        }
        // Calls the events at moment 0, which Pass leaves out because it counts only what lies
        // after its starting time.
        CallEvents(-1, 0);
    }

    public void Advance(float seconds)
    {
        // Triggers go before the time, so a state entered here gets the whole step.
        UseTriggers();
        Pass(seconds);
        while (!Motion.Loop && Time >= Motion.Length && layer.Find(State, null) is { } way)
        {
            // What is left of the step goes to the next state: a motion of 1 second at 1.25 hands
            // on 0.25. With nothing left, a further end waits for the next call.
            var over = Time - Motion.Length;
            Enter(way.To, way.Blend);
            Pass(over);
            UseTriggers();
            if (over <= 0)
                break;
        }
        Pose();
    }

    void Pass(float seconds)
    {
        var before = Time;
        Time += seconds;
        blend += seconds;
        CallEvents(before, Time);
    }

    /// <summary>Of the triggers that wait, the oldest that leads out of this state goes first; the others go on waiting.</summary>
    void UseTriggers()
    {
        for (var i = 0; i < pending.Count; i++)
            if (layer.Find(State, pending[i]) is { } way)
            {
                pending.RemoveAt(i);
                // A way back to the same state has used up its trigger by now, but neither time
                // nor pose begins again.
                if (way.To != State)
                    Enter(way.To, way.Blend);
                // Looks from the oldest again, since a trigger that was passed over may lead out
                // of the new state.
                i = -1;
            }
    }

    void CallEvents(float after, float until)
    {
        if (Motion.Events.Count == 0)
            return;
        // Held here, so that the loop keeps to this motion even if a bound operation enters
        // another state.
        var motion = Motion;
        foreach (var (at, name) in motion.Events)
        {
            // Counts the moments after the first time and up to the second. In a loop of 2 seconds
            // with an event at 0.5, a step from 2.3 to 4.6 gives 2 - 0 = 2 calls, for 2.5 and 4.5.
            // The bound of -1 keeps Enter's start at -1 from counting rounds before the state
            // began.
            var passes = motion.Loop && motion.Length > 0
                ? MathF.Floor((until - at) / motion.Length) - Math.Max(MathF.Floor((after - at) / motion.Length), -1)
                : after < at && at <= until ? 1 : 0;
            for (; passes > 0; passes--)
                animator.Raise(name);
        }
    }

    void Pose()
    {
        // A loop wraps round, any other motion stays at its end, and one without length is drawn
        // at 0.
        var time = Motion.Length <= 0 ? 0 : Motion.Loop ? Time % Motion.Length : Math.Min(Time, Motion.Length);
        var part = blendLength <= 0 ? 1 : Math.Min(1, blend / blendLength);
        foreach (var joint in joints)
        {
            if (!joint.IsPose)
            {
                if (joint.Value is not null)
                    Write(joint.Part, joint.Channel, joint.Value(time));
                continue;
            }
            // Sizes multiply and the rest adds: a resting scale of 2 with a value of 1.5 gives 3,
            // a resting X of 10 with 5 gives 15.
            var wanted = joint.Value is null ? joint.Rest
                : joint.Channel >= Channel.ScaleX ? joint.Rest * joint.Value(time)
                : joint.Rest + joint.Value(time);
            Write(joint.Part, joint.Channel, joint.From + (wanted - joint.From) * part);
        }
        // Tints and pictures change at once, without a blend, and the last one stays when the next
        // motion names none.
        foreach (var (name, color) in Motion.Tints)
            if (animator.Part(name)?.Find<Drawable>() is { } drawable)
                drawable.Color = color(time);
        foreach (var (name, picture) in Motion.Pictures)
            if (animator.Part(name)?.Find<Sprite>() is { } sprite && sprite.Picture?.Name != picture(time))
                sprite.Picture = animator.Game.Pictures[picture(time)];
    }

    static float Read(SceneObject o, Channel channel) => channel switch
    {
        Channel.X => o.LocalPosition.X,
        Channel.Y => o.LocalPosition.Y,
        Channel.Turn => o.LocalRotation,
        Channel.ScaleX => o.LocalScale.X,
        Channel.ScaleY => o.LocalScale.Y,
        Channel.Opacity => o.Opacity,
        _ => o.Find<Drawable>() is { Visible: true } ? 1 : 0,
    };

    static void Write(SceneObject o, Channel channel, float value)
    {
        switch (channel)
        {
            case Channel.X: o.LocalPosition = o.LocalPosition with { X = value }; break;
            case Channel.Y: o.LocalPosition = o.LocalPosition with { Y = value }; break;
            case Channel.Turn: o.LocalRotation = value; break;
            case Channel.ScaleX: o.LocalScale = o.LocalScale with { X = value }; break;
            case Channel.ScaleY: o.LocalScale = o.LocalScale with { Y = value }; break;
            case Channel.Opacity: o.Opacity = value; break;
            default:
                if (o.Find<Drawable>() is { } drawable)
                    drawable.Visible = value > 0;
                break;
        }
    }
}

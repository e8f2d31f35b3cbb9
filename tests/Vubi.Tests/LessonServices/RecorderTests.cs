/*
 * Plays whole speaking turns against a simulated microphone: BeginTalk starts a turn, the test
 * feeds speech or noise, and the recorder has to cut out a take and play it back. Begin puts the
 * animator, the sound source, the VoiceRepeater and the AudioRepeater on one object and keeps them
 * in fields, so it has to run before a test uses those. A turn is over when canRec turns false,
 * and the names gathered in icon tell which phases it went through. Lengths are checked with a
 * tolerance, because the game advances in frames.
 */
using Vubi.Course.LessonServices;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Sound;
using Vubi.Tests.Host;

namespace Vubi.Tests.LessonServices;

public class RecorderTests
{
    /// <summary>
    /// Gets a name each time the animator enters one of the told states, through the event at time
    /// 0 of its motion. A turn with a voice gives LISTEN, TALK, STOP; one without gives LISTEN,
    /// STOP.
    /// </summary>
    readonly List<string> icon = [];
    AudioRepeater rec = null!;
    VoiceRepeater ear = null!;
    SoundSource take = null!;

    TestGame Begin(Action<VoiceRepeater>? setup = null)
    {
        var game = new TestGame(scene => scene.Add("Recorder", o =>
        {
            var animator = o.Add<Animator>(a => a.Plan =
            [
                new AnimatorLayer().State(new Motion("", 1)).State(Told("LISTEN")).State(Told("TALK")).State(Told("STOP"))
                    .On("LISTEN", "LISTEN").On("TALK", "TALK").On("STOP", "STOP"),
            ]);
            foreach (var name in (string[])["LISTEN", "TALK", "STOP"])
                animator.Bind(name, () => icon.Add(name));
            take = o.Add<SoundSource>();
            ear = o.Add<VoiceRepeater>(setup);
            rec = o.Add(new AudioRepeater { iconAnimator = animator });
        }));
        return game;

        static Motion Told(string name) => new Motion(name, 1).Event(0, name);
    }

    [Fact]
    public void A_microphone_can_be_plugged_in_between_two_turns()
    {
        using var game = Begin();
        game.Game.Microphone.Devices = [];
        rec.BeginTalk();
        game.PlayUntil(() => !rec.canRec);
        // The device appears at the moment it is sought, so the second turn succeeds only by
        // looking again and not by keeping the empty list of the first.
        game.Game.Microphone.Sought += () => game.Game.Microphone.Devices = ["new"];
        rec.canRec = true;
        rec.BeginTalk();
        game.PlayUntil(() => game.Game.Microphone.Listening, 2);
    }

    [Fact]
    public void A_child_speaks_and_hears_itself()
    {
        using var game = Begin();
        rec.BeginTalk();
        game.Play(.9);
        Assert.False(game.Game.Microphone.Listening);
        game.Play(3);
        Assert.Equal(["LISTEN"], icon);
        game.Say(1.2);
        Assert.Equal(["LISTEN"], icon);
        game.PlayUntil(() => take.Playing, 1);
        // 1.2 seconds of speech and half a second of the quiet after it make 1.7.
        Assert.InRange(take.Length, 1.6f, 1.8f);
        Assert.Equal(.5f, take.Clip!.Data.Max(), .01f);
        // The turn lasts until the take has been played, so canRec is still true while it sounds.
        Assert.True(rec.canRec);
        game.PlayUntil(() => !rec.canRec, 2);
        Assert.Equal(["LISTEN", "TALK", "STOP"], icon);
        Assert.False(game.Game.Microphone.Listening);

        // The recorder leaves canRec false after a turn; whoever starts the next one sets it again
        // first.
        rec.canRec = true;
        rec.BeginTalk();
        game.Play(4);
        game.Say(.5);
        game.PlayUntil(() => !rec.canRec, 2);
    }

    /// <summary>
    /// The limit lies above .0079 and at or below .008, and it is the distance from zero that
    /// counts, so -.008 is loud too. Five such samples are too few, and 300 that are slightly too
    /// soft don't add up to a voice.
    /// </summary>
    [Theory]
    [InlineData(5, .008f, false)]
    [InlineData(6, .008f, true)]
    [InlineData(6, -.008f, true)]
    [InlineData(300, .0079f, false)]
    public void Six_loud_samples_are_a_voice(int count, float strength, bool heard)
    {
        using var game = Begin();
        var began = false;
        ear.startListenEvent += () => began = true;
        rec.BeginTalk();
        game.Play(4);
        // The soft sample at the end closes the loud run, so exactly count samples are loud.
        game.Say([.. Enumerable.Repeat(strength, count), .001f]);
        game.Play(.1);
        Assert.Equal(heard, began);
    }

    [Fact]
    public void A_take_begins_with_the_sixth_loud_sample_and_crosses_the_seam_of_the_ring_whole()
    {
        using var game = Begin();
        rec.BeginTalk();
        game.Play(4.5);
        // Each sample is a little higher than the one before, so a sample that is lost, doubled or
        // out of place at the seam shows up in the comparison.
        var spoken = Enumerable.Range(0, 2 * Microphone.Frequency).Select(i => .1f + i * 1e-6f).ToArray();
        game.Say(spoken);
        game.PlayUntil(() => take.Playing, 1);
        // The sixth loud sample has index 5, hence Skip(5). Take leaves out the quiet that follows
        // the speech.
        Assert.Equal(spoken.Skip(5), take.Clip!.Data.Take(spoken.Length - 5));
    }

    [Fact]
    public void What_is_softer_before_the_voice_belongs_to_the_take_where_the_scene_says_so()
    {
        using var game = Begin(e => e.leadIn = .1f);
        rec.BeginTalk();
        game.Play(4);
        // At .005 the first 2000 samples are too soft to start a take, so they can get into it
        // through leadIn alone. The counts below also show that the first five loud samples are
        // kept here.
        game.Say([.. Enumerable.Repeat(.005f, 2000), .. Enumerable.Repeat(.2f, 10000)]);
        game.PlayUntil(() => take.Playing, 1);
        Assert.Equal(2000, take.Clip!.Data.Count(s => s == .005f));
        Assert.Equal(10000, take.Clip!.Data.Count(s => s == .2f));
    }

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(90)]
    [InlineData(120)]
    public void A_child_may_stop_between_syllables_on_fast_and_slow_screens(int frameRate)
    {
        // The gaps of .9 seconds stay just under this limit of 1, so a frame time counted wrongly
        // would end the take between two syllables.
        using var game = Begin(e => e.maxTimeWithoutRecord = 1);
        game.Game.Time.TargetFrameRate = frameRate;
        rec.BeginTalk();
        game.Play(4);
        for (var syllable = 0; syllable < 3; syllable++)
        {
            game.Say(.3);
            game.Play(.9);
            Assert.False(take.Playing);
        }
        // The last .9 seconds of quiet have already passed, so about .1 is left until the limit.
        game.PlayUntil(() => take.Playing, .2);
        // of the quiet at its end, half a second
        Assert.Equal(3 * .3 + 2 * .9 + .5, take.Length, .1);
    }

    [Fact]
    public void What_is_said_while_the_game_is_paused_is_not_part_of_the_take()
    {
        using var game = Begin();
        rec.BeginTalk();
        game.Play(4);
        game.Say(.5);
        game.Game.Time.Scale = 0;
        game.Say(5);
        game.Play(5);
        Assert.False(take.Playing);
        game.Game.Time.Scale = 1;
        game.Say(.5);
        game.PlayUntil(() => take.Playing, 1);
        // Half a second before the pause, half a second after it and the quiet tail of .5 make
        // 1.5; the 10 seconds in between leave no trace.
        Assert.Equal(1.5, take.Length, .1);
    }

    /// <summary>All louder than the voice that is heard in a quiet room.</summary>
    public static TheoryData<string> Rooms => ["rain", "fan", "computer"];

    /// <summary>
    /// Returns a generator that gives one sample per call and keeps its state in the captured
    /// variables. The fixed seed makes every run hear the same noise.
    /// </summary>
    static Func<float> Noise(string room)
    {
        var (random, air, sample) = (new Random(1), 0f, 0);
        return () =>
        {
            var hiss = random.NextSingle() - .5f;
            // Moves a fiftieth of the way towards the new random value, which smooths the hiss
            // into the low rumble used for the fan.
            air += (hiss - air) * .02f;
            var seconds = (float)sample++ / Microphone.Frequency;
            return room switch
            {
                "rain" => .1f * hiss,
                "fan" => .8f * air * (1 + .2f * MathF.Sin(20 * seconds)),
                _ => .05f * MathF.Sin(MathF.Tau * 50 * seconds) + .02f * MathF.Sin(MathF.Tau * 150 * seconds),
            };
        };
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void In_a_loud_room_a_child_is_heard_to_the_end_and_no_longer(string room)
    {
        using var game = Begin(e => (e.mute, e.leadIn, e.maxTimeWithoutRecord) = (.02f, .25f, 2));
        game.Noise = Noise(room);
        rec.BeginTalk();
        // The room is heard alone for a while before the child speaks, which gives the recorder
        // time to learn its noise.
        game.Play(7);
        game.Say(1);
        game.Play(1.7);
        game.Say(1);
        game.PlayUntil(() => take.Playing, 2.1);
        // Lead-in, speech, the gap, speech and the quiet tail make 4.45 seconds. The gap of 1.7 is
        // shorter than the limit of 2, so it must not split the take, and the noise must not
        // lengthen it.
        Assert.Equal(.25 + 1 + 1.7 + 1 + .5, take.Length, .15);
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void A_loud_room_alone_is_not_played_back(string room)
    {
        using var game = Begin(e => e.mute = .02f);
        game.Noise = Noise(room);
        rec.BeginTalk();
        // The same span as for a quiet child: the turn is given up between 30 and 34 seconds after
        // it began, and TALK never comes.
        game.PlayUntil(() => !rec.canRec, 34);
        Assert.Equal(["LISTEN", "STOP"], icon);
    }

    [Fact]
    public void A_fan_that_is_switched_on_meanwhile_is_soon_known()
    {
        using var game = Begin(e => e.mute = .02f);
        rec.BeginTalk();
        game.Play(4);
        game.Say(1);
        // The fan starts right after the speech, before the take is closed, so at first it could
        // pass for the voice going on.
        game.Noise = Noise("fan");
        game.PlayUntil(() => take.Playing, 6);
    }

    /// <summary>Only when it stops can anybody tell it from a hum.</summary>
    [Fact]
    public void A_long_m_is_heard_whole_also_when_it_begins_before_the_microphone_listens()
    {
        using var game = Begin(e => (e.initialTimeToListen, e.mute, e.maxTimeWithoutRecord) = (.5f, .02f, 2));
        rec.BeginTalk();
        game.Play(.9);
        game.Say(3);
        game.PlayUntil(() => take.Playing, 2.1);
        // Of the 3 seconds about .1 is lost before the microphone listens; 2.9 and the quiet tail
        // of .5 make 3.4.
        Assert.Equal(2.9 + .5, take.Length, .15);
    }

    /// <summary>Nothing in it stands out from the rest, and where it begins there is no quiet near.</summary>
    [Fact]
    public void A_sound_that_is_drawn_out_from_the_first_instant_is_heard_whole()
    {
        using var game = Begin(e => (e.initialTimeToListen, e.mute, e.maxTimeWithoutRecord) = (.5f, .02f, 2));
        rec.BeginTalk();
        game.Play(1);
        game.Say(7);
        game.PlayUntil(() => take.Playing, 2.1);
        Assert.Equal(7 + .5, take.Length, .15);
    }

    [Fact]
    public void A_television_doesnt_go_on_for_the_child()
    {
        using var game = Begin(e => (e.mute, e.maxTimeWithoutRecord) = (.02f, 2));
        // Counts samples for the noise below. The integer division gives the number of the current
        // sixth of a second, and % 2 makes it 0 or 1, so silence and sound take turns.
        var sample = 0;
        // a syllable each third of a second, a quarter as loud as the child
        game.Noise = () => sample++ / (Microphone.Frequency / 6) % 2 * .125f * MathF.Sin(sample * .03f);
        rec.BeginTalk();
        game.Play(4);
        game.Say(2);
        game.PlayUntil(() => take.Playing, 5.5);
    }

    [Fact]
    public void Whoever_never_stops_talking_is_stopped()
    {
        using var game = Begin(e => e.maxTimeTalking = 8);
        rec.BeginTalk();
        game.Play(4);
        // The gaps of .1 are too short to end the take, so maxTimeTalking has to. The clock ends
        // the loop if that fails.
        while (!take.Playing && game.Game.Time.Now < 15)
        {
            game.Say(.3);
            game.Play(.1);
        }
        // 8 seconds of talking and the tail of .5 make 8.5.
        Assert.InRange(take.Length, 8.4f, 8.6f);
    }

    /// <summary>The child has time to read aloud, whether it is heard or not.</summary>
    [Theory]
    [InlineData("missing", 4)]
    [InlineData("unplugged", 4)]
    [InlineData("dead", 8)]
    public void Without_a_microphone_the_lesson_goes_on(string device, double after)
    {
        using var game = Begin();
        if (device == "missing")
            game.Game.Microphone.Devices = [];
        game.Deaf = device == "dead";
        rec.BeginTalk();
        game.Play(3.9);
        Assert.True(rec.canRec);
        if (device == "unplugged")
            game.Game.Microphone.Devices = [];
        game.PlayUntil(() => !rec.canRec);
        // A device that is missing, or gone by then, ends the turn at 4 seconds. One that is there
        // but gives no sound is found out later, at 8.
        Assert.Equal(after, game.Game.Time.Now, .1);
        Assert.Equal(["LISTEN", "STOP"], icon);
    }

    [Fact]
    public void A_quiet_child_is_waited_for_but_not_for_ever()
    {
        using var game = Begin();
        rec.BeginTalk();
        game.Play(30);
        game.Say(1);
        game.PlayUntil(() => !rec.canRec, 3);
        Assert.Equal(["LISTEN", "TALK", "STOP"], icon);

        rec.canRec = true;
        rec.BeginTalk();
        game.Play(30);
        Assert.True(rec.canRec);
        game.PlayUntil(() => !rec.canRec, 4);
        // The first three names belong to the first turn.
        Assert.Equal("LISTEN STOP", string.Join(' ', icon.Skip(3)));
    }
}

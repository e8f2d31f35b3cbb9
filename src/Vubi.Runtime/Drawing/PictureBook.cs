/*
 * Turns SVG files into lists of pictures and keeps them by file name, so that a file is parsed
 * once. A list starts with the whole picture, and its groups with an id follow in document order;
 * the lookup, the parts and the notes all rely on that first place. Content mistakes meet in one
 * method, which throws without a log. With a log, a plain picture is kept instead, and the same
 * mistake isn't reported at each lookup.
 */
using System.Globalization;
using System.Numerics;
using System.Xml;

namespace Vubi.Runtime.Drawing;

/// <summary>The pictures of the art folder by name. Each is read when it is first asked for.</summary>
/// <param name="log">Is told what is missing or damaged, and a plain shape shown in its place; without a log it is thrown.</param>
public sealed class PictureBook(string folder, Log? log = null)
{
    readonly Dictionary<string, List<Picture>> files = [];
    readonly Dictionary<string, Picture> standIns = [];

    /// <summary>A whole picture ("kit/tile") or a figure's part ("vubi/front#arm-left").</summary>
    public Picture this[string name]
    {
        get
        {
            var hash = name.IndexOf('#');
            var file = hash < 0 ? name : name[..hash];
            var pictures = Read(file);
            foreach (var picture in pictures)
                if (picture.Name == name)
                    return picture;
            // Only a name with a '#' gets here, since the first picture of a list bears the file's
            // own name.
            if (!standIns.TryGetValue(name, out var plain))
            {
                // of a file that can't be read nothing more is said
                if (!pictures[0].IsPlain)
                    Miss(new ContentException($"{file}.svg has no part \"{name[(hash + 1)..]}\""));
                standIns.Add(name, plain = Picture.Plain(name));
            }
            return plain;
        }
    }

    void Miss(ContentException e)
    {
        if (log is null)
            throw e;
        log.Error(e.Message);
    }

    /// <summary>The parts of a figure, back to front.</summary>
    public IEnumerable<Picture> Parts(string file) => Read(file).Skip(1);

    /// <summary>An attribute that the drawing gives about itself, such as the stations of a map.</summary>
    public string? Note(string file, string attribute)
    {
        // A plain first picture means that the file couldn't be read, which was reported then.
        // Otherwise the file is opened again, as the list keeps no other attributes.
        if (Read(file)[0].IsPlain)
            return null;
        using var reader = XmlReader.Create(PathOf(file), Settings);
        reader.MoveToContent();
        return reader.GetAttribute(attribute);
    }

    /// <summary>
    /// A DOCTYPE is skipped, where the reader's default would throw, and nothing external is
    /// fetched.
    /// </summary>
    static readonly XmlReaderSettings Settings = new() { DtdProcessing = DtdProcessing.Ignore, XmlResolver = null };

    string PathOf(string file)
    {
        var path = Path.Combine(folder, file + ".svg");
        return File.Exists(path) ? path : throw new ContentException($"There is no picture {file}.svg");
    }

    List<Picture> Read(string file)
    {
        if (!files.TryGetValue(file, out var pictures))
            try
            {
                files.Add(file, pictures = ReadFile(file));
            }
            catch (ContentException e)
            {
                // Without a log this throws before anything is kept, so the next request tries the
                // file again.
                Miss(e);
                files.Add(file, pictures = [Picture.Plain(file)]);
            }
        return pictures;
    }

    List<Picture> ReadFile(string file)
    {
        var path = PathOf(file);
        // Shared by all pictures of the file: the text is read at the first request for an SVG,
        // and once.
        var text = new Lazy<string>(() => File.ReadAllText(path));
        string Svg() => text.Value;
        var pictures = new List<Picture>();
        try
        {
            using var reader = XmlReader.Create(path, Settings);
            reader.MoveToContent();
            var box = Numbers(reader.GetAttribute("viewBox") ?? throw new ContentException($"{file}.svg has no viewBox"));
            var size = new Vector2(box[2], box[3]);
            var corner = new Vector2(box[0], box[1]);
            // Reads from the element where the reader stands, so call it before moving on. With a
            // viewBox of "10 20 200 100", a pivot "60,70" becomes 50,50; without one the whole
            // picture turns around 100,50, and a part takes over the whole's pivot.
            Vector2 Pivot(Vector2 otherwise) =>
                reader.GetAttribute("data-pivot") is { } p ? Point(p) - corner : otherwise;

            var whole = Pivot(size / 2);
            pictures.Add(new Picture(file, size, whole, Svg)
            {
                Slice = int.Parse(reader.GetAttribute("data-slice") ?? "0", CultureInfo.InvariantCulture),
                Collider = reader.GetAttribute("data-collider") is { } c ? Box(Numbers(c), corner) : null,
            });
            while (reader.Read())
                if (reader is { NodeType: XmlNodeType.Element, LocalName: "g" } && reader.GetAttribute("id") is { } id)
                    pictures.Add(new Picture($"{file}#{id}", size, Pivot(whole), Svg)
                    {
                        Part = id,
                        HangsOn = reader.GetAttribute("data-on"),
                        StartsHidden = reader.GetAttribute("data-hidden") == "true",
                    });
            return pictures;
        }
        catch (Exception e) when (e is XmlException or FormatException or IndexOutOfRangeException or IOException or UnauthorizedAccessException)
        {
            // Too few numbers in an attribute end here as well, as an index out of range.
            throw new ContentException($"{file}.svg: {e.Message}");
        }
    }

    static Area Box(float[] n, Vector2 corner) => new(n[0] - corner.X, n[1] - corner.Y, n[2], n[3]);

    static Vector2 Point(string text) => Numbers(text) is var n ? new Vector2(n[0], n[1]) : default;

    /// <summary>
    /// The invariant culture reads "1.5" alike on every machine; commas only separate.
    /// </summary>
    static float[] Numbers(string text) =>
        [.. text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(n => float.Parse(n, CultureInfo.InvariantCulture))];
}

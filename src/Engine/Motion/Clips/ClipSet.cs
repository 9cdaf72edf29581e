/*
 * Collects the clips of one file and gives each animated value, a target with a property, one
 * index that its clips share. Read makes a clip from an element: each child names a target, and
 * its other attributes become tracks through ReadTrack. IndexOf hands out the indices, which are
 * positions in Channels and in the poses that a Rig blends. A rig sizes its arrays from Channels
 * when it is built, so the clips have to be read before that.
 */
using System.Xml.Linq;

namespace Engine;

/// <summary>The clips of one file. They share a list of all values that any of them animates.</summary>
internal sealed class ClipSet
{
    private readonly Dictionary<string, Clip> m_clips = [];
    /// <summary>
    /// Position of each channel in Channels. IndexOf only appends, so the indices in existing
    /// tracks stay valid when a clip is replaced.
    /// </summary>
    private readonly Dictionary<ClipChannel, int> m_indices = [];

    public List<ClipChannel> Channels { get; } = [];

    /// <summary>The sprites that clips show; curves hold their indices.</summary>
    public List<Sprite?> Sprites { get; } = [];

    /// <summary>Channels whose target is missing, so that each is logged only once.</summary>
    public HashSet<ClipChannel> Missing { get; } = [];

    public IReadOnlyCollection<Clip> Clips => m_clips.Values;

    public Clip? Find(string name) => m_clips.GetValueOrDefault(name);

    /// <summary>Adds a clip, or replaces the one of the same name.</summary>
    public void Read(AuthoredFile file, XElement element)
    {
        var clip = new Clip(file.Read(element, "name", "")) { Loops = file.Read(element, "loop", otherwise: false) };
        foreach (var move in element.Elements())
        {
            var target = file.Read(move, "name", "");
            foreach (var attribute in move.Attributes().Where(a => a.Name.LocalName != "name"))
                ReadTrack(file, clip, target, attribute);
        }

        if (file.Read<Curve?>(element, "events", null) is { } events)
        {
            // Only the keys count, not the slopes: a key at 0.5 with the value 3 raises event 3 at
            // 0.5 seconds.
            foreach (var key in events.Keys)
                clip.Events.Add((key.Time, (int)key.Value));
        }

        // Without a length of its own the clip lasts until its latest key or event. DefaultIfEmpty
        // gives 0 when it has neither, where Max would throw.
        clip.Length = file.Read(element, "length", clip.Tracks.Select(t => t.Curve.Length).Concat(clip.Events.Select(e => e.Time)).DefaultIfEmpty().Max());
        m_clips[clip.Name] = clip;
    }

    private void ReadTrack(AuthoredFile file, Clip clip, string target, XAttribute attribute)
    {
        var property = attribute.Name.LocalName;
        if (property == "color")
        {
            if (file.Read(attribute, typeof(ColorCurve)) is ColorCurve color)
            {
                Add("red", color.Red);
                Add("green", color.Green);
                Add("blue", color.Blue);
            }
        }
        else if (property == "sprite")
        {
            Add(property, ReadSprites(file, attribute));
        }
        else if (file.Read(attribute, typeof(Curve)) is Curve curve)
        {
            foreach (var name in property == "scale" ? ["scaleX", "scaleY"] : new[] { property })
                Add(name, curve);
        }

        void Add(string name, Curve curve) => clip.Tracks.Add((IndexOf(new ClipChannel(target, name)), curve));
    }

    /// <summary>Reads the sprites that are shown from given times on: "0:eye_open 0.3:eye_shut".</summary>
    private Curve ReadSprites(AuthoredFile file, XAttribute attribute)
    {
        var keys = new List<CurveKey>();
        foreach (var word in attribute.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // Without a colon this is -1: the time is then empty and gets reported, and the whole
            // word is taken as the sprite's name.
            var colon = word.IndexOf(':');
            var time = Curve.ParseNumber(word.AsSpan(0, Math.Max(0, colon)));
            var sprite = Engine.Sprites.Find(word[(colon + 1)..]);
            if (time is null || sprite is null)
                file.Report(attribute, time is null ? $"\"{word}\" has no time" : $"there is no sprite {word[(colon + 1)..]}");

            // The key holds the index that the sprite gets in the next line, so the order matters.
            // Hold on both sides keeps the curve from passing through indices in between.
            keys.Add(new CurveKey(time ?? 0, Sprites.Count, Curve.Hold, Curve.Hold));
            Sprites.Add(sprite ?? Engine.Sprites.Missing);
        }

        return new Curve(keys);
    }

    private int IndexOf(ClipChannel channel)
    {
        if (!m_indices.TryGetValue(channel, out var index))
        {
            m_indices[channel] = index = Channels.Count;
            Channels.Add(channel);
        }

        return index;
    }
}

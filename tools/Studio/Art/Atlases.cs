using System.Xml.Linq;
using Engine;

namespace ContentBuilder;

/// <summary>Packs each folder of content/art into one atlas: "content/art/Common/ok.svg" is the sprite "ok" of the atlas "Art/Common".</summary>
internal static class Atlases
{
    /// <summary>PNGs of so many bytes or more are stored as WebP.</summary>
    private const int c_minWebpSize = 2_000_000;

    /// <param name="list">The file that names the atlas of each sprite.</param>
    public static void PackAll(Build build, string list)
    {
        var atlasOf = new Dictionary<string, string>();
        foreach (var atlas in PaintAll(build))
            ReportSharedNames(build, atlas.Key, atlas.First(), atlasOf);

        var lines = atlasOf.Select(static sprite => $"{sprite.Key}\t{sprite.Value}\n");
        build.Write(list, System.Text.Encoding.UTF8.GetBytes(string.Concat(lines)));
    }

    /// <returns>The drawings of each atlas.</returns>
    public static IEnumerable<IGrouping<string, string>> PaintAll(Build build)
    {
        // Files directly in content/art, such as brushes.svg, are shared by all drawings.
        var drawings = build.Find("content/art", "*.svg").Concat(build.Find("content/art", "*.png"))
            .ToLookup(f => !build.PathBelow("content/art", f).Contains('/'));
        var brushes = new XElement(XName.Get("defs", Drawing.SvgNamespace), drawings[true].Select(f => XDocument.Load(f).Root!.Elements()));
        var atlases = drawings[false].GroupBy(f => "Art/" + build.PathBelow("content/art", Path.GetDirectoryName(f)!)).ToArray();
        build.RunJobs("Painting atlases", atlases.Select(a => new Job(a.Key, [.. drawings[true], .. a], () => Draw(build, a.Key, [.. a], brushes))));
        return atlases;
    }

    /// <summary>Reports names that two atlases share, since the game finds a sprite by its name alone.</summary>
    private static void ReportSharedNames(Build build, string path, string file, Dictionary<string, string> atlasOf)
    {
        var atlas = Path.Combine(build.Output, path + ".atlas");
        foreach (var name in File.Exists(atlas) ? File.ReadLines(atlas).Select(l => l.Split('\t')[0]) : [])
        {
            if (!atlasOf.TryAdd(name, path))
                build.Report(file, 0, $"{path} has a sprite {name}, and {atlasOf[name]} too");
        }
    }

    private static IEnumerable<(string, byte[])> Draw(Build build, string path, string[] files, XElement brushes)
    {
        var read = new Drawing?[files.Length];
        Parallel.For(0, files.Length, Job.OnAllCores, i => read[i] = Drawing.Read(build, files[i], brushes));
        var drawings = read.OfType<Drawing>().ToArray();
        if (drawings.Length < files.Length)
            return [];

        var sheet = Sheet.Pack([.. drawings.Select(d => (d.Width, d.Height))]);
        if (sheet is null)
        {
            build.Report(files[0], 1, $"the drawings of this folder don't fit on one picture of {Sheet.MaxSize} pixels: give some a folder of their own");
            return [];
        }

        var pixels = new Color32[sheet.Width * sheet.Height];
        var texture = new Texture(1, 1);
        var sprites = new List<Sprite>();
        foreach (var (drawing, place) in drawings.Zip(sheet.Places))
        {
            Place(drawing, place.X, place.Y, pixels, sheet.Width);

            var fromBelow = sheet.Height - place.Y - drawing.Height;
            var area = new Rect(place.X, fromBelow, drawing.Width, drawing.Height);
            sprites.AddRange(drawing.Names.Select(n => new Sprite(n, texture, area, drawing.Pivot, drawing.Border, drawing.Density)));
        }

        return
        [
            (path + ".atlas", System.Text.Encoding.UTF8.GetBytes(Atlas.Write(sprites))),
            Encode(path, sheet, pixels),
        ];
    }

    /// <summary>Encodes large atlases (backgrounds, posters) as WebP and small ones (icons with thin lines) losslessly as PNG.</summary>
    private static (string Path, byte[] Bytes) Encode(string path, Sheet sheet, Color32[] pixels)
    {
        var png = PictureCodec.EncodePng(sheet.Width, sheet.Height, pixels);
        return png.Length < c_minWebpSize ? (path + ".png", png) : (path + ".webp", PictureCodec.EncodeWebp(sheet.Width, sheet.Height, pixels));
    }

    /// <summary>Copies a drawing to its place and repeats its edge pixels around it, so that the edges don't fade when it is scaled down.</summary>
    private static void Place(Drawing drawing, int left, int top, Color32[] pixels, int width)
    {
        const int margin = Sheet.Gap / 2;
        for (var y = -margin; y < drawing.Height + margin; y++)
        {
            var row = drawing.Pixels.AsSpan(Math.Clamp(y, 0, drawing.Height - 1) * drawing.Width, drawing.Width);
            var target = pixels.AsSpan((top + y) * width + left - margin, drawing.Width + (2 * margin));
            target[..margin].Fill(row[0]);
            row.CopyTo(target[margin..]);
            target[^margin..].Fill(row[^1]);
        }
    }
}

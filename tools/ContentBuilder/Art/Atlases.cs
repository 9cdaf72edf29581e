/*
 * Paints the drawings of content/art into one atlas per folder, through jobs that Build.Make runs
 * when their sources have changed. A job reads its drawings, has Sheet.Pack place them, copies
 * their pixels into one array, and returns a list of sprites and a PNG or WebP picture. After the
 * jobs, the sprite lists are read back from the output to find names used twice and to write the
 * list that maps sprites to atlases.
 */
using System.Xml.Linq;
using Engine;

namespace ContentBuilder;

/// <summary>Draws each folder of content/art onto one picture: "content/art/Common/ok.svg" is the sprite "ok" of the atlas "Art/Common".</summary>
internal static class Atlases
{
    /// <summary>Bytes of a PNG.</summary>
    private const int c_large = 2_000_000;

    public static void Draw(Build build)
    {
        // What lies beside the folders, as brushes.svg, is there for every drawing.
        var drawings = build.Find("content/art", "*.svg").Concat(build.Find("content/art", "*.png"))
            .ToLookup(f => !build.PathBelow("content/art", f).Contains('/'));
        var brushes = new XElement(XName.Get("defs", Drawing.SvgNamespace), drawings[true].Select(f => XDocument.Load(f).Root!.Elements()));
        var atlases = drawings[false].GroupBy(f => "Art/" + build.PathBelow("content/art", Path.GetDirectoryName(f)!)).ToArray();
        // The shared files count as sources of each atlas, so a change to brushes.svg repaints
        // them all.
        build.Make("Painting atlases", atlases.Select(a => new Job(a.Key, [.. drawings[true], .. a], () => Draw(build, a.Key, [.. a], brushes))));
        var atlasOf = new Dictionary<string, string>();
        // Must come after Make, as it reads the .atlas files, including those kept from an earlier
        // run.
        foreach (var atlas in atlases)
        {
            CheckNames(build, atlas.Key, atlas.First(), atlasOf);
        }

        var lines = atlasOf.Select(static sprite => $"{sprite.Key}\t{sprite.Value}\n");
        build.Write(Q9Game.UISpriteHelper.AtlasList + ".txt", System.Text.Encoding.UTF8.GetBytes(string.Concat(lines)));
    }

    /// <summary>The game finds a sprite by its name alone.</summary>
    private static void CheckNames(Build build, string path, string file, Dictionary<string, string> atlasOf)
    {
        var atlas = Path.Combine(build.Output, path + ".atlas");
        // The file is missing when the atlas failed and there was no earlier one to keep.
        foreach (var name in File.Exists(atlas) ? File.ReadLines(atlas).Select(l => l.Split('\t')[0]) : [])
        {
            if (!atlasOf.TryAdd(name, path))
            {
                build.Report(file, 0, $"{path} has a sprite {name}, and {atlasOf[name]} too");
            }
        }
    }

    private static IEnumerable<(string, byte[])> Draw(Build build, string path, string[] files, XElement brushes)
    {
        var read = new Drawing?[files.Length];
        // Each thread fills its own slot, so the drawings keep the order of the files.
        Parallel.For(0, files.Length, Job.OnAllCores, i => read[i] = Drawing.Read(build, files[i], brushes));
        var drawings = read.OfType<Drawing>().ToArray();
        // Read returns null for a broken drawing. An atlas without files makes Build.Make keep
        // those of the last run.
        if (drawings.Length < files.Length)
        {
            return [];
        }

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

            // Places count from the top and the area from below: in a sheet 256 high, a drawing 32
            // high at 10 starts at 256 - 10 - 32 = 214.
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

    /// <summary>Large pictures are backgrounds and posters. Small ones are icons, whose thin lines keep every pixel.</summary>
    private static (string Path, byte[] Bytes) Encode(string path, Sheet sheet, Color32[] pixels)
    {
        var png = PictureCodec.EncodePng(sheet.Width, sheet.Height, pixels);
        return png.Length < c_large ? (path + ".png", png) : (path + ".webp", PictureCodec.EncodeWebp(sheet.Width, sheet.Height, pixels));
    }

    /// <summary>The edge goes on a little around the drawing, or one that fills its frame would fade there when it is shown smaller.</summary>
    private static void Place(Drawing drawing, int left, int top, Color32[] pixels, int width)
    {
        // Drawings must lie Sheet.Gap apart, so that two rims of half that width don't overlap.
        // The borders of the sheet need a free rim too, or the spans below reach into another row
        // or out of the array.
        const int rim = Sheet.Gap / 2;
        for (var y = -rim; y < drawing.Height + rim; y++)
        {
            // Rows above or below the drawing repeat its first or last one.
            var row = drawing.Pixels.AsSpan(Math.Clamp(y, 0, drawing.Height - 1) * drawing.Width, drawing.Width);
            var target = pixels.AsSpan((top + y) * width + left - rim, drawing.Width + (2 * rim));
            target[..rim].Fill(row[0]);
            row.CopyTo(target[rim..]);
            target[^rim..].Fill(row[^1]);
        }
    }
}

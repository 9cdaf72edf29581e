using System.Globalization;
using System.Numerics;
using System.Text;

namespace Engine;

/// <summary>
/// Many sprites on one texture. The file has a line for each sprite, with its name and its numbers separated by tabs: area (x, y, width, height in
/// pixels from the lower left corner), pivot (x, y), border (left, bottom, right, top), density. The image is the file of the same name beside it.
/// </summary>
public sealed class Atlas : EngineObject
{
    private const int c_numberCount = 11;

    private readonly Dictionary<string, Sprite> m_sprites;

    public Atlas(IEnumerable<Sprite> sprites) => m_sprites = sprites.ToDictionary(s => s.Name);

    public IReadOnlyCollection<Sprite> Sprites => m_sprites.Values;

    public Sprite? Get(string name) => m_sprites.GetValueOrDefault(name);

    /// <summary>Returns the text of an atlas file with these sprites.</summary>
    public static string Write(IEnumerable<Sprite> sprites)
    {
        var text = new StringBuilder();
        foreach (var s in sprites)
        {
            float[] numbers =
            [
                s.Area.XMin, s.Area.YMin, s.Area.Width, s.Area.Height, s.Pivot.X, s.Pivot.Y,
                s.Border.X, s.Border.Y, s.Border.Z, s.Border.W, s.Density,
            ];
            text.Append(s.Name);
            foreach (var number in numbers)
                text.Append('\t').Append(number.ToString(CultureInfo.InvariantCulture));

            text.Append('\n');
        }

        return text.ToString();
    }

    internal static IEnumerable<string> NamesIn(string text) => SplitLines(text).Select(l => l[..l.IndexOf('\t')]);

    internal static Atlas Read(AssetFile file)
    {
        if ((file.ReadBeside(".png") ?? file.ReadBeside(".webp")) is not { } picture || PictureFiles.Read(file.Path, picture) is not { } texture)
            throw new InvalidDataException("its picture is missing or broken");

        texture.Name = file.Name;
        return new Atlas(SplitLines(file.Text).Select(line => ReadSprite(line, texture)));
    }

    private static IEnumerable<string> SplitLines(string text) =>
        text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Where(l => l.Contains('\t'));

    private static Sprite ReadSprite(string line, Texture texture)
    {
        var fields = line.Split('\t');
        var n = fields.Skip(1).Select(f => float.Parse(f, CultureInfo.InvariantCulture)).ToArray();
        return n.Length == c_numberCount
            ? new Sprite(fields[0], texture, new Rect(n[0], n[1], n[2], n[3]), new Vector2(n[4], n[5]), new Vector4(n[6], n[7], n[8], n[9]), n[10])
            : throw new InvalidDataException($"{fields[0]} has {n.Length} numbers instead of {c_numberCount}");
    }
}

namespace Engine;

/// <summary>Sprites that all texts show in place of a character, in their own colours: the sign of a currency before a price, for example.</summary>
public static class TextSigns
{
    /// <summary>Width and height of a sign, the gap after it, and how far it reaches below the baseline, in font sizes.</summary>
    internal const float Side = 1.4f, Gap = 0.2f, Drop = 0.36f;

    private static readonly List<(int Codepoint, string Sprite)> s_signs = [];

    /// <summary>The signs as they stand in their atlas, by sprite. Each new size of text needs them again, and unpacking an atlas takes long.</summary>
    private static readonly Dictionary<string, (Color32[] Pixels, int Width, int Height)> s_pictures = [];

    /// <summary>Lets all texts show a sprite in place of a character.</summary>
    /// <param name="character">One outside the basic plane, which fonts hardly have.</param>
    public static void Add(string character, string sprite) => s_signs.Add((char.ConvertToUtf32(character, 0), sprite));

    /// <returns>The sign's index; -1 for a character that is no sign.</returns>
    internal static int IndexOf(int codepoint) => codepoint <= char.MaxValue ? -1 : s_signs.FindIndex(sign => sign.Codepoint == codepoint);

    /// <summary>Paints a sign.</summary>
    /// <returns>Its pixels, row after row from the top; none while its sprite is missing.</returns>
    internal static Color32[] Paint(int index, int side)
    {
        var name = s_signs[index].Sprite;
        if (!s_pictures.TryGetValue(name, out var picture))
        {
            if (Sprites.Find(name) is not { } sprite)
                return [];

            s_pictures[name] = picture = CutOut(sprite);
        }

        return PictureCodec.Scale(picture.Pixels, picture.Width, picture.Height, side, side);
    }

    private static (Color32[] Pixels, int Width, int Height) CutOut(Sprite sprite)
    {
        var texture = sprite.Texture;
        var area = sprite.Area;
        var pixels = texture.EncodedFile is { } file && PictureCodec.TryDecode(file, out _, out _, out var decoded) ? decoded : texture.Pixels;
        var (width, height) = ((int)area.Width, (int)area.Height);
        var (left, top) = ((int)area.XMin, texture.Height - (int)area.YMax);
        var cut = new Color32[width * height];
        for (var y = 0; y < height; y++)
            pixels.AsSpan(((top + y) * texture.Width) + left, width).CopyTo(cut.AsSpan(y * width));

        return (cut, width, height);
    }
}

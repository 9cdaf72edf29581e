namespace Engine;

/// <summary>Sprites that all texts show in place of a character, in their own colours: the sign of a currency before a price, for example.</summary>
public static class TextSigns
{
    /// <summary>Width and height of a sign, the gap after it, and how far it reaches below the baseline, in font sizes.</summary>
    internal const float Side = 1.4f, Gap = 0.2f, Drop = 0.36f;

    private static readonly List<(int Codepoint, string Sprite)> s_signs = [];

    /// <param name="character">One outside the basic plane, which fonts hardly have.</param>
    public static void Add(string character, string sprite) => s_signs.Add((char.ConvertToUtf32(character, 0), sprite));

    /// <returns>Negative for a character that is a letter like others.</returns>
    internal static int IndexOf(int codepoint) => codepoint <= char.MaxValue ? -1 : s_signs.FindIndex(sign => sign.Codepoint == codepoint);

    /// <summary>Paints a sign.</summary>
    /// <returns>Its pixels, row after row from the top; none while its sprite is missing.</returns>
    internal static Color32[] Paint(int index, int side)
    {
        if (Sprites.Find(s_signs[index].Sprite) is not { Texture: var texture, Area: var area })
        {
            return [];
        }

        // The pixels of an atlas are unpacked only for this.
        var pixels = texture.EncodedFile is { } file && PictureCodec.TryDecode(file, out _, out _, out var decoded) ? decoded : texture.Pixels;
        var (width, height) = ((int)area.Width, (int)area.Height);
        var (left, top) = ((int)area.XMin, texture.Height - (int)area.YMax);
        var cut = new Color32[width * height];
        for (var y = 0; y < height; y++)
        {
            pixels.AsSpan(((top + y) * texture.Width) + left, width).CopyTo(cut.AsSpan(y * width));
        }

        return PictureCodec.Scale(cut, width, height, side, side);
    }
}

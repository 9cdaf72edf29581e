/*
 * Holds colours in two forms, four floats for arithmetic and four packed bytes for vertices and
 * pixels, with implicit conversions both ways. Going to bytes clamps and rounds, so values outside
 * 0 to 1 and fine steps are lost; going to floats loses nothing. Parsing builds the byte form
 * first and returns it through the same conversion.
 */
using System.Globalization;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>Red, green, blue and alpha from 0 to 1, not premultiplied.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Red = new(1, 0, 0);
    public static readonly Color Green = new(0, 1, 0);
    public static readonly Color Blue = new(0, 0, 1);
    public static readonly Color Grey = new(0.5f, 0.5f, 0.5f);
    public static readonly Color Clear = new(0, 0, 0, 0);

    public static implicit operator Vector4(Color c) => new(c.R, c.G, c.B, c.A);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static Color Lerp(Color a, Color b, float t)
    {
        t = Math.Clamp(t, 0, 1);
        return new Color(a.R + ((b.R - a.R) * t), a.G + ((b.G - a.G) * t), a.B + ((b.B - a.B) * t), a.A + ((b.A - a.A) * t));
    }

    /// <summary>Reads "rrggbb" or "rrggbbaa", with or without "#".</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        // Every leading "#" goes, and text that can't be read leaves white in the result.
        text = text.TrimStart('#');
        color = White;
        if (text.Length is not (6 or 8) || !uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits))
            return false;

        // Six digits get an opaque alpha at the low end: "ff8000" becomes 0xFF8000FF, so red is
        // the top byte in both cases.
        bits = text.Length == 6 ? (bits << 8) | 0xFF : bits;
        color = new Color32((byte)(bits >> 24), (byte)(bits >> 16), (byte)(bits >> 8), (byte)bits);
        return true;
    }
}

/// <summary>A colour of four bytes, for vertices and pixels. Stored as one number, which is copied at once.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Color32
{
    /// <summary>
    /// Red is in the lowest byte and alpha in the highest, the reverse of the parsed text. Both
    /// vector conversions rely on this order.
    /// </summary>
    private readonly uint m_bits;

    public Color32(byte r, byte g, byte b, byte a = 255) => m_bits = r | ((uint)g << 8) | ((uint)b << 16) | ((uint)a << 24);

    private Color32(uint bits) => m_bits = bits;

    public byte R => (byte)m_bits;

    public byte G => (byte)(m_bits >> 8);

    public byte B => (byte)(m_bits >> 16);

    public byte A
    {
        get => (byte)(m_bits >> 24);
        init => m_bits = (m_bits & 0xFFFFFF) | ((uint)value << 24);
    }

    public static readonly Color32 White = new(255, 255, 255);

    public static implicit operator Color(Color32 c)
    {
        var bytes = Vector128.CreateScalarUnsafe(c.m_bits).AsByte();
        var parts = Vector128.ConvertToSingle(Vector128.WidenLower(Vector128.WidenLower(bytes)).AsInt32());
        // The bit cast needs the float colour to stay exactly four floats in the order R, G, B, A.
        return Unsafe.BitCast<Vector128<float>, Color>(parts / 255f);
    }

    public static implicit operator Color32(Color c)
    {
        // Narrowing below keeps only the low bits, so without the clamp 256 would wrap to 0.
        var parts = Vector128.Clamp(Unsafe.BitCast<Color, Vector128<float>>(c), Vector128<float>.Zero, Vector128<float>.One);
        // The conversion cuts off the fraction, so adding a half rounds: 0.5 gives 127.5, then
        // 128.
        var whole = Vector128.ConvertToInt32((parts * 255f) + Vector128.Create(0.5f)).AsUInt32();
        var bytes = Vector128.Narrow(Vector128.Narrow(whole, whole), default(Vector128<ushort>));
        return new Color32(bytes.AsUInt32().ToScalar());
    }
}

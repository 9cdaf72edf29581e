namespace ContentBuilder;

/// <summary>Converts names of tones, such as A4, F#3 or Bb5, to hertz. A4 is 440.</summary>
internal static class Pitch
{
    private const string c_keys = "C D EF G A B";

    public static float Parse(string name)
    {
        var key = name.Length > 1 ? c_keys.IndexOf(name[0]) : -1;
        if (key < 0 || name[0] == ' ' || !char.IsAsciiDigit(name[^1]))
            throw new FormatException($"\"{name}\" is no tone");

        key += name[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        return 440 * MathF.Pow(2, name[^1] - '4' + (key - 9) / 12f);
    }
}

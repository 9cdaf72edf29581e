using System.Buffers.Binary;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Finds a font of the system that has a character. The font folders are looked through once, when the first character
/// is missing, and only the table that tells a font's ranges is read: hundreds of fonts take a few milliseconds.
/// </summary>
internal static class SystemFonts
{
    private static readonly Lazy<Entry[]> s_entries = new(() =>
        [.. Folders().Where(Directory.Exists).SelectMany(FilesIn).Select(Read).OfType<Entry>().OrderBy(e => e.Rank)]);

    /// <summary>Returns a font of the system that has a character; null if none has.</summary>
    public static FontFace? FindFor(int codepoint)
    {
        foreach (var entry in s_entries.Value)
        {
            if (entry.MayHave(codepoint) && entry.Face is { } face && face.GlyphOf(codepoint) != 0)
                return face;
        }

        return null;
    }

    private static IEnumerable<string> Folders()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        if (OperatingSystem.IsWindows())
        {
            return [Environment.GetFolderPath(Environment.SpecialFolder.Fonts),
                Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Microsoft/Windows/Fonts")];
        }

        return OperatingSystem.IsMacOS()
            ? ["/System/Library/Fonts", "/Library/Fonts", Path.Combine(home, "Library/Fonts")]
            : ["/usr/share/fonts", "/usr/local/share/fonts", Path.Combine(home, ".local/share/fonts"), Path.Combine(home, ".fonts")];
    }

    private static IEnumerable<string> FilesIn(string folder) => Directory
        .EnumerateFiles(folder, "*", new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true })
        .Where(f => Path.GetExtension(f).ToLowerInvariant() is ".ttf" or ".otf" or ".ttc")
        .Order(StringComparer.Ordinal);

    private static Entry? Read(string file)
    {
        try
        {
            using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.Read, 0);
            return Entry.Read(file, stream);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentOutOfRangeException)
        {
            return null;
        }
    }

    /// <summary>A font file, with the character ranges that it declares.</summary>
    private sealed record Entry(string File, int Rank, UInt128 Ranges)
    {
        // Bits that the font format gives to ranges of characters.
        private static readonly (int First, int Last, int Bit)[] s_bits =
        [
            (0x0000, 0x007F, 0), (0x0080, 0x00FF, 1), (0x0100, 0x017F, 2), (0x0370, 0x03FF, 7), (0x0400, 0x04FF, 9), (0x0E00, 0x0E7F, 24),
            (0x2000, 0x206F, 31), (0x2190, 0x21FF, 37), (0x2200, 0x22FF, 38), (0x2500, 0x257F, 43), (0x25A0, 0x25FF, 45), (0x2600, 0x26FF, 46),
            (0x3000, 0x303F, 48), (0x3040, 0x309F, 49), (0x30A0, 0x30FF, 50), (0xAC00, 0xD7AF, 56), (0x2E80, 0x2FFF, 59), (0x3400, 0x9FFF, 59),
            (0xFF00, 0xFFEF, 68),
        ];

        private readonly Lazy<FontFace?> m_face = new(() => SKTypeface.FromFile(File) is { } typeface ? new FontFace(typeface) : null);

        /// <summary>Opened when a character may be in it, and kept.</summary>
        public FontFace? Face => m_face.Value;

        /// <summary>Whether the font may contain the character; true where s_bits doesn't list its range.</summary>
        public bool MayHave(int codepoint)
        {
            foreach (var (first, last, bit) in s_bits)
            {
                if (codepoint >= first && codepoint <= last)
                    return (Ranges >> bit & 1) != 0;
            }

            return true;
        }

        public static Entry? Read(string file, Stream stream)
        {
            // A font starts with a list of its tables: the name of each, a checksum, its offset and its length.
            const int countAt = 4, listAt = 12, entrySize = 16, offsetAt = 8, tableSize = 86;
            Span<byte> head = stackalloc byte[16];
            if (!ReadAt(stream, 0, head))
                return null;

            // A font collection starts with the offsets of its fonts. Only the first font is read.
            var start = head[..4].SequenceEqual("ttcf"u8) ? BinaryPrimitives.ReadUInt32BigEndian(head[12..]) : 0;
            if (!ReadAt(stream, start, head))
                return null;

            var tables = new byte[BinaryPrimitives.ReadUInt16BigEndian(head[countAt..]) * entrySize];
            if (!ReadAt(stream, start + listAt, tables))
                return null;

            for (var at = 0; at < tables.Length; at += entrySize)
            {
                if (tables.AsSpan(at, 4).SequenceEqual("OS/2"u8))
                {
                    Span<byte> about = stackalloc byte[tableSize];
                    return ReadAt(stream, BinaryPrimitives.ReadUInt32BigEndian(tables.AsSpan(at + offsetAt)), about) ? Describe(file, about) : null;
                }
            }

            return null;
        }

        /// <summary>Prefers upright fonts of normal weight that are made for simplified Chinese, without serifs.</summary>
        /// <param name="about">The font's table "OS/2".</param>
        private static Entry Describe(string file, ReadOnlySpan<byte> about)
        {
            // Places of the values in the table, and the bits that say "slanted" and "simplified Chinese".
            const int versionAt = 0, weightAt = 4, classAt = 30, rangesAt = 42, styleAt = 62, languagesAt = 78;
            const int slantedBit = 0, chineseBit = 18;
            const int normalWeight = 400;

            var ranges = UInt128.Zero;
            for (var i = 0; i < 4; i++)
                ranges |= (UInt128)BinaryPrimitives.ReadUInt32BigEndian(about[(rangesAt + (i * 4))..]) << (i * 32);

            var weight = BinaryPrimitives.ReadUInt16BigEndian(about[weightAt..]);
            var isSlanted = (BinaryPrimitives.ReadUInt16BigEndian(about[styleAt..]) >> slantedBit & 1) != 0;

            // The first version of the table has no languages.
            var isSimplifiedChinese = BinaryPrimitives.ReadUInt16BigEndian(about[versionAt..]) >= 1
                && (BinaryPrimitives.ReadUInt32BigEndian(about[languagesAt..]) >> chineseBit & 1) != 0;

            // Classes 1 to 5 and 7 are those of fonts with serifs.
            var hasSerifs = about[classAt] is (>= 1 and <= 5) or 7 || Path.GetFileName(file).Contains("Serif", StringComparison.OrdinalIgnoreCase);
            var rank = Math.Abs(weight - normalWeight) + (isSlanted ? 2000 : 0) + (isSimplifiedChinese ? 0 : 1000) + (hasSerifs ? 500 : 0);
            return new Entry(file, rank, ranges);
        }

        /// <summary>Fills the target from a position of the file. False when the file ends before.</summary>
        private static bool ReadAt(Stream stream, long position, Span<byte> target)
        {
            stream.Position = position;
            return stream.ReadAtLeast(target, target.Length, throwOnEndOfStream: false) == target.Length;
        }
    }
}

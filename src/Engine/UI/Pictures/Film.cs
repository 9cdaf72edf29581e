namespace Engine;

/// <summary>A silent video. Its file begins with the word FILM; then follow the encoded images, each after its length.</summary>
public static class Film
{
    public const int PicturesPerSecond = 20;

    private static ReadOnlySpan<byte> Mark => "FILM"u8;

    /// <summary>Makes a film of pictures.</summary>
    /// <param name="pictures">Files of pictures.</param>
    public static byte[] Write(IEnumerable<byte[]> pictures)
    {
        var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write(Mark);
        foreach (var picture in pictures)
        {
            writer.Write(picture.Length);
            writer.Write(picture);
        }

        return file.ToArray();
    }

    /// <returns>The pictures up to where the file is damaged; none of a file of another kind.</returns>
    internal static List<ReadOnlyMemory<byte>> Read(ReadOnlyMemory<byte> file)
    {
        var pictures = new List<ReadOnlyMemory<byte>>();
        var rest = file.Span.StartsWith(Mark) ? file[Mark.Length..] : default;
        while (rest.Length > sizeof(int) && BitConverter.ToInt32(rest.Span) is > 0 and var length && length <= rest.Length - sizeof(int))
        {
            pictures.Add(rest.Slice(sizeof(int), length));
            rest = rest[(sizeof(int) + length)..];
        }

        return pictures;
    }
}

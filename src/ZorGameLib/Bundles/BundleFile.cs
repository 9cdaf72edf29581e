using System.Buffers.Binary;
using System.Text;
using Engine;
using Microsoft.Win32.SafeHandles;
using SumOfFile = System.IO.Hashing.Crc32;

namespace ZorGame;

/// <summary>
/// A bundle file with many asset files: a table of their names, lengths and checksums, followed by their uncompressed contents.
/// Files are read on demand. Thread-safe.
/// </summary>
public sealed class BundleFile : IDisposable
{
    /// <summary>The first four bytes of a bundle: "ZGB1".</summary>
    private const uint c_mark = 0x3142475a;

    /// <summary>Length of the head: the mark, and the table's length and checksum.</summary>
    private const int c_headSize = 12;

    /// <summary>Bytes read on opening, enough for the tables of most bundles.</summary>
    private const int c_firstRead = 4096;

    /// <summary>Files up to this length are read completely and closed, because most bundles only contain one small file.</summary>
    private const int c_smallFile = 1 << 16;

    private readonly SafeFileHandle? m_file;
    private readonly byte[] m_bytes;
    private readonly Dictionary<string, (long Offset, int Length, uint Sum)> m_entries = [];

    private BundleFile(SafeFileHandle? file, byte[] bytes)
    {
        m_file = file;
        m_bytes = bytes;
        var head = Load(0, c_firstRead, isExact: false);
        var isBundle = head.Length >= c_headSize && BinaryPrimitives.ReadUInt32LittleEndian(head) == c_mark;
        var tableLength = isBundle ? BinaryPrimitives.ReadInt32LittleEndian(head.AsSpan(4)) : -1;
        if (tableLength < 0)
            throw new InvalidDataException("it is no bundle");

        var table = c_headSize + tableLength <= head.Length ? head[c_headSize..(c_headSize + tableLength)] : Load(c_headSize, tableLength);
        if (SumOfFile.HashToUInt32(table) != BinaryPrimitives.ReadUInt32LittleEndian(head.AsSpan(8)))
            throw new InvalidDataException("its table is damaged");

        ReadTable(table);
    }

    /// <summary>The files in the bundle: paths with extension, below the root of all resources.</summary>
    public IReadOnlyCollection<string> Files => m_entries.Keys;

    /// <exception cref="IOException">The file is missing or truncated.</exception>
    /// <exception cref="InvalidDataException">The file isn't a bundle, or is damaged.</exception>
    public static BundleFile Open(string path)
    {
        // Allows an update to replace the file while it is open.
        var file = File.OpenHandle(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        try
        {
            var length = RandomAccess.GetLength(file);
            if (length > c_smallFile)
                return new BundleFile(file, []);

            var whole = Open(Load(file, 0, (int)length));
            file.Dispose();
            return whole;
        }
        catch
        {
            file.Dispose();
            throw;
        }
    }

    public static BundleFile Open(byte[] bytes) => new(null, bytes);

    /// <summary>Creates a bundle; the same files always give the same bytes.</summary>
    public static byte[] Write(IEnumerable<KeyValuePair<string, byte[]>> files)
    {
        var sorted = files.OrderBy(static f => f.Key, StringComparer.Ordinal).ToArray();
        using var table = new MemoryStream();
        using var writer = new BinaryWriter(table);
        foreach (var (path, content) in sorted)
        {
            writer.Write(path);
            writer.Write(content.Length);
            writer.Write(SumOfFile.HashToUInt32(content));
        }

        using var bundle = new MemoryStream();
        using var head = new BinaryWriter(bundle);
        head.Write(c_mark);
        head.Write((int)table.Length);
        head.Write(SumOfFile.HashToUInt32(table.ToArray()));
        head.Write(table.ToArray());
        foreach (var (_, content) in sorted)
            head.Write(content);

        return bundle.ToArray();
    }

    /// <summary>Returns the path without extension, as used for loading.</summary>
    public static string RemoveExtension(string path) => path[..^Path.GetExtension(path).Length];

    /// <returns>Null if the file is missing or damaged; damage is logged.</returns>
    public byte[]? Read(string path)
    {
        if (!m_entries.TryGetValue(path, out var entry))
            return null;

        try
        {
            var content = Load(entry.Offset, entry.Length);
            if (SumOfFile.HashToUInt32(content) == entry.Sum)
                return content;

            Log.Error($"{path} is damaged in its bundle");
        }
        catch (Exception e) when (e is IOException or ObjectDisposedException)
        {
            Log.Error(e, path);
        }

        return null;
    }

    public void Dispose() => m_file?.Dispose();

    private void ReadTable(byte[] table)
    {
        using var reader = new BinaryReader(new MemoryStream(table), Encoding.UTF8);
        for (long offset = c_headSize + table.Length; reader.BaseStream.Position < table.Length;)
        {
            var path = reader.ReadString();
            var length = reader.ReadInt32();
            if (length < 0)
                throw new InvalidDataException("its table is damaged");

            m_entries[path] = (offset, length, reader.ReadUInt32());
            offset += length;
        }
    }

    private byte[] Load(long offset, int length, bool isExact = true)
    {
        var total = m_file is null ? m_bytes.Length : RandomAccess.GetLength(m_file);
        if (!isExact)
            length = (int)Math.Min(length, total - offset);

        if (length < 0 || offset + length > total)
            throw new EndOfStreamException("the bundle is cut short");

        return m_file is null ? m_bytes.AsSpan((int)offset, length).ToArray() : Load(m_file, offset, length);
    }

    private static byte[] Load(SafeFileHandle file, long offset, int length)
    {
        var read = GC.AllocateUninitializedArray<byte>(length);
        for (int done = 0, count; done < length; done += count)
        {
            count = RandomAccess.Read(file, read.AsSpan(done), offset + done);
            if (count == 0)
                throw new EndOfStreamException("the bundle is cut short");
        }

        return read;
    }
}

/*
 * Turns a byte array into the sine and tangent tables and keeps them in static properties. LoadLut
 * parses through LoadLutData, which checks the head against the array's length before it reads a
 * value. Both tables are empty until a load succeeds.
 */
using System.Buffers.Binary;

namespace BattleCore;

/// <summary>The sine table, loaded once before the first battle. Every peer reads the same file.</summary>
public static class Fix64LutData
{
    private const int c_headSize = 2 * sizeof(int);

    public static long[] SinLut { get; private set; } = [];
    public static long[] TanLut { get; private set; } = [];

    public static void LoadLut(byte[] bytes)
    {
        // Both tables are parsed into locals first, so an exception leaves the tables of an
        // earlier load in place.
        long[] sin = [], tan = [];
        LoadLutData(bytes, ref sin, ref tan);
        SinLut = sin;
        TanLut = tan;
    }

    /// <summary>Reads the tables' file: two counts, then the raw values of both tables, all big-endian.</summary>
    public static void LoadLutData(byte[] bytes, ref long[] sin, ref long[] tan)
    {
        if (bytes.Length < c_headSize)
            throw new InvalidDataException("fatal error: the sine table has no head");

        var sinCount = BinaryPrimitives.ReadInt32BigEndian(bytes);
        var tanCount = BinaryPrimitives.ReadInt32BigEndian(bytes.AsSpan(sizeof(int)));
        // The sum is a long, so large counts can't overflow it. Counts of 3 and 0 would give 8 + 3
        // * 8 = 32 bytes.
        var expected = c_headSize + ((long)sinCount + tanCount) * sizeof(long);
        // The exact length keeps both slices below within the array.
        if (sinCount != FP.LUT_SIZE || tanCount < 0 || expected != bytes.Length)
            throw new InvalidDataException($"fatal error: the sine table holds {sinCount} and {tanCount} values in {bytes.Length} bytes");

        sin = ReadValues(bytes.AsSpan(c_headSize), sinCount);
        tan = ReadValues(bytes.AsSpan(c_headSize + sinCount * sizeof(long)), tanCount);
    }

    private static long[] ReadValues(ReadOnlySpan<byte> bytes, int count)
    {
        var values = new long[count];
        for (var i = 0; i < count; i++)
            values[i] = BinaryPrimitives.ReadInt64BigEndian(bytes[(i * sizeof(long))..]);

        return values;
    }
}

using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace ZorGame;

/// <summary>A way to store numbers, in the machine's own byte order, at any index of an array.</summary>
public interface IBitOper
{
    void WriteBytes(int val, byte[]? dest, ref int offset);

    void WriteBytes(short val, byte[]? dest, ref int offset);

    void WriteBytes(long val, byte[]? dest, ref int offset);

    void FloatToInt(float val, out int iVal);
}

/// <summary>One store for the whole number, aligned or not.</summary>
public sealed class UnsafeBitOper : IBitOper
{
    public void WriteBytes(int val, byte[]? dest, ref int offset) => Store(val, dest, ref offset);

    public void WriteBytes(short val, byte[]? dest, ref int offset) => Store(val, dest, ref offset);

    public void WriteBytes(long val, byte[]? dest, ref int offset) => Store(val, dest, ref offset);

    public void FloatToInt(float val, out int iVal) => iVal = BitConverter.SingleToInt32Bits(val);

    private static void Store<T>(T val, byte[]? dest, ref int offset) where T : unmanaged
    {
        BitRange.Check(dest, offset, Unsafe.SizeOf<T>());
        Unsafe.WriteUnaligned(ref dest[offset], val);
        offset += Unsafe.SizeOf<T>();
    }
}

/// <summary>Stores by way of an aligned copy, for processors that refuse unaligned stores.</summary>
public sealed class SafeBitOper : IBitOper
{
    public void WriteBytes(int val, byte[]? dest, ref int offset) => Store(val, dest, ref offset);

    public void WriteBytes(short val, byte[]? dest, ref int offset) => Store(val, dest, ref offset);

    public void WriteBytes(long val, byte[]? dest, ref int offset) => Store(val, dest, ref offset);

    public void FloatToInt(float val, out int iVal) => iVal = BitConverter.SingleToInt32Bits(val);

    private static void Store<T>(T val, byte[]? dest, ref int offset) where T : unmanaged
    {
        var bytes = MemoryMarshal.AsBytes(new ReadOnlySpan<T>(in val));
        BitRange.Check(dest, offset, bytes.Length);
        bytes.CopyTo(dest.AsSpan(offset));
        offset += bytes.Length;
    }
}

/*
 * Stores integers at a caller's offset and moves that offset past them. The two implementations
 * differ only in their Store method; UnsafeBitConvert holds one of them and forwards its calls to
 * it. Bytes go out in the processor's own order, so PbWriteBuf swaps a value before passing it on.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace ZorGame;

/// <summary>Writes numbers in native byte order at any index of an array.</summary>
public interface IBitOper
{
    void WriteBytes(int val, byte[]? dest, ref int offset);

    void WriteBytes(short val, byte[]? dest, ref int offset);

    void WriteBytes(long val, byte[]? dest, ref int offset);

    /// <summary>
    /// Keeps the bits, not the numeric value: 1.0f gives 0x3F800000.
    /// </summary>
    void FloatToInt(float val, out int iVal);
}

/// <summary>Writes numbers with unaligned stores.</summary>
public sealed class UnsafeBitOper : IBitOper
{
    public void WriteBytes(int val, byte[]? dest, ref int offset) => Store(val, dest, ref offset);

    public void WriteBytes(short val, byte[]? dest, ref int offset) => Store(val, dest, ref offset);

    public void WriteBytes(long val, byte[]? dest, ref int offset) => Store(val, dest, ref offset);

    public void FloatToInt(float val, out int iVal) => iVal = BitConverter.SingleToInt32Bits(val);

    private static void Store<T>(T val, byte[]? dest, ref int offset) where T : unmanaged
    {
        // The store below checks only the index of its first byte. Without this call, an int at
        // offset 6 of an 8-byte array would overwrite memory behind it; here 6 > 8 - 4 throws and
        // offset stays unchanged.
        BitRange.Check(dest, offset, Unsafe.SizeOf<T>());
        Unsafe.WriteUnaligned(ref dest[offset], val);
        offset += Unsafe.SizeOf<T>();
    }
}

/// <summary>Writes numbers byte by byte, for processors without unaligned stores.</summary>
public sealed class SafeBitOper : IBitOper
{
    public void WriteBytes(int val, byte[]? dest, ref int offset) => Store(val, dest, ref offset);

    public void WriteBytes(short val, byte[]? dest, ref int offset) => Store(val, dest, ref offset);

    public void WriteBytes(long val, byte[]? dest, ref int offset) => Store(val, dest, ref offset);

    public void FloatToInt(float val, out int iVal) => iVal = BitConverter.SingleToInt32Bits(val);

    private static void Store<T>(T val, byte[]? dest, ref int offset) where T : unmanaged
    {
        // Views the parameter's own memory as bytes, so nothing is allocated.
        var bytes = MemoryMarshal.AsBytes(new ReadOnlySpan<T>(in val));
        BitRange.Check(dest, offset, bytes.Length);
        bytes.CopyTo(dest.AsSpan(offset));
        offset += bytes.Length;
    }
}

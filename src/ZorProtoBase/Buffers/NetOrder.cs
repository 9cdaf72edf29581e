/*
 * Reverses the bytes of numbers on little-endian processors and leaves them unchanged on others.
 * Reversing twice restores the value, so PbReadBuf and PbWriteBuf share these methods for both
 * directions.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace ProtoBase;

/// <summary>Converts numbers between the native and the network byte order, which is big-endian.</summary>
internal static class NetOrder
{
    public static short SwapOnLittleEndian(short val) => BitConverter.IsLittleEndian ? BinaryPrimitives.ReverseEndianness(val) : val;

    public static int SwapOnLittleEndian(int val) => BitConverter.IsLittleEndian ? BinaryPrimitives.ReverseEndianness(val) : val;

    public static long SwapOnLittleEndian(long val) => BitConverter.IsLittleEndian ? BinaryPrimitives.ReverseEndianness(val) : val;

    /// <summary>Copies an array of numbers and converts them.</summary>
    public static void Copy(ReadOnlySpan<byte> from, Span<byte> to, int width)
    {
        // Single bytes have no order, and big-endian memory already matches the network.
        if (width == 1 || !BitConverter.IsLittleEndian)
        {
            from.CopyTo(to);
            return;
        }

        // Unsigned types serve for all numbers of a width, floats included, since only bytes move:
        // with width 2, 01 02 03 04 becomes 02 01 04 03.
        switch (width)
        {
            case 2: BinaryPrimitives.ReverseEndianness(Cast<ushort>(from), MemoryMarshal.Cast<byte, ushort>(to)); break;
            case 4: BinaryPrimitives.ReverseEndianness(Cast<uint>(from), MemoryMarshal.Cast<byte, uint>(to)); break;
            case 8: BinaryPrimitives.ReverseEndianness(Cast<ulong>(from), MemoryMarshal.Cast<byte, ulong>(to)); break;
            // Reached only on little-endian processors, for example by 16-byte elements.
            default: throw new ArgumentOutOfRangeException(nameof(width));
        }
    }

    private static ReadOnlySpan<T> Cast<T>(ReadOnlySpan<byte> bytes) where T : unmanaged => MemoryMarshal.Cast<byte, T>(bytes);
}

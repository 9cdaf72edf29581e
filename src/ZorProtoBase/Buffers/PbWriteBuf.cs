using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using ZorGame;
using static ProtoBase.PbError;

namespace ProtoBase;

/// <summary>
/// Writes big-endian values into a byte array of fixed size, without copying it. A value that doesn't fit returns an error and isn't
/// written. Packing records calls the methods for single values very often, so they are short enough to be inlined.
/// </summary>
public sealed class PbWriteBuf
{
    private byte[]? beginPtr;
    private int position;
    private int length;

    public PbWriteBuf()
    {
    }

    public PbWriteBuf(byte[]? ptr, int len) => set(ptr, len);

    public PbWriteBuf(int len) => set(new byte[len], len);

    public void set(byte[]? ptr, int len)
    {
        beginPtr = ptr;
        position = 0;
        length = ptr is null ? 0 : len;
    }

    public void _set(byte[]? ptr, int len) => set(ptr, len);

    public void _reset() => set(null, 0);

    public void clearUsedData() => position = 0;

    public int getUsedSize() => position;

    public int getTotalSize() => length;

    public byte[]? getBeginPtr() => beginPtr;

    /// <summary>Skips bytes without changing them.</summary>
    public ErrorType reserve(int gap)
    {
        if (length - position < gap)
            return ErrorType.PB_ERR_WRITE_BUFF_INSUFFIX;

        position += gap;
        return ErrorType.PB_NO_ERROR;
    }

    public ErrorType writeUInt8(byte src)
    {
        if (length <= position)
            return NoRoomError;

        beginPtr![position++] = src;
        return ErrorType.PB_NO_ERROR;
    }

    public ErrorType writeInt16(short src)
    {
        if (length - position < sizeof(short))
            return NoRoomError;

        BinaryPrimitives.WriteInt16BigEndian(beginPtr.AsSpan(position), src);
        position += sizeof(short);
        return ErrorType.PB_NO_ERROR;
    }

    public ErrorType writeInt32(int src)
    {
        if (length - position < sizeof(int))
            return NoRoomError;

        BinaryPrimitives.WriteInt32BigEndian(beginPtr.AsSpan(position), src);
        position += sizeof(int);
        return ErrorType.PB_NO_ERROR;
    }

    public ErrorType writeInt64(long src)
    {
        if (length - position < sizeof(long))
            return NoRoomError;

        BinaryPrimitives.WriteInt64BigEndian(beginPtr.AsSpan(position), src);
        position += sizeof(long);
        return ErrorType.PB_NO_ERROR;
    }

    public ErrorType writeUInt16(ushort src) => writeInt16((short)src);

    public ErrorType writeUInt32(uint src) => writeInt32((int)src);

    public ErrorType writeUInt64(ulong src) => writeInt64((long)src);

    public ErrorType writeFloat(float src) => writeInt32(BitConverter.SingleToInt32Bits(src));

    /// <summary>Overwrites a value at an index without changing the position.</summary>
    public ErrorType writeInt16(short src, int pos)
    {
        if (length - pos < sizeof(short))
            return NoRoomError;

        UnsafeBitConvert.WriteBytes(NetOrder.SwapOnLittleEndian(src), beginPtr, ref pos);
        return ErrorType.PB_NO_ERROR;
    }

    /// <inheritdoc cref="writeInt16(short, int)"/>
    public ErrorType writeInt32(int src, int pos)
    {
        if (length - pos < sizeof(int))
            return NoRoomError;

        UnsafeBitConvert.WriteBytes(NetOrder.SwapOnLittleEndian(src), beginPtr, ref pos);
        return ErrorType.PB_NO_ERROR;
    }

    /// <inheritdoc cref="writeInt16(short, int)"/>
    public ErrorType writeUInt16(ushort src, int pos) => writeInt16((short)src, pos);

    /// <inheritdoc cref="writeInt16(short, int)"/>
    public ErrorType writeUInt32(uint src, int pos) => writeInt32((int)src, pos);

    /// <summary>
    /// Writes a length and the text in UTF-8 with a terminating zero, which is included in the length and in
    /// <paramref name="maxStrSize"/>. A text that already ends with a zero gets no second one.
    /// </summary>
    public ErrorType writeString(string? src, int maxStrSize)
    {
        if (string.IsNullOrEmpty(src))
        {
            var code = writeInt32(1);
            return code == 0 ? writeUInt8(0) : code;
        }

        var room = Math.Min(length - position - sizeof(int), maxStrSize);
        if (room <= 0)
            return RefuseText(src, maxStrSize);

        var body = beginPtr.AsSpan(position + sizeof(int), room);
        if (!Encoding.UTF8.TryGetBytes(src, body, out var size))
            return RefuseText(src, maxStrSize);

        if (src[^1] != '\0')
        {
            if (size == room)
                return RefuseText(src, maxStrSize);

            body[size++] = 0;
        }

        writeInt32(size);
        position += size;
        return ErrorType.PB_NO_ERROR;
    }

    /// <summary>Returns the error for a text that doesn't fit. If only the buffer is too small, skips the four bytes of the length.</summary>
    private ErrorType RefuseText(string src, int maxStrSize)
    {
        if (Encoding.UTF8.GetByteCount(src) + (src[^1] == '\0' ? 0 : 1) > maxStrSize)
            return ErrorType.PB_ERR_STR_LEN_TOO_BIG;

        reserve(sizeof(int));
        return ErrorType.PB_ERR_WRITE_BUFF_INSUFFIX;
    }

    /// <summary>Writes an array of numbers. If the buffer is too small, those that fit are written.</summary>
    public ErrorType writeArray<T>(ReadOnlySpan<T> src) where T : unmanaged
    {
        if (src.IsEmpty)
            return ErrorType.PB_NO_ERROR;

        if (beginPtr is null)
            return ErrorType.PB_ERR_ARG_IS_NULL;

        var fitting = src[..Math.Min(src.Length, (length - position) / Unsafe.SizeOf<T>())];
        var bytes = MemoryMarshal.AsBytes(fitting);
        NetOrder.Copy(bytes, beginPtr.AsSpan(position, bytes.Length), Unsafe.SizeOf<T>());
        position += bytes.Length;
        return fitting.Length == src.Length ? ErrorType.PB_NO_ERROR : ErrorType.PB_ERR_WRITE_BUFF_INSUFFIX;
    }

    private ErrorType NoRoomError => beginPtr is null ? ErrorType.PB_ERR_ARG_IS_NULL : ErrorType.PB_ERR_WRITE_BUFF_INSUFFIX;
}

using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using static ProtoBase.PbError;

namespace ProtoBase;

/// <summary>
/// Reads values from a byte array, without copying it. Numbers beyond the end are read as 0 without an error, so that fields can be
/// added at the end of records; texts beyond the end fail.
/// </summary>
public sealed class PbReadBuf
{
    private byte[]? beginPtr;
    private int position;
    private int length;

    public PbReadBuf()
    {
    }

    public PbReadBuf(byte[]? ptr, int len) => set(ptr, len);

    /// <summary>Whether numbers are in network byte order (big-endian) or in native order.</summary>
    public bool IsNetEndian { get; set; } = true;

    public void set(byte[]? ptr, int len)
    {
        beginPtr = ptr;
        position = 0;
        length = ptr is null ? 0 : len;
        IsNetEndian = true;
    }

    public int getUsedSize() => position;

    /// <summary>Sets the position. Ignores positions outside the data, including its end.</summary>
    public void setUsedSize(int pos)
    {
        if (pos >= 0 && pos < length)
            position = pos;
    }

    public int getTotalSize() => length;

    /// <summary>Sets the end of the data. Returns the previous end.</summary>
    public int setTotalSize(int len)
    {
        var before = length;
        length = len;
        return before;
    }

    public int getLeftSize() => length - position;

    public void ConvertBytesEndian(byte[] ptr, int pos) => ptr.AsSpan(pos, sizeof(int)).Reverse();

    public ErrorType readUInt8(out byte dest)
    {
        if (length <= position)
            return ReadPastEnd(out dest);

        dest = beginPtr![position++];
        return ErrorType.PB_NO_ERROR;
    }

    public ErrorType readInt16(out short dest)
    {
        if (length - position < sizeof(short))
            return ReadPastEnd(out dest);

        dest = BinaryPrimitives.ReadInt16BigEndian(beginPtr.AsSpan(position));
        if (!IsNetEndian)
            dest = NetOrder.SwapOnLittleEndian(dest);

        position += sizeof(short);
        return ErrorType.PB_NO_ERROR;
    }

    public ErrorType readInt32(out int dest)
    {
        if (length - position < sizeof(int))
            return ReadPastEnd(out dest);

        dest = BinaryPrimitives.ReadInt32BigEndian(beginPtr.AsSpan(position));
        if (!IsNetEndian)
            dest = NetOrder.SwapOnLittleEndian(dest);

        position += sizeof(int);
        return ErrorType.PB_NO_ERROR;
    }

    public ErrorType readInt64(out long dest)
    {
        if (length - position < sizeof(long))
            return ReadPastEnd(out dest);

        dest = BinaryPrimitives.ReadInt64BigEndian(beginPtr.AsSpan(position));
        if (!IsNetEndian)
            dest = NetOrder.SwapOnLittleEndian(dest);

        position += sizeof(long);
        return ErrorType.PB_NO_ERROR;
    }

    public ErrorType readUInt16(out ushort dest)
    {
        Unsafe.SkipInit(out dest);
        return readInt16(out Unsafe.As<ushort, short>(ref dest));
    }

    public ErrorType readUInt32(out uint dest)
    {
        Unsafe.SkipInit(out dest);
        return readInt32(out Unsafe.As<uint, int>(ref dest));
    }

    public ErrorType readUInt64(out ulong dest)
    {
        Unsafe.SkipInit(out dest);
        return readInt64(out Unsafe.As<ulong, long>(ref dest));
    }

    public ErrorType readFloat(out float dest)
    {
        Unsafe.SkipInit(out dest);
        return readInt32(out Unsafe.As<float, int>(ref dest));
    }

    /// <summary>Reads a value at an index without changing the position.</summary>
    public ErrorType readInt16(out short dest, int pos)
    {
        if (length - pos < sizeof(short))
            return ReadPastEnd(out dest);

        dest = BinaryPrimitives.ReadInt16BigEndian(beginPtr.AsSpan(pos));
        if (!IsNetEndian)
            dest = NetOrder.SwapOnLittleEndian(dest);

        return ErrorType.PB_NO_ERROR;
    }

    /// <inheritdoc cref="readInt16(out short, int)"/>
    public ErrorType readInt32(out int dest, int pos)
    {
        if (length - pos < sizeof(int))
            return ReadPastEnd(out dest);

        dest = BinaryPrimitives.ReadInt32BigEndian(beginPtr.AsSpan(pos));
        if (!IsNetEndian)
            dest = NetOrder.SwapOnLittleEndian(dest);

        return ErrorType.PB_NO_ERROR;
    }

    /// <inheritdoc cref="readInt16(out short, int)"/>
    public ErrorType readUInt16(out ushort dest, int pos)
    {
        Unsafe.SkipInit(out dest);
        return readInt16(out Unsafe.As<ushort, short>(ref dest), pos);
    }

    /// <inheritdoc cref="readInt16(out short, int)"/>
    public ErrorType readUInt32(out uint dest, int pos)
    {
        Unsafe.SkipInit(out dest);
        return readInt32(out Unsafe.As<uint, int>(ref dest), pos);
    }

    /// <summary>Reads a text written by <see cref="PbWriteBuf.writeString"/>. Fails if its length exceeds the remaining data.</summary>
    public ErrorType readString(out string dest, int maxStrSize)
    {
        dest = "";
        var code = readInt32(out var size);
        if (code != 0)
            return code;

        if (size <= 0)
            return ErrorType.PB_ERR_STR_LEN_TOO_SMALL;

        if (size > maxStrSize || size > getLeftSize())
            return ErrorType.PB_ERR_STR_LEN_TOO_BIG;

        dest = Encoding.UTF8.GetString(beginPtr!, position, size - 1);
        position += size;
        return ErrorType.PB_NO_ERROR;
    }

    /// <summary>Reads an array of numbers; those beyond the end of the data are 0.</summary>
    public ErrorType readArray<T>(Span<T> dest) where T : unmanaged
    {
        if (dest.IsEmpty)
            return ErrorType.PB_NO_ERROR;

        var there = Math.Min(dest.Length, getLeftSize() / Unsafe.SizeOf<T>());
        dest[there..].Clear();
        if (beginPtr is null)
            return ErrorType.PB_ERR_ARG_IS_NULL;

        var bytes = MemoryMarshal.AsBytes(dest[..there]);
        var from = beginPtr.AsSpan(position, bytes.Length);
        if (IsNetEndian)
            NetOrder.Copy(from, bytes, Unsafe.SizeOf<T>());
        else
            from.CopyTo(bytes);

        position += bytes.Length;
        return ErrorType.PB_NO_ERROR;
    }

    private ErrorType ReadPastEnd<T>(out T dest) where T : struct
    {
        dest = default;
        return beginPtr is null ? ErrorType.PB_ERR_ARG_IS_NULL : ErrorType.PB_ERR_READ_BUFF_INSUFFIX;
    }
}

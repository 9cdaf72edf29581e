/*
 * Turns records into bytes and back for the tests, and reads expected bytes from hex text that may
 * contain spaces.
 */
using ProtoBase;
using static ProtoBase.PbError;

namespace GameProto.Tests;

/// <summary>Packs and unpacks records as the connection does.</summary>
internal static class Wire
{
    /// <summary>
    /// One buffer of 1 MiB per thread, because tests may run in parallel and Pack starts by
    /// clearing it.
    /// </summary>
    [ThreadStatic] private static PbWriteBuf? t_buffer;

    public static (ErrorType Code, byte[] Bytes) Pack(BProtoBaseStruct record)
    {
        var buffer = t_buffer ??= new PbWriteBuf(1 << 20);
        buffer.clearUsedData();
        var code = record.pack(buffer, 0, new PbStack());
        // Copied, since the next Pack on this thread overwrites the buffer.
        return (code, buffer.getBeginPtr()!.AsSpan(0, buffer.getUsedSize()).ToArray());
    }

    public static ErrorType Unpack(BProtoBaseStruct record, byte[] bytes) =>
        record.unpack(new PbReadBuf(bytes, bytes.Length), 0, new PbStack());

    public static byte[] Hex(string hex) => Convert.FromHexString(hex.Replace(" ", ""));
}

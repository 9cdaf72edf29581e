/*
 * Packs a protocol record into a new buffer or unpacks bytes into a given instance, and turns an
 * error code into an InvalidDataException.
 */
using ProtoBase;

namespace PracticeServer;

/// <summary>Converts protocol records to bytes and back.</summary>
public static class RecordSerializer
{
    private const int c_largest = 65536;

    /// <param name="largest">Maximum size in bytes.</param>
    public static byte[] Serialize(BProtoBaseStruct record, int largest = c_largest)
    {
        var buffer = new PbWriteBuf(largest);
        var code = record.pack(buffer, 0, new PbStack());
        // The buffer is allocated at the maximum size, so the unused rest is cut off.
        return code == PbError.ErrorType.PB_NO_ERROR ? buffer.getBeginPtr()![..buffer.getUsedSize()] : throw new InvalidDataException($"{record}: {code}");
    }

    /// <summary>
    /// Returns the instance passed in, now filled.
    /// </summary>
    public static T Deserialize<T>(T record, byte[] bytes) where T : BProtoBaseStruct
    {
        var code = record.unpack(new PbReadBuf(bytes, bytes.Length), 0, new PbStack());
        return code == PbError.ErrorType.PB_NO_ERROR ? record : throw new InvalidDataException($"{record}: {code}");
    }
}

using Engine;
using ProtoBase;

namespace ZorGame;

/// <summary>Reads the tables that are needed before the game's own texts are there.</summary>
public static class BResBinUtil
{
    private const uint c_tableTag = 11759;
    private const int c_headSize = 20;

    /// <summary>A table that comes with the program.</summary>
    /// <returns>Null when it is missing, damaged or empty.</returns>
    public static List<T>? ReadResBinFromInternelResource<T>(string filePath) where T : BProtoBaseStruct, new() =>
        Assets.Load<DataAsset>(filePath) is { } table ? ReadResListFromData<T>(filePath, table.Bytes, out _) : null;

    /// <inheritdoc cref="ReadResBinFromInternelResource"/>
    public static List<T>? ReadResBin<T>(string filePath) where T : BProtoBaseStruct, new() =>
        XResource.LoadBin(filePath, true) is { } bytes ? ReadResListFromData<T>(filePath, bytes, out _) : null;

    public static List<T>? ReadResListFromData<T>(string filePath, byte[] binData, out string err) where T : BProtoBaseStruct, new()
    {
        err = "";
        var buffer = new PbReadBuf(binData, binData.Length);
        if (ReadRowCount(buffer) is not { } count)
        {
            err = $"ResDefUtil.ParseHead[{filePath}] failed";
            return null;
        }

        var rows = new List<T>();
        var stack = new PbStack();
        for (var i = 0; i < count; i++)
        {
            var row = new T();
            if (row.unpack(buffer, 0, stack) is var result and not PbError.ErrorType.PB_NO_ERROR)
            {
                err = $"ResDefUtil.ParseItem failed, Index[{i}] ResNum[{count}] Type[{typeof(T)}] path[{filePath}] Erro[{result}]";
                return null;
            }

            rows.Add(row);
        }

        return rows.Count > 0 ? rows : null;
    }
    /// <returns>Null when the data isn't a table.</returns>
    private static uint? ReadRowCount(PbReadBuf buffer)
    {
        if (buffer.getLeftSize() < c_headSize) return null;
        buffer.readUInt32(out var tag);
        buffer.readUInt32(out _);
        buffer.readUInt32(out _);
        buffer.readUInt32(out var rowCount);
        buffer.readUInt32(out _);
        return tag == c_tableTag ? rowCount : null;
    }
}

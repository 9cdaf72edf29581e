using Engine;
using ProtoBase;

namespace ZorGame;

/// <summary>Reads the config tables that are needed before the game logic starts.</summary>
public static class BResBinUtil
{
    /// <summary>Reads a table that comes with the program.</summary>
    /// <returns>Null if the table is missing, damaged or empty.</returns>
    public static List<T>? ReadResBinFromInternelResource<T>(string filePath) where T : BProtoBaseStruct, new() =>
        Assets.Load<DataAsset>(filePath) is { } table ? ReadResListFromData<T>(filePath, table.Bytes, out _) : null;

    /// <inheritdoc cref="ReadResBinFromInternelResource"/>
    public static List<T>? ReadResBin<T>(string filePath) where T : BProtoBaseStruct, new() =>
        XResource.LoadBin(filePath, true) is { } bytes ? ReadResListFromData<T>(filePath, bytes, out _) : null;

    /// <summary>Reads a table in the player's language, or the Chinese original if there is no translation.</summary>
    public static List<T>? ReadInLanguage<T>(string table, Func<string, List<T>?> read) =>
        (LocalizationHelper.NeedTranslate ? read($"Config/ResBin_{LocalizationHelper.CurrentLanguageSign}/{table}") : null) ?? read($"Config/ResBin/{table}");

    public static List<T>? ReadResListFromData<T>(string filePath, byte[] binData, out string err) where T : BProtoBaseStruct, new()
    {
        err = "";
        var buffer = new PbReadBuf(binData, binData.Length);
        if (ResFileHead.Read(buffer) is not { } head)
        {
            err = $"ResDefUtil.ParseHead[{filePath}] failed";
            return null;
        }

        var rows = new List<T>();
        var stack = new PbStack();
        if (head.ReadRows(buffer, rows, stack) is var code and not PbError.ErrorType.PB_NO_ERROR)
        {
            err = $"ResDefUtil.ParseItem failed, Index[{rows.Count}] ResNum[{head.resnum}] Type[{typeof(T)}] path[{filePath}]"
                + $" Erro[{PbError.getErrorString(code)}] Stack[{stack.TrackStack()}]";
        }

        return err.Length == 0 && rows.Count > 0 ? rows : null;
    }
}

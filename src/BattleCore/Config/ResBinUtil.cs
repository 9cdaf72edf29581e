using ProtoBase;
using ZorGame;

namespace BattleCore;

/// <summary>Reads the simulation's own config tables. The host provides the files.</summary>
public static class ResBinUtil
{
    /// <summary>Reads the table named after the row type. Null if the file is missing or its head is invalid; throws at an invalid row.</summary>
    public static List<T>? ReadResBin<T>() where T : BProtoBaseStruct, new()
    {
        var fileName = typeof(T).Name;
        var bytes = BattleContext.Driver.LoadBinAsset(fileName);
        if (bytes is null)
            return null;

        var buf = new PbReadBuf(bytes, bytes.Length);
        var head = ResFileHead.Read(buf);
        if (head is null)
            return null;

        var rows = new List<T>();
        var code = head.ReadRows(buf, rows, new PbStack());
        if (code == PbError.ErrorType.PB_NO_ERROR)
            return rows;

        BLogger.Fatal("解析资源容器失败: {0}, 类型:{1}, Ret:{2}", fileName, fileName, PbError.getErrorString(code));
        return null;
    }

    public static T? ReadOneConfig<T>() where T : class, BProtoBaseStruct, new() => ReadResBin<T>()?.FirstOrDefault();

    public static ulong Make64Key(uint key1, uint key2) => ((ulong)key1 << 32) | key2;
}

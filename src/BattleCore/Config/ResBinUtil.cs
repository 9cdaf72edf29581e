using ProtoBase;
using ZorGame;

namespace BattleCore;

/// <summary>Reads the simulation's own config tables, whose files the host hands over.</summary>
public static class ResBinUtil
{
    /// <summary>The rows of the table named after their type; null when there is none or a row is broken.</summary>
    public static List<T>? ReadResBin<T>() where T : BProtoBaseStruct, new()
    {
        string fileName = typeof(T).Name;
        byte[]? bytes = BattleContext.Driver.LoadBinAsset(fileName);
        if (bytes == null)
            return null;

        var buf = new PbReadBuf(bytes, bytes.Length);
        ResFileHead? head = ParseHead(buf);
        if (head == null)
            return null;

        var rows = new List<T>();
        var stack = new PbStack();

        // A row past the end would read as zeros, however many the head promises.
        for (uint i = 0; i < head.resnum && buf.getLeftSize() > 0; i++)
        {
            var row = new T();
            PbError.ErrorType code = row.unpack(buf, 0, stack);
            if (FProtoUtil.Check(code))
            {
                BLogger.Fatal("解析资源容器失败: {0}, 类型:{1}, Ret:{2}", fileName, fileName, PbError.getErrorString(code));
                return null;
            }

            rows.Add(row);
        }

        return rows;
    }

    public static T? ReadOneConfig<T>() where T : class, BProtoBaseStruct, new() => ReadResBin<T>()?.FirstOrDefault();

    /// <summary>Null when the bytes are no table.</summary>
    public static ResFileHead? ParseHead(PbReadBuf readBuf)
    {
        if (readBuf.getLeftSize() < ResFileHead.Size)
            return null;
        var head = new ResFileHead();
        head.unpack(readBuf, 0, new PbStack());
        return head.tag == ResFileHead.Tag ? head : null;
    }

    public static ulong Make64Key(uint key1, uint key2) => ((ulong)key1 << 32) | key2;
}

using Engine;
using ProtoBase;

namespace Q9Game;

/// <summary>Reads the config tables of the client, in the player's language where a table has texts in it.</summary>
public static class ResBinUtil
{
    /// <summary>Reads the table named after the row type. Null if the file is missing or its head is invalid; throws at an invalid row.</summary>
    public static List<T>? ReadResBin<T>() where T : BProtoBaseStruct, new()
    {
        var name = typeof(T).Name;
        if (LoadByLanguage(name) is not { } bytes)
        {
            DLogger.Warning("加载配置失败: {0}", name);
            return null;
        }

        var buffer = new PbReadBuf(bytes, bytes.Length);
        if (ResFileHead.Read(buffer) is not { } head)
            return null;

        var rows = new List<T>();
        var code = head.ReadRows(buffer, rows, new PbStack());
        if (code != PbError.ErrorType.PB_NO_ERROR)
        {
            DLogger.Fatal("解析资源容器失败: {0}, 类型:{1}, Ret:{2}", name, name, PbError.getErrorString(code));
            return null;
        }

        DLogger.Assert(buffer.getLeftSize() == 0, "config: {0}", typeof(T).FullName);
        return rows;
    }

    /// <summary>Reads a table that has a single row.</summary>
    public static T? ReadOneConfig<T>() where T : class, BProtoBaseStruct, new() => ReadResBin<T>()?.FirstOrDefault();

    public static ulong Make64Key(uint key1, uint key2) => BattleCore.ResBinUtil.Make64Key(key1, key2);

    public static string MakeStringKey(uint key1, uint key2, uint key3) => $"{key1}_{key2}_{key3}";

    /// <summary>Loads a table. On desktops a loose file beside the program overrides the packaged one.</summary>
    public static byte[]? LoadTable(string folder, string name) => LoadLooseFile(folder, name) ?? LoadResource(folder, name);

    private static byte[]? LoadByLanguage(string name)
    {
        var language = LocalizationManager.Instance;
        string[] folders = language.NeedTranslate ? [$"ResBin_{language.CurrentLanguageSign}", "ResBin"] : ["ResBin"];
        return folders.Select(folder => LoadLooseFile(folder, name)).FirstOrDefault(bytes => bytes is not null)
            ?? folders.Select(folder => LoadResource(folder, name)).FirstOrDefault(bytes => bytes is not null);
    }

    private static byte[]? LoadLooseFile(string folder, string name) => ZorPlatform.m_isPc ? DResources.LoadStreamAsset($"{folder}/{name}.bytes") : null;

    private static byte[]? LoadResource(string folder, string name)
    {
        var path = $"Config/{folder}/{name}";
        var bytes = DResources.LoadResourceAsset<DataAsset>(path)?.Bytes;
        if (bytes is not null)
            DResources.UnloadBinResource(path);

        return bytes;
    }
}

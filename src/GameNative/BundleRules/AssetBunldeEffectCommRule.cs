using System.Text.Json;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Packs the files of a folder into one bundle, or into one bundle for each folder at a depth below it.</summary>
public sealed record EditorAbDirPackConfigItem(string m_assetDir, int m_priority, int m_deep);

public readonly record struct EditorAbPreloadWebGLItem(string m_assetDir, int m_useCount);

/// <summary>Rules for building bundles, from text files in "Config/AbEditorConfig". Missing files are ignored.</summary>
public sealed class AssetBunldeEffectCommRule : AssetBundleRule
{
    public const string abEditorConfigPath = "Config/AbEditorConfig";

    /// <summary>Rules ordered by priority; the first one that matches a file is used.</summary>
    public readonly List<EditorAbDirPackConfigItem> m_listPack2Dir = [];

    /// <summary>The lines of the other rule files, for tools that build bundles.</summary>
    public readonly List<string> m_listPack2DirNumExt = [], m_listPack2FileNameHead = [], m_listDirNeverExpire = [];
    public readonly List<string> m_listResourceDir = [], m_listSharedDependAsset = [], m_listIgnorAsset = [];
    public readonly List<EditorAbPreloadWebGLItem> m_listPreloadResourceWebGL = [], m_listPreloadSceneWebGL = [];

    /// <param name="runTime">Whether the game is running; nothing is read then.</param>
    public bool Init(bool runTime, bool useWebGL)
    {
        if (runTime)
            return true;

        ReadPackInDirRule(useWebGL);
        if (useWebGL)
        {
            ReadPreloadWebGLConfig();
            ReadLines("PackToDirFileNameHeadWebGL", m_listPack2FileNameHead);
        }

        ReadLines("NeverExpireDir", m_listDirNeverExpire);
        ReadLines("ResourceDir", m_listResourceDir);
        ReadLines("SharedDependAsset", m_listSharedDependAsset);
        ReadLines("PackToDirNumExt", m_listPack2DirNumExt);
        ReadLines("IgnorAsset", m_listIgnorAsset);
        return true;
    }

    private static DataAsset? Load(string name) => Assets.Load<DataAsset>($"{abEditorConfigPath}/{name}");

    private static void ReadLines(string name, List<string> lines)
    {
        if (Load(name) is { } file)
            lines.AddRange(AssetBundleUtil.ReadTextStringList(file.Text));
    }

    private bool ReadPackInDirRule(bool useWebGL)
    {
        m_listPack2Dir.Clear();
        var isRead = ReadItems(useWebGL ? "PackToDirRule_WebGL" : "PackToDirRule", m_listPack2Dir,
            static i => new EditorAbDirPackConfigItem(i.Text("asset") ?? "", (int)i.Number("priority"), (int)i.Number("deep")));
        m_listPack2Dir.Sort(static (a, b) => a.m_priority.CompareTo(b.m_priority));
        return isRead;
    }

    private bool ReadPreloadWebGLConfig() =>
        ReadItems("NeedPreloadResourceWebGL", m_listPreloadResourceWebGL, ReadPreload)
        && ReadItems("NeedPreloadSceneWebGL", m_listPreloadSceneWebGL, ReadPreload);

    private static EditorAbPreloadWebGLItem ReadPreload(JsonElement item) => new(item.Text("asset") ?? "", (int)item.Number("use_count"));

    private static bool ReadItems<T>(string name, List<T> items, Func<JsonElement, T> read)
    {
        if (Load(name) is not { } file)
            return false;

        var json = IndexJson.Parse(file.Text);
        if (json is not { ValueKind: JsonValueKind.Array } list || list.EnumerateArray().Any(static i => i.ValueKind != JsonValueKind.Object))
        {
            BLogger.Warning("parse depends json error: {0}", $"{abEditorConfigPath}/{name}");
            return false;
        }

        items.AddRange(list.EnumerateArray().Select(read));
        return true;
    }
}

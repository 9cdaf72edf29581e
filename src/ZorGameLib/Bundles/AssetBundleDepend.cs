using System.Collections;
using System.Text.Json;
using Engine;

namespace ZorGame;

/// <summary>The data of the index files: which bundle contains a resource, and the dependencies of bundles.</summary>
public sealed class AssetBundleDepend : BSingleton<AssetBundleDepend>
{
    private const string c_resources = "resources.bytes", c_deps = "deps.bytes", c_resourcesDir = "resources_dir.bytes";
    private const string c_neverExpire = "never_expire.bytes", c_shaders = "shader_path_info.bytes", c_preload = "preload_webgl.bytes";

    private readonly Dictionary<string, List<string>> m_allDepends = [];

    /// <summary>Cache of <see cref="GetAssetAllDeps"/>.</summary>
    private readonly Dictionary<string, List<string>> m_allNestDeps = [];

    private readonly Dictionary<string, string> m_mapAsset2AbHash = [];
    private readonly Dictionary<string, List<string>> m_mapResourceDirList = [];
    private readonly HashSet<string> m_neverExpireAbSet = [];
    private readonly Dictionary<string, string> m_mapShaderNameInfo = [];
    private readonly List<AssetPreloadResWebGLItem> m_listPreloadWebGLItem = [];
    private bool m_inited;
    private AsyncTextFileSet m_fileSet = new();

    public bool IsInited() => m_inited;

    /// <summary>Reads the index files. The data of missing or damaged ones stays empty.</summary>
    /// <param name="behaviour">Component that runs the coroutine.</param>
    public IEnumerator Init(Component behaviour)
    {
        yield return null;
        m_mapAsset2AbHash.Clear();
        m_allDepends.Clear();
        m_mapResourceDirList.Clear();
        m_neverExpireAbSet.Clear();
        m_mapShaderNameInfo.Clear();
        m_allNestDeps.Clear();
        m_fileSet = new AsyncTextFileSet();
        List<string> files = [c_resources, c_deps, c_resourcesDir, c_neverExpire, c_shaders];
        if (GameCoreConfig.RunWebGLMode)
            files.Add(c_preload);

        yield return behaviour.StartRoutine(m_fileSet.StartLoad(files, [c_resourcesDir, c_neverExpire]));
        if (m_fileSet.error.Length > 0)
            yield break;

        LoadResources();
        LoadDeps();
        LoadResourceDir();
        LoadNeverExpireMap();
        LoadSimpleDictAsset(c_shaders, m_mapShaderNameInfo);
        if (GameCoreConfig.RunWebGLMode)
            LoadWebGLPreloadList();

        if (AssetBundleUtil.traceAssetBundleDebug)
            PrintShaderDebug();

        m_inited = true;
    }

    /// <returns>Null if no bundle contains the resource.</returns>
    public string? GetOwnerAbHashPathFromResourcePath(string? resPath)
    {
        if (string.IsNullOrEmpty(resPath))
            return null;

        if (AssetBundleUtil.IsShaderFile(resPath))
            return AssetBundleUtil.GetShaderBundlePath();

        return m_mapAsset2AbHash.GetValueOrDefault(AssetBundleUtil.GetPathHash(resPath));
    }

    /// <summary>Returns the direct dependencies of a bundle; null if there are none.</summary>
    public List<string>? GetAssetDeps(string abPath) => m_allDepends.GetValueOrDefault(abPath);

    /// <summary>Returns the bundle with all its direct and indirect dependencies, the nearest first.</summary>
    public List<string> GetAssetAllDeps(string abPath)
    {
        if (!m_allNestDeps.TryGetValue(abPath, out var all))
            m_allNestDeps[abPath] = all = CalcAssetAllDeps(abPath);

        return all;
    }

    public List<string> CalcAssetAllDeps(string abPath)
    {
        List<string> all = [abPath];
        var seen = new HashSet<string> { abPath };
        for (var i = 0; i < all.Count; i++)
            all.AddRange(GetAssetDeps(all[i])?.Where(seen.Add).ToArray() ?? []);

        return all;
    }

    /// <summary>Returns the assets of a bundle that contains a whole folder; null for other bundles.</summary>
    public List<string>? GetIncResourceNameListInAb(string abPath) => m_mapResourceDirList.GetValueOrDefault(abPath);

    public bool IsNeverExpireAb(string abPath) => m_neverExpireAbSet.Contains(abPath);

    /// <summary>Returns a shader's file name in the shader bundle.</summary>
    public string? GetShaderFileName(string shaderName) => m_mapShaderNameInfo.GetValueOrDefault(shaderName);

    public IReadOnlyList<AssetPreloadResWebGLItem> GetWebGLPreloadResouceList() => m_listPreloadWebGLItem;

    /// <summary>Returns the text of a loaded index file.</summary>
    public string? ReadTextFile(string fileName) => m_fileSet.GetFileContent(fileName);

    public void PrintShaderDebug()
    {
        var shaders = m_mapShaderNameInfo.Select(static s => $"{s.Key}:{s.Value}");
        BLogger.Info("{0}", string.Join('\n', shaders.Prepend($"shader map count: {m_mapShaderNameInfo.Count}")));
    }

    /// <summary>Reads which bundle contains each resource. If several do, the first one is used.</summary>
    public bool LoadResources() => ForEach(c_resources, (abPath, resources) =>
    {
        foreach (var resource in resources.Texts())
            m_mapAsset2AbHash.TryAdd(resource, abPath);
    });

    /// <summary>Reads which other bundles each bundle needs. False when the list is missing or damaged.</summary>
    public bool LoadDeps() => ForEach(c_deps, (abPath, deps) =>
    {
        if (deps.ValueKind == JsonValueKind.Array)
            m_allDepends[abPath] = [.. deps.Texts()];
    });

    /// <summary>Reads the names of the resources in each folder. False when the list is missing or damaged.</summary>
    public bool LoadResourceDir() => ForEach(c_resourcesDir, (abPath, names) =>
    {
        if (names.ValueKind == JsonValueKind.Array)
            m_mapResourceDirList[abPath] = [.. names.Texts()];
    });

    /// <summary>Reads which bundles are never unloaded. False when the list is missing.</summary>
    public bool LoadNeverExpireMap()
    {
        if (ReadTextFile(c_neverExpire) is not { } text)
            return false;

        m_neverExpireAbSet.UnionWith(AssetBundleUtil.ReadTextStringList(text));
        return true;
    }

    /// <summary>Reads a JSON object and fills the map with value and key exchanged.</summary>
    public bool LoadSimpleDictAsset(string filePath, Dictionary<string, string> asset2AbPath) => ForEach(filePath, (key, value) =>
    {
        if (value.ValueKind == JsonValueKind.String && value.GetString() is { Length: > 0 } name)
            asset2AbPath[name] = key;
    });

    /// <summary>Reads what a browser loads at the start. False when the list is missing or damaged.</summary>
    public bool LoadWebGLPreloadList()
    {
        if (IndexJson.ParseObject(ReadTextFile(c_preload)) is not { } json)
            return false;

        if (!json.TryGetProperty("list", out var list) || list.ValueKind != JsonValueKind.Array)
            return false;

        foreach (var item in list.EnumerateArray())
        {
            if (item.ValueKind != JsonValueKind.Object || item.Text("asset") is not { Length: > 0 } asset)
                return false;

            m_listPreloadWebGLItem.Add(new AssetPreloadResWebGLItem(
                AssetBundleUtil.GetStartupPreloadWebGLGroupName(), asset, (int)item.Number("use_count"), (AssetBundleLoadFromType)item.Number("from")));
        }

        return true;
    }

    /// <summary>Reads a JSON object member by member. False when the file is missing or damaged.</summary>
    private bool ForEach(string file, Action<string, JsonElement> take)
    {
        if (IndexJson.ParseObject(ReadTextFile(file)) is not { } json)
            return false;

        foreach (var member in json.EnumerateObject())
            take(member.Name, member.Value);

        return true;
    }
}

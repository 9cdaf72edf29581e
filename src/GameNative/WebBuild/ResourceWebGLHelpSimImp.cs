using System.Collections;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Simulates the preloads of a web build on a desktop, to test how windows and battles wait for them. Each group takes a second.</summary>
/// <param name="startRoutine">Starts a coroutine.</param>
public sealed class ResourceWebGLHelpSimImp(Action<IEnumerator> startRoutine) : IWebGLHelper
{
    /// <summary>Group of the resources that are preloaded at the start.</summary>
    private const string c_startGroup = "zor_start_webgl_key";

    /// <summary>Part of the paths that always count as preloaded.</summary>
    private const string c_alwaysThere = "Level/Water";

    /// <summary>Groups of each preloaded resource and scene.</summary>
    private readonly Dictionary<(AssetBundleLoadFromType Type, string Path), HashSet<string>> m_preloaded = [];

    private List<(AssetBundleLoadFromType Type, string Path, string Group)> m_waiting = [];

    public void BeginPreload() => m_waiting = [];

    public void AddPreloadAsset(string groupKey, AssetBundleLoadFromType sourceType, string path, int useCount, bool needLoadObject) =>
        m_waiting.Add((sourceType, path, groupKey));

    public WebGLHelperPreloadAsyncOper? EndPreload(int maxCountOnce, Action<WebGLPreloadFailOper>? onLoadFailed)
    {
        if (m_waiting.Count == 0)
            return null;

        var oper = new WebGLHelperPreloadAsyncOper();
        var batch = m_waiting.ToArray();
        startRoutine(Load());
        return oper;

        IEnumerator Load()
        {
            for (var end = Clock.RealTime + 1; Clock.RealTime < end;)
                yield return null;

            foreach (var (type, path, group) in batch)
                AddPreloaded(type, path, group);

            oper.fin = true;
        }
    }

    public void ClearPreloadAsset(string groupKey)
    {
        foreach (var (source, groups) in m_preloaded)
        {
            if (groups.Remove(groupKey) && groups.Count == 0)
                m_preloaded.Remove(source);
        }
    }

    /// <summary>Whether a resource is preloaded; scenes don't count.</summary>
    public bool IsCurrInPreload(string resPath) => resPath.Contains(c_alwaysThere, StringComparison.Ordinal) || m_preloaded.ContainsKey((default, resPath));

    public int GetPreloadResourceCount() => m_preloaded.Count;

    /// <summary>Marks the resources that a web build preloads at the start as loaded.</summary>
    /// <returns>False if the list is missing or invalid; nothing is marked then.</returns>
    public bool PreloadStartupWebGLResList(string file)
    {
        try
        {
            using var json = System.Text.Json.JsonDocument.Parse(File.ReadAllText(file));
            var items = json.RootElement.GetProperty("list").EnumerateArray()
                .Select(static item => (
                    Path: item.GetProperty("asset").GetString(),
                    From: item.TryGetProperty("from", out var from) ? from.GetInt32() : 0))
                .ToList();
            if (items.Exists(static item => string.IsNullOrEmpty(item.Path)))
                return false;

            foreach (var (path, from) in items)
                AddPreloaded((AssetBundleLoadFromType)from, path!, c_startGroup);

            return true;
        }
        catch (Exception e) when (e is IOException or System.Text.Json.JsonException or KeyNotFoundException or InvalidOperationException or FormatException)
        {
            return false;
        }
    }

    private void AddPreloaded(AssetBundleLoadFromType type, string path, string group)
    {
        if (Enum.IsDefined(type) && !m_preloaded.TryAdd((type, path), [group]))
            m_preloaded[(type, path)].Add(group);
    }
}

using System.Collections;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Plays a web build's preloads on a desktop machine, to see how windows and battles wait for them: each batch just takes a second.</summary>
/// <param name="startRoutine">Runs the waits.</param>
public sealed class ResourceWebGLHelpSimImp(Action<IEnumerator> startRoutine) : IWebGLHelper
{
    private const string c_startGroup = "zor_start_webgl_key", c_alwaysThere = "Level/Water";

    /// <summary>The groups that hold each resource and scene.</summary>
    private readonly Dictionary<(AssetBundleLoadFromType Type, string Path), HashSet<string>> m_preloaded = [];

    private List<(AssetBundleLoadFromType Type, string Path, string Group)> m_waiting = [];

    public void BeginPreload() => m_waiting = [];

    public void AddPreloadAsset(string groupKey, AssetBundleLoadFromType sourceType, string fromSource, int useCount, bool needLoadObject) =>
        m_waiting.Add((sourceType, fromSource, groupKey));

    public WebGLHelperPreloadAsyncOper? EndPreload(int maxCountOnce, Action<WebGLPreloadFailOper>? onLoadFailed)
    {
        if (m_waiting.Count == 0) return null;
        var (oper, batch) = (new WebGLHelperPreloadAsyncOper(), m_waiting.ToArray());
        startRoutine(Load());
        return oper;

        IEnumerator Load()
        {
            for (var end = Clock.RealTime + 1; Clock.RealTime < end;) yield return null;
            foreach (var (type, path, group) in batch) AddPreloaded(type, path, group);
            oper.fin = true;
        }
    }

    public void ClearPreloadAsset(string groupKey)
    {
        foreach (var (source, groups) in m_preloaded)
        {
            if (groups.Remove(groupKey) && groups.Count == 0) m_preloaded.Remove(source);
        }
    }

    public bool IsCurrInPreload(string resPath) => resPath.Contains(c_alwaysThere, StringComparison.Ordinal) || m_preloaded.ContainsKey((default, resPath));

    public int GetPreloadResourceCount() => m_preloaded.Count;

    /// <summary>Takes what a web build loads before it starts as loaded.</summary>
    /// <returns>False, with nothing taken, when the list is missing or broken.</returns>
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
            if (items.Exists(static item => string.IsNullOrEmpty(item.Path))) return false;
            foreach (var (path, from) in items) AddPreloaded((AssetBundleLoadFromType)from, path!, c_startGroup);
            return true;
        }
        catch (Exception e) when (e is IOException or System.Text.Json.JsonException or KeyNotFoundException or InvalidOperationException or FormatException)
        {
            return false;
        }
    }

    private void AddPreloaded(AssetBundleLoadFromType type, string path, string group)
    {
        if (Enum.IsDefined(type) && !m_preloaded.TryAdd((type, path), [group])) m_preloaded[(type, path)].Add(group);
    }
}

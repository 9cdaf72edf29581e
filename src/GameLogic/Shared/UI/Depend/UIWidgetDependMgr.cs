using System.Text.Json;

namespace Q9Game;

/// <summary>
/// Finds the templates that a window needs, for builds that download them one by one. Both tables are read once, from files
/// of the content.
/// </summary>
public sealed class UIWidgetDependMgr : Singleton<UIWidgetDependMgr>
{
    private const string c_configPath = "Config/CacheConfig/webgl_ui_widget_depend", c_syncPath = "Config/CacheConfig/webgl_force_sync_load_ui";
    private const string c_syncGroup = "ZOR_UI_SYNC_LOAD";
    private const int c_maxLoadsAtOnce = 10;

    private readonly Dictionary<string, UIDependData> m_dictDepend = [];
    private readonly Dictionary<string, List<string>> m_depResultCache = [];
    private bool m_inited;

    /// <summary>Windows that always open synchronously.</summary>
    public HashSet<string> ForceSyncLoadUIList { get; } = [];

    /// <returns>False if a table is missing; the call can be repeated.</returns>
    public bool Load()
    {
        if (m_inited)
            return true;

        if (DResources.LoadTextResource(c_configPath) is not { } depends || DResources.LoadTextResource(c_syncPath) is not { Length: > 0 } names)
            return false;

        foreach (var data in JsonSerializer.Deserialize<List<UIDependData>>(depends) ?? [])
            m_dictDepend[data.m_className] = data;

        ForceSyncLoadUIList.UnionWith(names.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries));
        return m_inited = true;
    }

    /// <summary>All classes whose templates must be loaded before this class can open, without itself.</summary>
    public List<string> GetUIDepend(string clsName)
    {
        if (m_depResultCache.TryGetValue(clsName, out var known))
            return known;

        var depends = new List<string>();
        CollectDepends(clsName, depends, merged: [clsName], onlyUsed: [clsName]);
        return m_depResultCache[clsName] = depends;
    }

    /// <summary>Preloads the windows that open synchronously, with all that they need.</summary>
    public WebGLHelperPreloadAsyncOper? PreloadSyncLoadUI()
    {
        DWebGLHelper.BeginPreload();
        foreach (var name in ForceSyncLoadUIList.SelectMany(name => GetUIDepend(name).Prepend(name)).Distinct())
            DWebGLHelper.AddPreloadAsset(c_syncGroup, UIManager.GetUIResourcePath(name), useCount: 0, needLoadObject: false);

        return DWebGLHelper.EndPreload(c_maxLoadsAtOnce, null);
    }

    /// <param name="merged">The classes that have been added, and the first one.</param>
    /// <param name="onlyUsed">Classes that are needed without their own templates, such as base classes.</param>
    private void CollectDepends(string clsName, List<string> depends, HashSet<string> merged, HashSet<string> onlyUsed)
    {
        if (!m_dictDepend.TryGetValue(clsName, out var data))
            return;

        foreach (var name in data.m_dependClassNames.Where(merged.Add))
        {
            depends.Add(name);
            CollectDepends(name, depends, merged, onlyUsed);
        }

        if (data.m_parentName.Length > 0 && !merged.Contains(data.m_parentName) && onlyUsed.Add(data.m_parentName))
            CollectDepends(data.m_parentName, depends, merged, onlyUsed);

        foreach (var name in data.m_onlyUseDependClassNames.Where(onlyUsed.Add))
            CollectDepends(name, depends, merged, onlyUsed);
    }
}

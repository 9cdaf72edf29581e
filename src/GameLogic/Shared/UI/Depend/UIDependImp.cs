namespace Q9Game;

/// <summary>Looks up template dependencies in the tables. Register it, after <see cref="UIWidgetDependMgr.Load"/>, where templates are downloaded.</summary>
public sealed class UIDependImp : IUIDepend
{
    public List<string> GetUIDepend(string clsName) => UIWidgetDependMgr.Instance.GetUIDepend(clsName);

    public bool IsForceSyncLoad(string winName) => UIWidgetDependMgr.Instance.ForceSyncLoadUIList.Contains(winName);
}

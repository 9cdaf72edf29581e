namespace Q9Game;

/// <summary>Maps the base class of a lineup window to the mode's own class, so that shared code can open it.</summary>
public sealed class LineupWindows
{
    private readonly Dictionary<Type, (string Name, Action<Action<UIWindow>> Show)> m_kinds = [];

    public LineupWindows Register<T>() where T : UIWindow, new()
    {
        m_kinds[typeof(T).BaseType!] = (UIManager.GetWindowTypeName<T>(), static fill => UISys.Mgr.ShowWindowAsync<T>(fill));
        return this;
    }

    public void Open<TBase>(Action<TBase>? fill = null) where TBase : UIWindow => m_kinds[typeof(TBase)].Show(window => fill?.Invoke((TBase)window));

    public void Close<TBase>() where TBase : UIWindow => UISys.Mgr.CloseWindow(m_kinds[typeof(TBase)].Name);
}

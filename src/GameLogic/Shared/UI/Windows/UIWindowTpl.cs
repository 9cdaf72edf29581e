namespace Q9Game;

/// <summary>Base class of windows with a static check whether they are open.</summary>
public abstract class UIWindowTpl<T> : UIWindow where T : UIWindow
{
    public static bool HasInstance => UISys.Mgr.GetWindow<T>() is not null;
}

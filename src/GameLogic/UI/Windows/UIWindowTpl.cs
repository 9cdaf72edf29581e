namespace Q9Game;

/// <summary>A window that can tell whether it is open.</summary>
public abstract class UIWindowTpl<T> : UIWindow where T : UIWindow
{
    public static bool HasInstance => UISys.Mgr.GetWindow<T>() is not null;
}

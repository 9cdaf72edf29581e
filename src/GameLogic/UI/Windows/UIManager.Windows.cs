using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Opens, finds and closes windows by their class.</summary>
public sealed partial class UIManager
{
    private static readonly Dictionary<string, string> m_uiType2PrefabPath = [];

    /// <summary>One window a class, also while it loads.</summary>
    private readonly Dictionary<string, UIWindow> m_typeToInst = [];

    private readonly Dictionary<uint, UIWindow> m_allWindow = [];

    /// <summary>The last that was asked for, but for banners.</summary>
    private UIWindow? m_lastAsked;

    /// <summary>A battle begins or the player logs out: a window that ends now must not open another.</summary>
    public bool IsClosingAll { get; private set; }

    public static string GetWindowTypeName<T>() => typeof(T).Name;

    public static string GetUIResourcePath(string typeName) =>
        m_uiType2PrefabPath.TryGetValue(typeName, out var path) ? path : m_uiType2PrefabPath[typeName] = "UI/" + typeName;

    /// <summary>Opens the window, or brings it to the top.</summary>
    /// <returns>Null when its template can't be used.</returns>
    public T? ShowWindow<T>() where T : UIWindow, new()
    {
        var typeName = GetWindowTypeName<T>();
        if (GetUIWindowByType(typeName) is not T window)
        {
            window = new T();
            if (!CreateWindowByType(window, typeName)) return null;
        }

        ShowWindow(window);
        NoteAsked(window);
        return window;
    }

    /// <summary>Opens the window, or brings it to the top, and hands it over once it stands: inside this call unless it must be fetched.</summary>
    /// <param name="bShowWaitUI">Covers the screen while the window is on its way.</param>
    public void ShowWindowAsync<T>(Action<T>? onCreated = null, bool bShowWaitUI = false) where T : UIWindow, new()
    {
        var typeName = GetWindowTypeName<T>();
        if (DUIDepend.IsForceSyncLoad(typeName))
        {
            if (ShowWindow<T>() is { } shown) onCreated?.Invoke(shown);
            return;
        }

        if (GetUIWindowByType(typeName) is not T window)
        {
            window = new T();
            CreateWindowByTypeAsync(window, typeName, bShowWaitUI, () => onCreated?.Invoke(window));
        }
        else if (window.IsInLoading)
        {
            GetWindowAsync(onCreated);
        }
        else
        {
            ShowWindow(window);
            onCreated?.Invoke(window);
        }

        NoteAsked(window);
    }

    /// <returns>The window that was opened or brought to the top; of several the last.</returns>
    public UIWindow? GetWindowOpenedBy(Action open)
    {
        m_lastAsked = null;
        Guard.Run(open);
        return m_lastAsked;
    }

    /// <summary>The open window, also one that is on its way.</summary>
    public T? GetWindow<T>() where T : UIWindow => GetUIWindowByType(GetWindowTypeName<T>()) as T;

    /// <summary>Hands over the window when there is one, once it stands.</summary>
    public void GetWindowAsync<T>(Action<T>? onLoadingOver) where T : UIWindow
    {
        if (onLoadingOver is null || GetWindow<T>() is not { } window) return;
        if (window.IsInLoading) window.AddOnLoadingOverAction(() => onLoadingOver(window));
        else onLoadingOver(window);
    }

    public bool CheckWindowValid<T>() where T : UIWindow => GetWindow<T>() is { IsCreated: true, IsInLoading: false };

    public UIWindow? GetUIWindowByType(string typeName) => m_typeToInst.GetValueOrDefault(typeName);

    public UIWindow? FindWindow(uint windowId) => m_allWindow.GetValueOrDefault(windowId);

    public void CloseWindow<T>() where T : UIWindow => CloseWindow(GetWindowTypeName<T>());

    public void CloseWindow(string typeName)
    {
        if (GetUIWindowByType(typeName) is { } window) CloseWindow(window);
    }

    public void CloseWindow(UIWindow window)
    {
        if (window.IsFreed) return;
        var stack = GetUIWindowStack(window);
        var index = stack.FindIndex(window.WindowId);
        DestroyWindowObject(window);
        ResortStackUI(stack, index);
        ShowTopUI(stack);
    }

    /// <summary>Closes all windows; unless the player logs out, those stay that outlast a level.</summary>
    public void CloseAllWindow(bool isLogout)
    {
        foreach (var stack in m_listWindowStack) stack.m_windowList.Clear();
        IsClosingAll = true;
        foreach (var window in GetAllWindowList())
        {
            if (!window.IsFreed && (isLogout || window.IsCanClear())) DestroyWindowObject(window);
        }

        IsClosingAll = false;
    }

    /// <summary>Forgets the window and ends it.</summary>
    internal void DestroyWindowObject(UIWindow window)
    {
        if (GetUIWindowByType(window.GetType().Name) == window) m_typeToInst.Remove(window.GetType().Name);
        m_allWindow.Remove(window.WindowId);
        GetUIWindowStack(window).m_windowList.Remove(window.WindowId);
        MarkWindowsChanged();
        window.Destroy();
    }

    private void NoteAsked(UIWindow window)
    {
        if (!window.IsBanner) m_lastAsked = window;
    }

    private bool CreateWindowByType(UIWindow window, string typeName)
    {
        var path = GetUIResourcePath(typeName);
        if (DResources.AllocGameObject(path, GetUIWindowStack(window).m_parentTrans) is not { } go)
        {
            DLogger.Fatal("CreateWindowByType failed, typeName:{0}, load prefab failed: {1}", typeName, path);
            return false;
        }

        Register(window, typeName);
        return Place(window, go);
    }

    private void CreateWindowByTypeAsync(UIWindow window, string typeName, bool bShowWaitUI, Action onCreated)
    {
        var stack = GetUIWindowStack(window);
        Register(window, typeName);
        stack.m_windowList.Add(window.WindowId);
        if (bShowWaitUI) GameEvent.Get<ICommUI>().ShowAsyncWaitUI(typeName);
        window.CreateUIAsync(GetUIResourcePath(typeName), stack.m_parentTrans, go =>
        {
            if (Place(window, go))
            {
                Guard.Run(onCreated);
                ResortStackUI(stack, 0);
                ShowTopUI(stack);
            }

            GameEvent.Get<ICommUI>().RemoveAsyncWaitRecord(typeName);
        });
    }

    private void Register(UIWindow window, string typeName)
    {
        window.SetManager(this);
        window.AllocWindowId();
        m_typeToInst[typeName] = window;
        m_allWindow[window.WindowId] = window;
        MarkWindowsChanged();
    }

    /// <returns>False when the window can't live on its template; nothing is left of it then.</returns>
    private bool Place(UIWindow window, SceneObject go)
    {
        go.Name = window.name;
        go.Transform.LocalPosition = Vector3.Zero;
        go.Transform.LocalScale = Vector3.One;
        if (window.Create(go)) return true;
        DLogger.Warning("window create failed, typeName:{0}", window.name);
        DestroyWindowObject(window);
        return false;
    }
}

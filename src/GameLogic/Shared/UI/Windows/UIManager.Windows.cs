using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Opens, finds and closes windows by their class.</summary>
public sealed partial class UIManager
{
    private static readonly Dictionary<string, string> s_uiType2PrefabPath = [];

    /// <summary>Windows by class name, including those that are still loading.</summary>
    private readonly Dictionary<string, UIWindow> m_typeToInst = [];

    private readonly Dictionary<uint, UIWindow> m_allWindow = [];

    /// <summary>The window that was opened or raised last, without banners. See <see cref="GetWindowOpenedBy"/>.</summary>
    private UIWindow? m_lastOpened;

    /// <summary>True while the start of a battle or a logout closes all windows. A window that closes then must not open another.</summary>
    public bool IsClosingAll { get; private set; }

    public static string GetWindowTypeName<T>() => typeof(T).Name;

    public static string GetUIResourcePath(string typeName) =>
        s_uiType2PrefabPath.TryGetValue(typeName, out var path) ? path : s_uiType2PrefabPath[typeName] = "UI/" + typeName;

    /// <summary>Opens the window, or brings it to the top.</summary>
    /// <returns>Null if the template can't be used.</returns>
    public T? ShowWindow<T>() where T : UIWindow, new()
    {
        var typeName = GetWindowTypeName<T>();
        if (GetUIWindowByType(typeName) is not T window)
        {
            window = new T();
            if (!CreateWindowByType(window, typeName))
                return null;
        }

        ShowWindow(window);
        OnOpened(window);
        return window;
    }

    /// <summary>Opens the window or brings it to the top, and calls back once it is ready: within this call unless it must be loaded first.</summary>
    /// <param name="bShowWaitUI">Blocks the screen while the window loads.</param>
    public void ShowWindowAsync<T>(Action<T>? onCreated = null, bool bShowWaitUI = false) where T : UIWindow, new()
    {
        var typeName = GetWindowTypeName<T>();
        if (DUIDepend.IsForceSyncLoad(typeName))
        {
            if (ShowWindow<T>() is { } shown)
                onCreated?.Invoke(shown);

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

        OnOpened(window);
    }

    /// <summary>Opens the window that follows one that has closed, unless all are being closed.</summary>
    public void ShowNext(Action open)
    {
        if (!IsClosingAll)
            open();
    }

    /// <summary>Runs the action and finds the window that it opens.</summary>
    /// <returns>The window that was opened or brought to the top; if there are several, the last.</returns>
    public UIWindow? GetWindowOpenedBy(Action open)
    {
        m_lastOpened = null;
        Guard.Run(open);
        return m_lastOpened;
    }

    /// <summary>Finds the window if it is open or loading.</summary>
    public T? GetWindow<T>() where T : UIWindow => GetUIWindowByType(GetWindowTypeName<T>()) as T;

    /// <summary>Calls back with the window once it has loaded. Does nothing if it isn't open.</summary>
    public void GetWindowAsync<T>(Action<T>? onLoadingOver) where T : UIWindow
    {
        if (onLoadingOver is null || GetWindow<T>() is not { } window)
            return;

        if (window.IsInLoading)
            window.AddOnLoadingOverAction(() => onLoadingOver(window));
        else
            onLoadingOver(window);
    }

    public bool CheckWindowValid<T>() where T : UIWindow => GetWindow<T>() is { IsCreated: true, IsInLoading: false };

    public UIWindow? GetUIWindowByType(string typeName) => m_typeToInst.GetValueOrDefault(typeName);

    public UIWindow? FindWindow(uint windowId) => m_allWindow.GetValueOrDefault(windowId);

    public void CloseWindow<T>() where T : UIWindow => CloseWindow(GetWindowTypeName<T>());

    public void CloseWindow(string typeName)
    {
        if (GetUIWindowByType(typeName) is { } window)
            CloseWindow(window);
    }

    public void CloseWindow(UIWindow window)
    {
        if (window.IsFreed)
            return;

        var stack = GetUIWindowStack(window);
        var index = stack.FindIndex(window.WindowId);
        DestroyWindowObject(window);
        ResortStackUI(stack, index);
        ShowTopUI(stack);
    }

    /// <summary>Closes all windows. Those that return false from <see cref="UIWindow.IsCanClear"/> are closed only at a logout.</summary>
    public void CloseAllWindow(bool isLogout)
    {
        foreach (var stack in m_listWindowStack)
            stack.m_windowList.Clear();

        IsClosingAll = true;
        foreach (var window in GetAllWindowList())
        {
            if (!window.IsFreed && (isLogout || window.IsCanClear()))
                DestroyWindowObject(window);
        }

        IsClosingAll = false;
    }

    /// <summary>Unregisters and destroys the window.</summary>
    internal void DestroyWindowObject(UIWindow window)
    {
        if (GetUIWindowByType(window.GetType().Name) == window)
            m_typeToInst.Remove(window.GetType().Name);

        m_allWindow.Remove(window.WindowId);
        GetUIWindowStack(window).m_windowList.Remove(window.WindowId);
        MarkWindowsChanged();
        window.Destroy();
    }

    private void OnOpened(UIWindow window)
    {
        if (!window.IsBanner)
            m_lastOpened = window;
    }

    /// <summary>Creates the window's objects from its template. False when that fails.</summary>
    private bool CreateWindowByType(UIWindow window, string typeName)
    {
        var path = GetUIResourcePath(typeName);
        if (DResources.AllocGameObject(path, GetUIWindowStack(window).m_parentTrans) is not { } go)
        {
            DLogger.Fatal("CreateWindowByType failed, typeName:{0}, load prefab failed: {1}", typeName, path);
            return false;
        }

        Register(window, typeName);
        return AttachTemplate(window, go);
    }

    private void CreateWindowByTypeAsync(UIWindow window, string typeName, bool bShowWaitUI, Action onCreated)
    {
        var stack = GetUIWindowStack(window);
        Register(window, typeName);
        stack.m_windowList.Add(window.WindowId);
        if (bShowWaitUI)
            GameEvent.Get<ICommUI>().ShowAsyncWaitUI(typeName);

        window.CreateUIAsync(GetUIResourcePath(typeName), stack.m_parentTrans, go =>
        {
            if (AttachTemplate(window, go))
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

    /// <returns>False if the window can't use the template; the window is destroyed then.</returns>
    private bool AttachTemplate(UIWindow window, SceneObject go)
    {
        go.Name = window.name;
        go.Transform.LocalPosition = Vector3.Zero;
        go.Transform.LocalScale = Vector3.One;
        if (window.Create(go))
            return true;

        DLogger.Warning("window create failed, typeName:{0}", window.name);
        DestroyWindowObject(window);
        return false;
    }
}

namespace Q9Game;

/// <summary>The window stacks: sorting order and visibility of the windows.</summary>
public sealed partial class UIManager
{
    private readonly UIWindowStack[] m_listWindowStack = new UIWindowStack[(int)WindowStackIndex.StackMax];

    // Rebuilt after a change and never modified, so that loops over them may open and close windows.
    private UIWindow[]? m_tmpWindowList, m_sortWindowList;

    public UIWindow[] GetAllWindowList() => m_tmpWindowList ??= [.. m_allWindow.Values];

    /// <summary>All windows by sorting order, the lowest first.</summary>
    public UIWindow[] GetSortWindowList() => m_sortWindowList ??= [.. m_allWindow.Values.OrderBy(static w => w.SortingOrder)];

    /// <summary>The topmost window, even if it is hidden, still loading or a banner.</summary>
    public UIWindow? GetCurTopWindow() => GetSortWindowList() is [.., var top] ? top : null;

    /// <summary>The topmost window that is visible and loaded, without banners.</summary>
    public UIWindow? GetSeenTopWindow() => GetSortWindowList().LastOrDefault(static w => w is { Visible: true, IsBanner: false, gameObject.ActiveSelf: true });

    /// <summary>Names of the two topmost windows, for error reports.</summary>
    public string GetLogReportWindowName() => string.Concat(GetSortWindowList().Reverse().Take(2).Select(static w => $"[{w.name}]"));

    /// <summary>Moves the window to the top of its stack without showing it.</summary>
    public bool ResortLayerToStackTop(UIWindow window)
    {
        var stack = GetUIWindowStack(window);
        if (!stack.m_windowList.Remove(window.WindowId))
            return false;

        stack.m_windowList.Add(window.WindowId);
        ResortStackUI(stack, 0);
        return true;
    }

    private static WindowStackIndex GetIndexByWindowType(UIWindowType type) => type switch
    {
        UIWindowType.WindowTop => WindowStackIndex.StackTop,
        UIWindowType.WindowLow => WindowStackIndex.StackLow,
        _ => WindowStackIndex.StackNormal,
    };

    private UIWindowStack GetUIWindowStack(UIWindow window) => m_listWindowStack[(int)GetIndexByWindowType(window.GetWindowType())];

    private void MarkWindowsChanged() => m_tmpWindowList = m_sortWindowList = null;

    private void ShowWindow(UIWindow window)
    {
        var stack = GetUIWindowStack(window);
        var index = stack.FindIndex(window.WindowId);
        stack.m_windowList.Remove(window.WindowId);
        stack.m_windowList.Add(window.WindowId);
        ResortStackUI(stack, index);
        ShowTopUI(stack);
    }

    /// <param name="startIdx">Index of the lowest window that moved; negative if only the topmost did.</param>
    private void ResortStackUI(UIWindowStack stack, int startIdx)
    {
        var windows = stack.m_windowList;
        for (var i = startIdx < 0 ? Math.Max(windows.Count - 1, 0) : startIdx; i < windows.Count; i++)
        {
            if (FindWindow(windows[i]) is { } window)
                window.SortingOrder = stack.m_baseOrder + (UIWindowStack.OrderStep * i);
        }

        m_sortWindowList = null;
    }

    /// <summary>Shows the windows of the stack down to the first that covers the screen, and hides those below it.</summary>
    private void ShowTopUI(UIWindowStack stack)
    {
        var isCovered = false;
        foreach (var window in stack.m_windowList.Select(FindWindow).Reverse().ToArray())
        {
            if (window is null || window.IgnoreStackTopShow())
                continue;

            window.Show(!isCovered);
            isCovered |= window.IsFullScreen;
        }
    }
}

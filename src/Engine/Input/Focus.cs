namespace Engine;

/// <summary>A control that receives keys and text while it has the focus.</summary>
public interface IFocusable
{
    void OnFocus();

    void OnFocusLost();

    void OnKey(in InputEvent e);
}

/// <summary>The control with the focus. A press outside of it removes the focus.</summary>
public static class Focus
{
    private static Component? s_current;

    public static Component? Current => s_current is { IsLive: true } ? s_current : null;

    public static void Set<T>(T control) where T : Component, IFocusable => Change(control);

    /// <summary>Removes the focus from the control, if it has it.</summary>
    public static void Leave(Component control)
    {
        if (ReferenceEquals(control, s_current))
            Change(null);
    }

    /// <summary>Forgets the focus without telling the control, which may no longer exist.</summary>
    internal static void Clear()
    {
        s_current = null;
        TextInput.Field = null;
    }

    /// <summary>Removes the focus after a press on anything outside of the focused control.</summary>
    internal static void HandlePress(SceneObject? target)
    {
        if (s_current is not null && (target is null || !target.Transform.IsChildOf(s_current.Transform)))
            Change(null);
    }

    internal static void Send(InputEvent e)
    {
        if (Current is { } current)
            Guard.Run(current, c => ((IFocusable)c).OnKey(e));
    }

    private static void Change(Component? next)
    {
        if (ReferenceEquals(next, s_current))
            return;

        var last = s_current;
        s_current = next;
        if (last is { IsDestroyed: false })
            Guard.Run(last, static c => ((IFocusable)c).OnFocusLost());

        if (next is not null)
            Guard.Run(next, static c => ((IFocusable)c).OnFocus());
    }
}

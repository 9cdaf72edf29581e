namespace Engine;

/// <summary>The kinds of pointer events that controls receive.</summary>
public enum PointerKind
{
    Enter,
    Exit,
    Down,
    Up,
    Click,
    PrepareDrag,
    BeginDrag,
    Drag,
    EndDrag,
    Scroll,
}

/// <summary>Finds the object that handles a pointer event, and calls every handler on it.</summary>
public static class PointerSender
{
    /// <summary>The object itself or the nearest above it with a live handler of that kind.</summary>
    public static SceneObject? FindHandler(SceneObject? from, PointerKind kind)
    {
        for (var at = from?.Transform; at is not null; at = at.Parent)
        {
            if (Handles(at.SceneObject, kind))
                return at.SceneObject;
        }

        return null;
    }

    /// <summary>
    /// Calls all live handlers on the object, also when the first of them switches it off: a button that closes its window
    /// still makes its sound. Code that catches events may pass them on to another object with it.
    /// </summary>
    public static void Send(SceneObject? target, PointerKind kind, PointerEvent e)
    {
        if (target is null || !target.ActiveInHierarchy)
            return;

        foreach (var component in target.Components.Where(c => c.IsLive && Handles(c, kind)).OrderBy(static c => c is not IPointerFirst).ToArray())
        {
            try
            {
                Call(component, kind, e);
            }
            catch (Exception failure)
            {
                Log.Error(failure, component);
            }
        }
    }

    private static bool Handles(SceneObject target, PointerKind kind)
    {
        foreach (var component in target.Components)
        {
            if (component.IsLive && Handles(component, kind))
                return true;
        }

        return false;
    }

    private static bool Handles(Component component, PointerKind kind) => component is EventTrigger trigger ? trigger.Has(kind) : kind switch
    {
        PointerKind.Enter => component is IPointerEnter,
        PointerKind.Exit => component is IPointerExit,
        PointerKind.Down => component is IPointerDown,
        PointerKind.Up => component is IPointerUp,
        PointerKind.Click => component is IPointerClick,
        PointerKind.PrepareDrag => component is IPrepareDrag,
        PointerKind.BeginDrag => component is IBeginDrag,
        PointerKind.Drag => component is IDrag,
        PointerKind.EndDrag => component is IEndDrag,
        _ => component is IScrollWheel,
    };

    private static void Call(Component component, PointerKind kind, PointerEvent e)
    {
        if (component is EventTrigger trigger)
        {
            trigger.Run(kind, e);
            return;
        }

        switch (kind)
        {
            case PointerKind.Enter:
                (component as IPointerEnter)?.OnPointerEnter(e);
                break;
            case PointerKind.Exit:
                (component as IPointerExit)?.OnPointerExit(e);
                break;
            case PointerKind.Down:
                (component as IPointerDown)?.OnPointerDown(e);
                break;
            case PointerKind.Up:
                (component as IPointerUp)?.OnPointerUp(e);
                break;
            case PointerKind.Click:
                (component as IPointerClick)?.OnPointerClick(e);
                break;
            case PointerKind.PrepareDrag:
                (component as IPrepareDrag)?.OnPrepareDrag(e);
                break;
            case PointerKind.BeginDrag:
                (component as IBeginDrag)?.OnBeginDrag(e);
                break;
            case PointerKind.Drag:
                (component as IDrag)?.OnDrag(e);
                break;
            case PointerKind.EndDrag:
                (component as IEndDrag)?.OnEndDrag(e);
                break;
            case PointerKind.Scroll:
                (component as IScrollWheel)?.OnScroll(e);
                break;
        }
    }
}

using Engine;

namespace Q9Game;

/// <summary>
/// A widget that passes itself to its owner's callbacks for clicks, presses and drags. A later callback replaces the earlier
/// one for the same event. The owner can attach up to three values to the widget.
/// </summary>
public abstract class UIEventItem<T> : UIWindowWidget where T : UIEventItem<T>
{
    private Action<T>? m_clickAction;
    private Action<T, bool>? m_pressAction;
    private Action<T, PointerEvent>? m_beginDragAction, m_dragAction, m_endDragAction;

    public object? EventParam1 { get; private set; }

    public object? EventParam2 { get; private set; }

    public object? EventParam3 { get; private set; }

    public void SetEventParam(object? p1, object? p2 = null, object? p3 = null)
    {
        EventParam1 = p1;
        EventParam2 = p2;
        EventParam3 = p3;
    }

    public void BindClickEvent(Action<T>? action, object? p1 = null, object? p2 = null, object? p3 = null)
    {
        SetEventParam(p1, p2, p3);
        if (!ReplaceCallback(ref m_clickAction, action))
            Touchable.MakeButton(gameObject).Clicked.Add(InvokeClick);
    }

    /// <summary>Binds clicks for items that use long presses, too, with <see cref="BindPressEventEx"/>.</summary>
    public void BindClickEventEx(Action<T>? action, object? p1 = null, object? p2 = null, object? p3 = null)
    {
        SetEventParam(p1, p2, p3);
        if (ReplaceCallback(ref m_clickAction, action))
            return;

        gameObject.GetOrAdd<ZorButton>().onClick.Add(InvokeClick);
        Touchable.AddClickSound(gameObject);
    }

    /// <param name="action">Receives true when the item is pressed, and false when it is released.</param>
    public void BindPressEvent(Action<T, bool>? action, object? p1 = null, object? p2 = null, object? p3 = null)
    {
        SetEventParam(p1, p2, p3);
        if (ReplaceCallback(ref m_pressAction, action))
            return;

        AddListener(PointerKind.Down, _ => m_pressAction?.Invoke((T)this, true));
        AddListener(PointerKind.Up, _ => m_pressAction?.Invoke((T)this, false));
    }

    /// <param name="action">Receives true when the press has become a long one, and false when it ends.</param>
    /// <param name="durationThreshold">Duration of a long press in seconds.</param>
    public void BindPressEventEx(Action<T, bool>? action, object? p1 = null, object? p2 = null, object? p3 = null, float durationThreshold = 1)
    {
        SetEventParam(p1, p2, p3);
        if (ReplaceCallback(ref m_pressAction, action))
            return;

        var button = gameObject.GetOrAdd<ZorButton>();
        button.durationThreshold = durationThreshold;
        button.onLongPress.Add(() => m_pressAction?.Invoke((T)this, true));
        button.onLongPressCancel.Add(() => m_pressAction?.Invoke((T)this, false));
    }

    public void BindBeginDragEvent(Action<T, PointerEvent>? action, object? p1 = null, object? p2 = null, object? p3 = null)
    {
        SetEventParam(p1, p2, p3);
        if (!ReplaceCallback(ref m_beginDragAction, action))
            AddListener(PointerKind.BeginDrag, e => m_beginDragAction?.Invoke((T)this, e));
    }

    public void BindDragEvent(Action<T, PointerEvent>? action, object? p1 = null, object? p2 = null, object? p3 = null)
    {
        SetEventParam(p1, p2, p3);
        if (!ReplaceCallback(ref m_dragAction, action))
            AddListener(PointerKind.Drag, e => m_dragAction?.Invoke((T)this, e));
    }

    public void BindEndDragEvent(Action<T, PointerEvent>? action, object? p1 = null, object? p2 = null, object? p3 = null)
    {
        SetEventParam(p1, p2, p3);
        if (!ReplaceCallback(ref m_endDragAction, action))
            AddListener(PointerKind.EndDrag, e => m_endDragAction?.Invoke((T)this, e));
    }

    /// <returns>True if there was a callback already, so that the event needs no new listener.</returns>
    private static bool ReplaceCallback<TAction>(ref TAction? field, TAction? action) where TAction : Delegate
    {
        var isBound = field is not null;
        field = action;
        return isBound;
    }

    private void InvokeClick() => m_clickAction?.Invoke((T)this);

    private void AddListener(PointerKind kind, Action<PointerEvent> handler) => gameObject.GetOrAdd<EventTrigger>().Add(kind, handler);
}

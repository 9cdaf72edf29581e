/*
 * Passes the start, the moves and the end of a drag on to public delegates; a stage whose delegate
 * is null is ignored.
 */
using Engine;

namespace Q9Game;

/// <summary>Reports drags of any object.</summary>
public sealed class UIDragListener : Component, IBeginDrag, IDrag, IEndDrag
{
    public Action<PointerEvent>? OnBeginDragAction, OnDragAction, OnEndDragAction;

    void IBeginDrag.OnBeginDrag(PointerEvent e) => OnBeginDragAction?.Invoke(e);

    void IDrag.OnDrag(PointerEvent e) => OnDragAction?.Invoke(e);

    void IEndDrag.OnEndDrag(PointerEvent e) => OnEndDragAction?.Invoke(e);
}

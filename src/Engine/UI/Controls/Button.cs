namespace Engine;

/// <summary>A control that raises a signal when it is clicked.</summary>
[Element(null, typeof(Image))]
public class Button : Selectable, IPointerClick
{
    public Signal Clicked { get; } = new();

    protected override CursorShape HoverCursor => CursorShape.Hand;

    void IPointerClick.OnPointerClick(PointerEvent e)
    {
        if (IsUsable)
            Clicked.Raise();
    }
}

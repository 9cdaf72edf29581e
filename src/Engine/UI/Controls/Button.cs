namespace Engine;

/// <summary>A control that raises a signal when it is clicked.</summary>
[Element(null, typeof(Image))]
public class Button : Selectable, IPointerClick
{
    public Signal Clicked { get; } = new();

    /// <summary>Returns whether only the first of several quick clicks counts. Without it each does.</summary>
    public Func<bool>? IsSingle { get; set; }

    protected override CursorShape HoverCursor => CursorShape.Hand;

    void IPointerClick.OnPointerClick(PointerEvent e)
    {
        if (IsUsable)
            Clicked.Raise();
    }
}

namespace Engine;

/// <summary>A control that raises a signal when it is clicked.</summary>
[Element(null, typeof(Image))]
public class Button : Selectable, IPointerClick
{
    public Signal Clicked { get; } = new();

    /// <summary>Returns whether only the first of several quick clicks counts. Without it each does.</summary>
    public Func<bool>? IsSingle { get; set; }

    /// <summary>Time of the last click, by whichever finger and also if it was ignored.</summary>
    [field: Transient]
    internal float LastClick { get; set; } = float.NegativeInfinity;

    protected override CursorShape HoverCursor => CursorShape.Hand;

    void IPointerClick.OnPointerClick(PointerEvent e)
    {
        if (IsUsable)
            Clicked.Raise();
    }
}

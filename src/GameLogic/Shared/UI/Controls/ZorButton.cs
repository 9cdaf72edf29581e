using Engine;

namespace Q9Game;

/// <summary>Distinguishes clicks from long presses. The release after a long press isn't a click.</summary>
public sealed class ZorButton : Component, IPointerDown, IPointerUp, IPointerExit, IPointerClick
{
    private bool isPointerDown, longPressTriggered;
    private float timePressStarted;

    /// <summary>Duration of a long press in seconds; 0 disables long presses.</summary>
    public float durationThreshold { get; set; }

    public Signal onClick { get; } = new();

    /// <summary>Raised when the pointer goes down, before it is known whether the press will be long.</summary>
    public Signal onLongPressStart { get; } = new();

    /// <summary>Raised when the press has lasted long enough, while the pointer is still down.</summary>
    public Signal onLongPress { get; } = new();

    /// <summary>Raised when the pointer is released or leaves the button, after short presses, too.</summary>
    public Signal onLongPressCancel { get; } = new();

    void IPointerDown.OnPointerDown(PointerEvent e)
    {
        if (durationThreshold <= 0)
            return;

        isPointerDown = true;
        longPressTriggered = false;
        timePressStarted = Clock.UnscaledTime;
        onLongPressStart.Raise();
    }

    void IPointerUp.OnPointerUp(PointerEvent e) => EndPress();

    void IPointerExit.OnPointerExit(PointerEvent e) => EndPress();

    void IPointerClick.OnPointerClick(PointerEvent e)
    {
        if (!longPressTriggered)
            onClick.Raise();
    }

    protected override void Update()
    {
        if (!isPointerDown || longPressTriggered || Clock.UnscaledTime - timePressStarted <= durationThreshold)
            return;

        longPressTriggered = true;
        onLongPress.Raise();
    }

    private void EndPress()
    {
        isPointerDown = false;
        if (durationThreshold > 0)
            onLongPressCancel.Raise();
    }
}

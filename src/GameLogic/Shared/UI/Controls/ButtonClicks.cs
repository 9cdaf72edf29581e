using Engine;

namespace Q9Game;

public static class ButtonClicks
{
    /// <summary>Adds a click handler that ignores the second click of a double click, for buttons that pay or refuse without a question.</summary>
    public static void AddSingleClick(this Button button, Action pay)
    {
        var last = float.MinValue;
        button.Clicked.Add(() =>
        {
            if (GameTime.realtimeSinceStartup - last < PointerEvent.SlowDoubleClickTime)
                return;

            last = GameTime.realtimeSinceStartup;
            pay();
        });
    }
}

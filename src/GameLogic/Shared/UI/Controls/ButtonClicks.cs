using Engine;

namespace Q9Game;

public static class ButtonClicks
{
    /// <summary>Adds a click handler that ignores the second click of a double click, for buttons that pay or refuse without a question.</summary>
    /// <param name="countsEach">Whether each click counts at the moment, as for something that is bought many times in a row.</param>
    public static void AddSingleClick(this Button button, Action pay, Func<bool>? countsEach = null)
    {
        var last = float.MinValue;
        button.Clicked.Add(() =>
        {
            if (GameTime.realtimeSinceStartup - last < PointerEvent.SlowDoubleClickTime && countsEach?.Invoke() != true)
                return;

            last = GameTime.realtimeSinceStartup;
            pay();
        });
    }
}

using Engine;

namespace Q9Game;

public static class ButtonClicks
{
    /// <summary>Seconds after a click in which another one is ignored.</summary>
    private const float c_doubleClick = 0.5f;

    /// <summary>Adds a click handler that ignores the second click of a double click, for buttons that pay without a question.</summary>
    public static void AddSingleClick(this Button button, Action pay)
    {
        var last = float.MinValue;
        button.Clicked.Add(() =>
        {
            if (GameTime.realtimeSinceStartup - last < c_doubleClick)
                return;

            last = GameTime.realtimeSinceStartup;
            pay();
        });
    }
}

using Engine;

namespace Q9Game;

public static class ButtonClicks
{
    /// <summary>Adds a click handler that counts quick clicks as one, for buttons that pay or refuse without a question.</summary>
    /// <param name="countsEach">Whether each click counts at the moment, as for something that is bought many times in a row.</param>
    public static void AddSingleClick(this Button button, Action pay, Func<bool>? countsEach = null)
    {
        button.IsSingle = () => countsEach?.Invoke() != true;
        button.Clicked.Add(pay);
    }
}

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

    /// <summary>Adds a click handler that drags don't call, for a button around something that may scroll.</summary>
    public static void AddTap(this Button button, Action action)
    {
        var trigger = button.SceneObject.GetOrAdd<EventTrigger>();
        trigger.Add(PointerKind.Drag, static _ => { }); // without it the pointer wouldn't tell a drag from a click
        trigger.Add(PointerKind.Click, e =>
        {
            if (!e.IsDragging)
                action();
        });
    }
}

namespace Q9Game;

/// <summary>Sorting orders on the world map, relative to that of the window.</summary>
public static class JiangHuMapOrder
{
    /// <summary>Layers of the page. The scenery behind the floor has the window's own order.</summary>
    public const int Floor = 3, Front = 5, Controls = 8, Stick = 9;

    /// <summary>
    /// Orders inside the floor, which is a sorting group. All lie above the figures' bodies, whose order
    /// <see cref="JiangHuUIFigure.UpdateActorPos"/> sets.
    /// </summary>
    public const int Bubbles = 2, Fireworks = 7;

    /// <summary>Orders inside a body, which is a sorting group as well, above the model: an effect, then the name and the title.</summary>
    public const int BodyEffect = 3, BodyPlates = 4;
}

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
    public const int Names = 2, HostName = 3, NpcPlates = 4, Fireworks = 7;

    /// <summary>Order of an effect inside a body, which is a sorting group as well: above the model.</summary>
    public const int BodyEffect = 3;
}

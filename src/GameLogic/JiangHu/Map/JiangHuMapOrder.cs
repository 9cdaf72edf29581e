namespace Q9Game;

/// <summary>Who covers whom on the world map, from the back to the front: so far above the window's order each lies.</summary>
public static class JiangHuMapOrder
{
    /// <summary>The page. The scenery behind the floor lies in the window itself.</summary>
    public const int Floor = 3, Front = 5, Controls = 8, Stick = 9;

    /// <summary>
    /// On the floor, which the page sorts as a whole. Behind them are the bodies: who stands lower covers who stands higher, see
    /// <see cref="JiangHuUIFigure.UpdateActorPos"/>.
    /// </summary>
    public const int Names = 2, HostName = 3, Fireworks = 7;

    /// <summary>Before the model of a body, which is sorted as a whole, too.</summary>
    public const int BodyEffect = 3;
}

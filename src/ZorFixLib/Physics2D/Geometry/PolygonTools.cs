namespace BattleCore.Physics2D;

public static class PolygonTools
{
    /// <summary>Creates a rectangle around the origin from half its width and half its height.</summary>
    public static Vertices CreateRectangle(FP hx, FP hy) => [new(-hx, -hy), new(hx, -hy), new(hx, hy), new(-hx, hy)];
}

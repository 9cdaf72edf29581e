namespace BattleCore.Physics2D;

public static class PolygonTools
{
    /// <summary>Takes half width and half height.</summary>
    public static Vertices CreateRectangle(FP hx, FP hy) => [new(-hx, -hy), new(hx, -hy), new(hx, hy), new(-hx, hy)];
}

namespace BattleCore.Physics2D;

internal static class Settings
{
    /// <summary>Slightly below zero, because <see cref="FP.EN12"/> is. Recorded battles depend on it.</summary>
    public static readonly FP Epsilon = 119209 * FP.EN12;
    public static readonly FP EpsilonSqr = Epsilon * Epsilon;
    public static readonly FP LinearSlop = 5 * FP.EN3;
    public static readonly FP PolygonRadius = 2 * LinearSlop;

    /// <summary>Margin added to a collider's bounding box in the tree, so that small moves don't change the tree.</summary>
    public static readonly FP AABBExtension = FP.EN1;
    public static readonly FP AABBMultiplier = 2;
    public const int MaxPolygonVertices = 64;
}

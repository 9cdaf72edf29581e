namespace BattleCore.Physics2D;

/// <summary>Tolerances of the collision geometry.</summary>
internal static class Settings
{
    /// <summary>Length below which vectors should count as zero. It is slightly negative, as <see cref="FP.EN12"/> is.</summary>
    public static readonly FP Epsilon = 119209 * FP.EN12;
    public static readonly FP EpsilonSqr = Epsilon * Epsilon;
    public static readonly FP LinearSlop = 5 * FP.EN3;
    public static readonly FP PolygonRadius = 2 * LinearSlop;

    /// <summary>Margin added to a collider's bounding box in the tree, so that small moves don't change the tree.</summary>
    public static readonly FP AABBExtension = FP.EN1;
    /// <summary>How far a moved collider's bounding box is extended in the direction of the move, as a multiple of it.</summary>
    public static readonly FP AABBMultiplier = 2;
    public const int MaxPolygonVertices = 64;
}

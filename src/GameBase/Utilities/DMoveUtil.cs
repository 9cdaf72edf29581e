using System.Numerics;

namespace Q9Game;

/// <summary>The height of the ground that figures stand on.</summary>
public static class DMoveUtil
{
    /// <summary>How far above the ground a figure looks for walls.</summary>
    public const float MoveCheckHeight = 0.5f;

    /// <summary>No figure stands lower.</summary>
    public static float GroundHeight { get; set; }

    public static bool MoveToGround(Vector3 position, out Vector3 ground)
    {
        ground = position with { Y = Math.Max(position.Y, GroundHeight) };
        return true;
    }
}

using System.Numerics;

namespace Q9Game;

/// <summary>Functions for the height of the ground.</summary>
public static class DMoveUtil
{
    /// <summary>Height above the ground at which actors check for walls.</summary>
    public const float MoveCheckHeight = 0.5f;

    /// <summary>Minimum height of actors.</summary>
    public static float GroundHeight { get; set; }

    /// <summary>Raises a position to the ground if it is below. Always succeeds.</summary>
    public static bool MoveToGround(Vector3 position, out Vector3 ground)
    {
        ground = position with { Y = Math.Max(position.Y, GroundHeight) };
        return true;
    }
}

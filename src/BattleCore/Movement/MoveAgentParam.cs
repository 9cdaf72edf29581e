namespace BattleCore;

/// <summary>Settings for rotation and for collisions with walls.</summary>
public sealed class MoveAgentParam
{
    /// <summary>Degrees per second.</summary>
    public FP turnSpeed = 180;
    public FP aimTurnSpeed = 360;

    /// <summary>Factor on both rotation speeds at a right angle; it grows with the angle.</summary>
    public FP turnSpeedMaxAccel = 3;

    /// <summary>Factor on the speed along a wall that is met at an angle.</summary>
    public FP colliderSpeedRatio = 13 * FP.EN1;
    public FP checkWallRadius; // distance that the actor keeps from walls
    public int colliderMask; // layers that count as walls
}

namespace BattleCore;

/// <summary>How an agent turns and how it minds walls.</summary>
public sealed class MoveAgentParam
{
    /// <summary>In degrees a second.</summary>
    public FP turnSpeed = 180;
    public FP aimTurnSpeed = 360;

    /// <summary>Both turns are this much faster when there is far to turn.</summary>
    public FP turnSpeedMaxAccel = 3;

    /// <summary>How readily a wall lets slide.</summary>
    public FP colliderSpeedRatio = 13 * FP.EN1;
    public FP checkWallRadius;
    public int colliderMask;
}

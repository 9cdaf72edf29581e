namespace BattleCore;

/// <summary>Collisions with walls: the boxes in the map grid on layers that block the actor.</summary>
public sealed partial class MoveAgent
{
    public bool CheckIsColliderWall(in TSVector heroPos, in TSVector moveDir, FP radius, FP checkDist, int colliderMask) =>
        CheckIsColliderWall(heroPos, moveDir, radius, checkDist, colliderMask, out _);

    public bool CheckIsColliderWall(in TSVector heroPos, in TSVector moveDir, FP radius, FP checkDist, int colliderMask, out GridHitInfo hit) =>
        Context.levelMapGrid2dMgr.CircleCast(MoveUtil.ToPlane(heroPos), radius, MoveUtil.ToPlane(moveDir).normalized, checkDist, colliderMask, out hit);

    /// <summary>
    /// Checks a step for walls. True when a wall is straight ahead. A wall at an angle turns the direction along the wall and
    /// slows the actor.
    /// </summary>
    private bool CheckColliderWall(in TSVector heroPos, ref TSVector moveDir, FP checkDist, out FP colliderSpeedScale)
    {
        colliderSpeedScale = FP.One;
        if (!CheckIsColliderWall(heroPos, moveDir, Param.checkWallRadius, checkDist, Param.colliderMask, out var hit))
            return false;

        var normal = new TSVector(hit.normal.x, FP.Zero, hit.normal.y);
        if (normal.sqrMagnitude <= FP.EN4)
            return true;

        normal.Normalize();
        var tangent = TSQuaternion.Left90Rotate * normal;
        var along = TSVector.Dot(tangent, moveDir);
        if (FP.Abs(along) <= FP.EN4)
            return true;

        moveDir = along > FP.Zero ? tangent : TSQuaternion.Right90Rotate * normal;
        colliderSpeedScale = TSMath.Min(FP.One, FP.Abs(along) * Param.colliderSpeedRatio);
        return false;
    }
}

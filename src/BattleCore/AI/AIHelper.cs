using BattleCore.Physics2D;

namespace BattleCore;

/// <summary>Finds positions and directions for AI tasks. The number and order of random draws are part of the simulation.</summary>
public static class AIHelper
{
    private const int c_maxAttempts = 4; // to find a position, whatever the caller asks for

    /// <summary>Maximum number of redraws that don't count as an attempt, so that the search ends for an actor between walls.</summary>
    private const int c_maxRedraws = 32;

    /// <summary>Chooses a random direction without a wall within the distance.</summary>
    public static bool GetRandomForward(
        BattleContext context, FP minDegree, FP maxDegree, in TSVector startPos, out TSVector outForward, FP minDistance, int retryCnt)
    {
        outForward = TSVector.forward;
        for (var i = ClampAttempts(retryCnt); i > 0; i--)
        {
            outForward = TSQuaternionUtil.RotateYAxis(TSVector.forward, context.random.Next(minDegree, maxDegree));
            if (minDistance <= FP.Zero || !Raycast(context, startPos, outForward, minDistance, out _))
                return true;
        }

        return false;
    }

    /// <summary>
    /// Chooses a random position around the start. There must be no wall nearer than <paramref name="minDistance"/> on the way
    /// there. Behind a wall that is farther away the position is still valid, or replaced by the point of the wall with
    /// <paramref name="useHitPos"/>.
    /// </summary>
    public static bool GetRandomValidPos(
        BattleContext context, FP minVal, FP maxVal, in TSVector startPos, out TSVector pos,
        FP minDistance, bool needValidPos, int retryCnt, bool useHitPos)
    {
        pos = startPos;
        var redraws = c_maxRedraws;
        for (var i = ClampAttempts(retryCnt); i > 0; i--)
        {
            var offset = DrawOffset(context, minVal, maxVal, ref minDistance, out var dist);
            var candidate = startPos + offset;
            if (minDistance > FP.Zero && Raycast(context, startPos, offset, dist, out var hit))
            {
                // Too near: draw again without using up an attempt.
                if (hit.distance < minDistance)
                {
                    if (redraws-- == 0)
                        return false;

                    i++;
                    continue;
                }

                if (useHitPos)
                    candidate = hit.point;
            }

            if (needValidPos && context.logic?.CheckPosIsValid(candidate.x, candidate.z) == false)
                continue;

            pos = candidate;
            return true;
        }

        return false;
    }

    /// <summary>Chooses a random position that the actor can walk to. Walls nearer than <paramref name="minDistance"/> use up an attempt.</summary>
    public static bool GetRandomMovePos(
        BattleContext context, MoveAgent moveAgent, FP minVal, FP maxVal, in TSVector startPos, FP radius, out TSVector pos,
        FP minDistance, int retryCnt, bool checkMapBorder)
    {
        pos = startPos;
        var mask = ActorEntityLayer.GetAllSceneColliderLayerMask();
        for (var i = ClampAttempts(retryCnt); i > 0; i--)
        {
            var offset = DrawOffset(context, minVal, maxVal, ref minDistance, out var dist);
            var candidate = startPos + offset;
            if (minDistance > FP.Zero && moveAgent.CheckIsColliderWall(startPos, offset, radius, dist, mask, out var hit))
            {
                if (hit.distanceSqr < minDistance * minDistance)
                    continue;

                candidate = new TSVector(hit.point.x, startPos.y, hit.point.y);
            }

            if (context.logic?.CheckPosIsValid(candidate.x, candidate.z) == false || (checkMapBorder && !CheckMapBorder(context, candidate)))
                continue;

            pos = candidate;
            return true;
        }

        return false;
    }

    /// <summary>Whether a position lies within the borders of the level and of its waves.</summary>
    public static bool CheckMapBorder(BattleContext context, in TSVector pos)
    {
        if (context.IsSkillEditor || context.logic is not { } logic)
            return true;

        if (logic.m_curLevelBaseCfg is { MapBorderParam: [var x1, var x2, var z1, var z2] }
            && (IsBeyond(pos.x, x1, x2) || IsBeyond(pos.z, z1, z2)))
        {
            return false;
        }

        return logic.m_monsterMgr?.GetLevelWavesBorder(out var center, out var border) != true || IsInWaveBorder(pos, center, border!);
    }

    /// <summary>Returns the farthest position in a direction before a wall. With <paramref name="reoundDir"/> the wall reflects the direction.</summary>
    public static TSVector GetMovePosByDir(BattleContext context, in TSVector startPos, ref TSVector inDir, FP maxDistance, FP radius, bool reoundDir)
    {
        var end = startPos + inDir * maxDistance;
        if (Raycast(context, startPos, inDir, maxDistance, out var hit))
        {
            end = hit.point + hit.normal * radius;
            if (reoundDir)
                inDir = TSVector.Reflect(inDir, hit.normal);
        }

        end.y = MoveUtil.GroundHeight;
        return end;
    }

    private static int ClampAttempts(int retryCnt) => Math.Clamp(retryCnt, 1, c_maxAttempts);

    /// <summary>Draws the distance, then the angle. Reduces minDistance to the drawn distance, also for later attempts.</summary>
    private static TSVector DrawOffset(BattleContext context, FP minVal, FP maxVal, ref FP minDistance, out FP dist)
    {
        dist = context.random.Next(minVal, maxVal);
        minDistance = TSMath.Min(dist, minDistance);
        var angle = context.random.Next(FP.Zero, FP.PiTimes2);
        return new TSVector(TSMath.Cos(angle), FP.Zero, TSMath.Sin(angle)) * dist;
    }

    private static bool Raycast(BattleContext context, in TSVector start, in TSVector dir, FP dist, out PhyHitInfo hit) =>
        context.world.Raycast(start, dir, dist, ActorEntityLayer.GetAllSceneColliderLayerMask(), out hit);

    /// <summary>Whether a value lies outside two borders. They count only if both are set.</summary>
    private static bool IsBeyond(FP value, FP side1, FP side2) =>
        side1 != FP.Zero && side2 != FP.Zero && (value < TSMath.Min(side1, side2) || value > TSMath.Max(side1, side2));

    /// <summary>Whether a position lies in the wave's spawn area, and not directly at its edge.</summary>
    private static bool IsInWaveBorder(in TSVector pos, in TSVector center, BornPoolConfig border)
    {
        var apart = pos - center;
        return (BornAreaTyte)border.AreaType switch
        {
            BornAreaTyte.BORN_POS_CIRCLE => (border.OutsideSize.X + border.OutsideSize.Y) * FP.Half - apart.magnitude > FP.One,
            BornAreaTyte.BORN_POS_BOX => FP.Abs(apart.x) <= border.InsideSize.X * FP.Half - FP.Half
                && FP.Abs(apart.z) <= border.InsideSize.Y * FP.Half - FP.Half,
            _ => true,
        };
    }
}

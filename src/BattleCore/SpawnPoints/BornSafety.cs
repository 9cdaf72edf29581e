namespace BattleCore;

/// <summary>
/// Checks whether something can appear at a position, and searches another one if not. Positions must be on the map and should be
/// outside the player's view.
/// </summary>
internal sealed class BornSafety(BattleContext context)
{
    /// <summary>Minimum distance from the player on both axes, for positions chosen from the whole map.</summary>
    private static readonly FP s_minDistance = 3;

    private readonly SafeAxis m_x = new(context.random);
    private readonly SafeAxis m_z = new(context.random);
    private bool m_isOutsideView;

    public void SetBorder(BoundaryBoxData border)
    {
        m_x.SetBorder(border.m_leftX, border.m_rightX);
        m_z.SetBorder(border.m_downY, border.m_upY);
    }

    /// <summary>Checks a spawn position, and looks for another if a monster can't appear there.</summary>
    /// <param name="pos">The position; receives the other one.</param>
    public BornType Check(ActorEntity player, bool isOutsideView, ref TSVector pos)
    {
        m_isOutsideView = isOutsideView;
        RefreshAreas(player);
        var isSafeX = m_x.IsSafe(pos.x);
        var isSafeZ = m_z.IsSafe(pos.z);
        if (isSafeX && isSafeZ)
            return BornType.SECURITY_WAS_BORN;

        if (m_x.IsOpen && m_z.IsOpen)
        {
            if (isSafeX || isSafeZ)
                return BornType.SECURITY_WAS_BORN;

            return MoveOneAxis(ref pos, out _) ? BornType.RELOCATING_WAS_BORN : BornType.DELETE_WAS_RORN;
        }

        if (m_x.IsClosed && m_z.IsClosed)
            return m_x.IsInMap(pos.x) && m_z.IsInMap(pos.z) ? LeaveView(player, ref pos) : EnterMap(player, ref pos);

        return MoveUnsafeAxes(isSafeX, isSafeZ, ref pos);
    }

    /// <summary>Rejects a position in the view of another player.</summary>
    public BornType CheckIsInOtherPlayerArea(ActorEntity player, in TSVector pos, BornType type)
    {
        if (!context.actorMgr.IsMultiPlayer())
            return type;

        foreach (var other in context.actorMgr.GetPlayerEntityList())
        {
            if (!ActorEntityHelper.IsDied(other) && other.ActorID != player.ActorID && IsInView(other, pos, containBoundary: true))
                return BornType.DELETE_WAS_RORN;
        }

        return type;
    }

    private void RefreshAreas(ActorEntity player)
    {
        if (!m_isOutsideView)
        {
            m_x.AllowMap();
            m_z.AllowMap();
            return;
        }

        context.battle.CameraMgr.GetCurScreenViewMinPos(player.ActorID, out var viewMin);
        context.battle.CameraMgr.GetCurScreenViewMaxPos(player.ActorID, out var viewMax);
        m_x.AllowOutside(viewMin.x, viewMax.x, m_z.IsOpen);
        m_z.AllowOutside(viewMin.y, viewMax.y, m_x.IsOpen);
    }

    private bool IsInView(ActorEntity player, in TSVector pos, bool containBoundary) =>
        context.battle.CameraMgr.GetBattleCameraEntity(player.ActorID)?.CheckPosInBox(pos, containBoundary) ?? false;

    /// <summary>Accepts a position on the map, or moves it along one axis if the player would see it.</summary>
    private BornType LeaveView(ActorEntity player, ref TSVector pos) =>
        IsInView(player, pos, containBoundary: false) && MoveOneAxis(ref pos, out _) ? BornType.RELOCATING_WAS_BORN : BornType.SECURITY_WAS_BORN;

    /// <summary>Replaces a position outside the map by one that nobody sees, or at least not beside the player.</summary>
    private BornType EnterMap(ActorEntity player, ref TSVector pos)
    {
        var found = pos;
        if (!MoveOneAxis(ref found, out var isMovedX))
            return BornType.DELETE_WAS_RORN;

        if (isMovedX)
            m_z.ReRandomValue(ref found.z);
        else
            m_x.ReRandomValue(ref found.x);

        if (CheckIsInOtherPlayerArea(player, found, BornType.RELOCATING_WAS_BORN) == BornType.DELETE_WAS_RORN)
        {
            m_x.ReRandomValue(ref found.x);
            m_z.ReRandomValue(ref found.z);
            if (FP.Abs(player.Position.x - found.x) < s_minDistance && FP.Abs(player.Position.z - found.z) < s_minDistance)
                return BornType.DELETE_WAS_RORN;
        }

        pos = found;
        return BornType.RELOCATING_WAS_BORN;
    }

    /// <summary>Draws new values for the axes that aren't safe. One that changes is enough.</summary>
    private BornType MoveUnsafeAxes(bool isSafeX, bool isSafeZ, ref TSVector pos)
    {
        var isMoved = !isSafeX && m_x.ReRandomSafeValue(ref pos.x);
        isMoved |= !isSafeZ && m_z.ReRandomSafeValue(ref pos.z);
        return isMoved ? BornType.RELOCATING_WAS_BORN : BornType.DELETE_WAS_RORN;
    }

    /// <summary>Moves the position along one axis out of the view. The axis to try first is random.</summary>
    private bool MoveOneAxis(ref TSVector pos, out bool isMovedX)
    {
        isMovedX = context.random.Next(FP.Zero, FP.One * 2) < FP.One;
        if (isMovedX ? m_x.ReRandomSafeValue(ref pos.x) : m_z.ReRandomSafeValue(ref pos.z))
            return true;

        isMovedX = !isMovedX;
        return isMovedX ? m_x.ReRandomSafeValue(ref pos.x) : m_z.ReRandomSafeValue(ref pos.z);
    }
}

namespace BattleCore;

/// <summary>
/// Provides spawn positions for monsters and items. It calculates the pattern of a spawn pool once and returns its positions in
/// turn, separately for each player.
/// </summary>
public sealed class LevelBronHelp
{
    private readonly BattleLevelLogic m_ownLogic;
    private readonly BoundaryBoxData m_border = new();
    private readonly List<TSVector> m_listBronPos = [];
    private readonly Dictionary<ulong, int> m_indexByPlayer = [];
    private readonly BornPattern m_pattern;
    private readonly BornSafety m_safety;
    private BornPoolConfig m_bornCfg = new();
    private FP m_monsterNum;
    private BornRecordMode m_recordMode;
    private TSVector m_curCenterPos;

    public LevelBronHelp(BattleLevelLogic logic)
    {
        m_ownLogic = logic;
        m_pattern = new BornPattern(logic.Context.random, m_border, m_listBronPos);
        m_safety = new BornSafety(logic.Context);
    }

    private bool IsFollowPlayer => m_bornCfg.IsFollowGetPlayerPos == 1;

    private bool IsFollowCar => m_bornCfg.IsFollowGetPlayerEscortCarPos == 1;

    private bool IsRandom => m_bornCfg.DistributeByte is 1 or 3;

    /// <param name="rowId">PoolID of BornPoolConfig. Without such a row, things appear at the player's position.</param>
    /// <param name="count">Number of positions needed.</param>
    /// <param name="poolId">The wave's pool. Only waves have a record mode.</param>
    public void Init(uint rowId, FP count, BornRecordMode recordMode = BornRecordMode.None, uint poolId = 0)
    {
        m_monsterNum = count;
        m_bornCfg = LevelCfgMgr.Instance.GetBronPoolConfig(rowId)
            ?? new BornPoolConfig { AreaType = (byte)BornAreaTyte.BORN_POS_POINT, DistributeByte = 1 };
        m_recordMode = poolId == 0 ? BornRecordMode.None : recordMode;
        m_indexByPlayer.Clear();
        m_listBronPos.Clear();
        m_border.InitBoundaryBox(m_ownLogic.m_curLevelBaseCfg?.MapBorderParam, TSVector.zero);
        m_safety.SetBorder(m_border);
    }

    /// <summary>Returns the next position for the player. False when nothing can appear there.</summary>
    /// <param name="pos">Unchanged when the pattern has no positions.</param>
    /// <param name="checkIsBox">Whether to avoid the player's view.</param>
    public bool GetBronVector(ActorEntity player, ref TSVector pos, ref TSVector centerPos, bool checkIsBox) =>
        GetBronVector(player, player.Position, player.CreateData.m_playerParam?.roleId ?? 0, ref pos, ref centerPos, checkIsBox);

    /// <summary>Like the other overload, but around a given point. All callers share one sequence of positions.</summary>
    public bool GetBronVector(ActorEntity player, in TSVector actorCenter, ref TSVector pos, ref TSVector centerPos, bool checkIsBox) =>
        GetBronVector(player, actorCenter, key: 0, ref pos, ref centerPos, checkIsBox);

    public void Destroy()
    {
        if (m_bornCfg.isBlock == 1)
            m_ownLogic.m_monsterMgr?.ClearLevelWavesBorder(m_bornCfg);

        m_indexByPlayer.Clear();
        m_listBronPos.Clear();
    }

    private static TSVector GetPlayerEscortCarPos(ActorEntity player) =>
        player is PlayerEntity { EscortCarEntity: { } car } ? car.Position : player.Position;

    /// <summary>Returns the next position of a sequence. False when nothing can appear there.</summary>
    private bool GetBronVector(ActorEntity player, in TSVector actorCenter, ulong key, ref TSVector pos, ref TSVector centerPos, bool checkIsBox)
    {
        if (m_listBronPos.Count == 0)
            CalculateAllPos(actorCenter);

        if (m_listBronPos.Count > 0)
        {
            var index = m_indexByPlayer.GetValueOrDefault(key) % m_listBronPos.Count;
            pos = m_listBronPos[index];
            m_indexByPlayer[key] = index + 1;
        }

        if (IsFollowPlayer)
            pos += new TSVector(actorCenter.x, FP.Zero, actorCenter.z);

        if (IsFollowCar)
        {
            var car = GetPlayerEscortCarPos(player);
            pos += new TSVector(car.x, FP.Zero, car.z);
        }

        if (IsFollowPlayer || IsFollowCar)
            m_curCenterPos = pos;

        centerPos = m_curCenterPos;
        return m_bornCfg.isIgnoreView == 1 || DetermineTheSafetyZone(player, checkIsBox, ref pos);
    }

    /// <summary>Calculates the pattern. If it follows the player, it is calculated around the origin and moved in each call.</summary>
    private void CalculateAllPos(TSVector center)
    {
        RecordPos(ref center);
        var isFixed = m_bornCfg.AreaType == (byte)BornAreaTyte.BORN_POS_FIXED_POINT;
        if (isFixed || IsFollowPlayer || IsFollowCar)
            center = TSVector.zero;

        m_curCenterPos = new TSVector(center.x + m_bornCfg.CenterPos.X, FP.Zero, center.z + m_bornCfg.CenterPos.Y);
        m_pattern.CalculatePositions(m_bornCfg, m_curCenterPos, m_monsterNum);
        if (m_bornCfg.isBlock == 1)
            m_ownLogic.m_monsterMgr?.SetLevelWavesBorder(m_curCenterPos, m_bornCfg);
    }

    private void RecordPos(ref TSVector center)
    {
        if (m_ownLogic.m_monsterMgr is not { } monsterMgr)
            return;

        switch (m_recordMode)
        {
            case BornRecordMode.Record:
                monsterMgr.m_recPos = center;
                break;
            case BornRecordMode.Reuse:
                center = monsterMgr.m_recPos;
                break;
            case BornRecordMode.Project:
                center = OntoMiddleLine(center);
                break;
        }
    }

    /// <summary>Returns the point next to the player on the middle line of a map that is open along one axis.</summary>
    private TSVector OntoMiddleLine(in TSVector center)
    {
        if (m_border.IsOpenX == m_border.IsOpenY)
            return center;

        return m_border.IsOpenX ? new TSVector(center.x, FP.Zero, FP.Zero) : new TSVector(FP.Zero, FP.Zero, center.z);
    }

    /// <summary>Moves the position out of the players' views if the pattern is random. False when nothing can appear there.</summary>
    private bool DetermineTheSafetyZone(ActorEntity player, bool checkIsBox, ref TSVector pos)
    {
        var moved = pos;
        var type = m_safety.Check(player, checkIsBox, ref moved);
        // Of the two random distributions, only 1 also avoids the other players' views.
        if (type != BornType.DELETE_WAS_RORN && checkIsBox && m_bornCfg.DistributeByte == 1)
            type = m_safety.CheckIsInOtherPlayerArea(player, moved, type);

        if (m_bornCfg.AreaType == (byte)BornAreaTyte.BORN_POS_FIXED_POINT || type == BornType.SECURITY_WAS_BORN)
            return true;

        if (type == BornType.DELETE_WAS_RORN || !IsRandom)
            return false;

        pos = moved;
        return true;
    }
}

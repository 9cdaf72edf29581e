namespace BattleCore;

/// <summary>The players must occupy the demon's points. The waves that this triggers decide the battle.</summary>
public sealed class BattleDemonLevelLogic : BattleBountyCommonLevelLogic
{
    private readonly List<DemonPointEntity> m_demonPointEntityList = [];

    public BattleDemonLevelLogic(BattleContext context)
        : base(context) => m_levelLogicType = LevelLogicType.JiangHuDemonType;

    public IReadOnlyList<DemonPointEntity> DemonPoints => m_demonPointEntityList;

    /// <summary>Adds a point, which replaces an earlier entity of the same point: it is created again whenever its tile is loaded.</summary>
    public void AddDemonPointEntity(DemonPointEntity point)
    {
        var index = m_demonPointEntityList.FindIndex(known => known.transform.position2d == point.transform.position2d);
        if (index < 0)
        {
            m_demonPointEntityList.Add(point);
            return;
        }

        point.TakeOver(m_demonPointEntityList[index]);
        m_demonPointEntityList[index] = point;
    }

    /// <summary>Whether all points are occupied. They lie on one tile, so none of them can still be missing here.</summary>
    public bool IsAllFinishedOccupy() => m_demonPointEntityList.TrueForAll(point => point.m_occupyRuntimeInfo.m_state == OccupyState.OCCUPYSUCCESS);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        m_demonPointEntityList.Clear();
    }
}

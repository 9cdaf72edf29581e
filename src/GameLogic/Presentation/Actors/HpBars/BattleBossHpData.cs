namespace Q9Game;

/// <summary>A change of a boss's HP that waits to be shown by his HP bar. Further hits are merged into it.</summary>
public sealed class BattleBossHpData : IMemPoolObject
{
    private int m_mergerMax, m_mergerCount; // hits that may be merged, and that were
    private long m_singlebarHp; // of a full bar

    public GameActor? m_gameActor { get; private set; }

    public uint m_ownerId { get; private set; }

    /// <summary>HP over all bars after the change.</summary>
    public long m_curHp { get; private set; }

    public long m_totalDamage { get; private set; }

    /// <summary>State of the change. Only a queued one can be merged.</summary>
    public BossHpDataState m_curState { get; set; }

    /// <summary>Seconds that the HP bar waits before it shows the change.</summary>
    public float m_duringTime { get; private set; }

    /// <summary>Number of bars that still have HP.</summary>
    public long m_floor { get; private set; }

    /// <summary>Remaining share of the top bar, from 0 to 1.</summary>
    public float m_curProgress { get; private set; }

    /// <summary>HP in the full bars below the one on top.</summary>
    public long m_head { get; private set; }

    public void OnCreate(GameActor owner)
    {
        m_gameActor = owner;
        m_ownerId = owner.ActorID;
        m_curState = BossHpDataState.Queued;
    }

    public bool CanMerge(GameActor owner, long damage) =>
        m_curState == BossHpDataState.Queued && m_mergerCount < m_mergerMax && m_ownerId == owner.ActorID && (damage < 0) == (m_totalDamage < 0);

    public void Merge(long damage, long hp)
    {
        m_totalDamage += damage;
        m_mergerCount++;
        m_curHp = hp;
        m_singlebarHp = m_gameActor is GameMonster { BindEntity: { } entity }
            ? entity.ActorData.AttrData.MaxHP
            : ParamConfigMgr.Instance.GetIntParam(ResDef.FuncIdDef.BossHpDisSigleBarMax);
        Calculate();
    }

    /// <summary>Whether the change empties the shown bar while another one lies below it.</summary>
    /// <param name="fill">Share of the bar that is shown, from 0 to 1.</param>
    public bool IsNeedMoveBar(float fill) => m_singlebarHp * fill < m_totalDamage && m_head > 0;

    public bool IsEnd() => m_curHp <= 0 && m_head == 0;

    public void InitFromPool()
    {
        m_duringTime = ParamConfigMgr.Instance.GetFloatParam(ResDef.FuncIdDef.BossHpSigleBarDuringTime);
        m_mergerMax = ParamConfigMgr.Instance.GetIntParam(ResDef.FuncIdDef.BossHpSigleBarMaxMerger);
    }

    public void Destroy()
    {
        m_gameActor = null;
        m_curState = BossHpDataState.Free;
        m_ownerId = 0;
        m_mergerCount = 0;
        m_curHp = 0;
        m_totalDamage = 0;
        m_floor = 0;
        m_head = 0;
        m_curProgress = 0;
    }

    private void Calculate()
    {
        if (m_singlebarHp <= 0 || m_curHp <= 0)
        {
            m_floor = 0;
            m_head = 0;
            m_curProgress = 0;
            return;
        }

        m_floor = (m_curHp + m_singlebarHp - 1) / m_singlebarHp;
        m_head = m_singlebarHp * (m_floor - 1);
        m_curProgress = (float)(m_curHp - m_head) / m_singlebarHp;
    }
}

public enum BossHpDataState
{
    Free,
    Queued,
    Held, // the HP bar waits to show the change, so it can't be merged any more
}

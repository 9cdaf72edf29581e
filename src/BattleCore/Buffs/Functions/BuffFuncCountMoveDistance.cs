namespace BattleCore;

/// <summary>Adds stacks for the distance that the owner walks, and removes stacks while he stands still.</summary>
public sealed class BuffFuncCountMoveDistance : BuffBaseFunc
{
    private static readonly FP s_interval = 5 * FP.EN1; // seconds

    private FP m_countDist;

    /// <summary>Seconds for which the owner has stood still.</summary>
    private FP m_downTime;
    private FTimer? m_updateTimer;

    /// <summary>The owner's last position. It begins as (0, 0), so the first step counts from there.</summary>
    private TSVector2 m_recordLastPos;

    private int StackNum => (int)m_config.FuncParam[2];

    public override void OnPosChanged()
    {
        var position = m_owner.transform.position2d;

        // The threshold is compared with the sum of the squared distances, not of the distances.
        m_countDist += (position - m_recordLastPos).LengthSquared();
        m_recordLastPos = position;
        FP addCntDist = m_config.FuncParam[0];
        if (addCntDist <= FP.Zero || m_countDist < addCntDist)
            return;

        m_countDist = FP.Zero;
        BuffMgr.AddBuff(m_buffItem.BuffID, m_owner, fromRandomSkill: false, StackNum + m_buffItem.BuffStackNum);
    }

    protected override void OnCreate() =>
        Context.timerMgr.CreateLoopTimer(ref m_updateTimer, "CountMoveDistance update timer", s_interval, OnTimer);

    protected override void OnDestroy() => Context.timerMgr.DestroyTimer(ref m_updateTimer);

    private void OnTimer()
    {
        if (m_owner.IsDied)
            return;

        if (m_owner.CurrState is not (ActorStateID.Idle or ActorStateID.Stun))
        {
            m_downTime = FP.Zero;
            return;
        }

        m_downTime += s_interval;
        if (m_downTime < m_config.FuncParam[1])
            return;

        m_downTime = FP.Zero;
        m_countDist = FP.Zero;

        // At least two stacks remain: a buff with only one gets its second here.
        BuffMgr.LoseBuff(m_buffItem.BuffID, Math.Min(StackNum, m_buffItem.BuffStackNum - 2), isRemove: false);
    }
}

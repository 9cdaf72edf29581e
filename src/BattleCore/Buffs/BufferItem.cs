namespace BattleCore;

/// <summary>One buff on one actor. Added again, it changes by its replace type instead of standing there twice.</summary>
public sealed class BufferItem(BuffManger buffMgr, int buffId, BuffConfigClient config, bool fromRandomSkill, int stackNum, FP promoteVal)
{
    private BuffDot? m_dot;
    private FTimer? m_durTimer;
    private FP m_statusResistanceVal;
    private bool m_destroyed;

    private enum ReplaceType : byte
    {
        Restart,
        Refuse,
        Extend,
        Stack,
    }

    public int BuffID { get; } = buffId;

    /// <summary>At least 1, without an upper bound.</summary>
    public int BuffStackNum { get; private set; } = Math.Max(stackNum, 1);

    public BuffConfig m_baseConfig => config.buffConfig;

    /// <summary>The level that the stack count has reached.</summary>
    public BuffAttrConfig m_attrConfig { get; private set; } = config.FindAttr(stackNum);

    public bool m_fromRandomSkill { get; } = fromRandomSkill;

    /// <summary>Strengthens the buff's flat changes and its beats.</summary>
    public FP m_promteVal { get; } = promoteVal;

    public BuffManger m_buffMgr { get; } = buffMgr;

    public BuffBaseFunc? m_func { get; private set; }

    public BattleContext Context => m_buffMgr.Context;

    internal bool IsRefusedAgain => m_baseConfig.ReplaceType == (byte)ReplaceType.Refuse;

    internal bool IsStacking => m_baseConfig.ReplaceType >= (byte)ReplaceType.Stack;

    /// <summary>Sets the buff to work, before the manager lists it.</summary>
    public void Create(ActorEntity? caster)
    {
        m_statusResistanceVal = m_buffMgr.OwnActor.ActorData.AttrData.StatusResistance;
        SetDurtime(m_attrConfig.DurTime);
        m_dot = new BuffDot(this, m_buffMgr.OwnActor, caster);
        m_dot.Start();
        if (BuffFuncFactory.CreateFunc((BuffFuncType)m_attrConfig.FuncData.FuncId) is not { } func)
            return;
        func.Create(this, m_buffMgr.OwnActor, m_attrConfig.FuncData);
        m_func = func;
    }

    /// <param name="stackNum">The new stack count of a stacking buff; 0 for one more.</param>
    public void ReplaceAdd(int stackNum)
    {
        switch ((ReplaceType)m_baseConfig.ReplaceType)
        {
            case ReplaceType.Restart:
                SetDurtime(m_attrConfig.DurTime);
                break;
            case ReplaceType.Extend when !FTimer.IsNull(m_durTimer):
                SetDurtime(m_durTimer.m_triggerTime - Context.time + m_attrConfig.DurTime);
                break;
            case >= ReplaceType.Stack:
                BuffStackNum = stackNum > 0 ? stackNum : BuffStackNum + 1;
                m_attrConfig = config.FindAttr(BuffStackNum);
                m_dot?.RefreshAttr();
                m_func?.UpdateAttrOnStackChanged(m_attrConfig.FuncData);
                break;
        }

        if (m_attrConfig.DotTickConfig.TickWhenAdd != 0)
            m_dot?.Dot();
    }

    /// <summary>Seconds from now; the owner's resistance shortens some states. Nothing for a buff that lasts for good.</summary>
    public void SetDurtime(FP durTime)
    {
        DestroyTimer();
        if (m_baseConfig.TimeType != (byte)BuffTimeType.BUFF_TIME_DURING)
            return;
        if (BuffConfigMgr.Instance.GetBuffForbidRule((BuffStateID)m_baseConfig.State.StateID) is { AffectedByResistance: 1 })
            durTime = TSMath.Max(FP.Zero, durTime * (FP.One - m_statusResistanceVal));
        m_durTimer = Context.timerMgr.CreateOnceTimer("BuffExpire", durTime, DestroyBuffFromTimer);
    }

    /// <summary>Ends the buff within a frame, for callers that are at work in it.</summary>
    public void MarkToFree()
    {
        if (m_destroyed)
            return;
        DestroyTimer();
        m_durTimer = Context.timerMgr.CreateOnceFrameTimer("BuffExpire", DestroyBuffFromTimer);
    }

    /// <summary>Lets the view show that the buff has done something.</summary>
    public void TriggerEffect() => m_buffMgr.OnTriggerEffect(this);

    public void Destroy()
    {
        m_destroyed = true;
        DestroyTimer();
        m_dot?.Destroy();
        m_func?.Destroy();
        m_func = null;
    }

    private void DestroyBuffFromTimer() => m_buffMgr.RmvBuff(BuffID);

    private void DestroyTimer() => Context.timerMgr.DestroyTimer(ref m_durTimer);
}

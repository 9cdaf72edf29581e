namespace BattleCore;

/// <summary>One buff on one actor. When it is added again, it changes according to its replace type.</summary>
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

    /// <summary>Number of stacks, at least 1, without a maximum.</summary>
    public int BuffStackNum { get; private set; } = Math.Max(stackNum, 1);

    public BuffConfig m_baseConfig => config.buffConfig;

    /// <summary>The row of the stack level that the stack count has reached.</summary>
    public BuffAttrConfig m_attrConfig { get; private set; } = config.FindAttr(stackNum);

    /// <summary>Whether the buff has neither ticks nor counters nor shields.</summary>
    public bool m_fromRandomSkill { get; } = fromRandomSkill;

    /// <summary>Added to the buff's flat attribute changes and to the value of its ticks.</summary>
    public FP m_promteVal { get; } = promoteVal;

    public BuffManger m_buffMgr { get; } = buffMgr;

    public BuffBaseFunc? m_func { get; private set; }

    public BattleContext Context => m_buffMgr.Context;

    internal bool IsRefusedAgain => m_baseConfig.ReplaceType == (byte)ReplaceType.Refuse;

    internal bool IsStacking => m_baseConfig.ReplaceType >= (byte)ReplaceType.Stack;

    /// <summary>Starts the buff's expiry timer, ticks and function. The manager adds it to its list afterwards.</summary>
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

    /// <summary>Called when the actor gets the buff again. Restarts or extends it, or changes its stack count.</summary>
    /// <param name="stackNum">The new stack count of a stacking buff; 0 adds one stack.</param>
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
            m_dot?.ApplyTick();
    }

    /// <summary>Restarts the expiry timer with this many seconds, less the owner's resistance for some states. Permanent buffs have no timer.</summary>
    public void SetDurtime(FP durTime)
    {
        DestroyTimer();
        if (m_baseConfig.TimeType != (byte)BuffTimeType.BUFF_TIME_DURING)
            return;

        if (BuffConfigMgr.Instance.GetBuffForbidRule((BuffStateID)m_baseConfig.State.StateID) is { AffectedByResistance: 1 })
            durTime = TSMath.Max(FP.Zero, durTime * (FP.One - m_statusResistanceVal));

        m_durTimer = Context.timerMgr.CreateOnceTimer("BuffExpire", durTime, DestroyBuffFromTimer);
    }

    /// <summary>Removes the buff by a one-frame timer, because the caller may be running inside the buff's own code.</summary>
    public void MarkToFree()
    {
        if (m_destroyed)
            return;

        DestroyTimer();
        m_durTimer = Context.timerMgr.CreateOnceFrameTimer("BuffExpire", DestroyBuffFromTimer);
    }

    /// <summary>Tells the view that the buff's effect has been triggered.</summary>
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

/*
 * Decides when a rule element's events are raised, and leaves raising them to
 * SkillRuleEventHandleComm.Trigger. OnInit prepares that helper and caches a flag of the skill;
 * OnStart then takes one of three paths by event type: a self trigger, a selection of random
 * enemies, or a single immediate call. The first two can go on through timers of the Context,
 * whose callbacks share the counters and the start time. OnStop and OnDestroy end both timers.
 */
namespace BattleCore;

/// <summary>Raises the events of a rule element: once, at intervals, or in bursts.</summary>
public sealed class SkillRuleEventHandle(SkillElemRuleEvent elemData) : SkillTemplateHandle<SkillElemRuleEvent>(elemData)
{
    private readonly SkillRuleEventHandleComm m_comm = new();
    private FTimer? m_timer;
    private FTimer? m_delayTimer; // waits for the first event, or runs the bursts

    // Events raised so far. For bursts: those of the current burst, and those of all bursts together.
    private int m_triggerCount;
    private int m_triggerMaxCount;
    private FP m_currInternalTime;
    /// <summary>
    /// Time of the last event or of the loop's start, from which self triggers and bursts measure
    /// their waits.
    /// </summary>
    private FP m_startTimerTime;
    private bool m_curSkillNotEffectByAttr;

    public override void OnInit()
    {
        m_comm.Init(Context, m_skillId);
        m_curSkillNotEffectByAttr = SkillConfigMgr.Instance.IgnoresCasterAttributes(m_skillId);
    }

    public override void OnStart(SkillPlayData playData, SkillTriggleEvent eventType)
    {
        if (ElemData.m_eventType == SkillRuleEventType.RuleSelfTrigger)
            StartSelfTrigger();
        else if (ElemData.m_eventType == SkillRuleEventType.RuleSelectRandomEnemy)
            StartSelectEnemy();
        else
            m_comm.Trigger(CasterActor, m_playData, ElemData);
    }

    public override void OnStop() => StopTimer();

    public override void OnDestroy() => StopTimer();

    private void StopTimer()
    {
        Context.timerMgr.DestroyTimer(ref m_timer);
        Context.timerMgr.DestroyTimer(ref m_delayTimer);
    }

    private void StartSelfTrigger()
    {
        var param = ElemData.m_selfTriggerEvent;
        // Once ignores the delay, the interval and m_runWhenTrigger.
        if (param.m_loopType == SkillSelfTriggerLoopType.Once)
            TriggerEvent();
        else if (param.m_delayStartTime > FP.EN4)
            m_delayTimer = Context.timerMgr.CreateOnceTimer("DelayRuleTimer", param.m_delayStartTime, StartLoopSelfTrigger);
        else
            StartLoopSelfTrigger();
    }

    private void StartLoopSelfTrigger()
    {
        var param = ElemData.m_selfTriggerEvent;
        m_delayTimer = null;
        if (param.m_runWhenTrigger)
            TriggerEvent();

        m_currInternalTime = ReduceInterval(param.m_intervalTime, param.m_miniIntervalTime);
        // The event above can use up the count before there is a loop timer for StopTimer to
        // destroy: with m_tickCount 1 and m_runWhenTrigger, m_triggerCount is already 1, so no
        // loop may start.
        if (param.m_tickCount >= 0 && m_triggerCount >= param.m_tickCount)
            return;

        m_startTimerTime = Context.time;
        Context.timerMgr.CreateLoopFrameTimer(ref m_timer, "RuleTimerTick", SelfTrigger);
    }

    private void SelfTrigger()
    {
        if (Context.time - m_startTimerTime < m_currInternalTime)
            return;

        TriggerEvent();
        // TriggerEvent destroys the timer on reaching the last count, and then there is no next
        // wait to prepare.
        if (FTimer.IsNull(m_timer))
            return;

        var param = ElemData.m_selfTriggerEvent;
        // Restarts from the actual time, so a late tick isn't made up: with an interval of 1, an
        // event at 1.02 puts the next at 2.02 or later.
        m_startTimerTime = Context.time;
        m_currInternalTime = ReduceInterval(param.m_intervalTime, param.m_miniIntervalTime);
    }

    private void TriggerEvent()
    {
        // A dead caster raises nothing and uses up no count, but a running loop goes on.
        if (CasterActor.IsDied)
            return;

        m_comm.Trigger(CasterActor, m_playData, ElemData);
        var tickCount = ElemData.m_selfTriggerEvent.m_tickCount;
        if (tickCount >= 0 && ++m_triggerCount >= tickCount)
            StopTimer();
    }

    private void StartSelectEnemy()
    {
        var param = ElemData.m_selectRandomEnemy;
        if (param.m_loopType == SkillElemRuleLoopType.DoubleLayer)
        {
            Context.timerMgr.CreateLoopFrameTimer(ref m_delayTimer, "RuleSelectRandomEnemyByDouble", RandomSelectEnemyByDouble);
            return;
        }

        // Calculated once for the whole loop, so later changes of the cooldown reduction have no
        // effect here, unlike in the other loops.
        var interval = ReduceInterval(param.m_outerLayerDurTime, param.m_outerLayerMinDurTime);
        RandomSelectEnemy();
        Context.timerMgr.CreateLoopTimer(ref m_timer, "RuleSelectRandomEnemy", interval, RandomSelectEnemy);
    }

    private void RandomSelectEnemy()
    {
        var count = ElemData.m_selectRandomEnemy.m_outerLayerCallCnt;
        if (CasterActor.IsDied)
            return;

        // The timer ends one tick after the last selection: with a count of 3, StartSelectEnemy
        // makes the first, two ticks make the others, and the third tick destroys it.
        if (count > 0 && m_triggerCount >= count)
            Context.timerMgr.DestroyTimer(ref m_timer);
        else
            SelectEnemies();
    }

    private void SelectEnemies()
    {
        m_triggerCount++;
        m_triggerMaxCount++;
        m_comm.Trigger(CasterActor, m_playData, ElemData);
    }

    /// <summary>
    /// Runs the inner loop of a burst. The pause until the next burst starts after its last selection. The first wait counts from the start of the battle, so
    /// it is usually over.
    /// </summary>
    private void RandomSelectEnemyByDouble()
    {
        var param = ElemData.m_selectRandomEnemy;
        if (CasterActor.IsDied)
            return;

        if (param.m_outerLayerCallCnt >= 1 && m_triggerMaxCount >= param.m_innerLayerCallCnt * param.m_outerLayerCallCnt)
        {
            Context.timerMgr.DestroyTimer(ref m_delayTimer);
            return;
        }

        // With 3 inner calls, an inner wait of 0.2 and an unreduced pause of 1, selections come
        // about 0, 0.2, 0.4 and then 1.4 after the first.
        var isBurstOver = m_triggerCount >= param.m_innerLayerCallCnt;
        var wait = isBurstOver ? ReduceInterval(param.m_outerLayerDurTime, param.m_outerLayerMinDurTime) : param.m_innerLayerDurTime;
        if (Context.time - m_startTimerTime < wait)
            return;

        if (isBurstOver)
            m_triggerCount = 0;

        SelectEnemies();
        m_startTimerTime = Context.time;
    }

    /// <summary>Returns an interval reduced by the caster's buffs for this skill, and then by his attributes unless the skill ignores them.</summary>
    /// <param name="minimum">-1: none.</param>
    private FP ReduceInterval(FP interval, FP minimum)
    {
        // Buffs come first, attributes scale their result, and the minimum applies last: if buffs
        // leave 8 and the reduction is 0.25, the result is 6, or 7 with a minimum of 7.
        interval = CasterActor.ProcessSkillAttr(m_skillId, ActorAttrDataType.SkillCDReduceRatio, interval) * (FP.One - CooldownReduction());
        return minimum != -1 && interval < minimum ? minimum : interval;
    }

    private FP CooldownReduction()
    {
        if (m_curSkillNotEffectByAttr)
            return FP.Zero;

        var attr = CasterActor.ActorData.AttrData;
        var reduction = attr.SkillCDReduceRatio;
        if (CasterActor is not PetEntity)
            return reduction;

        // Both the pet and its owner may have attributes that reduce the cooldowns of pets.
        reduction += attr.PetFuShenSkillCDReduce;
        // The shares add up rather than multiply: 0.1 of its own, 0.05 for pets and 0.1 from the
        // owner give 0.25. A missing or destroyed owner adds nothing.
        return CasterActor.GetOwnerEntity() is { IsDestroyed: false } owner ? reduction + owner.ActorData.AttrData.PetFuShenSkillCDReduce : reduction;
    }
}

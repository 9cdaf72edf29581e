using ZorGame;

namespace BattleCore;

/// <summary>Runs the timelines of the active casts.</summary>
public sealed partial class SkillCaster
{
    /// <summary>Above 0 while elements are being started or stopped: casts may end then, but aren't returned to the pool.</summary>
    private int m_iterationDepth;

    /// <summary>The active cast was returned to the pool; the next update ends the actor's skill state.</summary>
    private bool m_isCurrFreed;

    private bool HaveCurrPlay => m_currPlayData is not null || m_isCurrFreed;

    /// <inheritdoc cref="StopSkill"/>
    public void CancelSkill() => StopSkill();

    /// <summary>Ends the active cast with all its elements.</summary>
    public void StopSkill()
    {
        if (m_currPlayData is not null)
            ForceStopSkill(m_currPlayData);
    }

    public void StopAttachSkill(uint skillId)
    {
        if (FindAttachPlayData(skillId) is { } play)
            ForceStopSkill(play);
    }

    /// <summary>Removes an attached skill with its bullets and triggered elements.</summary>
    public void RemoveAttachSkill(uint skillId)
    {
        Context.bulletMgr.ForceDestroySkillBullet(OwnActor.ActorID, skillId);
        StopAttachSkill(skillId);
        RepeatTriggerMgr.DestroyRepeatSkill(skillId);
    }

    public void StopAllSkill()
    {
        StopSkill();
        foreach (var play in m_listRunPlay)
            ForceStopSkill(play);

        if (m_iterationDepth == 0)
            FreeAllPlays();
    }

    /// <summary>Ends the actor's skill state. The remaining elements of the skill continue.</summary>
    public void FinishCurrSkill()
    {
        m_isCurrFreed = false;
        SetCurrPlayData(null);
        ActorEntityEventHelper.SendStateEvent(OwnActor, ActorStateEvent.Actor_Finish_Cast);
    }

    public void ForceStopSkill(SkillPlayData play)
    {
        if (play.IsRunningStatus)
        {
            play.Status = SkillPlayStatus.PlayingToFree;
            m_iterationDepth++;
            foreach (var handle in play.m_handleList)
                handle.Stop();

            EndIteration();
        }
        else if (play.Status == SkillPlayStatus.PlayingAim)
        {
            play.Status = SkillPlayStatus.PlayingToFree;
        }
    }

    /// <summary>Starts and stops the elements that are due.</summary>
    public void TriggleEvent(SkillPlayData play, SkillTriggleEvent eventType)
    {
        m_iterationDepth++;
        DoTriggleEvent(play, eventType);
        EndIteration();
    }

    /// <summary>Whether the element is started by the cast's timeline.</summary>
    public static bool CheckElementCondition(SkillElemData elemData) => elemData.m_triggerType == SkillElemTriggerType.TriggerTypeRange;

    private void CheckRunningSkill()
    {
        if (m_currPlayData is { } current)
        {
            if (current.m_requestStop)
                ForceStopSkill(current);

            if (current.Status == SkillPlayStatus.PlayingAim)
                UpdateAimRotate(current);

            if (!current.IsFrontStatus)
                FinishCurrSkill();
        }
        else if (m_isCurrFreed)
        {
            FinishCurrSkill();
        }

        for (var i = 0; i < m_listRunPlay.Count; i++)
        {
            var play = m_listRunPlay[i];
            if (play.Status != SkillPlayStatus.PlayingToFree)
            {
                if (play.m_skillType == SkillType.ACTIVE_SKILL)
                    TriggleEvent(play, SkillTriggleEvent.TimeEvent);

                continue;
            }

            m_listRunPlay.RemoveAt(i--);
            FreePlay(play);
        }
    }

    /// <summary>Plays the queued skill. MP and cooldown were checked when it was queued; the MP are taken only now.</summary>
    private void CheckWaitRunSkill()
    {
        var next = m_waitNextSkillPlayData;
        if (HaveCurrPlay || next.SkillId == 0)
            return;

        m_waitNextSkillPlayData = default;
        PlaySkill(next.SkillId, forceCaster: false, checkCd: false, next.IsZhaoshi);
    }

    private void UpdateAimRotate(SkillPlayData play)
    {
        if (ActorEntityHelper.Exists(play.m_targetActor))
            play.SetDestPosition(play.m_targetActor.Position);

        if (play.TryGetDestPosition(out var destPos) && OwnActor.MoveCmpt?.AimToTargetDir(destPos, Context.deltaTime) == true)
            return;

        play.Status = SkillPlayStatus.PlayingFront;
        play.m_startTime = Context.time;
        RepeatTriggerMgr.TriggerPlaySkillEvent(play);
    }

    private void StartAllElements(SkillPlayData play)
    {
        m_iterationDepth++;
        foreach (var handle in play.m_handleList)
            handle.Start(play, SkillTriggleEvent.TimeEvent);

        EndIteration();
    }

    private void DoTriggleEvent(SkillPlayData play, SkillTriggleEvent eventType)
    {
        if (!play.IsRunningStatus)
            return;

        var runTime = eventType == SkillTriggleEvent.TimeEvent ? (Context.time - play.m_startTime) * play.m_skillSpeedScale : FP.Zero;
        var isPending = false;
        foreach (var handle in play.m_handleList)
            isPending |= UpdateElement(play, handle, eventType, runTime);

        if (!isPending)
        {
            play.Status = SkillPlayStatus.PlayingToFree;
        }
        else if (eventType == SkillTriggleEvent.TimeEvent && play.Status == SkillPlayStatus.PlayingFront
            && play.m_animHandle is null or { Status: SkillElementStatus.ELEM_STATUS_STOP })
        {
            play.Status = SkillPlayStatus.PlayingBack;
            DoTriggleEvent(play, SkillTriggleEvent.AnimStopEvent);
        }
    }

    /// <summary>Starts or stops an element if the event is the one that it waits for. False when it has ended.</summary>
    private bool UpdateElement(SkillPlayData play, SkillElementHandle handle, SkillTriggleEvent eventType, FP runTime)
    {
        switch (handle.Status)
        {
            case SkillElementStatus.ELEM_STATUS_INIT:
                if (CheckTriggleEvent(play, handle.GetStartTriggleParam(), eventType, runTime))
                    handle.Start(play, eventType);

                return true;
            case SkillElementStatus.ELEM_STATUS_RUN:
                var stop = handle.GetStopTriggleParam();
                if (stop is { m_eventType: not SkillTriggleEvent.NoneEvent } && !CheckTriggleEvent(play, stop, eventType, runTime))
                    return true;

                handle.Stop();
                return false;
            default:
                return false;
        }
    }

    /// <summary>Whether the event is the one that the trigger waits for.</summary>
    private static bool CheckTriggleEvent(SkillPlayData play, SkillTriggleParam? trigger, SkillTriggleEvent eventType, FP runTime)
    {
        if (trigger is null || trigger.m_eventType != eventType)
            return false;

        switch (eventType)
        {
            case SkillTriggleEvent.AnimStopEvent:
                return true;
            case SkillTriggleEvent.TimeEvent:
                return runTime >= trigger.m_eventTime;
            default:
                BLogger.Warning("invalid skill triggle event type: {0} SkillId[{1}]", eventType, play.m_skillId);
                return false;
        }
    }

    /// <summary>Frees all casts if an element has destroyed the actor meanwhile.</summary>
    private void EndIteration()
    {
        if (--m_iterationDepth == 0 && OwnActor.IsDestroyed)
            FreeAllPlays();
    }

    private void FreeAllPlays()
    {
        for (var i = 0; i < m_listRunPlay.Count; i++)
            FreePlay(m_listRunPlay[i]);

        m_listRunPlay.Clear();
    }

    private void FreePlay(SkillPlayData play)
    {
        if (m_currPlayData == play)
        {
            m_currPlayData = null;
            m_isCurrFreed = true;
        }

        Context.pools.Free(play);
    }
}

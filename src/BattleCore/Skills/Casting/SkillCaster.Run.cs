using ZorGame;

namespace BattleCore;

/// <summary>The time lines of the running casts.</summary>
public sealed partial class SkillCaster
{
    /// <summary>Elements are being started or stopped: casts may end meanwhile, but none may be taken apart.</summary>
    private int m_walks;

    /// <summary>The cast that kept the actor busy has been taken apart; the next step lets him go.</summary>
    private bool m_isCurrFreed;

    private bool HaveCurrPlay => m_currPlayData != null || m_isCurrFreed;

    public void CancelSkill() => StopSkill();

    public void StopSkill()
    {
        if (m_currPlayData != null)
            ForceStopSkill(m_currPlayData);
    }

    public void StopAttachSkill(uint skillId)
    {
        if (FindAttachPlayData(skillId) is { } play)
            ForceStopSkill(play);
    }

    /// <summary>Takes an attached skill from the actor, with its bullets and all that it waits for.</summary>
    public void RemoveAttachSkill(uint skillId)
    {
        Context.bulletMgr.ForceDestroySkillBullet(OwnActor.ActorID, skillId);
        StopAttachSkill(skillId);
        RepeatTriggerMgr.DestroyRepeatSkill(skillId);
    }

    public void StopAllSkill()
    {
        StopSkill();
        foreach (SkillPlayData play in m_listRunPlay)
            ForceStopSkill(play);
        if (m_walks == 0)
            FreeAllPlays();
    }

    /// <summary>Lets the actor do something else; what remains of the skill goes on.</summary>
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
            m_walks++;
            foreach (SkillElementHandle handle in play.m_handleList)
                handle.Stop();
            EndWalk();
        }
        else if (play.Status == SkillPlayStatus.PlayingAim)
        {
            play.Status = SkillPlayStatus.PlayingToFree;
        }
    }

    /// <summary>Starts and stops the elements whose moment has come.</summary>
    public void TriggleEvent(SkillPlayData play, SkillTriggleEvent eventType)
    {
        m_walks++;
        DoTriggleEvent(play, eventType);
        EndWalk();
    }

    /// <summary>Whether the element runs on the time line.</summary>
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

        for (int i = 0; i < m_listRunPlay.Count; i++)
        {
            SkillPlayData play = m_listRunPlay[i];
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

    /// <summary>What waited has been paid for and has rested: neither is asked again.</summary>
    private void CheckWaitRunSkill()
    {
        if (HaveCurrPlay || m_waitNextSkillPlayData is not { SkillId: not 0 } next)
            return;
        m_waitNextSkillPlayData = default;
        PlaySkill(next.SkillId, forceCaster: false, checkCd: false, next.IsZhaoshi);
    }

    private void UpdateAimRotate(SkillPlayData play)
    {
        if (ActorEntityHelper.IsAlive(play.m_targetActor))
            play.SetDestPosition(play.m_targetActor.Position);
        if (play.TryGetDestPosition(out TSVector destPos) && OwnActor.MoveCmpt?.AimToTargetDir(destPos, Context.deltaTime) == true)
            return;
        play.Status = SkillPlayStatus.PlayingFront;
        play.m_startTime = Context.time;
        RepeatTriggerMgr.TriggerPlaySkillEvent(play);
    }

    private void StartAllElements(SkillPlayData play)
    {
        m_walks++;
        foreach (SkillElementHandle handle in play.m_handleList)
            handle.Start(play, SkillTriggleEvent.TimeEvent);
        EndWalk();
    }

    private void DoTriggleEvent(SkillPlayData play, SkillTriggleEvent eventType)
    {
        if (!play.IsRunningStatus)
            return;
        FP runTime = eventType == SkillTriggleEvent.TimeEvent ? (Context.time - play.m_startTime) * play.m_skillSpeedScale : FP.Zero;
        bool isPending = false;
        foreach (SkillElementHandle handle in play.m_handleList)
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

    /// <summary>False once the element has nothing more to do.</summary>
    private bool UpdateElement(SkillPlayData play, SkillElementHandle handle, SkillTriggleEvent eventType, FP runTime)
    {
        switch (handle.Status)
        {
            case SkillElementStatus.ELEM_STATUS_INIT:
                if (CheckTriggleEvent(play, handle.GetStartTriggleParam(), eventType, runTime))
                    handle.Start(play, eventType);
                return true;
            case SkillElementStatus.ELEM_STATUS_RUN:
                SkillTriggleParam? stop = handle.GetStopTriggleParam();
                if (stop is { m_eventType: not SkillTriggleEvent.NoneEvent } && !CheckTriggleEvent(play, stop, eventType, runTime))
                    return true;
                handle.Stop();
                return false;
            default:
                return false;
        }
    }

    private static bool CheckTriggleEvent(SkillPlayData play, SkillTriggleParam? trigger, SkillTriggleEvent eventType, FP runTime)
    {
        if (trigger == null || trigger.m_eventType != eventType)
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

    /// <summary>What an element did may have destroyed the actor himself.</summary>
    private void EndWalk()
    {
        if (--m_walks == 0 && OwnActor.IsDestroyed)
            FreeAllPlays();
    }

    private void FreeAllPlays()
    {
        for (int i = 0; i < m_listRunPlay.Count; i++)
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

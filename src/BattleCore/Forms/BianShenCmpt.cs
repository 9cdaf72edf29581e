/*
 * Reacts to an actor's start and end events and keeps the state of at most one running
 * transformation; a m_bianShenType of 0 means none. A start checks the conditions, takes a use,
 * applies the star level's buff and the attached skills, and creates a loop timer. UpdateTime
 * counts down and calls ActorBianShenEnd, which the end event can reach earlier. Rows come from
 * BianShenCfgMgr, uses and skill ids from the actor's BianShenEntry.
 */
namespace BattleCore;

/// <summary>Runs a player's transformation: its duration in whole seconds, and the buffs and skills at its start, during it and at its end.</summary>
public sealed class BianShenCmpt : ActorEntityCmpt
{
    /// <summary>
    /// Both the timer's interval and the amount taken off per tick, which keeps m_bianShenTime in
    /// seconds.
    /// </summary>
    private static readonly FP s_internalTime = 1; // seconds

    /// <summary>
    /// Skills learned only for the running transformation; its end removes them from the caster.
    /// </summary>
    private readonly List<uint> m_duringSkillList = [];
    private uint m_bianShenType;
    /// <summary>The buff that lasts as long as the transformation; 0: none.</summary>
    private int m_bianShenUnDeadBuffId;
    private FP m_bianShenTime; // seconds left
    /// <summary>Counts down the transformation's seconds.</summary>
    private FTimer? m_bossBuffStartTimer;

    public override void Awake()
    {
        AddEventListener<uint>(ActorEntityEventType.ActorBianShenStart, OnActorBianShenStart);
        AddEventListener(ActorEntityEventType.ActorBianShenEnd, ActorBianShenEnd);
    }

    public override void OnDestroy()
    {
        // Stops the ticks, which would otherwise still call this component. End skills and the
        // end's visual event are left out here.
        Context.timerMgr.DestroyTimer(ref m_bossBuffStartTimer);
        OwnActor.BuffMgr?.RmvBuff(m_bianShenUnDeadBuffId);
    }

    /// <summary>Ignores repeated requests and those without a use left. Players are offered only transformations that they have.</summary>
    private void OnActorBianShenStart(uint bianShenType)
    {
        if (OwnActor.IsDied)
            return;

        var entry = OwnActor.ActorData.GetBianShenEntry(bianShenType);
        // An actor without an entry passes the check of uses and transforms without a limit, at
        // star level 1 and with no attached skills.
        if (m_bianShenType != 0 || entry is { m_leftBianShenCount: < 1 } || BianShenCfgMgr.Instance.GetBianShenBaseConfig(bianShenType) is not { } baseCfg)
            return;

        // Set before buffs and skills are applied, so that a start raised by one of them is
        // ignored.
        m_bianShenType = bianShenType;
        if (entry is not null)
            entry.m_leftBianShenCount--;

        var star = BianShenCfgMgr.Instance.GetBianShenUpStarLvConfig(bianShenType, entry?.m_bianShenStarLv ?? 1);
        if (star is not null)
        {
            m_bianShenUnDeadBuffId = star.BuffID;
            OwnActor.BuffMgr?.AddBuff(star.BuffID, null);
        }

        SetAttachSkill(bianShenType, BianShenSkillTriggerType.BianShenStartTrigger);
        SetAttachSkill(bianShenType, BianShenSkillTriggerType.BianShenDuringTrigger);
        OwnActor.SendVisualEvent(EntityVisualEvent.ACTOR_BIANSHEN_START, bianShenType);
        // Base time plus the additions of star level and attributes. With 10 + 0.5 + 0 seconds,
        // 0.5 is left after ten ticks, and the eleventh ends the transformation.
        m_bianShenTime = baseCfg.BianShenTime + (star?.BianShenAddTime ?? FP.Zero) + OwnActor.ActorData.AttrData.HuaShenSkillAddTime;
        Context.timerMgr.CreateLoopTimer(ref m_bossBuffStartTimer, "BianShenStart timer", s_internalTime, UpdateTime);
    }

    private void UpdateTime()
    {
        m_bianShenTime -= s_internalTime;
        if (m_bianShenTime <= FP.Zero)
            ActorBianShenEnd();
    }

    private void ActorBianShenEnd()
    {
        var bianShenType = m_bianShenType;
        if (bianShenType == 0)
            return;

        Context.timerMgr.DestroyTimer(ref m_bossBuffStartTimer);
        // Cleared before the effects below, so that an end event raised by them returns at the
        // check above. The local copy still names the type for the skills and the view.
        m_bianShenType = 0;
        OwnActor.BuffMgr?.RmvBuff(m_bianShenUnDeadBuffId);
        SetAttachSkill(bianShenType, BianShenSkillTriggerType.BianShenEndTrigger);
        foreach (var skillId in m_duringSkillList)
            OwnActor.SkillCaster?.RemoveAttachSkill(skillId);

        m_duringSkillList.Clear();
        OwnActor.SendVisualEvent(EntityVisualEvent.ACTOR_BIANSHEN_END, bianShenType, syncSend: true);
    }

    private void SetAttachSkill(uint bianShenType, BianShenSkillTriggerType trigger)
    {
        foreach (var skillId in OwnActor.ActorData.GetBianShenEntry(bianShenType)?.m_allSkillIdList ?? [])
        {
            // Ids without a row and rows of other triggers are skipped.
            if (BianShenCfgMgr.Instance.GetBianShenSkillIDConfig(skillId) is { } config && config.BianShenSkillTriggerType == (byte)trigger)
                Apply(config, trigger == BianShenSkillTriggerType.BianShenDuringTrigger);
        }
    }

    private void Apply(BianShenSkillIDConfig config, bool isDuring)
    {
        if (config.SkillID != 0 && OwnActor is PlayerEntity player)
        {
            // Skills of the During trigger are learned without a record and noted once in the
            // list, since they are taken back at the end; those of other triggers stay.
            player.LearnBianShenSkill(config.SkillID, needRecord: !isDuring, forceCalcByClient: true);
            if (isDuring && !m_duringSkillList.Contains(config.SkillID))
                m_duringSkillList.Add(config.SkillID);
        }

        if (config.BuffID != 0)
            OwnActor.BuffMgr?.AddBuff((int)config.BuffID, OwnActor);

        if (config.ActiveSkillID != 0)
            OwnActor.SkillCaster?.PlaySkill(config.ActiveSkillID);
    }
}

using ZorGame;

namespace BattleCore;

/// <summary>
/// Casts an actor's skills. Only one active skill at a time is in the actor's skill state, and one more can be queued; attached
/// skills run permanently beside them.
/// </summary>
public sealed partial class SkillCaster : ActorEntityCmpt
{
    private static readonly FP s_minMainSkillSpeed = FP.EN2; // seconds; a shorter normal attack keeps its speed

    /// <summary>All running casts in the order of their start.</summary>
    private readonly List<SkillPlayData> m_listRunPlay = [];
    private readonly Dictionary<uint, SkillCDInfo> m_skillCDMap = [];
    private SkillPlayCmdData m_waitNextSkillPlayData;
    private SkillPlayData? m_currPlayData;
    private uint m_mainSkillId;
    private FP m_mainSkillBaseDurTime;

    public SkillRepeatMgr RepeatTriggerMgr { get; private set; } = null!;

    public SkillBuffFuncMgr SkillBuffFuncMgr { get; private set; } = null!;

    /// <summary>Null for actors other than players and pets.</summary>
    public SubSkillMgr? SubSkillMgr { get; private set; }

    /// <summary>The active skill being cast; 0: none.</summary>
    public uint CurrSkillId => m_currPlayData?.m_skillId ?? 0;

    /// <summary>The row of the active skill being cast; null: none.</summary>
    public SkillBaseConfg? CurrSkillConfig => m_currPlayData?.m_baseConfig;

    /// <summary>The normal attack.</summary>
    public uint MainSkillId
    {
        get => m_mainSkillId;
        set
        {
            if (m_mainSkillId == value)
                return;

            m_mainSkillId = value;
            m_mainSkillBaseDurTime = SkillConfigMgr.Instance.GetSkillBaseDurTime(value);
            RepeatTriggerMgr.m_mainSkillId = value;
        }
    }

    public override void Awake()
    {
        RepeatTriggerMgr = new SkillRepeatMgr(OwnActor);
        SkillBuffFuncMgr = new SkillBuffFuncMgr(OwnActor);
        AddEventListener<ActorStateID, ActorStateID>(ActorEntityEventType.ActorStateChanged, OnActorStateChange);
        AddEventListener<ActorEntity?, DamageInfo, SkillImpactData, SkillImpactSource?>(ActorEntityEventType.SkillImpacted, OnSkillImpact);
    }

    public override void OnVisualReady() =>
        OwnActor.SendVisualEvent(EntityVisualEvent.ACTOR_SKILL_CREATE_REPEAT_MGR, new EntityVisualSkillCreateRepeatMgrParam(RepeatTriggerMgr.VisualInter));

    /// <summary>deltaTime isn't used: skills run on the battle time.</summary>
    public override void FixedUpdate(FP deltaTime)
    {
        CheckRunningSkill();
        CheckWaitRunSkill();
    }

    public override void OnDestroy()
    {
        StopAllSkill();
        RepeatTriggerMgr.DestoryFromActor();
        m_skillCDMap.Clear();
        SkillBuffFuncMgr.Destroy();
    }

    public void CreateSubSkillMgr() => SubSkillMgr ??= new SubSkillMgr(this);

    /// <summary>Returns the skill's display data, including the changes by sub-skills.</summary>
    public SkillDispData? GetSkillDispData(int dispId) =>
        SubSkillMgr?.TryGetMainDispData(dispId) ?? SkillDispConfigMgr.Instance.GetSkillDispData(dispId);

    /// <summary>Destroys the skill's triggered elements. The next cast creates them again.</summary>
    public void ReloadSkillDisp(uint skillId) => RepeatTriggerMgr.DestroyRepeatSkill(skillId);

    /// <summary>Whether an active skill is running and another one is queued.</summary>
    public bool IsBusySkill() => HaveCurrPlay && m_waitNextSkillPlayData.SkillId != 0;

    /// <summary>Casts a skill if possible. While another active skill is running, it is only queued with forceCaster.</summary>
    public void PlaySkill(uint skillId, bool forceCaster = false, bool checkCd = true, bool isZhaoShi = false)
    {
        if (SkillConfigMgr.Instance.GetSkillBaseConfig(skillId) is not { } config)
            return;

        if (checkCd && !Context.IsSkillEditor && (OwnActor.ActorData.MP < config.CostMP || IsSkillInCD(skillId)))
            return;

        if ((SkillType)config.SkillType != SkillType.ACTIVE_SKILL)
            PlayAttachSkill(config);
        else if (HaveCurrPlay)
            WaitForCurrSkill(skillId, forceCaster, isZhaoShi);
        else if (m_waitNextSkillPlayData.SkillId == 0 && EnterSkillState())
            PlayActiveSkill(config, isZhaoShi);
    }

    /// <summary>Plays an active skill towards a position, without MP cost or cooldown.</summary>
    public void PlaySkillToDestPosition(uint skillId, in TSVector destPosition)
    {
        if (SkillConfigMgr.Instance.GetSkillBaseConfig(skillId) is not { SkillType: (byte)SkillType.ACTIVE_SKILL } config)
            return;

        if (HaveCurrPlay || !EnterSkillState() || AllocActivePlay(config) is not { } play)
            return;

        play.SetDestPosition(destPosition);
        DoPlaySkill(play, config, isZhaoShi: false);
    }

    public bool CheckAttachSkillExist(uint skillId) => FindAttachPlayData(skillId) is not null;

    public SkillPlayData? FindAttachPlayData(uint skillId)
    {
        foreach (var play in m_listRunPlay)
        {
            if (play.m_skillId == skillId && play.Status != SkillPlayStatus.PlayingToFree)
                return play;
        }

        return null;
    }

    private void PlayAttachSkill(SkillBaseConfg config)
    {
        CostMpAndAddCD(config);
        if (FindAttachPlayData(config.SkillID) is not null)
        {
            RepeatTriggerMgr.AddRepeatSkillStack(config.SkillID);
        }
        else if (AllocPlayData(config) is { } play)
        {
            // The end of an earlier cast may still wait for a bullet to destroy.
            Context.bulletMgr.RemoveForceDestroySkillBullet(OwnActor.ActorID, config.SkillID);
            DoPlaySkill(play, config, isZhaoShi: false);
        }
    }

    private void WaitForCurrSkill(uint skillId, bool forceCaster, bool isZhaoShi)
    {
        var isAimed = m_currPlayData is { Status: SkillPlayStatus.PlayingAim } play && play.m_skillId == skillId;
        if (forceCaster && !isAimed)
            m_waitNextSkillPlayData = new SkillPlayCmdData(skillId, isZhaoShi);
    }

    /// <summary>Puts the actor into the skill state. False when its buffs or its present state forbid that.</summary>
    private bool EnterSkillState()
    {
        if (OwnActor.BuffMgr?.CanSkill() == false)
            return false;

        ActorEntityEventHelper.SendStateEvent(OwnActor, ActorStateEvent.Actor_Skill_Cast);
        return OwnActor.CurrState == ActorStateID.Skill;
    }

    private void PlayActiveSkill(SkillBaseConfg config, bool isZhaoShi)
    {
        if (AllocActivePlay(config) is not { } play)
            return;

        // At this speed, the animation of the normal attack takes one second, whatever its length.
        if (config.SkillID == m_mainSkillId && m_mainSkillBaseDurTime >= s_minMainSkillSpeed)
            play.m_skillSpeedScale = m_mainSkillBaseDurTime;

        CostMpAndAddCD(config);
        DoPlaySkill(play, config, isZhaoShi);
    }

    /// <summary>Creates the cast. Without one, the actor leaves the skill state.</summary>
    private SkillPlayData? AllocActivePlay(SkillBaseConfg config)
    {
        var play = AllocPlayData(config);
        if (play is null)
            FinishCurrSkill();

        return play;
    }

    /// <summary>Creates the cast; null when the skill has no display data.</summary>
    private SkillPlayData? AllocPlayData(SkillBaseConfg config)
    {
        if (GetSkillDispData((int)config.SkillDispID) is not { } dispData || !CheckDispType(config, dispData, out var needAim))
        {
            BLogger.Warning("play skill error: {0}", config.SkillID);
            return null;
        }

        var play = Context.pools.Alloc<SkillPlayData>();
        play.m_skillGID = Context.AllocNextSkillGID();
        play.CasterActor = OwnActor;
        play.m_skillId = config.SkillID;
        play.m_skillDispId = (int)config.SkillDispID;
        play.m_dispData = dispData;
        play.m_baseConfig = config;
        play.m_needFireAimToTarget = needAim;
        play.m_skillType = (SkillType)config.SkillType;
        play.CreateVisualObject();
        return play;
    }

    /// <summary>Whether the display data suits the type of the skill. Also returns whether the actor aims first.</summary>
    private static bool CheckDispType(SkillBaseConfg config, SkillDispData dispData, out bool needAim)
    {
        needAim = true;
        if ((SkillType)config.SkillType != SkillType.ACTIVE_SKILL || dispData.m_allElemAnimation is not [SkillElemAnimation first, ..])
            return true;

        needAim = first.m_needAimToTargetDir;
        if (first.m_dispType == SkillDispType.SKILL_ACTIVE)
            return true;

        BLogger.EditorFatal("RandomSkillLibraryId[{0}] is active skill, but skillDisp Type invalid: {1}", config.SkillID, first.m_dispType);
        return false;
    }

    private void DoPlaySkill(SkillPlayData play, SkillBaseConfg config, bool isZhaoShi)
    {
        if (SelectTarget(config) is { } target)
        {
            play.SetLockTarget(target);
            play.SetDestPosition(target.Position);
        }

        SkillElementHandleFactory.Build(play);
        RepeatTriggerMgr.CreateRepeatSkill(config.SkillID, play.m_skillDispId, play.m_dispData, config);
        play.m_startTime = Context.time;
        var isActive = play.m_skillType == SkillType.ACTIVE_SKILL;
        if (isActive)
            BeginActiveSkill(play, isZhaoShi);
        else
            play.Status = SkillPlayStatus.PlayingBack;

        m_listRunPlay.Add(play);
        if (isActive)
            TriggleEvent(play, SkillTriggleEvent.TimeEvent);
        else
            StartAllElements(play);

        Context.logic?.TriggerSkillEvent(OwnActor, config.SkillID);
        HandelSkillAdditionalEvent(config);
    }

    private void BeginActiveSkill(SkillPlayData play, bool isZhaoShi)
    {
        SetCurrPlayData(play);
        TSVector destPos = default;
        var aims = play.IsNeedShootRot() && play.TryGetDestPosition(out destPos);
        play.Status = aims ? SkillPlayStatus.PlayingAim : SkillPlayStatus.PlayingFront;
        if (!aims)
            RepeatTriggerMgr.TriggerPlaySkillEvent(play);

        ActorEntityEventHelper.SendUseActiveSkill(OwnActor, play.m_skillId, new UseActiveSkillEventParam(isZhaoShi, aims, destPos));
    }

    private void SetCurrPlayData(SkillPlayData? play)
    {
        m_currPlayData = play;
        OwnActor.VisualRuntime.SkillAnimScale = play?.m_skillSpeedScale.AsFloat() ?? 1;
    }

    /// <summary>Casts the additional skills that buffs attach to this one.</summary>
    private void HandelSkillAdditionalEvent(SkillBaseConfg config)
    {
        var skillType = (SkillType)config.SkillType;
        var skillId = SkillBuffFuncMgr.CheckCurSkillFromSkillReplace(skillType, config.SkillID)
            ? SkillBuffFuncMgr.GetOldSkillIdBySkillType(skillType, config.SkillID)
            : config.SkillID;
        if (SkillBuffFuncMgr.GetSkillAddList(skillId) is not { } addList)
            return;

        // Casting one of them can change the list.
        for (var i = 0; i < addList.Count; i++)
            PlaySkill(addList[i]);
    }

    private void OnActorStateChange(ActorStateID old, ActorStateID state)
    {
        if (state != ActorStateID.Die)
            return;

        RepeatTriggerMgr.TriggleKilledByOtherEvent();
        if (OwnActor.ActorType == ActorEntityType.eMonster)
            Context.actorSnapshotMgr.CheckNeedActorSnapshotByDestroy(OwnActor);
    }

    private void OnSkillImpact(ActorEntity? caster, DamageInfo damage, SkillImpactData impactData, SkillImpactSource? source)
    {
        if (impactData.m_ImpactType != SkillImpactType.ADD_MP)
            RepeatTriggerMgr.TriggerOnHittedEvent(damage);
    }

    /// <summary>A queued active skill.</summary>
    private readonly record struct SkillPlayCmdData(uint SkillId, bool IsZhaoshi);
}

/*
 * Owns the triggered skills of one actor and hands events to them. CreateRepeatSkill builds a
 * SkillRepeatPlayData for a skill. Events of a skill are looked up by its id and go to that data,
 * which picks the matching elements; shots, kills, casts, death and hits taken can also reach
 * elements in m_listGlobal. Bullets are counted by AddBulletCnt and DecBulletCnt. When the actor
 * goes, DestoryFromActor destroys the manager at once if the count is zero, or else checks it in a
 * frame timer until it is.
 */
using BattleCore.Physics2D;

namespace BattleCore;

/// <summary>An actor's triggered skills. They exist until the last of the actor's bullets has ended, because its hits can still trigger them.</summary>
public sealed class SkillRepeatMgr(ActorEntity ownActor)
{
    private readonly List<SkillRepeatPlayData> m_listRepeat = [];

    /// <summary>Elements that are triggered by events of the actor or of its other skills.</summary>
    private readonly Dictionary<SkillRepeatTriggleEvent, SkillRepeatHandleList> m_listGlobal = new()
    {
        [SkillRepeatTriggleEvent.ShootEvent] = new(),
        [SkillRepeatTriggleEvent.KillTarget] = new(),
        [SkillRepeatTriggleEvent.PlaySkill] = new(),
        [SkillRepeatTriggleEvent.KilledByOther] = new(),
        [SkillRepeatTriggleEvent.TriggerHitted] = new(),
    };

    /// <summary>
    /// One instance serves all scenery hits and is overwritten by the next, so a handler must copy
    /// what it needs after the call.
    /// </summary>
    private readonly HitWallTriggerData m_hitWallTriggerData = new();
    private FTimer? m_checkDestoryTimer;
    private int m_bulletRefCount;

    public ActorEntity m_ownActor { get; } = ownActor;

    public BattleContext Context { get; } = ownActor.Context;

    /// <summary>The manager is destroyed: later events are ignored.</summary>
    public bool m_destroy { get; private set; }

    public SkillRepeatVisualInterface VisualInter { get; } = new();

    public SkillGCDMgr GCDMgr { get; } = new(ownActor.Context);

    /// <summary>Id of the actor's normal attack; 0: none.</summary>
    public uint m_mainSkillId { get; set; }

    /// <summary>Destroys the managers that still wait for bullets of their actors. Called when the battle is destroyed.</summary>
    public static void Clear(BattleContext context)
    {
        // With the count at zero, CheckCanDestroy removes the manager from the list, so each pass
        // shortens it.
        while (context.waitFreeRepeatMgrs is [.., SkillRepeatMgr last])
        {
            last.m_bulletRefCount = 0;
            last.CheckCanDestroy();
        }
    }

    /// <summary>Whether the element is triggered by events.</summary>
    public static bool CheckElementCondition(SkillElemData elemData) => elemData.m_triggerType != SkillElemTriggerType.TriggerTypeRange;

    /// <summary>Creates the triggered elements of a skill, unless they exist already.</summary>
    public void CreateRepeatSkill(uint skillId, int skillDispId, SkillDispData? dispData, SkillBaseConfg skillBaseConfig)
    {
        // The existing elements keep their state; AddRepeatSkillStack counts further casts.
        if (FindRepeatPlayData(skillId) is not null)
            return;

        var playData = new SkillRepeatPlayData(this, skillId, skillDispId);
        // Without display data the skill is still registered, but has no elements.
        if (dispData is not null)
            SkillRepeatHandleFactory.Build(playData, dispData);

        // The skill isn't in m_listRepeat yet, so FindRepeatPlayData returns null for it during
        // the OnInit of its elements.
        playData.Init(skillBaseConfig);
        m_listRepeat.Add(playData);
    }

    public void AddRepeatSkillStack(uint skillId)
    {
        if (FindRepeatPlayData(skillId) is { } playData)
            playData.m_stackCount++;
    }

    public void DestroyRepeatSkill(uint skillId)
    {
        if (FindRepeatPlayData(skillId) is not { } playData)
            return;

        // Taken out first, so that events of this skill no longer find it while its elements are
        // destroyed.
        m_listRepeat.Remove(playData);
        playData.Destroy();
    }

    public SkillRepeatPlayData? FindRepeatPlayData(uint skillId)
    {
        foreach (var playData in m_listRepeat)
        {
            if (playData.m_skillId == skillId)
                return playData;
        }

        return null;
    }

    /// <summary>
    /// Needs one matching DecBulletCnt for each call; with a count that stays above zero, a waiting
    /// manager lives on until Clear.
    /// </summary>
    public void AddBulletCnt() => m_bulletRefCount++;

    public void DecBulletCnt() => m_bulletRefCount--;

    public void DestoryFromActor()
    {
        if (m_bulletRefCount < 1)
        {
            Destroy();
            return;
        }

        // Until the count drops, the manager stays in the waiting list, where Clear can find it,
        // and still handles events.
        Context.timerMgr.CreateLoopFrameTimer(ref m_checkDestoryTimer, "RepeatMgr", CheckCanDestroy);
        Context.waitFreeRepeatMgrs.Add(this);
    }

    public void TriggerShootEvent(uint skillId, SkillTriggleShootData shootData)
    {
        // A skill without play data stops here, even the main one, so global elements don't hear
        // of its hits either.
        if (m_destroy || FindRepeatPlayData(skillId) is not { } playData)
            return;

        playData.OnShootTarget(m_ownActor, shootData);
        // Global elements react to the hits of the main skill; those of other skills stay with
        // their own elements.
        if (skillId != m_mainSkillId)
            return;

        foreach (var handle in m_listGlobal[SkillRepeatTriggleEvent.ShootEvent])
        {
            // Elements of the hitting skill itself don't react through the global list.
            if (handle.m_skillId != skillId)
                handle.OnShootTarget(m_ownActor, shootData);
        }
    }

    public void TriggerKillTargetEvent(uint skillId, int shootId, ActorEntity? target)
    {
        if (m_destroy || target is null || FindRepeatPlayData(skillId) is not { } playData)
            return;

        playData.OnKillTarget(m_ownActor, shootId, target);
        if (skillId != m_mainSkillId)
            return;

        // The shoot id isn't compared for global elements, so any shot of the main skill that
        // kills will do.
        foreach (var handle in m_listGlobal[SkillRepeatTriggleEvent.KillTarget])
        {
            if (handle.m_skillId != skillId)
                handle.OnKillTarget(m_ownActor, target);
        }
    }

    public void TriggerPlaySkillEvent(SkillPlayData playData)
    {
        if (m_destroy)
            return;

        var isOtherSkill = playData.m_skillId != m_mainSkillId;
        foreach (var handle in m_listGlobal[SkillRepeatTriggleEvent.PlaySkill])
        {
            // With main skill 5, casting 5 reaches elements whose m_useSkillTrigger is false, and
            // casting 7 those where it is true. An element never reacts to the cast of its own
            // skill.
            if (handle.GetRepeatTriggleParam()!.m_useSkillTrigger == isOtherSkill && handle.m_skillId != playData.m_skillId)
                handle.OnPlaySkill(m_ownActor, playData);
        }
    }

    public void TriggerTranslateStartEvent(uint skillId, int transId)
    {
        if (!m_destroy)
            FindRepeatPlayData(skillId)?.OnTranslateStart(m_ownActor, transId);
    }

    public void TriggerTranslateFinEvent(uint skillId, int transId)
    {
        if (!m_destroy)
            FindRepeatPlayData(skillId)?.OnTranslateFinish(m_ownActor, transId);
    }

    /// <summary>
    /// A hit without an object is passed on as layer 0.
    /// </summary>
    public void TriggerHitSceneEvent(uint skillId, int shootId, in TSVector hitInDir, in PhyHitInfo hit) =>
        TriggerHitSceneEvent(skillId, shootId, hitInDir, hit.point, hit.normal, hit.go?.layer ?? 0);

    /// <summary>Raises a hit on the ground.</summary>
    public void TriggerHitSceneEvent(uint skillId, int shootId, in TSVector hitPos) =>
        TriggerHitSceneEvent(skillId, shootId, TSVector.down, hitPos, TSVector.up, BattleLayer.WalkerLayer);

    public void TriggerHitSceneEvent(uint skillId, int shootId, in TSVector hitInDir, in TSVector point, in TSVector normal, int layer)
    {
        if (m_destroy)
            return;

        var data = m_hitWallTriggerData;
        data.shootId = shootId;
        data.wallLayer = layer;
        data.hitPos = point;
        data.hitNormal = normal;
        data.hitInDir = hitInDir;
        FindRepeatPlayData(skillId)?.OnHitScene(m_ownActor, data);
    }

    public void TriggerSelfEvent(uint skillId, int eventId)
    {
        if (!m_destroy)
            FindRepeatPlayData(skillId)?.OnSelfTrigger(m_ownActor, eventId);
    }

    /// <summary>
    /// Needs no check of m_destroy: destroying the play data has already taken its elements out of
    /// the global lists.
    /// </summary>
    public void TriggleKilledByOtherEvent()
    {
        foreach (var handle in m_listGlobal[SkillRepeatTriggleEvent.KilledByOther])
            handle.OnKilled(m_ownActor);
    }

    public void TriggerOnHittedEvent(DamageInfo damage)
    {
        foreach (var handle in m_listGlobal[SkillRepeatTriggleEvent.TriggerHitted])
        {
            var param = handle.GetRepeatTriggleParam()!;
            // Both conditions must hold. A miss needs m_isMissTriggle, and negative damage, which
            // is healing, needs m_addHpTriggle: -20 without it triggers nothing, while a hit for 0
            // that isn't a miss always passes.
            if ((!damage.isMiss || param.m_isMissTriggle) && (damage.damage >= 0 || param.m_addHpTriggle))
                handle.OnHitted(m_ownActor);
        }
    }

    /// <summary>
    /// Null for an event that has no global list, such as HitSceneEvent.
    /// </summary>
    internal SkillRepeatHandleList? GetGlobalList(SkillRepeatTriggleEvent eventType) => m_listGlobal.GetValueOrDefault(eventType);

    /// <summary>Destroys this manager if no bullet needs it any more.</summary>
    private void CheckCanDestroy()
    {
        if (m_bulletRefCount >= 1)
            return;

        Context.timerMgr.DestroyTimer(ref m_checkDestoryTimer);
        Context.waitFreeRepeatMgrs.Remove(this);
        Destroy();
    }

    private void Destroy()
    {
        // Set first, so that skill events raised while the elements are being destroyed are
        // ignored.
        m_destroy = true;
        foreach (var playData in m_listRepeat)
            playData.Destroy();

        m_listRepeat.Clear();
        try
        {
            // An exception in the view is caught here, so that the callbacks are still cleared
            // below.
            VisualInter.OnSelfDestroy?.Invoke();
        }
        catch (Exception error)
        {
            VisualErrors.Report("[Exception]SkillRepeatVisualInterface.OnSelfDestroy", error);
        }

        VisualInter.Clear();
    }
}

/*
 * Decides when an area strikes and when it has struck often enough. Init must come first, because
 * Context and Caster are read through m_repeatMgr; the target type, position and direction are set
 * after it, since it resets them. TryFire waits for m_nextFireTime and then calls Fire, which
 * schedules the next strike, carries out this one and checks the limits on strikes and hits.
 * Destroy gives back the caster's snapshot.
 */
namespace BattleCore;

/// <summary>An area that repeatedly damages the actors in it. Bullets can carry one.</summary>
public sealed partial class ShootPointDamageFunc : IShootPointFunc
{
    private readonly List<ActorEntity> m_listHit = [];
    private readonly SkillTriggleShootData m_shootData = new();
    private readonly SkillImpactSource m_source = new();
    private readonly HitInfo m_hitInfo = new();

    /// <summary>The hits of a strike. All are calculated before the first is applied. The objects are reused.</summary>
    private readonly List<ShootPointTargetData> m_listDamage = [];
    /// <summary>
    /// Number of entries of m_listDamage in use by the current strike; those behind it are spare.
    /// </summary>
    private int m_damageCount;

    // Set by Init.
    private SkillShootTestParam m_testParam = null!;
    private SkillImpactData m_impactData = null!;
    private SkillRepeatMgr m_repeatMgr = null!;
    private SkillAttrDamageData[] m_damageAttr = [];
    /// <summary>
    /// Comes from the creator and may be null. Destroy only lets go of it, whereas it destroys the
    /// area's own m_limit.
    /// </summary>
    private SkillShootPointNumLimit? m_shareLimit;
    private SkillDispTargetType m_targetType;
    private uint m_skillId;
    private bool m_curSkillNotEffectByAttr;
    private FP m_damageRatio;
    private FP m_fiveDamageRatio;

    private FP m_nextFireTime;
    private FP m_fireIntervalTime;
    private int m_maxFireCount;
    private int m_currFireCount;
    /// <summary>
    /// Damaged targets over all strikes, not the number of strikes.
    /// </summary>
    private uint m_curHitCount;
    private TSVector m_center;
    private TSVector m_forward;

    /// <summary>Fraction by which the area has grown.</summary>
    private FP m_scaleNum;
    /// <summary>
    /// Side of the caster at Init, used to find friendly targets.
    /// </summary>
    private ActorEntitySide m_casterSide;

    /// <summary>Id of the actor whose snapshot is kept after its death; 0: none.</summary>
    private uint m_casterSnapshotId;

    public SkillShootPointNumLimit m_limit { get; } = new();

    private BattleContext Context => m_repeatMgr.Context;

    private ActorEntity Caster => m_repeatMgr.m_ownActor;

    public void Init(
        uint skillId, SkillAttrDamageData[] damageAttr, SkillRepeatMgr repeatMgr, SkillImpactData impactData, SkillShootTestParam testParam,
        SkillShootPointFireCount countParam, SkillShootPointNumLimit? shareLimit, FP damageRatio, FP fiveDamageRatio)
    {
        // Must be assigned first: Context and Caster below depend on it.
        m_repeatMgr = repeatMgr;
        m_testParam = testParam;
        m_impactData = impactData;
        m_skillId = skillId;
        m_source.m_skillId = skillId;
        m_curSkillNotEffectByAttr = SkillConfigMgr.Instance.IgnoresCasterAttributes(skillId);
        m_damageAttr = damageAttr;
        m_shareLimit = shareLimit;
        m_damageRatio = damageRatio;
        m_fiveDamageRatio = fiveDamageRatio;
        m_limit.Init(countParam.m_minTargetImpactDurTime);
        m_fireIntervalTime = countParam.m_fireInterval;
        m_maxFireCount = countParam.m_fireCount;
        // Without a start delay, the first call of TryFire strikes at once.
        m_nextFireTime = Context.time + countParam.m_delayStart;
        m_currFireCount = 0;
        m_curHitCount = 0;
        m_center = TSVector.zero;
        m_forward = TSVector.forward;
        m_scaleNum = FP.Zero;
        m_targetType = SkillDispTargetType.SkillTargetEnemy;
        m_casterSide = Caster.ActorEntitySide;
        // Leaves m_casterSnapshotId at the zero that a new object has and that Destroy restores.
        if (!impactData.m_damageWhenCasterDeath)
            return;

        m_casterSnapshotId = Caster.ActorID;
        Context.actorSnapshotMgr.NeedActorSnapshot(m_casterSnapshotId);
        // A caster that is already dead gets its snapshot taken right now.
        if (Caster.IsDied)
            Context.actorSnapshotMgr.CreateActorSnapshot(Caster);
    }

    public void SetPosition(in TSVector pos) => m_center = pos;

    public void SetForward(in TSVector forward) => m_forward = forward;

    public void SetScale(FP scaleNum) => m_scaleNum = scaleNum;

    public void SetTargetType(SkillDispTargetType type) => m_targetType = type;

    /// <summary>Hits the targets if the interval has passed. False when no further hits are allowed.</summary>
    public bool TryFire(FP nowTime, int shootId, ActorEntitySideFilter side) => nowTime < m_nextFireTime || Fire(nowTime, shootId, side);

    public void CheckFirstFireOnFree(FP nowTime, int shootId, ActorEntitySideFilter side)
    {
        // The strike count, not the hit count, decides: a strike that found nobody also counts as
        // the first.
        if (m_currFireCount < 1)
            Fire(nowTime, shootId, side);
    }

    public void Destroy()
    {
        m_limit.Destroy();
        m_shareLimit = null;
        m_casterSide = ActorEntitySide.SideNone;
        // Only an area that requested a snapshot gives it back, and the zero below keeps a second
        // call from doing so again.
        if (m_casterSnapshotId == 0)
            return;

        Context.actorSnapshotMgr.DestroyActorSnapshot(m_casterSnapshotId);
        m_casterSnapshotId = 0;
    }

    /// <summary>Hits the targets once. False when no further hits are allowed.</summary>
    private bool Fire(FP nowTime, int shootId, ActorEntitySideFilter side)
    {
        var interval = Caster.ProcessSkillAttr(m_skillId, ActorAttrDataType.DamageFrequencyReduce, m_fireIntervalTime);
        // The next strike is timed from now, not from when this one was due, so a late update
        // doesn't cause several strikes in a row. An unmodified interval of 0.5 with a reduction
        // of 0.2 gives 0.4.
        m_nextFireTime = nowTime + interval * (FP.One - Caster.ActorData.AttrData.DamageFrequencyReduce);
        m_currFireCount++;
        var hitsEnemies = m_targetType == SkillDispTargetType.SkillTargetEnemy;
        // The side passed in serves only for enemies. For other target types, a filter is built
        // from the caster's side.
        TriggerFire(nowTime, shootId, hitsEnemies ? side : new ActorEntitySideFilter(m_casterSide, filterEnemy: false));

        // A maximum of zero means no limit. With 3, the third strike still happens and then
        // returns false.
        var isUsedUp = m_maxFireCount > 0 && m_currFireCount >= m_maxFireCount;
        // The hits are compared only after the whole strike: with a limit of 5 and three targets
        // per strike, the count goes from 3 to 6, and the area ends after its second strike.
        var hasHitEnough = m_impactData.m_hitType == HitType.HIT_NUM_KILL && m_impactData.m_HitNum != 0 && m_curHitCount >= m_impactData.m_HitNum;
        return !isUsedUp && !hasHitEnough;
    }
}

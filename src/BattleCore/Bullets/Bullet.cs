using BattleCore.Physics2D;

namespace BattleCore;

/// <summary>
/// Whatever a skill sends into the battle: it belongs to a caster, looks for whom it hits, and ends. The objects are used again
/// and again.
/// </summary>
public abstract class Bullet : Entity, FMemPoolObject
{
    private readonly Action m_onDelayDestroy;

    /// <summary>Whom the last test found: standing in a bullet counts only once.</summary>
    private readonly List<ActorEntity> m_listInHitActor = [];
    private readonly List<ActorEntity> m_listHitTemp = [];
    private FTimer? m_delayTimer;
    private int m_sceneLayerMask;
    private int m_sceneExceptTag;

    /// <summary>The skill's numbers don't follow its caster's attributes.</summary>
    private bool m_curSkillNotEffectByAttr;

    protected Bullet() => m_onDelayDestroy = OnDelayDestroy;

    public uint m_skillId { get; private set; }

    /// <summary>The number under which triggered skills hear of the hits.</summary>
    public int m_shootId { get; private set; }

    public ActorEntity? m_caster { get; private set; }

    /// <summary>Also known when the caster is gone.</summary>
    public uint m_casterActorId { get; private set; }

    /// <summary>Whom the bullet can hit.</summary>
    public ActorEntitySideFilter m_battleSide { get; private set; }

    /// <summary>Seconds that the ended bullet still shows.</summary>
    public FP m_needDelayDestroyTime { get; protected set; }

    /// <summary>Counts the uses of the object: who holds on to his bullet knows it by this.</summary>
    public uint m_sessSeq { get; private set; }

    /// <summary>Whoever holds the bullet wants it to end.</summary>
    public bool m_waitFree { get; set; }

    protected ActorEntity? m_lockTarget { get; set; }

    /// <summary>The caster's triggered skills; they outlive him as long as his bullets fly.</summary>
    protected SkillRepeatMgr m_repeatMgr { get; private set; } = null!;

    protected SkillAttrDamageData[] m_damageAttr { get; private set; } = [];

    protected SkillImpactSource m_source { get; } = new();

    /// <summary>Seconds that a player's bullet flies against other players; below a tenth: no limit.</summary>
    protected FP m_pvpBulletDisapperTime { get; private set; }

    /// <summary>False ends the bullet.</summary>
    public abstract bool Update(FP nowTime, FP deltaTime);

    /// <summary>Goes back to where it was taken from.</summary>
    public abstract void SelfDestroy();

    public void InitFromPool()
    {
    }

    public void Destroy()
    {
        OnDestroy();
        if (m_caster is not null)
            m_repeatMgr.DecBulletCnt();
        ClearWhenInPool();
        m_caster = null;
        m_lockTarget = null;
        m_listInHitActor.Clear();
    }

    /// <summary>Shows the ended bullet for a while.</summary>
    public void StartDelayDestroy(FP delayTime) => m_delayTimer = Context.timerMgr.CreateOnceTimer("bullet", delayTime, m_onDelayDestroy);

    public void AbortDelayDestroy() => Context.timerMgr.DestroyTimer(ref m_delayTimer);

    protected virtual void OnDestroy()
    {
    }

    /// <summary>The first step of making a bullet; false without a caster.</summary>
    /// <param name="scene">What of the scenery stops the bullet; none for one that ignores it.</param>
    protected bool BaseCreate(in CreateBulletBaseParam param, int shootId, SkillBulletHitLayerMask? scene)
    {
        if (!ActorEntityHelper.IsAlive(param.caster) || param.caster.SkillCaster is not { } skillCaster)
            return false;
        m_sessSeq++;
        m_caster = param.caster;
        m_casterActorId = param.caster.ActorID;
        m_repeatMgr = skillCaster.RepeatTriggerMgr;
        m_repeatMgr.AddBulletCnt();
        m_skillId = param.skillId;
        m_shootId = shootId;
        m_damageAttr = param.attrData;
        m_source.m_skillId = param.skillId;
        m_battleSide = ActorEntityHelper.GetEnemySide(param.caster);
        int exceptTag = 0;
        m_sceneLayerMask = scene == null ? 0 : ActorEntityLayer.GetBulletSceneColliderLayer(m_battleSide, scene, out exceptTag);
        m_sceneExceptTag = exceptTag;
        m_lockTarget = null;
        m_needDelayDestroyTime = FP.Zero;
        m_waitFree = false;
        m_pvpBulletDisapperTime = PvpFlyTime(param.caster);
        m_curSkillNotEffectByAttr = SkillConfigMgr.Instance.IsFixed(param.skillId);
        return true;
    }

    /// <summary>An attribute of the caster, as far as it concerns the skill.</summary>
    protected FP GetAttrUpdateVal(FP val) => m_curSkillNotEffectByAttr ? FP.Zero : val;

    /// <summary>What the caster's buffs make of a number of the skill.</summary>
    protected FP ProcessSkillAttr(ActorAttrDataType type, FP value) => m_caster!.ProcessSkillAttr(m_skillId, type, value);

    protected bool Raycast(in TSVector pos, in TSVector forward, FP dist, out PhyHitInfo hit) =>
        Context.world.Raycast(pos, forward, dist, m_sceneLayerMask, out hit, m_sceneExceptTag);

    /// <summary>The first actor on the way that the bullet hasn't been in already.</summary>
    protected ActorEntity? RaycastActor(in TSVector pos, in TSVector forward, FP dist)
    {
        Context.actorMgr.Physics.RaycastActor(pos, forward, dist, m_listHitTemp, m_battleSide, false);
        return UpdateNewHitActor(m_listHitTemp);
    }

    /// <inheritdoc cref="RaycastActor"/>
    protected ActorEntity? SphereCastActor(in TSVector pos, FP radius, in TSVector forward, FP dist)
    {
        Context.actorMgr.Physics.SphereCastActor(pos, radius, forward, dist, true, m_listHitTemp, m_battleSide, false);
        return UpdateNewHitActor(m_listHitTemp);
    }

    /// <summary>One actor enters at a time; the others on the list come with the next tests.</summary>
    private ActorEntity? UpdateNewHitActor(List<ActorEntity> currActorList)
    {
        ActorEntity? entered = null;
        foreach (ActorEntity actor in currActorList)
        {
            if (m_listInHitActor.Contains(actor))
                continue;
            entered = actor;
            break;
        }

        for (int i = 0; i < m_listInHitActor.Count;)
        {
            if (currActorList.Contains(m_listInHitActor[i]))
                i++;
            else
                m_listInHitActor.RemoveBySwap(i);
        }

        if (entered is not null)
            m_listInHitActor.Add(entered);
        return entered;
    }

    private static FP PvpFlyTime(ActorEntity caster)
    {
        ItemConfigMgr configs = ItemConfigMgr.Instance;
        return caster is PlayerEntity && configs.GetEquipCfg(caster.CreateData.m_playerParam!.weaponID) is { } equip
            ? configs.GetWeaponConfig(equip.EquipModelID)?.PvpBulletDisappearTime ?? FP.Zero
            : FP.Zero;
    }

    private void OnDelayDestroy()
    {
        m_delayTimer = null;
        Context.bulletMgr.OnDelayDestroy(this);
    }
}

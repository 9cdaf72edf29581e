using BattleCore.Physics2D;

namespace BattleCore;

/// <summary>Base class of a skill's projectiles, beams, lightning chains and areas. The objects are pooled.</summary>
public abstract class Bullet : Entity, FMemPoolObject
{
    private readonly Action m_onDelayDestroy;

    /// <summary>Actors that overlapped the bullet in the last hit test. They aren't hit again before they have left it.</summary>
    private readonly List<ActorEntity> m_listInHitActor = [];
    private readonly List<ActorEntity> m_listHitTemp = [];
    private FTimer? m_delayTimer;
    private int m_sceneLayerMask;
    private int m_sceneExceptTag;

    /// <summary>The skill ignores its caster's attributes.</summary>
    private bool m_curSkillNotEffectByAttr;

    protected Bullet() => m_onDelayDestroy = OnDelayDestroy;

    public uint m_skillId { get; private set; }

    /// <summary>Identifies the shot within its skill: triggered elements react to the hits of one shot id.</summary>
    public int m_shootId { get; private set; }

    public ActorEntity? m_caster { get; private set; }

    /// <summary>Still valid when the caster has been destroyed.</summary>
    public uint m_casterActorId { get; private set; }

    /// <summary>The sides that the bullet can hit.</summary>
    public ActorEntitySideFilter m_battleSide { get; private set; }

    /// <summary>Seconds for which the view remains after the bullet's end.</summary>
    public FP m_needDelayDestroyTime { get; protected set; }

    /// <summary>Incremented at each reuse of the pooled object, so that an outdated reference can be recognized.</summary>
    public uint m_sessSeq { get; private set; }

    /// <summary>Set from outside to end a beam or an area in its next update. Flying bullets ignore it.</summary>
    public bool m_waitFree { get; set; }

    protected ActorEntity? m_lockTarget { get; set; }

    /// <summary>The caster's triggered skills. They exist until the last of the caster's bullets has ended, even if the caster is destroyed.</summary>
    protected SkillRepeatMgr m_repeatMgr { get; private set; } = null!;

    protected SkillAttrDamageData[] m_damageAttr { get; private set; } = [];

    protected SkillImpactSource m_source { get; } = new();

    /// <summary>Maximum flight time in seconds in PvP; below 0.1: unlimited.</summary>
    protected FP m_pvpBulletDisapperTime { get; private set; }

    /// <summary>Moves the bullet and tests for hits. If it returns false, the bullet is destroyed.</summary>
    public abstract bool Update(FP nowTime, FP deltaTime);

    /// <summary>Returns the object to its pool.</summary>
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

    /// <summary>Keeps the view for a while after the bullet's end.</summary>
    public void StartDelayDestroy(FP delayTime) => m_delayTimer = Context.timerMgr.CreateOnceTimer("bullet", delayTime, m_onDelayDestroy);

    public void AbortDelayDestroy() => Context.timerMgr.DestroyTimer(ref m_delayTimer);

    protected virtual void OnDestroy()
    {
    }

    /// <summary>Sets the fields that all bullets have. False without a caster.</summary>
    /// <param name="scene">The scenery that stops the bullet; null if nothing does.</param>
    protected bool BaseCreate(in CreateBulletBaseParam param, int shootId, SkillBulletHitLayerMask? scene)
    {
        if (!ActorEntityHelper.Exists(param.caster) || param.caster.SkillCaster is not { } skillCaster)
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
        var exceptTag = 0;
        m_sceneLayerMask = scene is null ? 0 : ActorEntityLayer.GetBulletSceneColliderLayer(m_battleSide, scene, out exceptTag);
        m_sceneExceptTag = exceptTag;
        m_lockTarget = null;
        m_needDelayDestroyTime = FP.Zero;
        m_waitFree = false;
        m_pvpBulletDisapperTime = GetPvpFlyTime(param.caster);
        m_curSkillNotEffectByAttr = SkillConfigMgr.Instance.IgnoresCasterAttributes(param.skillId);
        return true;
    }

    /// <summary>Returns the value, or 0 for a skill that ignores its caster's attributes.</summary>
    protected FP GetAttrUpdateVal(FP val) => m_curSkillNotEffectByAttr ? FP.Zero : val;

    /// <summary>Returns a parameter of the skill as changed by the caster's buffs.</summary>
    protected FP ProcessSkillAttr(ActorAttrDataType type, FP value) => m_caster!.ProcessSkillAttr(m_skillId, type, value);

    protected bool Raycast(in TSVector pos, in TSVector forward, FP dist, out PhyHitInfo hit) =>
        Context.world.Raycast(pos, forward, dist, m_sceneLayerMask, out hit, m_sceneExceptTag);

    /// <summary>Casts a ray and returns the first actor that the bullet didn't overlap before.</summary>
    protected ActorEntity? RaycastActor(in TSVector pos, in TSVector forward, FP dist)
    {
        Context.actorMgr.Physics.RaycastActor(pos, forward, dist, m_listHitTemp, m_battleSide, isMoveType: false);
        return UpdateNewHitActor(m_listHitTemp);
    }

    /// <summary>Casts a circle and returns the first actor that the bullet didn't overlap before.</summary>
    protected ActorEntity? SphereCastActor(in TSVector pos, FP radius, in TSVector forward, FP dist)
    {
        Context.actorMgr.Physics.SphereCastActor(pos, radius, forward, dist, isSimpleWorld: true, m_listHitTemp, m_battleSide, isMoveType: false);
        return UpdateNewHitActor(m_listHitTemp);
    }

    /// <summary>Returns the first actor that the bullet didn't overlap before. Further ones are found by the next hit tests.</summary>
    private ActorEntity? UpdateNewHitActor(List<ActorEntity> currActorList)
    {
        ActorEntity? entered = null;
        foreach (var actor in currActorList)
        {
            if (m_listInHitActor.Contains(actor))
                continue;

            entered = actor;
            break;
        }

        for (var i = 0; i < m_listInHitActor.Count;)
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

    private static FP GetPvpFlyTime(ActorEntity caster)
    {
        var configs = ItemConfigMgr.Instance;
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

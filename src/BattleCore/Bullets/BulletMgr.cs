using ZorGame;

namespace BattleCore;

/// <summary>Creates, updates and destroys the bullets of a battle. The order of the list is part of the simulation.</summary>
public sealed class BulletMgr : BattleSystem
{
    /// <summary>Bullets are slowed by 99 % at most: one without speed would be destroyed.</summary>
    private static readonly FP s_maxSlow = FP.One - FP.EN2;

    private readonly List<Bullet> m_listDelayDestroy = [];
    private readonly ForceDestroySkillBulletDataMgr m_destroySkillBulletDataMgr = new();

    public List<Bullet> m_listBullet { get; } = [];

    public CreateBulletBaseParam CreateBaseParam(ActorEntity? caster, uint skillId, SkillAttrDamageData[] damageAttr) =>
        new(caster, skillId, damageAttr);

    public FlyBullet? CreateFlyBullet(in CreateBulletBaseParam baseParam, in CreatFlyBulletParam flyParam) =>
        AllocBullet<FlyBullet>(baseParam) is { } bullet && Add(bullet, bullet.Create(baseParam, flyParam)) ? bullet : null;

    public RayBullet? CreateRayBullet(in CreateBulletBaseParam baseParam, in CreatFlyBulletParam rayParam) =>
        AllocBullet<RayBullet>(baseParam) is { } bullet && Add(bullet, bullet.Create(baseParam, rayParam)) ? bullet : null;

    public void CreateLightChainBullet(in CreateBulletBaseParam baseParam, in CreatLightChainBulletParam chainParam)
    {
        if (AllocBullet<LightChainBullet>(baseParam) is { } bullet)
            Add(bullet, bullet.Create(baseParam, chainParam));
    }

    /// <summary>Creates an area that is attached to an actor: its caster or the target, according to its settings.</summary>
    public ShootPointBullet? CreateShootPointBullet(
        in CreateBulletBaseParam baseParam, SkillElemShootPoint elemData, ActorEntity? target,
        SkillShootPointNumLimit? sharedLimit, FP damageRatio, FP fiveDamageRatio) =>
        AllocBullet<ShootPointBullet>(baseParam) is { } bullet
        && Add(bullet, bullet.Create(baseParam, elemData, target, sharedLimit, damageRatio, fiveDamageRatio)) ? bullet : null;

    /// <summary>Creates an area at a position. Some settings place it relative to the caster instead.</summary>
    public ShootPointBullet? CreateShootPointBullet(
        in CreateBulletBaseParam baseParam, SkillElemShootPoint elemData, in TSVector initPos, in TSVector initForward, SkillShootPointNumLimit? sharedLimit) =>
        AllocBullet<ShootPointBullet>(baseParam) is { } bullet
        && Add(bullet, bullet.Create(baseParam, elemData, initPos, initForward, sharedLimit)) ? bullet : null;

    /// <summary>Destroys an area, unless it has ended already and the pooled object was reused.</summary>
    public void DestroyBindShootPointBullet(ShootPointBullet bullet, uint bindSeq)
    {
        if (bullet.m_sessSeq == bindSeq)
            bullet.m_waitFree = true;
    }

    /// <summary>Destroys the flying bullets that can hit a side.</summary>
    public void ClearFlyBulletBySide(ActorEntitySide side)
    {
        foreach (var bullet in m_listBullet)
        {
            if (bullet is FlyBullet fly && bullet.m_battleSide.IsMatch(side))
                fly.MarkWaitDestroy();
        }
    }

    /// <summary>
    /// Destroys an actor's bullets of a skill in the next update. If there are none, the next one that is fired is destroyed, unless
    /// <see cref="RemoveForceDestroySkillBullet"/> is called before.
    /// </summary>
    public void ForceDestroySkillBullet(uint actorId, uint skillId) => m_destroySkillBulletDataMgr.AddData(actorId, skillId);

    public void RemoveForceDestroySkillBullet(uint actorId, uint skillId) => m_destroySkillBulletDataMgr.RemoveData(actorId, skillId);

    public override void FixedUpdate()
    {
        var now = Context.time;
        var deltaTime = Context.deltaTime;
        var slowTime = GetSlowedDeltaTime(deltaTime);

        // Bullets created during this loop are updated in the same frame.
        for (var i = 0; i < m_listBullet.Count;)
        {
            var bullet = m_listBullet[i];
            var stepTime = bullet.m_battleSide.IsMatch(ActorEntitySide.SideAtk) ? slowTime : deltaTime;
            if (!m_destroySkillBulletDataMgr.CheckDataExist(bullet.m_casterActorId, bullet.m_skillId) && bullet.Update(now, stepTime))
            {
                i++;
                continue;
            }

            m_listBullet.RemoveBySwap(i);
            m_destroySkillBulletDataMgr.SetDataStateToClear(bullet.m_casterActorId, bullet.m_skillId);
            DoDestroyBullet(bullet);
        }

        m_destroySkillBulletDataMgr.ClearNeedClearData();
        foreach (var bullet in m_listBullet)
            bullet.FlushVisualEvent();
    }

    public override void OnDestroy()
    {
        ClearBullet();
        m_destroySkillBulletDataMgr.Destroy();
    }

    public void ClearBullet()
    {
        foreach (var bullet in m_listBullet)
            bullet.SelfDestroy();

        m_listBullet.Clear();
        foreach (var bullet in m_listDelayDestroy)
        {
            bullet.AbortDelayDestroy();
            bullet.SelfDestroy();
        }

        m_listDelayDestroy.Clear();
    }

    internal void OnDelayDestroy(Bullet bullet)
    {
        m_listDelayDestroy.Remove(bullet);
        bullet.SelfDestroy();
    }

    /// <summary>Time step of bullets that can hit the players, shortened by the battle-wide slow effect.</summary>
    private FP GetSlowedDeltaTime(FP deltaTime)
    {
        var slow = Context.globalAttr.m_attrData.m_bulletDecSpeed;
        return slow <= FP.Zero ? deltaTime : deltaTime * (FP.One - (slow >= FP.One ? s_maxSlow : slow));
    }

    private T? AllocBullet<T>(in CreateBulletBaseParam baseParam) where T : Bullet, new()
    {
        if (baseParam.caster?.SkillCaster is not { RepeatTriggerMgr.m_destroy: false })
        {
            BLogger.EditorWarning("SkillId[{0}] repeat mgr is destroy", baseParam.skillId);
            return null;
        }

        var bullet = Context.pools.Alloc<T>();
        bullet.InitEntity(Context);
        return bullet;
    }

    /// <summary>Adds the bullet if its creation succeeded, otherwise frees it. Returns whether it succeeded.</summary>
    private bool Add(Bullet bullet, bool created)
    {
        if (created)
            m_listBullet.Add(bullet);
        else
            bullet.SelfDestroy();

        return created;
    }

    private void DoDestroyBullet(Bullet bullet)
    {
        if (bullet.m_needDelayDestroyTime <= FP.Zero)
        {
            bullet.SelfDestroy();
            return;
        }

        m_listDelayDestroy.Add(bullet);
        bullet.StartDelayDestroy(bullet.m_needDelayDestroyTime);
    }
}

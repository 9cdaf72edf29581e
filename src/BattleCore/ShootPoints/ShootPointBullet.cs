/*
 * Runs the life of an area from creation to its return to the pool. Both public Create overloads
 * first call the private one, which resets the movement and prepares either the shield or the
 * damage function as m_func; only then can they bind the position, which writes to both. Update
 * moves the area and then lets it fire, until its time is up, its movement ends or the function
 * allows no more hits. OnDestroy releases the function.
 */
namespace BattleCore;

/// <summary>An area or a shield that exists for a while.</summary>
public sealed partial class ShootPointBullet : Bullet
{
    private readonly ShootPointShieldFunc m_shiledFunc = new();
    private readonly ShootPointDamageFunc m_damageFunc = new();
    /// <summary>
    /// Points to one of the two reusable functions above, from the private Create until OnDestroy;
    /// otherwise null.
    /// </summary>
    private IShootPointFunc? m_func;

    /// <summary>Battle time.</summary>
    private FP m_endTime;

    public override string name => "ShootPointBullet";

    public SkillElemShootPoint m_elemData { get; private set; } = null!;

    /// <summary>The actor that the area follows.</summary>
    public ActorEntity? m_bindActor { get; private set; }

    public override EntityTypeDefine GetTypeId() => EntityTypeDefine.EntityShootPointBullet;

    /// <summary>Attaches the area to its caster or to the target, according to its settings.</summary>
    public bool Create(
        in CreateBulletBaseParam baseParam, SkillElemShootPoint elemData, ActorEntity? target,
        SkillShootPointNumLimit? shareLimit, FP damageRatio, FP fiveDamageRatio)
    {
        if (!Create(baseParam, elemData, shareLimit, damageRatio, fiveDamageRatio) || !BindPosition(target))
            return false;

        CreateVisual();
        return true;
    }

    /// <summary>Creates the area at a position.</summary>
    public bool Create(
        in CreateBulletBaseParam baseParam, SkillElemShootPoint elemData, in TSVector initPos, in TSVector initForward, SkillShootPointNumLimit? shareLimit)
    {
        // This overload takes no damage ratios, so the damage stays at a ratio of one.
        if (!Create(baseParam, elemData, shareLimit, FP.One, FP.One))
            return false;

        // FromCaster ignores initPos and starts at the caster's own point, but still uses
        // initForward.
        BindPosition(elemData.m_position.m_type == SkillElemPositionType.FromCaster ? GetDummyPosition(m_caster!) : initPos, initForward);
        CreateVisual();
        return true;
    }

    public override bool Update(FP nowTime, FP deltaTime)
    {
        // An area bound to its skill ignores m_endTime and ends only through m_waitFree, its
        // movement or its function.
        var lives = !m_waitFree && (m_elemData.m_shootPointLife.m_lifeType == SkillShootPointLifeType.LifeBindWithSkill || m_endTime > nowTime);
        // The movement comes first, so that the strike tests the new position. Areas with
        // m_disableImpact are shields and don't fire.
        if (lives && (m_updateMove is null || m_updateMove(deltaTime)))
            return m_elemData.m_disableImpact || m_func!.TryFire(nowTime, m_shootId, m_battleSide);

        // An area that ends before its first strike, for instance because its start delay is
        // longer than its life, still gets one here.
        m_func!.CheckFirstFireOnFree(nowTime, m_shootId, m_battleSide);
        return false;
    }

    public override void SelfDestroy() => Context.pools.Free(this);

    protected override void OnDestroy()
    {
        // m_func is still null if BaseCreate failed on a new object.
        m_func?.Destroy();
        m_func = null;
        m_bindActor = null;
    }

    private bool Create(
        in CreateBulletBaseParam baseParam, SkillElemShootPoint elemData, SkillShootPointNumLimit? shareLimit, FP damageRatio, FP fiveDamageRatio)
    {
        if (!BaseCreate(baseParam, elemData.m_impactData.m_shootId, scene: null))
            return false;

        m_elemData = elemData;
        ResetMove();
        var showTime = elemData.m_effectInfo.m_delayDestroyTime;
        // A delay of FP.EN2 or less counts as none.
        m_needDelayDestroyTime = showTime > FP.EN2 ? showTime : FP.Zero;
        m_endTime = Context.time + LifeTime(elemData.m_shootPointLife.m_lifeTime);
        if (elemData.m_disableImpact)
        {
            var layer = ActorEntityLayer.GetShiledLayer(m_caster!.ActorEntitySide, out var colliderTag);
            m_shiledFunc.Init(Context, elemData.m_shootTestParam, layer, colliderTag);
            m_func = m_shiledFunc;
        }
        else
        {
            m_damageFunc.Init(
                m_skillId, m_damageAttr, m_repeatMgr, elemData.m_impactData, elemData.m_shootTestParam, elemData.m_shootFireCount,
                shareLimit, damageRatio, fiveDamageRatio);
            // This must follow Init, which sets the target type back to enemies.
            m_damageFunc.SetTargetType(elemData.m_targetType);
            m_func = m_damageFunc;
        }

        return true;
    }

    /// <summary>
    /// Applies the skill's own modifiers first and the caster's attribute second: a life of 5 that
    /// the skill leaves unchanged, with a gain of 0.2, lasts 5 * 1.2 = 6.
    /// </summary>
    private FP LifeTime(FP lifeTime)
    {
        var factor = FP.One + GetAttrUpdateVal(m_caster!.ActorData.AttrData.SkillKeepTime);

        // A factor of 0 would end the area at once.
        return ProcessSkillAttr(ActorAttrDataType.SkillKeepTime, lifeTime) * (factor == FP.Zero ? FP.One : factor);
    }
}

namespace BattleCore;

/// <summary>Base of bullets that a skill's bullet element fires. They can carry an area that causes damage on its own.</summary>
public abstract class ShotBullet : Bullet
{
    private readonly ShootPointDamageFunc m_shootPointFunc = new();

    // Set by Create.
    public SkillElemBullet m_elemData { get; private set; } = null!;

    public SkillBulletData m_bulletData { get; private set; } = null!;

    /// <summary>The carried area; null once it has ended.</summary>
    protected ShootPointDamageFunc? m_carriedArea { get; private set; }

    protected ActorAttrData CasterAttr => m_caster!.ActorData.AttrData;

    /// <summary>Sets the fields that flying bullets and beams share. False without a caster.</summary>
    protected bool BaseCreate(in CreateBulletBaseParam baseParam, SkillElemBullet elemData)
    {
        m_elemData = elemData;
        m_bulletData = elemData.m_bulletData;
        if (!BaseCreate(baseParam, elemData.m_impactData.m_shootId, elemData.m_layerMask))
            return false;

        var scale = ProcessSkillAttr(ActorAttrDataType.SkillAttckRangeEnhance, m_bulletData.m_bulletEffect.m_scale);
        transform.SetScale(scale * (FP.One + GetAttrUpdateVal(CasterAttr.SkillAttckRangeEnhance)));
        return true;
    }

    /// <summary>Starts the carried area, if the element has one.</summary>
    protected void StartArea(SkillShootTestParam testParam, FP damageRatio, FP fiveDamageRatio)
    {
        var bulletTest = m_elemData.m_bulletTestParam;
        if (!bulletTest.m_hasShootPoint)
            return;

        m_carriedArea = m_shootPointFunc;
        m_carriedArea.Init(
            m_skillId, m_damageAttr, m_repeatMgr, m_elemData.m_impactData, testParam, bulletTest.m_shootFireCount, null, damageRatio, fiveDamageRatio);
    }

    /// <summary>Damages the actors in the carried area when it is time. Ends the area after its last strike.</summary>
    protected void FireArea(FP nowTime)
    {
        if (m_carriedArea?.TryFire(nowTime, m_shootId, m_battleSide) == false)
            EndArea();
    }

    /// <summary>Applies the bonuses of the caster's buffs and attributes to a bullet's velocity.</summary>
    protected TSVector EnhanceVelocity(in TSVector velocity) => new TSVector(
        ProcessSkillAttr(ActorAttrDataType.BallisticVelocityEnhance, velocity.x),
        ProcessSkillAttr(ActorAttrDataType.BallisticVelocityEnhance, velocity.y),
        ProcessSkillAttr(ActorAttrDataType.BallisticVelocityEnhance, velocity.z))
        * (FP.One + GetAttrUpdateVal(CasterAttr.BallisticVelocityEnhance));

    protected override void OnDestroy() => EndArea();

    private void EndArea()
    {
        m_carriedArea?.Destroy();
        m_carriedArea = null;
    }
}

using ZorGame;

namespace BattleCore;

/// <summary>The battle's damage formulas. The order of random draws and the places where numbers are rounded are part of a battle's result.</summary>
public sealed partial class SkillDamageHelper(BattleContext context)
{
    /// <summary>Copy of the attacker's attributes at the start of the hit.</summary>
    private readonly ActorAttrData m_source = new();

    public BattleContext Context { get; } = context;

    /// <summary>Calculates a skill's hit or a collision.</summary>
    /// <param name="ratio">Factor of this hit on the skill's damage.</param>
    /// <param name="fiveEleDamageRatio">Passed on with the hit, but not used by any formula.</param>
    public void CalWeaponDamage(HitInfo hitInfo, DamageInfo info, FP ratio, SkillAttrDamageData damageAttr, FP fiveEleDamageRatio)
    {
        info.Reset();
        var source = ActorEntityHelper.Exists(hitInfo.sourceActor) ? hitInfo.sourceActor : null;
        if ((source is null && hitInfo.sourceActorSnapshot is null) || !ActorEntityHelper.Exists(hitInfo.targetActor) || hitInfo.targetActor.m_gmGod)
            return;

        info.magicType = damageAttr.MagicType;
        var skillRatio = ratio * GetSkillRatio(source, hitInfo.skillID, damageAttr.Param1);
        var addition = FP.Floor(damageAttr.Param2);
        switch ((SkillDamageType)damageAttr.AttrType)
        {
            case SkillDamageType.Damage:
                DoCalcWeaponDamage(source, hitInfo, info, skillRatio, addition, DamageForm.Defend | DamageForm.Element | DamageForm.Level);
                break;
            case SkillDamageType.PlainDamage or SkillDamageType.DamageByCaster:
                DoCalcWeaponDamage(source, hitInfo, info, ratio, addition, DamageForm.Plain);
                break;
            case SkillDamageType.DamageByMaxHp:
                DoCalcWeaponDamageWithPercent(hitInfo, info, skillRatio, addition);
                break;
            case SkillDamageType.HealByCaster or SkillDamageType.HealByMaxHp:
                BLogger.EditorFatal("not support attr type: {0}", damageAttr.AttrType);
                break;
            case SkillDamageType.UnreducedDamage or SkillDamageType.UnreducedDamage2 or SkillDamageType.UnreducedDamage3:
                DoCalcWeaponDamage(source, hitInfo, info, skillRatio, addition, DamageForm.Defend | DamageForm.Element);
                break;
        }

        var hurtAdd = hitInfo.targetActor.ActorData.AttrData.HurtAddRatio;
        if (info.damage > 0 && hurtAdd > FP.Zero)
            info.damage = ((hurtAdd + FP.One) * info.damage).AsInt();

        if (hitInfo.sourceActor is { } caster)
            info.m_casterAtk = caster.ActorData.AttrData.Damage;
    }

    /// <summary>Adds the buff of a skill's element to the target.</summary>
    public void AddBuff(ActorEntity? target, ActorEntity? caster, int buffID, uint skillId, int stackCount)
    {
        if (buffID == 0)
            BLogger.EditorWarning("find buff failed, SKillID: {0}", skillId);
        else if (ActorEntityHelper.Exists(target))
            target.BuffMgr?.AddBuff(buffID, caster, fromRandomSkill: false, stackCount);
    }

    /// <summary>Applies the owner's recovery or damage reduction to one tick of a buff. Heals become negative damage.</summary>
    public void CalcBuffDamage(ActorEntity target, SkillImpactType impactType, ref int resultDamage)
    {
        var attr = target.ActorData.AttrData;
        FP damage = resultDamage;
        if (impactType == SkillImpactType.ADD_HP)
        {
            // If recovery is increased, the increased amount is added to the original one: with 10% more recovery a heal gives 210%, on purpose.
            if (attr.RecoveryHpPercent > FP.Zero)
                damage += FP.Floor(damage * (FP.One + attr.RecoveryHpPercent));

            damage += FP.Floor(attr.RecoveryHpVal);
            damage = -TSMath.Min(damage, attr.MaxHP - target.ActorData.HP);
        }
        else
        {
            damage = damage * (FP.One - (attr.BulletDamageReduceRatio + attr.DamageReduceRatio)) - (attr.BulletDamageReduce + attr.DamageReduce);
            damage = TSMath.Max(damage, FP.Zero);
        }

        resultDamage = damage.AsInt();
    }

    /// <summary>Like <see cref="CalcBuffDamage"/>, but without the owner's attributes.</summary>
    public void CalcBuffDamageNoAttrImpact(ActorEntity target, SkillImpactType impactType, ref int resultDamage)
    {
        if (impactType == SkillImpactType.ADD_HP)
            resultDamage = -Math.Min(resultDamage, target.ActorData.AttrData.MaxHP - target.ActorData.HP);
    }

    private static FP GetSkillRatio(ActorEntity? source, uint skillId, FP ratio)
    {
        if (source is null)
            return ratio;

        var skillRatio = source.ProcessSkillAttr(skillId, ActorAttrDataType.SkillDamageRatio, ratio);
        return skillRatio * (FP.One + source.ActorData.AttrData.SkillDamageRatio);
    }
}

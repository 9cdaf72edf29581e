using ZorGame;

namespace BattleCore;

/// <summary>
/// The battle's damage formulas. Which chances are drawn, in which order, and where numbers are rounded is part of a battle's
/// result.
/// </summary>
public sealed partial class SkillDamageHelper(BattleContext context)
{
    /// <summary>The attacker's attributes as they were when the hit began.</summary>
    private readonly ActorAttrData m_source = new();

    public BattleContext Context { get; } = context;

    /// <summary>Works out a hit of a skill, or of a body that is touched.</summary>
    /// <param name="ratio">By which the hit itself is stronger or weaker than the skill.</param>
    /// <param name="fiveEleDamageRatio">Travels with the hit; no formula reads it.</param>
    public void CalWeaponDamage(HitInfo hitInfo, DamageInfo info, FP ratio, SkillAttrDamageData damageAttr, FP fiveEleDamageRatio)
    {
        info.Reset();
        ActorEntity? source = ActorEntityHelper.IsAlive(hitInfo.sourceActor) ? hitInfo.sourceActor : null;
        if (source is null && hitInfo.sourceActorSnapshot == null || !ActorEntityHelper.IsAlive(hitInfo.targetActor) || hitInfo.targetActor.m_gmGod)
            return;

        info.magicType = damageAttr.MagicType;
        FP skillRatio = ratio * SkillRatio(source, hitInfo.skillID, damageAttr.Param1);
        FP addition = FP.Floor(damageAttr.Param2);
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

        FP hurtAdd = hitInfo.targetActor.ActorData.AttrData.HurtAddRatio;
        if (info.damage > 0 && hurtAdd > FP.Zero)
            info.damage = ((hurtAdd + FP.One) * info.damage).AsInt();
        if (hitInfo.sourceActor is { } caster)
            info.m_casterAtk = caster.ActorData.AttrData.Damage;
    }

    /// <summary>Gives somebody the buff of a skill's element.</summary>
    public void AddBuff(ActorEntity? target, ActorEntity? caster, int buffID, uint skillId, int stackCount)
    {
        if (buffID == 0)
            BLogger.EditorWarning("find buff failed, SKillID: {0}", skillId);
        else if (ActorEntityHelper.IsAlive(target))
            target.BuffMgr?.AddBuff(buffID, caster, false, stackCount);
    }

    /// <summary>Turns what a buff would do to its owner in one beat into what it does.</summary>
    public void CalcBuffDamage(ActorEntity target, SkillImpactType impactType, ref int resultDamage)
    {
        ActorAttrData attr = target.ActorData.AttrData;
        FP damage = resultDamage;
        if (impactType == SkillImpactType.ADD_HP)
        {
            // A better recovery adds the raised amount to the plain one.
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

    /// <summary>The same for a buff that its owner's attributes don't change.</summary>
    public void CalcBuffDamageNoAttrImpact(ActorEntity target, SkillImpactType impactType, ref int resultDamage)
    {
        if (impactType == SkillImpactType.ADD_HP)
            resultDamage = -Math.Min(resultDamage, target.ActorData.AttrData.MaxHP - target.ActorData.HP);
    }

    private static FP SkillRatio(ActorEntity? source, uint skillId, FP ratio)
    {
        if (source is null)
            return ratio;
        FP skillRatio = source.ProcessSkillAttr(skillId, ActorAttrDataType.SkillDamageRatio, ratio);
        return skillRatio * (FP.One + source.ActorData.AttrData.SkillDamageRatio);
    }
}

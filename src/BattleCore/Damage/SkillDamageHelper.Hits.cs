namespace BattleCore;

/// <summary>Calculation of hits: misses, critical hits, defence, blocks and elements, depending on the skill.</summary>
public sealed partial class SkillDamageHelper
{
    /// <summary>Minimum fraction of the damage that goes to the target's toughness, whatever its resistance.</summary>
    private static readonly FP s_minToughnessRatio = FP.EN1 * 5;

    /// <summary>The parts of the damage formula that apply.</summary>
    [Flags]
    private enum DamageForm
    {
        Plain = 0,
        Defend = 1,
        Element = 2,

        /// <summary>Applies the game mode's own damage reduction.</summary>
        Level = 4,
    }

    private static bool CanBeDamaged(ActorEntity target) => target.BuffMgr?.CanBeDamaged() ?? true;

    /// <summary>True with this probability. Draws a random number even if the result is certain. Only callers that don't ask draw none.</summary>
    private bool TestRate(FP val) => Context.random.Next(FP.Zero, FP.One) < val;

    private void CopySource(ActorEntity? source, HitInfo hitInfo) =>
        m_source.Set(source is null ? hitInfo.sourceActorSnapshot!.attrData : source.ActorData.AttrData);

    /// <summary>Calculates damage from the attacker's attributes: miss, head shot, critical hit, defence, block, elements.</summary>
    private void DoCalcWeaponDamage(ActorEntity? source, HitInfo hitInfo, DamageInfo info, FP damageRatio, FP damageAdditive, DamageForm form)
    {
        var target = hitInfo.targetActor!;
        if (!CanBeDamaged(target))
            return;

        CopySource(source, hitInfo);
        var defender = target.ActorData.AttrData;
        if (TestRate(defender.DodgeRatio - m_source.HitRatio))
        {
            info.isMiss = true;
            return;
        }

        if (!target.IsBoss() && TestRate(m_source.HeadShotRatio))
        {
            info.isHeadShot = true;
            info.damage = target.ActorData.HP;
            return;
        }

        var damage = CalcAttack(source, target, info) * damageRatio + damageAdditive + GetWeaponDamage(source);
        var minDamage = damage * ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.DamageMiniCheckRate);
        var (typeRatio, typeReduce) = GetTypeReduction(hitInfo.hitType, defender);
        var reduceRatio = FP.Zero;
        if ((form & DamageForm.Defend) != 0)
        {
            reduceRatio = TSMath.Max(typeRatio + defender.DamageReduceRatio - m_source.HurtThroughRatio, FP.Zero);
            var reduce = TSMath.Max(typeReduce + defender.DamageReduce - m_source.HurtThrough, FP.Zero);
            damage = FP.Floor(damage * (FP.One - reduceRatio)) - reduce;
        }

        if (Context.logic is { } logic)
        {
            if ((form & DamageForm.Level) != 0)
                logic.CalculateDamageReduction(ref damage, reduceRatio, typeReduce, defender.DamageReduce, m_source.HurtThrough);

            // In spite of its name, this concerns the kind of attack (melee or remote), not the elements.
            damage *= FP.One + logic.AddActorElementalDamageAddition(source, info);
        }

        if (TestRate(defender.BlockDamageRatio))
        {
            info.isBlockDamage = true;
            damage = FP.Floor(damage * (FP.One - defender.BlockReduceRatio));
        }

        // Elements are added last: a block doesn't reduce their damage.
        if ((form & DamageForm.Element) != 0)
            AddElementDamage(ref damage, CalElemetDamage(m_source, defender, info) * damageRatio * (FP.One - reduceRatio), defender, info);

        info.damage = TSMath.Max(damage, minDamage).AsInt();
    }

    /// <summary>Calculates damage from the target's maximum HP. It can't be dodged or blocked, and the attacker's attributes don't count.</summary>
    private void DoCalcWeaponDamageWithPercent(HitInfo hitInfo, DamageInfo info, FP damageRatio, FP damageAdditive)
    {
        var target = hitInfo.targetActor!;
        if (CanBeDamaged(target))
            info.damage = (FP.Floor(target.ActorData.AttrData.MaxHP * damageRatio) + damageAdditive).AsInt();
    }

    /// <summary>Returns the attack for this hit, increased if it is critical.</summary>
    private FP CalcAttack(ActorEntity? source, ActorEntity target, DamageInfo info)
    {
        var attack = m_source.Damage;
        var critRatio = m_source.CritAtkRatio;
        if (source?.BuffMgr is { } buffs)
        {
            attack += buffs.ProcessAtkVal(target);
            critRatio += buffs.ProcessCritRatio(target);
        }

        if (!TestRate(critRatio))
            return attack;

        info.isCrit = true;
        return FP.Floor(attack * (FP.One + m_source.CritAtkMulti));
    }

    private FP GetWeaponDamage(ActorEntity? source) => (WeaponType)((source as PlayerEntity)?.m_weaponType ?? 0) switch
    {
        WeaponType.WeaponJian => m_source.JianDamage,
        WeaponType.WeaponNu => m_source.NuDamage,
        WeaponType.WeaponShan => m_source.ShanDamage,
        WeaponType.WeaponFeiDao => m_source.FeiBiaoDamage,
        _ => FP.Zero,
    };

    private static (FP Ratio, FP Reduce) GetTypeReduction(SkillHitDamageType hitType, ActorAttrData defender) => hitType switch
    {
        SkillHitDamageType.Bullet => (defender.BulletDamageReduceRatio, defender.BulletDamageReduce),
        SkillHitDamageType.BodyCollider => (defender.CollisionDamageReduceRatio, defender.CollisionDamageReduce),
        _ => (FP.Zero, FP.Zero),
    };

    /// <summary>Adds the elements' damage. If there is any, the whole hit also damages the target's toughness.</summary>
    private void AddElementDamage(ref FP damage, FP elementDamage, ActorAttrData defender, DamageInfo info)
    {
        damage += elementDamage;
        if (elementDamage <= FP.Zero)
            return;

        var breakRatio = FP.One + m_source.AllElementBreakRate - defender.AllElementBreakResistRate;
        info.m_toughnessDamage = (damage * TSMath.Max(breakRatio, s_minToughnessRatio)).AsInt();
    }

    /// <summary>Returns the damage of the attacker's elements. Each of them takes part at random.</summary>
    private FP CalElemetDamage(ActorAttrData source, ActorAttrData target, DamageInfo info) =>
        ElementDamage(ElementType.ELE_METAL, source.MetalAtk, target.MetalDef, source.MetalAtkRate, source.MetalAtkTriggerRate, source, target, info)
        + ElementDamage(ElementType.ELE_WOOD, source.WoodAtk, target.WoodDef, source.WoodAtkRate, source.WoodAtkTriggerRate, source, target, info)
        + ElementDamage(ElementType.ELE_WATER, source.WaterAtk, target.WaterDef, source.WaterAtkRate, source.WaterAtkTriggerRate, source, target, info)
        + ElementDamage(ElementType.ELE_FIRE, source.FireAtk, target.FireDef, source.FireAtkRate, source.FireAtkTriggerRate, source, target, info);

    private FP ElementDamage(ElementType type, FP atk, FP def, FP rate, FP triggerRate, ActorAttrData source, ActorAttrData target, DamageInfo info)
    {
        if (atk <= FP.Zero || !TestRate(triggerRate))
            return FP.Zero;

        info.m_triggerElements.Add(type);
        return TSMath.Max((atk + source.AllElementAtk - def - target.AllElementDef) * (FP.One + rate + source.AllElementRate), FP.Zero);
    }
}

namespace BattleCore;

/// <summary>A buff's periodic damage, healing or MP gain. Each tick is sent to the owner as a hit.</summary>
public sealed class BuffDot(BufferItem buff, ActorEntity target, ActorEntity? caster)
{
    private readonly DamageInfo m_damageInfo = new() { sourceType = DamageSourceType.SourceBuffer };
    private readonly SkillImpactData m_impactData = new();
    private readonly SkillImpactSource m_source = new() { m_buffId = buff.BuffID };
    private FTimer? m_dotTimer;
    private Formula m_formula;
    private int m_dotVal;

    private enum Formula
    {
        /// <summary>The plain value.</summary>
        None,

        /// <summary>Modified by the owner's attributes.</summary>
        Buff,

        /// <summary>A heal that isn't modified, up to full HP.</summary>
        PlainHeal,
    }

    private BattleContext Context => target.Context;

    public void Start()
    {
        if (!RefreshAttr())
            return;

        var tick = buff.m_attrConfig.DotTickConfig;
        if (tick.TickWhenAdd != 0)
            ApplyTick();

        Context.timerMgr.CreateLoopTimer(ref m_dotTimer, "BuffDot", tick.TickTime, ApplyTick);
    }

    /// <summary>Recalculates the value of a tick from the buff's stack level and the actors' current attributes.</summary>
    /// <returns>Whether the buff has periodic ticks.</returns>
    public bool RefreshAttr()
    {
        var config = buff.m_attrConfig.DotDamageData;
        var attr = target.ActorData.AttrData;
        var haveCaster = ActorEntityHelper.Exists(caster);
        var flat = config.Param2 + buff.m_promteVal;
        var maxHpShare = attr.MaxHP * config.Param1;
        var targetShare = haveCaster ? attr.Damage * config.Param1 : FP.Zero;
        var casterShare = haveCaster ? caster!.ActorData.AttrData.Damage * config.Param1 : FP.Zero;
        switch ((BuffDotType)config.AttrType)
        {
            case BuffDotType.Damage:
                return SetTick(SkillImpactType.HIT_NO_IMPACT, Formula.Buff, targetShare + flat);
            case BuffDotType.PlainDamage:
                return SetTick(SkillImpactType.HIT_NO_IMPACT, Formula.None, targetShare + flat);
            case BuffDotType.DamageByMaxHp:
                return SetTick(SkillImpactType.HIT_NO_IMPACT, Formula.None, maxHpShare + flat);
            case BuffDotType.DamageByCaster:
                return SetTick(SkillImpactType.HIT_NO_IMPACT, Formula.None, casterShare + flat);
            case BuffDotType.HealByCaster:
                return SetTick(SkillImpactType.ADD_HP, Formula.Buff, casterShare + flat);
            case BuffDotType.HealByMaxHp:
                return SetTick(SkillImpactType.ADD_HP, Formula.Buff, maxHpShare + flat);
            case BuffDotType.PlainHealByMaxHp:
                return SetTick(SkillImpactType.ADD_HP, Formula.PlainHeal, maxHpShare + flat);
            case BuffDotType.NaturalRecovery:
                return SetTick(SkillImpactType.ADD_HP, Formula.PlainHeal, attr.MaxHP * attr.BattleRecoveryHpRatio + config.Param1);
            case BuffDotType.Mp:
                return SetTick(SkillImpactType.ADD_MP, Formula.None, attr.MaxMP * config.Param1 + config.Param2);
            default:
                SetTick(SkillImpactType.IMPACT_NONE, Formula.None, FP.Zero);
                if (!buff.m_fromRandomSkill)
                    SetCounterOrShield((BuffDotType)config.AttrType, config);

                return false;
        }
    }

    /// <summary>
    /// Applies one tick. Buffs of learned skills (m_fromRandomSkill) never tick. Others pause while the caster lies dead, and go
    /// on once it has been destroyed.
    /// </summary>
    public void ApplyTick()
    {
        if (buff.m_fromRandomSkill || (ActorEntityHelper.Exists(caster) && caster.IsDied))
            return;

        if ((target.IsDied || Hit()) && buff.m_attrConfig.DotTickConfig.RemoveAfterDot == 1)
            buff.MarkToFree();
    }

    public void Destroy() => Context.timerMgr.DestroyTimer(ref m_dotTimer);

    /// <summary>Sets what each tick does. Returns true for the caller: the buff ticks.</summary>
    private bool SetTick(SkillImpactType type, Formula formula, FP value)
    {
        m_impactData.m_ImpactType = type;
        m_formula = formula;
        m_dotVal = value.AsInt();
        return true;
    }

    private void SetCounterOrShield(BuffDotType type, SkillAttrDamageData config)
    {
        var data = target.ActorData;
        switch (type)
        {
            case BuffDotType.AutoRelive:
                data.AutoReliveCnt = config.Param1.AsInt();
                break;
            case BuffDotType.NoDeath:
                data.NoDeathCount = config.Param1.AsInt();
                break;
            case BuffDotType.ShieldByMaxHp:
                data.Shield = (data.AttrData.MaxHP * config.Param1 + config.Param2).AsInt();
                break;
            case BuffDotType.ShieldByDamage:
                data.Shield = (data.AttrData.Damage * config.Param1 + config.Param2).AsInt();
                break;
        }
    }

    /// <returns>False when the tick had no effect.</returns>
    private bool Hit()
    {
        // The record is reused, so clear the results of the previous tick.
        m_damageInfo.Reset();
        m_damageInfo.magicType = buff.m_attrConfig.DotDamageData.MagicType;
        if (m_impactData.m_ImpactType == SkillImpactType.ADD_MP)
            m_damageInfo.addMP = m_dotVal;
        else
            m_damageInfo.damage = CalcDamage();

        if (m_damageInfo.damage > 0 && target.BuffMgr?.CanBeDamaged() == false)
            return false;

        if (m_damageInfo.damage == 0 && m_damageInfo.addMP == FP.Zero)
            return false;

        ActorEntityEventHelper.SendSkillImpacted(target, caster, m_damageInfo, m_impactData, m_source);
        return true;
    }

    private int CalcDamage()
    {
        var damage = m_dotVal;
        if (m_formula == Formula.Buff)
            Context.damageHelper.CalcBuffDamage(target, m_impactData.m_ImpactType, ref damage);
        else if (m_formula == Formula.PlainHeal)
            Context.damageHelper.CalcBuffDamageNoAttrImpact(target, m_impactData.m_ImpactType, ref damage);

        return damage;
    }
}

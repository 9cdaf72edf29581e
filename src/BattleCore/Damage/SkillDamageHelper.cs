using ZorGame;

namespace BattleCore;

/// <summary>The battle's damage formulas; so far a share of the attacker's strength.</summary>
public sealed class SkillDamageHelper(BattleContext context)
{
    public BattleContext Context { get; } = context;

    public void CalWeaponDamage(HitInfo hitInfo, DamageInfo info, FP ratio, SkillAttrDamageData damageAttr)
    {
        info.Reset();
        if (ActorEntityHelper.IsAlive(hitInfo.sourceActor) && hitInfo.targetActor is { m_gmGod: false })
            info.damage = (hitInfo.sourceActor.ActorData.AttrData.Damage * (ratio * damageAttr.Param1) + FP.Floor(damageAttr.Param2)).AsInt();
    }

    /// <summary>Adds a buff that an element of a skill brings.</summary>
    public void AddBuff(ActorEntity? target, ActorEntity caster, int buffID, uint skillId, int stackCount)
    {
        if (buffID == 0)
            BLogger.EditorWarning("find buff failed, SKillID: {0}", skillId);
        else if (ActorEntityHelper.IsAlive(target))
            target.BuffMgr?.AddBuff(buffID, caster, false, stackCount);
    }
}

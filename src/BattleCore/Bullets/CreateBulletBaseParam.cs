namespace BattleCore;

/// <summary>What every kind of bullet is made from.</summary>
public readonly record struct CreateBulletBaseParam(ActorEntity? caster, uint skillId, SkillAttrDamageData[] attrData);

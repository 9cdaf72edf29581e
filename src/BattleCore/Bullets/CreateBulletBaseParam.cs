namespace BattleCore;

/// <summary>Parameters for all kinds of bullets.</summary>
public readonly record struct CreateBulletBaseParam(ActorEntity? caster, uint skillId, SkillAttrDamageData[] attrData);

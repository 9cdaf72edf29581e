namespace BattleCore;

/// <summary>Start and first target of a lightning chain.</summary>
/// <param name="target">The target of the cast or the event.</param>
/// <param name="firstSelectActor">The first enemy to hit; if null, the chain searches for it.</param>
public readonly record struct CreatLightChainBulletParam(SkillElemLightChain elemData, TSVector initPos, ActorEntity? target, ActorEntity? firstSelectActor);

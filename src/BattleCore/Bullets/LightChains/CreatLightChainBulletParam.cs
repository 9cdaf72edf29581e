namespace BattleCore;

/// <summary>Where a chain starts and whom it shall reach first.</summary>
/// <param name="target">Whom the cast or the event is about.</param>
/// <param name="firstSelectActor">Chosen for this chain; none lets it look for itself.</param>
public readonly record struct CreatLightChainBulletParam(SkillElemLightChain elemData, TSVector initPos, ActorEntity? target, ActorEntity? firstSelectActor);

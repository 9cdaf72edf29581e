namespace Q9Game;

/// <summary>What the parts of an actor's view tell each other; <see cref="ActorEventHelper"/> knows what each carries.</summary>
public enum ActorEventType
{
    BuffImpactInvsible,
    BuffImpactRimEffect,
    AnimImpactEnd,
    ModelDestroy,
    ModelCreated,
    ModelShow,
    ModelLoadStateChg,
    RefreshRender,
    ShaderReady,
    AnimRun,
}

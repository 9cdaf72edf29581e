namespace Q9Game;

/// <summary>Events between the components of an actor's view. <see cref="ActorEventHelper"/> shows their arguments.</summary>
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

namespace Q9Game;

public static class ActorModelFactory
{
    /// <returns>None for a kind that figures don't have.</returns>
    public static ActorModelInterface? Create(
        GameActor ownActor, ModelType modelType, ActorDisplayInfo info, OnModelCreateDelegate onCreate, OnModelDestroyDelegate onDestroy,
        OnModelDestroyDelegate onBeforeDestroy, bool showInUi)
    {
        ActorModelInterface? model = modelType switch
        {
            ModelType.MainModelType => new ActorMainModel(),
            _ => null,
        };
        model?.Init(ownActor, info, onCreate, onDestroy, onBeforeDestroy, modelType, showInUi);
        return model;
    }
}

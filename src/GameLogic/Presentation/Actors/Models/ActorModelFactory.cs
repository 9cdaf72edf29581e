/*
 * Maps each supported ModelType to a new model object and initialises it with its actor, display
 * data and callbacks. Nothing is loaded here; that happens later, when CheckDirty finds the model
 * marked as dirty.
 */
namespace Q9Game;

/// <summary>Creates the parts of an actor's display by their type.</summary>
public static class ActorModelFactory
{
    /// <returns>Null for a type that no class implements.</returns>
    public static ActorModelInterface? Create(
        GameActor ownActor, ModelType modelType, ActorDisplayInfo info, OnModelCreateDelegate onCreate, OnModelDestroyDelegate onDestroy,
        OnModelDestroyDelegate onBeforeDestroy, bool showInUi)
    {
        // A new kind of model needs an entry here, or callers get null for it.
        ActorModelInterface? model = modelType switch
        {
            ModelType.MainModelType => new ActorMainModel(),
            ModelType.WeaponModelType => new ActorWeaponModel(),
            ModelType.HorseModelType => new ActorHorseModel(),
            ModelType.EffectModelType => new ActorEffectModel(),
            ModelType.WingModelType => new ActorWingModel(),
            ModelType.ShadowPlayerEffectType => new ActorShadowPlayerModel(),
            ModelType.OrientationModelType => new ActorOrientationModel(),
            ModelType.ActorShadowModelType => new ActorShadowModel(),
            ModelType.ActorEliteSignType => new ActorEliteSignModel(),
            ModelType.FaBaoModelType => new ActorFaBaoModel(),
            ModelType.ActorApertureModelType => new ActorApertureModel(),
            _ => null,
        };
        // Must precede any other call on the model, since its actor, display data and callbacks
        // are null until then.
        model?.Init(ownActor, info, onCreate, onDestroy, onBeforeDestroy, modelType, showInUi);
        return model;
    }
}

/*
 * Lays a flat model, such as a shadow or ring, under the actor's ShadowRoot each time it is shown.
 * OnShow holds the common steps, and subclasses decide through IsShown, GetPlaceConfig and
 * GetScale whether it appears, whose offsets it takes and how large it is.
 */
using ResDef;

namespace Q9Game;

/// <summary>Base of models that lie on the ground below the actor.</summary>
public abstract class ActorGroundModel : ActorModelInterface
{
    protected override void OnShow(bool show)
    {
        if (!show || BodyGo is not { } body || ModelGo is not { } go || m_displayInfo.BodyModelConfig is not { } config)
            return;

        // Show has just activated the object, so this is where a subclass can hide it again.
        go.SetActive(IsShown(config));
        if (!go.ActiveSelf || m_ownActor.ShadowRoot is not { } root)
            return;

        var place = GetPlaceConfig(config);
        go.Transform.SetParent(root, false);
        go.SetLayerDeep(body.Layer);
        // The ground is the XZ plane here, so ShadowHeight moves the model along Z, not up along
        // Y.
        go.Transform.LocalPosition = new(place.ShadowOffsetX, 0, place.ShadowHeight);
        go.Transform.LocalRotation = System.Numerics.Quaternion.Identity;
        go.Transform.LocalScale = new(GetScale(place));
    }

    protected virtual bool IsShown(ModelConfig body) => true;

    protected virtual ModelConfig GetPlaceConfig(ModelConfig body) => body;

    protected abstract float GetScale(ModelConfig place);
}

/// <summary>The actor's shadow; a rider has that of his mount.</summary>
public sealed class ActorShadowModel : ActorGroundModel
{
    protected override string GetModelResPath() => "Model/Player/ActorShadowCmpt";

    protected override bool IsShown(ModelConfig body) => body.IsShowShadow != 0;

    /// <summary>
    /// Only offset and size come from the mount; whether there is a shadow is still decided by the
    /// rider's own body.
    /// </summary>
    protected override ModelConfig GetPlaceConfig(ModelConfig body) => m_displayInfo.HorseModelConfig ?? body;

    protected override float GetScale(ModelConfig place) => place.ShadowScale;
}

/// <summary>The ring below a retainer.</summary>
public sealed class ActorApertureModel : ActorGroundModel
{
    protected override string GetModelResPath() => "Model/Player/ActorApertureCmpt";

    protected override float GetScale(ModelConfig place) => m_ownActor.GetApertureScale();
}

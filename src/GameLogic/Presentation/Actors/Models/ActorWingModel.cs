/*
 * Hangs the wings on the body's wing point each time they are shown, at the scale and with the
 * effect that their configuration names.
 */
using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>The actor's wings.</summary>
public sealed class ActorWingModel : ActorHeldModel<Renderer>
{
    public override void OnVisibleChg(bool visible)
    {
        ModelGo?.SetActive(visible);
        IsDirty = true;
    }

    protected override string GetModelResPath() => m_displayInfo.WingModelCfg?.ModelFile ?? "";

    protected override void OnShow(bool show)
    {
        // Without a body there is nothing to attach to; hiding needs no work here.
        if (!show || BodyGo is null || m_displayInfo.WingModelCfg is not { } config)
            return;

        m_ownActor.Animator?.ReBindWingAnim();
        if (AttachTo(DummyPoint.DM_ACTOR_WING) is { } trans)
        {
            // Clears any offset, so the wings sit exactly on the point.
            trans.LocalPosition = Vector3.Zero;
            trans.LocalRotation = Quaternion.Identity;
            trans.LocalScale = new(config.ModelScale);
        }

        ResetEffects(config.SelfEffectID);
    }
}

using System.Numerics;
using BattleCore;

namespace Q9Game;

/// <summary>The mark at a player's feet that points where he looks.</summary>
public sealed class ActorOrientationModel : ActorModelInterface
{
    /// <summary>Place of the mark in units: above the actor's feet, and its distance from him.</summary>
    private const float c_height = 0.4f, c_radius = 0.9f;

    private Quaternion m_lastOrientation = Quaternion.Identity;

    public override void OnTransRotChg(Quaternion rotation)
    {
        m_lastOrientation = rotation;
        m_trans?.LocalRotation = rotation;
    }

    protected override string GetModelResPath() => "Model/Player/ActorOrientationCmpt";

    protected override void OnShow(bool show)
    {
        if (!show || BodyGo is not { } body || m_trans is not { } trans)
            return;

        if (m_ownActor.Display.ActorDummy.GetDummyPoint(DummyPoint.DM_ACTOR_S_ROOT) is not { } root || trans.Find("Orientation") is not { } mark)
            return;

        mark.LocalPosition = new(0, 0, c_radius); // forwards, as the mark turns with the player
        trans.SetParent(root, false);
        trans.SceneObject.SetLayerDeep(body.Layer);
        trans.LocalPosition = new(0, 0, c_height); // upwards on the screen, which shows battles from above
        trans.LocalRotation = m_lastOrientation;
        trans.LocalScale = Vector3.One;
    }
}

/*
 * Loads the weapon's asset, attaches it to the body's dummy point named in the configuration, and
 * then sets its drawing order and effects.
 */
using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>The actor's weapon.</summary>
public sealed class ActorWeaponModel : ActorHeldModel<SpriteRenderer>
{
    protected override string GetModelResPath()
    {
        if (m_displayInfo.WeaponModelCfg is not { } config)
            return "";

        // The window variant is optional; when its path is empty, the normal model serves there
        // too.
        return m_isFromUI && config.ModelFileUI.Length > 0 ? config.ModelFileUI : config.ModelData.ModelFile;
    }

    protected override Quaternion GetModelLocalRotation() => Angles.FromEuler(new(0, 0, -90));

    protected override void OnShow(bool show)
    {
        if (!show || BodyGo is null || m_displayInfo.WeaponModelCfg is not { } config)
            return;

        // Without the dummy point, the weapon keeps its present place and gets no offset.
        if (AttachTo(AvatarDefine.GetDummyPointByName(config.ModelData.DummyPoint)) is { } trans)
        {
            trans.LocalPosition = new(config.Offset, 0, 0);
            trans.LocalRotation = GetModelLocalRotation();
            trans.LocalScale = Vector3.One;
        }

        // AttachTo has just looked up the renderer, so this must come after it.
        if (m_renderer is not null)
            m_renderer.SortingOrder = config.ModelSortingOrder;

        ResetEffects(config.ModelData.EffectID);
    }
}

using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Animated model of a pet, mount or summon in a window. Bound to a <c>Figure</c> node of the template.</summary>
public sealed class CompanionFigure : UIWindowWidget
{
    [Child] private UIActorSpineWidget m_model;
    private SceneObject m_goShadow;
    private uint m_modelId;
    private float m_degrees;
    private bool m_isGray;

    /// <summary>Shows a model; 0 removes it. A model that is shown already isn't reloaded.</summary>
    /// <param name="isGray">Whether it is greyed out, as the player doesn't own it.</param>
    public void ShowModel(uint modelId, Vector2 offset = default, bool isGray = false)
    {
        m_model.ChangeLocalPos(offset.X, offset.Y, 0);
        m_goShadow.SetActive(modelId != 0);
        m_isGray = isGray;
        m_model.ActorSpineWidget.SetGray(isGray);
        if (modelId == m_modelId)
            return;

        m_modelId = modelId;
        if (modelId == 0)
            m_model.ActorSpineWidget.ReleaseModel();
        else
            m_model.UpdateDisPlayInfoAsync(modelId, () => m_model.ActorSpineWidget.SetGray(m_isGray));
    }

    /// <summary>Shows a model in the size of pets in windows.</summary>
    public void ShowPet(uint modelId, Vector2 offset = default)
    {
        ShowModel(modelId, offset);
        m_model.ChangeScale(ChongWuConfigMgr.Instance.GetDeplayModelScale());
    }

    /// <summary>Lets the player turn the model by dragging. It is flat, so when he lets go, it turns to the nearer of its two sides.</summary>
    public void TurnByDragging(SceneObject area)
    {
        var drag = area.GetOrAdd<UIDragListener>();
        drag.OnDragAction = pointer => TurnTo(m_degrees - pointer.Delta.X);
        drag.OnEndDragAction = _ => TurnTo(MathF.Round(m_degrees / 180) * 180);
    }

    private void TurnTo(float degrees)
    {
        m_degrees = degrees;
        m_model.transform.LocalScale = new(MathF.Cos(float.DegreesToRadians(degrees)), 1, 1);
    }
}

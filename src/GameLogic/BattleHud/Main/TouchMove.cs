using Engine;

namespace Q9Game;

/// <summary>Joystick of battles. It appears where the field is touched; an arrow shows the direction of the drag.</summary>
public sealed class TouchMove() : TouchStick(c_reach)
{
    /// <summary>How far the knob can be dragged, in units of the canvas.</summary>
    private const float c_reach = 70;

    private RectTransform m_arrow;

    protected override void RegisterEvent()
    {
        AddUIEvent(IBattleLogic_Event.BreakTouchMove, BreakMove);
        AddUIEvent<bool>(IBattleLogic_Event.SetCanKeyControl, value => m_canKeyControl = value);
    }

    protected override void OnPress() => GameEvent.Get<IBattleLogic>().StartTouchMove();

    protected override void OnVisible() => m_arrow.SceneObject.SetActive(false);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        m_arrow.SceneObject.SetActive(IsPressed);
        m_arrow.LocalEuler = new(0, 0, Angles.ToDegrees(MathF.Atan2(-Drag.X, Drag.Y)));
    }
}

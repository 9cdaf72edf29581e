using Engine;

namespace Q9Game;

/// <summary>Joystick of battles. It appears where the field is touched; an arrow shows the direction of the drag.</summary>
public sealed class TouchMove() : TouchStick(c_reach)
{
    /// <summary>How far the knob can be dragged, in units of the canvas.</summary>
    private const float c_reach = 70;

    /// <summary>Opacity while nobody touches it, so that foes below it can be seen.</summary>
    private const float c_restAlpha = 0.2f;

    [Child("TouchMove/TouchBG")] private CanvasGroup m_stick;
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
        m_stick.Alpha = IsPressed ? 1 : c_restAlpha;
        m_arrow.LocalEuler = new(0, 0, Angles.ToDegrees(MathF.Atan2(-Drag.X, Drag.Y)));
    }
}

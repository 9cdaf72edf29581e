using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>
/// An on-screen joystick that moves the hero. It appears where the finger touches and returns to its place when the finger lifts.
/// Without a touch, the keyboard's axes move the hero.
/// </summary>
/// <param name="reach">How far the knob can be dragged, in units of the canvas.</param>
public abstract class TouchStick(float reach) : UIWindowWidget, IUICtrlMove
{
    /// <summary>Least drag along an axis that moves the hero, in units of the canvas, and least value of a key's axis.</summary>
    private const float c_deadZone = 10, c_minAxis = 0.01f;

    protected bool m_canKeyControl = true;
    private readonly ZorVector2 m_moveScreenDir = new(), m_keyMoveDir = new();
    [Child("TouchMove")] private RectTransform m_touchRect;
    [Child("TouchMove/TouchBG")] private RectTransform m_touchMoveBackground;
    [Child("TouchMove/TouchBG/TouchButton")] private RectTransform m_touchMoveButton;
    private int? m_moveTouchFingerId;
    private Camera? m_moveTouchCamera;
    private Vector2 m_moveTouchCenterPos;
    private Vector3 m_moveTouchInitPos;

    protected bool IsPressed => m_moveTouchFingerId is not null;

    /// <summary>Vector from the touch's start to its current position, in units of the canvas.</summary>
    protected Vector2 Drag { get; private set; }

    /// <summary>The direction of the drag, limited to the joystick's radius; zero inside the dead zone.</summary>
    protected Vector2 MoveScreenDir => new(m_moveScreenDir.x, m_moveScreenDir.y);

    public bool TryGetMoveDir([NotNullWhen(true)] out ZorVector2? dir)
    {
        dir = !m_moveScreenDir.IsZero() ? m_moveScreenDir : !m_keyMoveDir.IsZero() ? m_keyMoveDir : null;
        return dir is not null;
    }

    protected override void OnCreate()
    {
        m_moveTouchInitPos = m_touchMoveBackground.LocalPosition;
        var trigger = m_touchRect.SceneObject.GetOrAdd<EventTrigger>();
        trigger.Add(PointerKind.Down, OnPointDown);
        trigger.Add(PointerKind.Up, OnPointUp);

        // Without a handler it would be no drag: what the finger passes would react to it, and the home screen would turn its pages.
        trigger.Add(PointerKind.Drag, static _ => { });
        InPutSys.Instance.MoveCtrlUI = this;
    }

    protected override void OnDestroy()
    {
        if (InPutSys.Instance.MoveCtrlUI == this)
            InPutSys.Instance.MoveCtrlUI = null;
    }

    /// <summary>Lets go of everything: a hidden widget isn't updated, and would keep its last direction.</summary>
    protected override void OnHidden()
    {
        BreakMove();
        m_keyMoveDir.SetZero();
    }

    protected override void OnUpdate()
    {
        UpdateTouchMovePos();
        var h = 0f;
        var v = 0f;
        if (MiniGameLib.IsMiniGame())
        {
            h = MiniGameLib.GetAxisHorizontal();
            v = MiniGameLib.GetAxisVertical();
        }
        else if (m_canKeyControl)
        {
            h = JoyStickMgr.Instance.GetAxis("Horizontal");
            v = JoyStickMgr.Instance.GetAxis("Vertical");
        }

        m_keyMoveDir.Set(MathF.Abs(h) > c_minAxis ? h : 0, MathF.Abs(v) > c_minAxis ? v : 0);
    }

    protected void BreakMove()
    {
        m_moveTouchFingerId = null;
        m_touchMoveBackground.LocalPosition = m_moveTouchInitPos;
        m_touchMoveButton.LocalPosition = Vector3.Zero;
        m_moveScreenDir.SetZero();
    }

    protected virtual void OnPress()
    {
    }

    /// <summary>Ignores a second finger while the first holds the joystick.</summary>
    private void OnPointDown(PointerEvent e)
    {
        if (m_moveTouchFingerId is not null)
            return;

        m_moveTouchFingerId = e.PointerId;
        m_moveTouchCamera = e.PressCamera;
        m_moveTouchCenterPos = ToLocal(e.Position);
        m_touchMoveBackground.LocalPosition = new(m_moveTouchCenterPos, m_moveTouchInitPos.Z);
        Drag = Vector2.Zero;
        OnPress();
    }

    private void OnPointUp(PointerEvent e)
    {
        if (e.PointerId == m_moveTouchFingerId)
            BreakMove();
    }

    private void UpdateTouchMovePos()
    {
        if (m_moveTouchFingerId is not { } finger)
            return;

        var touch = Input.Touches.FirstOrDefault(t => t.Id == finger && t.Phase != TouchPhase.Ended, new(-1, default, default, default));
        if (touch.Id != finger)
        {
            BreakMove();
            return;
        }

        Drag = ToLocal(touch.Position) - m_moveTouchCenterPos;
        var offset = Drag.Length() > reach ? Vector2.Normalize(Drag) * reach : Drag;
        m_touchMoveButton.LocalPosition = new(offset, 0);
        m_moveScreenDir.Set(MathF.Abs(Drag.X) >= c_deadZone ? offset.X : 0, MathF.Abs(Drag.Y) >= c_deadZone ? offset.Y : 0);
    }

    private Vector2 ToLocal(Vector2 pixel) => PixelRay.Through(pixel, m_moveTouchCamera.OrNull()).Hits(m_touchRect, out var point) ? point : default;
}

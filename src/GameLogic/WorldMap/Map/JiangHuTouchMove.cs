using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Joystick of the world map. It appears wherever the finger drags; a touch without a drag is a tap.</summary>
public sealed class JiangHuTouchMove() : TouchStick(c_reach)
{
    private const float c_reach = 70;

    /// <summary>Seconds between two steps of the hero while the joystick is held.</summary>
    private const float c_interval = 0.2f;

    [Child("TouchMove")] private SceneObject m_area;
    [Child("TouchMove/TouchBG")] private SceneObject m_stick;
    private float m_nextReqTime;
    private bool m_hasSteered;

    /// <summary>Called with the tapped pixel.</summary>
    public Action<Vector2>? Tapped { get; set; }

    protected override void BindMemberProperty()
    {
        m_area.GetOrAdd<EventTrigger>().Add(PointerKind.Click, e =>
        {
            if (!m_hasSteered)
                Tapped?.Invoke(e.Position);
        });
    }

    protected override void OnPress() => m_hasSteered = false;

    protected override void OnUpdate()
    {
        m_canKeyControl = OwnerWindow == UISys.Mgr.GetSeenTopWindow();
        base.OnUpdate();
        m_hasSteered |= MoveScreenDir != Vector2.Zero;
        m_stick.SetActive(IsPressed && m_hasSteered);
        if (!TryGetMoveDir(out var dir) || GameTime.unscaledTime < m_nextReqTime)
            return;

        m_nextReqTime = GameTime.unscaledTime + c_interval;
        JiangHuSys.Instance.HostActorStartMove(new(dir.x, dir.y));
    }
}

using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>The stick of the world map. It can be taken anywhere; a touch that doesn't draw it is a tap.</summary>
public sealed class JiangHuTouchMove() : TouchStick(c_reach)
{
    private const float c_reach = 70, c_interval = 0.2f;

    [Child("TouchMove")] private SceneObject m_area;
    [Child("TouchMove/TouchBG")] private SceneObject m_stick;
    private float m_nextReqTime;
    private bool m_hasSteered;

    /// <summary>Takes the pixel.</summary>
    public Action<Vector2>? Tapped { get; set; }

    protected override void BindMemberProperty()
    {
        var trigger = m_area.GetOrAdd<EventTrigger>();
        trigger.Add(PointerKind.Click, e =>
        {
            if (!m_hasSteered) Tapped?.Invoke(e.Position);
        });

        // Else the home screen's pages would take the finger as soon as it moves.
        trigger.Add(PointerKind.Drag, static _ => { });
    }

    protected override void OnPress() => m_hasSteered = false;

    protected override void OnHidden() => BreakMove();

    protected override void OnUpdate()
    {
        m_canKeyControl = OwnerWindow == UISys.Mgr.GetSeenTopWindow();
        base.OnUpdate();
        m_hasSteered |= MoveScreenDir != Vector2.Zero;
        m_stick.SetActive(IsPressed && m_hasSteered);
        if (!TryGetMoveDir(out var dir) || GameTime.unscaledTime < m_nextReqTime) return;
        m_nextReqTime = GameTime.unscaledTime + c_interval;
        JiangHuSys.Instance.HostActorStartMove(new(dir.x, dir.y));
    }
}

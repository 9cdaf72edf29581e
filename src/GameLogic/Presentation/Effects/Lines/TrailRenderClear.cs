using Engine;

namespace Q9Game;

/// <summary>Scales the length of a trail with its parent, and clears the trail when it is disabled, as its object may be reused.</summary>
public sealed class TrailRenderClear : Component
{
    private TrailRenderer? m_render;
    private float m_scaleFactorX, m_trailTime;

    protected override void Start()
    {
        m_render = Get<TrailRenderer>();
        m_trailTime = m_render?.Time ?? 0;
        Update();
    }

    protected override void Update()
    {
        if (m_render is null || Transform.Parent is not { } parent || parent.LocalScale.X == m_scaleFactorX)
            return;

        m_scaleFactorX = parent.LocalScale.X;
        m_render.Time = m_trailTime * m_scaleFactorX;
    }

    protected override void OnDisable() => m_render?.Clear();
}

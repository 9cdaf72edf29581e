namespace BattleCore;

/// <summary>A wheel that moves back and forth on its track.</summary>
public sealed class WheelTrapEntity(BattleContext context) : TrapEntity(context)
{
    // Length of the track, and the position on it.
    private FP m_maxVal;
    private FP m_curVal;
    private FP m_speed = FP.EN1; // units per frame
    private bool m_isHoriz;
    private TSVector m_initPos;

    protected override void OnInit()
    {
        base.OnInit();
        m_isHoriz = m_itemCfg.Width > FP.One;
        m_maxVal = m_isHoriz ? m_itemCfg.Width : m_itemCfg.Height;
        m_initPos = transform.position;
    }

    protected override void OnUpdate()
    {
        m_curVal = TSMath.Clamp(m_curVal + m_speed, FP.Zero, m_maxVal);
        if (m_curVal == FP.Zero || m_curVal == m_maxVal)
            m_speed = -m_speed;

        transform.position = m_initPos + (m_isHoriz ? new TSVector(m_curVal, FP.Zero, FP.Zero) : new TSVector(FP.Zero, FP.Zero, -m_curVal));
        base.OnUpdate();
    }
}

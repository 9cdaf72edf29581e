namespace BattleCore;

/// <summary>The part of the ground that a player sees. Its width is fixed, its height depends on the aspect ratio of his screen.</summary>
public sealed class CameraBox
{
    private readonly FP m_initWidth;
    private readonly FP m_initHeight;

    public CameraBox(ActorEntity target)
    {
        m_target = target;
        var ratio = FP.One;
        m_initWidth = BattleCameraMgr.DesignWidth;
        m_initHeight = BattleCameraMgr.DesignHeight;
        if (target.CreateData.m_playerParam?.ScreenData is { m_screenWidth: > 0, m_screenHeight: > 0 } screen)
        {
            var screenW = screen.m_screenWidth * FP.EN2;
            var screenH = screen.m_screenHeight * FP.EN2;
            ratio = BattleCameraMgr.DesignWidth / BattleCameraMgr.DesignHeight / (screenW / screenH);
            var unit = screenH / 2 / BattleCameraMgr.DesignOrthographicSize;
            m_initWidth = screenW / unit * ratio;
            m_initHeight = screenH / unit * ratio;
        }

        m_width = m_initWidth;
        m_height = m_initHeight;
        m_initOrthographicSize = m_orthographicSize = BattleCameraMgr.DesignOrthographicSize * ratio;
        m_centerPos = target.Position;
    }

    public ActorEntity m_target { get; }

    public TSVector m_centerPos { get; private set; }

    public FP m_width { get; private set; }

    public FP m_height { get; private set; }

    /// <summary>Orthographic size (half the height) of the host's camera, without and with the current zoom.</summary>
    public FP m_initOrthographicSize { get; }

    /// <inheritdoc cref="m_initOrthographicSize"/>
    public FP m_orthographicSize { get; private set; }

    public TSVector GetMinPos() => new(m_centerPos.x - m_width * FP.Half, 0, m_centerPos.z - m_height * FP.Half);

    public TSVector GetMaxPos() => new(m_centerPos.x + m_width * FP.Half, 0, m_centerPos.z + m_height * FP.Half);

    /// <summary>Moves the box. False when it is at this position already.</summary>
    public bool MoveTo(in TSVector pos)
    {
        if (m_centerPos == pos)
            return false;

        m_centerPos = pos;
        return true;
    }

    /// <summary>Changes the zoom. False when nothing changes for the host.</summary>
    public bool ChangeViewInfo(FP value, BoundaryBoxData border)
    {
        if (value <= FP.Zero)
            return false;

        value = CalViewVal(value, border);
        m_width = m_initWidth * value;
        m_height = m_initHeight * value;
        var size = m_initOrthographicSize * value;
        if (size == m_orthographicSize)
            return false;

        m_orthographicSize = size;
        return true;
    }

    /// <summary>Limits a zoom to the level's border. If width and height give different limits, that of the height counts.</summary>
    public FP CalViewVal(FP value, BoundaryBoxData border)
    {
        if (value == FP.One || !border.EnableLimit())
            return value;

        if (border.m_height > FP.Zero && m_initHeight * value > border.m_height)
            return border.m_height / m_initHeight;

        return border.m_width > FP.Zero && m_initWidth * value > border.m_width ? border.m_width / m_initWidth : value;
    }
}

/*
 * Stores four borders together in InitBoundaryBox and computes sizes, limits and checks from them
 * on each read, so a later call takes effect at once.
 */
namespace BattleCore;

/// <summary>Borders on the ground. 0 stands for no border, so no border can be at 0.</summary>
public sealed class BoundaryBoxData
{
    public FP m_leftX { get; private set; }

    public FP m_rightX { get; private set; }

    public FP m_upY { get; private set; }

    public FP m_downY { get; private set; }

    public TSVector m_centerPos { get; private set; }

    /// <summary>
    /// A missing border counts as 0 here: left -10 without a right border gives 10.
    /// </summary>
    public FP m_width => m_rightX - m_leftX;

    public FP m_height => m_upY - m_downY;

    public bool IsLimitLeft => m_leftX != FP.Zero;

    public bool IsLimitRight => m_rightX != FP.Zero;

    public bool IsLimitUp => m_upY != FP.Zero;

    public bool IsLimitDown => m_downY != FP.Zero;

    public bool IsOpenX => !IsLimitLeft && !IsLimitRight;

    public bool IsOpenY => !IsLimitUp && !IsLimitDown;

    /// <param name="param">Left, right, upper, lower.</param>
    public void InitBoundaryBox(FP[]? param, in TSVector basePos)
    {
        // Null leaves the present borders as they are; an array of fewer than four elements
        // throws.
        if (param is not null)
            InitBoundaryBox(basePos, param[0], param[1], param[2], param[3]);
    }

    public void InitBoundaryBox(in TSVector centerPos, FP leftX, FP rightX, FP upY, FP downY)
    {
        m_centerPos = centerPos;
        m_leftX = leftX;
        m_rightX = rightX;
        m_upY = upY;
        m_downY = downY;
    }

    /// <summary>Whether there is any border.</summary>
    public bool EnableLimit() => IsLimitLeft || IsLimitRight || IsLimitUp || IsLimitDown;

    public bool CheckXSafe(FP x) => !(IsLimitLeft && x < m_leftX) && !(IsLimitRight && x > m_rightX);

    /// <summary>
    /// This y is the ground axis that the cameras call z. A position on a border passes: with lower
    /// border -5 and no upper one, -5 and 100 pass, -6 fails.
    /// </summary>
    public bool CheckYSafe(FP y) => !(IsLimitDown && y < m_downY) && !(IsLimitUp && y > m_upY);
}

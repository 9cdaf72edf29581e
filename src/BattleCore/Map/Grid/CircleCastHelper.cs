namespace BattleCore;

/// <summary>
/// Leaves out the cells beside the band that a moved circle sweeps. The band's edges run between corners of the circle's
/// first and last box, from the smaller x to the larger one.
/// </summary>
internal struct CircleCastHelper
{
    private bool m_ignore;
    private FP m_rate;
    private (int X, int Y) m_upStart;
    private (int X, int Y) m_downStart;

    public CircleCastHelper(in TSVector2 dir, GridRange start, GridRange end)
    {
        if (dir.x == FP.Zero || dir.y == FP.Zero)
        {
            m_ignore = true;
            return;
        }

        bool right = dir.x > FP.Zero;
        (GridRange first, GridRange last) = right ? (start, end) : (end, start);
        bool rising = right == dir.y > FP.Zero;
        m_upStart = (rising ? first.MinX : first.MaxX, first.MaxY);
        m_downStart = (rising ? first.MaxX : first.MinX, first.MinY);
        (int X, int Y) upEnd = (rising ? last.MinX : last.MaxX, last.MaxY);
        m_rate = upEnd.X == m_upStart.X ? FP.One : Slope(m_upStart, upEnd.X, upEnd.Y);

        // A band along an axis or a diagonal, in cells, isn't narrowed.
        m_ignore = m_rate == FP.Zero || m_rate == FP.One;
    }

    public readonly bool IsFilter(int cellX, int cellY) =>
        !m_ignore && (Slope(m_upStart, cellX, cellY) > m_rate || Slope(m_downStart, cellX, cellY) < m_rate);

    private static FP Slope((int X, int Y) start, int x, int y) =>
        x == start.X ? FP.Zero : (FP)(y - start.Y) / (x - start.X);
}

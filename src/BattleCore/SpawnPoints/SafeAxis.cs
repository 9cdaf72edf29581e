namespace BattleCore;

/// <summary>The valid spawn positions for a player along one axis: on the map and usually outside the view.</summary>
internal sealed class SafeAxis(TSRandom random)
{
    /// <summary>On an axis without map borders, positions up to MaxSafeDis outside the view are accepted; new ones are drawn within ReRandomDis.</summary>
    private static readonly FP s_maxSafeDis = 100;
    private static readonly FP s_reRandomDis = FP.EN1 * 75;

    private readonly List<(FP Min, FP Max)> m_safeAreas = [];
    private readonly List<(FP Min, FP Max)> m_randomAreas = [];
    private bool m_isSafeAnywhere;
    private FP m_low;
    private FP m_high;

    public bool IsOpen => m_low == FP.Zero && m_high == FP.Zero;

    public bool IsClosed => m_low != FP.Zero && m_high != FP.Zero;

    public void SetBorder(FP low, FP high) => (m_low, m_high) = (low, high);

    public bool IsInMap(FP value) => m_low < value && value < m_high;

    /// <summary>Allows all positions on the map.</summary>
    public void AllowMap()
    {
        Clear(!IsClosed);
        if (IsClosed)
            m_safeAreas.Add((m_low, m_high));
    }

    /// <summary>
    /// Accepts the positions on both sides of the view. If the other axis is open, it keeps the spawn out of the view alone, and this one accepts all
    /// positions.
    /// </summary>
    public void AllowOutside(FP viewMin, FP viewMax, bool isOtherOpen)
    {
        Clear(isSafeAnywhere: false);
        if (IsOpen)
        {
            m_safeAreas.Add((viewMin - s_maxSafeDis, viewMin));
            m_safeAreas.Add((viewMax, viewMax + s_maxSafeDis));
            m_randomAreas.Add((viewMin - s_reRandomDis, viewMin));
            m_randomAreas.Add((viewMax, viewMax + s_reRandomDis));
            return;
        }

        if (isOtherOpen)
        {
            m_safeAreas.Add((m_low, m_high));
            return;
        }

        if (m_low < viewMin)
            m_safeAreas.Add((m_low, viewMin));

        if (m_high > viewMax)
            m_safeAreas.Add((viewMax, m_high));
    }

    public bool IsSafe(FP value)
    {
        if (m_isSafeAnywhere)
            return true;

        foreach ((var min, var max) in m_safeAreas)
        {
            if (min <= value && value <= max)
                return true;
        }

        return false;
    }

    /// <summary>Draws another value from the free ranges. False when there is none.</summary>
    public bool ReRandomSafeValue(ref FP value)
    {
        var areas = m_randomAreas.Count > 0 ? m_randomAreas : m_safeAreas;
        if (areas.Count == 0)
            return false;

        (var min, var max) = areas[random.Next(0, areas.Count)];
        value = random.Next(min, max);
        return true;
    }

    /// <summary>Chooses a random value from the whole map. Without both borders the value doesn't change.</summary>
    public void ReRandomValue(ref FP value)
    {
        if (IsClosed && m_high > m_low)
            value = random.Next(m_low, m_high);
    }

    private void Clear(bool isSafeAnywhere)
    {
        m_safeAreas.Clear();
        m_randomAreas.Clear();
        m_isSafeAnywhere = isSafeAnywhere;
    }
}

using System.Globalization;

namespace Q9Game;

/// <summary>Name and value for a line of an attribute.</summary>
public sealed record EquipProTipItemParam(string m_proName, float m_val, bool m_isPercent = false)
{
    /// <summary>Whether the arrow for a better value is shown.</summary>
    public bool m_change { get; init; }

    /// <summary>Whether decimals are cut off.</summary>
    public bool m_isIntType { get; init; } = true;

    public string ValueText => m_isPercent
        ? Math.Round(m_val * 100.0, 4, MidpointRounding.AwayFromZero).ToString("0.00", CultureInfo.InvariantCulture) + "%"
        : (m_isIntType ? MathF.Floor(m_val) : m_val).ToString(CultureInfo.InvariantCulture);
}

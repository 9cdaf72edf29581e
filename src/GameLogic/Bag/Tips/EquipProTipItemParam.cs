using System.Globalization;

namespace Q9Game;

/// <summary>What a line about an attribute shows.</summary>
public sealed record EquipProTipItemParam(string m_proName, float m_val, bool m_isPercent = false)
{
    /// <summary>Against another value; its sign is told apart from the number.</summary>
    public float m_changeVal { get; init; }

    /// <summary>The arrow is shown.</summary>
    public bool m_change { get; init; }

    public bool m_isShowAdd { get; init; } = true;

    public bool m_isShowBracket { get; init; }

    public bool m_isShowChangeVal { get; init; } = true;

    public bool m_autoChangeColor { get; init; }

    /// <summary>Cuts off what is behind the point.</summary>
    public bool m_isIntType { get; init; } = true;

    public string ValueText => m_isPercent
        ? Math.Round(m_val * 100.0, 4, MidpointRounding.AwayFromZero).ToString("0.00", CultureInfo.InvariantCulture) + "%"
        : (m_isIntType ? MathF.Floor(m_val) : m_val).ToString(CultureInfo.InvariantCulture);
}

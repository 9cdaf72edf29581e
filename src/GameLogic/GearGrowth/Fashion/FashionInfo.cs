namespace Q9Game;

/// <summary>A fashion of a player, owned or not.</summary>
public sealed class FashionInfo(uint fashionId)
{
    public readonly uint m_fashionId = fashionId;
    public FashionConfigData? m_fashionCfgData = new(fashionId);
    public bool m_isWearing, m_isActive;

    /// <summary>Whether the player has what it takes to own it.</summary>
    public bool CanActive() =>
        !m_isActive
        && m_fashionCfgData?.ActiveData is { } active
        && DataCenterSys.Instance.m_curPlayerData?.m_fashionData is { } fashions
        && fashions.CheckCanActiveFashion((uint)active.ConditionParam1, 1);
}

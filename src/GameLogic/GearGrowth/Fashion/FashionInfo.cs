using ResDef;

namespace Q9Game;

/// <summary>A fashion of a player, owned or not.</summary>
public sealed class FashionInfo(uint fashionId)
{
    public readonly uint m_fashionId = fashionId;
    public FashionConfigData? m_fashionCfgData = new(fashionId);
    public bool m_isWearing, m_isActive;
    public uint m_fashionStar;

    /// <summary>Server seconds; 0 for one that stays.</summary>
    public uint m_fashionEndTime;

    public FashionType FashionType => m_fashionCfgData?.FashionType ?? FashionType.FashionTypeNone;

    /// <summary>Whether the player has what it takes to own it.</summary>
    public bool CanActive() =>
        !m_isActive
        && m_fashionCfgData?.ActiveData is { } active
        && PlayerFashionData.CheckCanActiveFashion((uint)active.ConditionParam1, 1);
}

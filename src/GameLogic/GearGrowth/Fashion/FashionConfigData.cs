using ResDef;

namespace Q9Game;

/// <summary>What the tables say about a fashion.</summary>
public sealed class FashionConfigData(uint fashionId)
{
    public FashionConfig? FashionConfig { get; } = ItemConfigMgr.Instance.GetFashionConfig(fashionId);

    /// <summary>0: always in the lists; else only once it is in reach.</summary>
    public byte ShowType => FashionConfig?.ShowType ?? 0;

    public byte FashionQuality => FashionConfig?.Quality ?? 0;

    public FashionType FashionType => (FashionType)(FashionConfig?.FashionType ?? 0);

    /// <summary>As the player who is logged in would wear it.</summary>
    public string FashionIcon => ItemConfigData.IconOf(FashionConfig?.IconMale, FashionConfig?.IconFemale);

    public FashionActiveData? ActiveData => FashionConfig?.ActiveData;
}

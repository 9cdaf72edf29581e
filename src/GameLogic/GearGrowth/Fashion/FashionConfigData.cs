using ResDef;

namespace Q9Game;

/// <summary>What the tables say about a fashion.</summary>
public sealed class FashionConfigData(uint fashionId)
{
    public FashionConfig? FashionConfig { get; } = ItemConfigMgr.Instance.GetFashionConfig(fashionId);

    /// <summary>0: always in the lists; else only once it is in reach.</summary>
    public byte ShowType => FashionConfig?.ShowType ?? 0;

    public FashionActiveData? ActiveData => FashionConfig?.ActiveData;
}

using ResDef;

namespace Q9Game;

/// <summary>Table data of an outfit with a given number of stars.</summary>
public sealed class FashionConfigData(uint fashionId, uint fashionStar = 0)
{
    public FashionConfig? FashionConfig { get; } = ItemConfigMgr.Instance.GetFashionConfig(fashionId);

    /// <summary>The row of the star; for outfits that aren't owned yet, the row of the first one.</summary>
    public FashionUpQualityConfig? FashionUpQualityConfig { get; } = ItemConfigMgr.Instance.GetFashionUpQualityConfig(fashionId, Math.Max(1, fashionStar));

    public string FashionName => FashionConfig?.Name ?? "";

    public string Description => FashionConfig?.Description ?? "";

    /// <summary>0 if it is always listed; otherwise it is listed once the player can unlock it.</summary>
    public byte ShowType => FashionConfig?.ShowType ?? 0;

    public byte FashionQuality => FashionConfig?.Quality ?? 1;

    public FashionType FashionType => (FashionType)(FashionConfig?.FashionType ?? 0);

    /// <summary>Icon for the logged-in player's body type.</summary>
    public string FashionIcon => ItemConfigData.PickIcon(FashionConfig?.IconMale, FashionConfig?.IconFemale);

    /// <summary>
    /// What unlocks the outfit. The parameters are an item and its number; for a price a currency and the amount; for mere looks an item, of which one is
    /// needed, a currency and the amount.
    /// </summary>
    public FashionActiveData? ActiveData => FashionConfig?.ActiveData;

    public FashionActiveType FashionActiveType => (FashionActiveType)(ActiveData?.ActiveType ?? 0);

    public uint FashionDuration => FashionConfig?.Duration ?? 0; // in seconds

    public ResAttrImpactData[]? ImpactData => FashionUpQualityConfig?.ImpactData;

    /// <summary>Money that it costs to unlock the outfit.</summary>
    public Cost Price => FashionActiveType switch
    {
        FashionActiveType.MoneyActiveType => Cost.Money(ActiveData!.ConditionParam1, ActiveData.ConditionParam2),
        FashionActiveType.UnrealActiveType => Cost.Money(ActiveData!.ConditionParam2, ActiveData.ConditionParam3),
        _ => Cost.Money(CurrencyType.CURRENCY_GOLD, 0),
    };

    /// <summary>Items that it costs to unlock the outfit.</summary>
    public Cost ActiveItem => FashionActiveType is FashionActiveType.MoneyActiveType or FashionActiveType.PvpAwardType || ActiveData is not { } active
        ? default
        : Cost.Item(active.ConditionParam1, FashionActiveType == FashionActiveType.UnrealActiveType ? 1 : active.ConditionParam2);

    /// <summary>Alternative prices of the next star.</summary>
    public Cost[] UpQualityCosts
    {
        get
        {
            if (FashionUpQualityConfig is not { } star)
                return [];

            Cost[] costs = [Cost.Item(star.ConsumeItemID, star.ConsumeItemNum), Cost.Item(star.OtherConsumeItemID, star.OtherConsumeItemNum)];
            return Array.FindAll(costs, static cost => cost.ItemId != 0);
        }
    }
}

using net;
using ResDef;

namespace Q9Game;

/// <summary>A pack of which a player may have so many. A <see cref="GiftPackRow"/> shows it.</summary>
/// <param name="Limit">Null for none.</param>
/// <param name="Buy">Is only called while it is on sale and some are left. Whether the player can pay is for it to ask.</param>
public sealed record GiftPack(string Title, CSBootyAwardList Rewards, long Left, long? Limit, Cost Price, Action Buy)
{
    /// <summary>Its price, if it costs money.</summary>
    public string? Money { get; init; }

    /// <summary>Is struck through.</summary>
    public string FormerPrice { get; init; } = "";

    /// <summary>While it is free, it is given for a video where there is one.</summary>
    public bool WantsVideo { get; init; }

    /// <summary>Stands on the button while it is free.</summary>
    public TextDefine FreeText { get; init; } = TextDefine.ID_LABEL_COMM_FREE;

    /// <summary>A few letters that say how good a bargain it is.</summary>
    public string Tag { get; init; } = "";

    /// <summary>Stands beside its name.</summary>
    public string Note { get; init; } = Limit is { } limit ? Offers.LimitText(Left, limit) : "";

    /// <summary>Shown when the player tries to buy a sold-out pack; null shows nothing.</summary>
    public TextDefine? SoldOutTip { get; init; } = TextDefine.ID_LABEL_WELFARE_LIMIT_COUNT_ENOUGH;

    /// <summary>It is sold while this is on.</summary>
    public ActivityType? Activity { get; init; }

    public bool IsSoldOut => Limit is not null && Left <= 0;

    public bool IsFreeToTake => !IsSoldOut && Money is null && Price.Need == 0;
}

using net;
using ResDef;

namespace Q9Game;

/// <summary>A gift pack that can be bought or claimed up to a limit. A <see cref="GiftPackRow"/> shows it.</summary>
/// <param name="Limit">Null for no limit.</param>
/// <param name="Buy">Called only while the pack is on sale and not sold out. It must check itself whether the player can pay.</param>
public sealed record GiftPack(string Title, CSBootyAwardList Rewards, long Left, long? Limit, Cost Price, Action Buy)
{
    /// <summary>Text of the price if it costs real money.</summary>
    public string? Money { get; init; }

    /// <summary>Former price, shown struck through.</summary>
    public string FormerPrice { get; init; } = "";

    /// <summary>Whether the player must watch a video for the free pack, where videos are available.</summary>
    public bool WantsVideo { get; init; }

    /// <summary>Text of the button while the pack is free.</summary>
    public TextDefine FreeText { get; init; } = TextDefine.ID_LABEL_COMM_FREE;

    /// <summary>Whether it has a red dot while it is free.</summary>
    public bool HasRedDot { get; init; } = true;

    public BargainTag? Tag { get; init; }

    /// <summary>Text beside the title; by default how many are left.</summary>
    public string Note { get; init; } = Limit is { } limit ? Offers.LimitText(Left, limit) : "";

    /// <summary>Shown when the player tries to buy a sold-out pack; null shows nothing.</summary>
    public TextDefine? SoldOutTip { get; init; } = TextDefine.ID_LABEL_WELFARE_LIMIT_COUNT_ENOUGH;

    /// <summary>The pack is on sale only while this activity is open.</summary>
    public ActivityType? Activity { get; init; }

    public bool IsSoldOut => Limit is not null && Left <= 0;

    public bool IsFree => Money is null && Price.Need == 0;

    public bool IsFreeToTake => !IsSoldOut && IsFree;
}

using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>
/// Bargain for you (Gifts/BargainForYou). Six bargains for what the hero has reached, each offered for a day from then on. The one for growth comes again
/// every day. A new one opens its window by itself when the hero is at home.
/// </summary>
public sealed class TargetGiftRules : Festival
{
    /// <summary>Seconds for which a gift is offered, and the level that brings the first one.</summary>
    private const int c_seconds = 24 * 3600, c_level = 24;

    /// <summary>Shop id of the gift that costs notes.</summary>
    private const uint c_ware = 34006;

    /// <summary>Key of the chapter whose loss has brought its gift. 100 held one from long before.</summary>
    private const long c_lostChapter = 101;

    /// <summary>Added to a gift's type: key of what <see cref="Gift.CountDeeds"/> returned when the gift was unlocked.</summary>
    private const long c_before = 200;

    /// <summary>The gifts in the order of their types. The first costs notes, the others diamonds.</summary>
    private static readonly Gift[] s_gifts =
    [
        new(FuncType.FUNC_TYPE_TARGETGIFT_LEVEL, c_level, null, 12, 400, Jade(240), GoldenKeys(2), Iron(40), Gold(30000)),
        new(FuncType.FUNC_TYPE_TARGETGIFT_CHAPTER, 0, ChapterWonSoFar, 120, 140, BronzeKeys(5), Coins(5), MovePages(5)),
        new(FuncType.FUNC_TYPE_TARGETGIFT_LOSE_CHAPTER, 0, static role => role.Get<Deeds>()[Deed.LoseLevel], 80, 300, Iron(50), Pills(2), Gold(20000)),
        new(FuncType.FUNC_TYPE_TARGETGIFT_FASHION, 0, null, 60, 250, Prize.Goods(20603, 10), Brocade(20)),
        new(FuncType.FUNC_TYPE_TARGETGIFT_GROWTH, 0, null, 60, 100, Sand(15), Treats(10), MovePages(3)),
        new(FuncType.FUNC_TYPE_TARGETGIFT_RANK, 0, static role => role.Get<Deeds>()[Deed.BeatPlayer], 300, 200, GoldenKeys(4), Tokens(4), Caskets(2)),
    ];

    public TargetGiftRules() : base(FuncType.FUNC_TYPE_TARGETGIFT_CHAPTER, Deed.LevelUp, Deed.WinLevel, Deed.LoseLevel, Deed.BeatPlayer) =>
        OnClaim<CSBuyTargetGiftReq, CSBuyTargetGiftRes>((player, req) =>
        {
            var gift = Numbered(s_gifts, req.GiftID);
            Refusal.Unless(gift != s_gifts[0], RefusalReason.NoSuchThing);
            CheckOffered(player.Role, req.GiftID);
            player.Pay(CurrencyType.CURRENCY_DIAMOND, gift.Price);
            return TallyOf(player.Role, req.GiftID).Take(-req.GiftID, gift.Prizes);
        });

    public override IEnumerable<Ware> Wares(Role role) =>
    [
        new Ware(c_ware, ChargeGoods.TargetGift, "等级礼包|Level pack", (int)s_gifts[0].Price, s_gifts[0].Prizes)
        {
            Limit = 1,
            Check = player => CheckOffered(player.Role, 1),
            Paid = OnGiftSold,
        },
    ];

    /// <summary>First sends the gifts that were there before the login or the new day. The game opens the windows of all others.</summary>
    protected override void PushConfig(Player player)
    {
        // Filled at once, because pushes are only filled after all new gifts were added.
        var known = new CSNotifyTargetGiftData();
        FillGifts(player.Role, known);
        player.Push<CSNotifyTargetGiftData>(push => (push.IsLogIn, push.TargetGiftList) = (1, known.TargetGiftList));
    }

    protected override void PushProgress(Player player)
    {
        UpdateOffers(player.Role);
        player.Push<CSNotifyTargetGiftData>(push => FillGifts(player.Role, push));
    }

    private void OnGiftSold(Player player)
    {
        player.Push<CSNotifyLevelGiftFirstBuy>(static _ => { });
        PushProgress(player);
    }

    /// <returns>The last chapter in which the hero has won every level; 0 for none.</returns>
    private static int ChapterWon(Role role)
    {
        var chapters = Progress.Chapters.GroupBy(static level => level.ChapterID);
        return chapters.LastOrDefault(chapter => role.GetProgress(Goal.WinChapter, chapter.Key) == chapter.Count())?.Key ?? 0;
    }

    /// <returns>The last chapter that the hero has won; null after the last of the story, as no other can bring the gift then.</returns>
    private static int? ChapterWonSoFar(Role role) => ChapterWon(role) is var won && won < Progress.LastOfStory.ChapterID ? won : null;

    private void UpdateOffers(Role role)
    {
        foreach (var (index, gift) in s_gifts.Index())
        {
            var (kind, tally) = (index + 1, TallyOf(role, index + 1));
            if (tally.Has(kind) || !FuncOpenRules.IsOpen(role, gift.Func) || role.Base.Level < gift.Target)
                continue;

            // What the hero did before a gift was unlocked doesn't bring it.
            if (gift.CountDeeds?.Invoke(role) is { } done && (tally.Counts.TryAdd(c_before + kind, done) || done == tally[c_before + kind]))
                continue;

            tally[kind] = (int)GameServer.Now;
            if (kind == (int)TargetGiftType.TARGET_GIFT_TYPE_LOSE_CHAPTER)
                tally[c_lostChapter] = role.Get<Progress>().LostChapter;
        }
    }

    /// <summary>The counts of a gift type. Its own key holds the time of unlocking, its negative whether it was bought.</summary>
    private Tally TallyOf(Role role, long kind) => kind == (int)TargetGiftType.TARGET_GIFT_TYPE_GROWTH ? Today(role) : AllTime(role);

    private void CheckOffered(Role role, long kind) => Refusal.Unless(GameServer.Now < TallyOf(role, kind)[kind] + (long)c_seconds, RefusalReason.NotYet);

    private void FillGifts(Role role, CSNotifyTargetGiftData push)
    {
        foreach (var gift in s_gifts)
        {
            var entry = push.TargetGiftList.AddNew();
            var kind = push.TypeCnt;
            var isForMoney = gift == s_gifts[0];
            entry.Type = kind;
            entry.GiftID = kind;
            entry.DiscountRate = gift.Worth;
            entry.TargetParam = (TargetGiftType)kind switch
            {
                TargetGiftType.TARGET_GIFT_TYPE_CHAPTER => (uint)ChapterWon(role),
                TargetGiftType.TARGET_GIFT_TYPE_LOSE_CHAPTER => (uint)AllTime(role)[c_lostChapter],
                _ => gift.Target,
            };
            entry.ReachTime = (uint)TallyOf(role, kind)[kind];
            entry.DelayTime = (TargetGiftType)kind == TargetGiftType.TARGET_GIFT_TYPE_GROWTH
                ? (int)(Season.StartOf(Season.Today.AddDays(1)) - entry.ReachTime)
                : c_seconds;
            entry.BuyTime = Flag(isForMoney ? role.Get<WaresBought>()[c_ware] > 0 : TallyOf(role, kind).Has(-kind));
            if (isForMoney)
                entry.GoodID = c_ware;
            else
                (entry.CurrencyType, entry.CurrencyCount) = ((uint)CurrencyType.CURRENCY_DIAMOND, gift.Price);

            entry.BootyList.AddPrizes(gift.Prizes);
        }
    }

    /// <param name="Target">The hero's level that it takes.</param>
    /// <param name="CountDeeds">Counts what brings it. The gift comes at once without it, or when it returns null.</param>
    private sealed record Gift(FuncType Func, uint Target, Func<Role, int?>? CountDeeds, uint Price, int Worth, params Prize[] Prizes);
}

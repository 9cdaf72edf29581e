/*
 * Runs a festival with four kinds of tokens, which come from packs and from rewards for spending
 * notes, diamonds or gold, and which sets exchange for prizes. The constructor connects the
 * requests to the reward tables, the stall and the sets, while tally pages record what each hero
 * has claimed. PushConfig sends the tables and PushProgress the hero's state, both with the same
 * numbering that the claims use. At the end, TakeUnclaimed collects rewards not claimed and
 * MailWhatIsDue turns leftover tokens into gold.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Moon Feast (Festivals/MoonFeast). Rewards spent notes and jade, and sells packs. Sets of the festival's tokens are exchanged for prizes.</summary>
public sealed class HolidayRules : Festival
{
    public const uint Osmanthus = 36011, Cake = 36012, Hare = 36013, Moon = 36014;

    /// <summary>Ways to pay for a pack: in jade and in notes.</summary>
    private const uint c_forDiamonds = 1, c_forMoney = 2;
    /// <summary>What the packs' labels say: tenths of the full price to pay in diamonds, and percent of its price that a pack for notes is worth.</summary>
    private const uint c_tenthsToPay = 5, c_worth = 400;
    /// <summary>Gold for each token that is left after the festival.</summary>
    private const int c_goldForToken = 500;

    /// <summary>
    /// The pages have different keys: sets and spending rewards go by their number in the table,
    /// note tiers by their Need. Reordering the numbered tables or changing a Need would detach the
    /// marks already saved.
    /// </summary>
    private static readonly TallyPage s_exchanged = new("moon set"), s_noteTiersTaken = new("moon top-up"), s_spendingTaken = new("moon spending");
    /// <summary>
    /// The tokens that ConvertToken and MailWhatIsDue turn into gold. A token left out here would
    /// stay in the bag after the festival.
    /// </summary>
    private static readonly uint[] s_tokens = [Osmanthus, Cake, Hare, Moon];
    private static readonly TokenSet[] s_sets = TokenSet.Of(Osmanthus, Cake, Hare, Moon);

    /// <summary>The packs. The free one is last, because the client removes it from the list, which must not move the others.</summary>
    private static readonly Stall s_stall = new(new("moon packs"),
        new("团圆礼盒|A box for the family", 0, 100, 3, Prize.Goods(Osmanthus, 2), Prize.Goods(Cake, 2), Prize.Goods(Hare), Iron(20)),
        new("广寒宝匣|From the moon's palace", 36001, 18, 2, Jade(180), Prize.Goods(Moon), Prize.Goods(Hare), GoldenKeys(1)),
        new("赏月小礼|For the moon watcher", 0, 0, 1, Prize.Goods(Osmanthus, 2), Prize.Goods(Cake), Gold(2000)));

    /// <summary>Rewards by the worth in jade of the notes spent.</summary>
    private static readonly (int Need, Prize[] Prizes)[] s_noteTiers =
    [
        (60, [Prize.Goods(Cake, 2), Pills(2)]),
        (300, [Prize.Goods(Hare), BronzeKeys(3)]),
        (680, [Prize.Goods(Moon), GoldenKeys(2)]),
        (1280, [Caskets(10), GoldenKeys(4)]),
    ];

    /// <summary>
    /// Tiers with the same goal share one progress figure in PushProgress, so the three for
    /// diamonds are stages of one total.
    /// </summary>
    private static readonly FestivalTask[] s_spending =
    [
        new(Goal.SpendDiamond, 100, Prize.Goods(Osmanthus, 2), Gold(3000)), new(Goal.SpendDiamond, 500, Prize.Goods(Hare), Coins(5)),
        new(Goal.SpendDiamond, 1500, Prize.Goods(Moon), Caskets(3)), new(Goal.SpendGold, 30000, Prize.Goods(Cake, 2), Iron(20)),
    ];

    public HolidayRules() : base(FuncType.FUNC_TYPE_HOLIDAY_ACT, Deed.Recharge)
    {
        OnQuery<CSGetFestCumuChargeConfReq, CSGetFestCumuChargeConfRes>(static (player, _, res) =>
        {
            foreach (var (need, prizes) in s_noteTiers)
            {
                var entry = res.FestCumuChargeActEntries.AddNew();
                entry.CumuMoneyNum = need;
                entry.ShowText = player.Localize($"累计购买{need}玉叶子|Buy {need} Jade");
                entry.BootyAwardList.AddPrizes(prizes);
            }
        });
        OnQuery<CSGetFestCumuChargeDataReq, CSGetFestCumuChargeDataRes>(static (player, _, res) => FillNoteTiers(player, res));
        OnClaim<CSGetFestCumuChargeAwardReq, CSGetFestCumuChargeAwardRes>(static (player, req) =>
        {
            // The tier is marked under its amount, and the claim depends on the worth paid having
            // reached it.
            s_noteTiersTaken.Of(player).Increase(req.CumuMoney, player.Role.WorthPaid() >= req.CumuMoney);
            // An amount that matches no tier gives a default tuple with null Prizes, and so a
            // refusal.
            return Array.Find(s_noteTiers, tier => tier.Need == req.CumuMoney).Prizes ?? throw new Refusal(RefusalReason.NoSuchThing);
        });
        OnClaim<CSGetFestCumuConsumeAwardReq, CSGetFestCumuConsumeAwardRes>(static (player, req) =>
            Claim(player, s_spendingTaken, req.CumuMoneyLevel, Numbered(s_spending, req.CumuMoneyLevel)));
        // DangWei is the pack's number as PushConfig sends it, so the order of the packs is part
        // of the protocol.
        OnClaim<CSFestLevelLimitGiftBuyReq, CSFestLevelLimitGiftBuyRes>(static (player, req) => s_stall.Sell(player, req.DangWei));
        // One request may exchange the same set several times; ExchangeCnt says how often.
        OnClaim<CSFestivalJiziExchangeReq, CSFestivalJiziExchangeRes>(static (player, req) =>
            Numbered(s_sets, req.DangWei).Exchange(player, s_exchanged, req.DangWei, req.ExchangeCnt));
    }

    public override ActivityType[] Festivals =>
    [
        ActivityType.ACTIVITY_TYPE_FEST_CUMU_CHARGE, ActivityType.ACTIVITY_TYPE_FEST_CUMU_CONSUME, ActivityType.ACTIVITY_TYPE_FEST_LEVEL_LIMIT_GIFT,
        ActivityType.ACTIVITY_TYPE_FESTIVAL_JIZI, ActivityType.ACTIVITY_TYPE_REDBAG_ACT,
    ];

    public override string SavedAs => "MoonFeastRules";

    protected override IEnumerable<FestivalTask> Tasks => s_spending;

    public override IEnumerable<Ware> Wares(Role role) => s_stall.Wares(ChargeGoods.HolidayPack);

    public override IEnumerable<Prize> TakeUnclaimed(Player player)
    {
        // Lists the tiers reached, including those already claimed. TakeRest gets them with the
        // same key as the claim rule, the Need, to tell them apart.
        var noteTiers = from tier in s_noteTiers where player.Role.WorthPaid() >= tier.Need select ((long)tier.Need, tier.Prizes);
        // The array completes the marking before the prizes are converted, so the result can be
        // enumerated again without claiming twice.
        Prize[] won = [.. s_noteTiersTaken.Of(player).TakeRest(noteTiers), .. ClaimRest(player, s_spendingTaken, s_spending)];
        return won.Select(ConvertToken);
    }

    /// <summary>Gold in place of a token, which nothing takes after the festival. Any other prize stays as it is.</summary>
    public static Prize ConvertToken(Prize prize) => s_tokens.Contains(prize.Item) ? Gold(c_goldForToken * prize.Count) : prize;

    /// <summary>Converts the tokens that are left after the festival into gold, also those in unclaimed letters.</summary>
    public override void MailWhatIsDue(Player player)
    {
        // During the festival the tokens are still needed for exchanges.
        if (IsInSeason(player.Role))
            return;

        player.Role.ReplaceUnclaimed(ConvertToken);
        // Counts each token in the bag, with 0 where there is no stack. ToList matters: a lazy
        // query would read the bag again after the payment below and find no tokens for the gold.
        var left = s_tokens.Select(token => (Token: token, Count: player.Role.Get<Bag>().Stacks.Find(stack => stack.ItemId == token)?.Count ?? 0))
            .Where(static held => held.Count > 0).ToList();
        // Without tokens there is no letter. This also makes a repeated call harmless, as the
        // first one has emptied the stacks.
        if (left.Count == 0)
            return;

        // Takes the tokens out of the bag before the gold is mailed, so they can't be converted
        // twice.
        foreach (var (token, count) in left)
            player.Pay(token, count);

        // All kinds have the same rate: 3 of one token and 2 of another give 5 * 500 = 2500 gold.
        var gold = Gold(c_goldForToken * left.Sum(static held => held.Count));
        player.Mail("赏月会已散|The Moon Feast is over", "剩余的信物已折为金币。|Your tokens have turned into gold.", gold);
    }

    protected override void PushConfig(Player player)
    {
        player.Push<CSNotifyFestActCfg>(push =>
        {
            push.EntranceName = player.Localize("赏月会|Moon Feast");
            push.EntranceIcon = "fest_moon";
            push.Banner = "fest_banner_moon";
            push.BottomFrame = "fest_moon";
            push.BottomBanner = "fest_moon_hem";
            push.ForegroundRes = "fest_moon_twig";
        });
        // The layout of the spending tiers goes out as a response message, though no request asked
        // for it.
        player.Push<CSGetFestCumuConsumeConfRes>(push =>
        {
            push.EndTime = (int)Season.Of(player.Role).End;
            foreach (var (id, tier) in Numbered(s_spending))
            {
                var entry = push.FestCumuConsumeActEntries.AddNew();
                entry.CumuMoneyLevel = id;
                entry.CumuMoneyType = (byte)tier.Currency;
                entry.CumuMoneyNum = tier.Need;
                entry.ShowText = tier.Text(player);
                entry.BootyAwardList.AddPrizes(tier.Prizes);
            }
        });
        player.Push<CSNotifyFestLevelLimitGiftCfg>(push =>
        {
            foreach (var (id, pack) in Numbered(s_stall.Packs))
            {
                var entry = push.GiftDataList.AddNew();
                entry.DangWei = (uint)id;
                entry.Title = player.Localize(pack.Name);
                entry.GoodsID = pack.WareId;
                entry.MaxBuyCnt = pack.Limit;
                // A pack counts as sold for notes unless its WareId is 0. The branch below then
                // replaces the label and adds the price in diamonds; the free pack takes it too,
                // with price 0. For a pack of 100 diamonds, 5 tenths imply a full price of 200.
                entry.BuyType = c_forMoney;
                entry.Discount = c_worth;
                if (pack.WareId == 0)
                {
                    entry.BuyType = c_forDiamonds;
                    entry.Discount = c_tenthsToPay;
                    entry.CurrencyType = (uint)CurrencyType.CURRENCY_DIAMOND;
                    entry.CurrencyCnt = pack.Price;
                }

                entry.BootyAwardList.AddPrizes(pack.Prizes);
            }
        });
        player.Push<CSNotifyFestivalJiziCfg>(static push =>
        {
            // Announces the gold for leftover tokens from the same constant that ConvertToken and
            // MailWhatIsDue use, so that the promise and the payment agree.
            foreach (var token in s_tokens)
                push.ItemConvertCfgList.Add(new() { ItemID = (int)token, CurrencyType = (int)CurrencyType.CURRENCY_GOLD, CurrencyCnt = c_goldForToken });

            foreach (var (id, set) in Numbered(s_sets))
            {
                var entry = push.ConfigList.AddNew();
                entry.DangWei = (uint)id;
                entry.ExchangeCnt = set.Limit;
                // A set takes one of each token it lists.
                foreach (var token in set.Tokens)
                    entry.ConsumeList.Add(new() { ItemID = token, ItemCnt = 1 });

                entry.BootyAwardList.AddPrizes(set.Prize);
            }
        });
    }

    protected override void PushProgress(Player player)
    {
        player.Push<CSGetFestCumuChargeDataRes>(push => FillNoteTiers(player, push));
        player.Push<CSGetFestCumuConsumeDataRes>(push =>
        {
            // One record per goal is enough, since its tiers count the same spending. The four
            // tiers give two records, one for diamonds and one for gold.
            foreach (var tier in s_spending.DistinctBy(static tier => tier.Goal))
                push.FestCumuConsumeMoneyRecord.Add(new() { CumuMoneyType = (byte)tier.Currency, CumuMoney = tier.Progress(player) });

            // Only claimed tiers are listed here. The client gets the others from the
            // configuration and compares them with the totals above.
            foreach (var (id, tier) in Numbered(s_spending).Where(tier => s_spendingTaken.Of(player).Has(tier.Number)))
                push.FestCumuConsumeActAwardRecord.Add(new() { CumuMoneyLevel = id, CumuMoneyType = (byte)tier.Currency, CumuMoney = tier.Need });
        });
        player.Push<CSNotifyFestLevelLimitGiftData>(push =>
        {
            // Packs not yet bought are sent as well, with count 0.
            foreach (var (id, _) in Numbered(s_stall.Packs))
                push.LevelLimitGiftList.Add(new() { DangWei = (uint)id, BuyCnt = (uint)s_stall.Bought.Of(player)[id] });
        });
        player.Push<CSNotifyFestivalJiziData>(push =>
        {
            foreach (var (id, _) in Numbered(s_sets))
                push.GiftList.Add(new() { DangWei = (uint)id, ExchangeCnt = (uint)s_exchanged.Of(player)[id] });
        });
    }

    /// <summary>
    /// Fills the total and the claimed tiers. The query and PushProgress share it, so both report
    /// the same state.
    /// </summary>
    private static void FillNoteTiers(Player player, CSGetFestCumuChargeDataRes res)
    {
        res.CumuMoneyNum = player.Role.WorthPaid();
        foreach (var (need, _) in s_noteTiers.Where(tier => s_noteTiersTaken.Of(player).Has(tier.Need)))
            res.FestCumuChargeActAwardRecord.Add(new() { CumuMoney = need });
    }
}

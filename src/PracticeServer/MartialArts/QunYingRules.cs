/*
 * Runs the tavern where hero cards are drawn, and what is done with them afterwards. Draw charges
 * the player and rewards random cards, and TryGive is where a card prize is added to Counts.
 * Activating a bond checks Counts and adds to Bonds, from which Attributes and the ranking score
 * are worked out; resolving cards lowers Counts and gives chips. HeroCards lasts, while
 * TavernRounds is read through GetToday and holds one day's draws. The client is sent whole lists
 * after a change, not differences.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>The number of a hero's cards by kind, and his active bonds.</summary>
public sealed class HeroCards
{
    public Dictionary<uint, int> Counts = [];
    /// <summary>
    /// Bonds stay made even if their cards are torn up later, since nothing here removes them.
    /// </summary>
    public HashSet<uint> Bonds = [];
}

/// <summary>Today's draws of cards: the number of paid ones by kind, and the kinds whose free draw is used.</summary>
public sealed class TavernRounds
{
    /// <summary>
    /// Counts cards, not requests: a paid draw of 10 adds 10.
    /// </summary>
    public Dictionary<byte, uint> Paid = [];
    public HashSet<byte> Free = [];
}

/// <summary>Hero cards, tavern (MartialArts/HeroCards). Draws hero cards, makes bonds of them, and tears them up.</summary>
public sealed class QunYingRules : Feature
{
    public QunYingRules()
    {
        On<CSTakeCardDataReq, CSTakeCardDataRes>(static (player, _, res) => FillCardData(player.Role, res));
        On<CSTakeCardTakeReq, CSTakeCardTakeRes>(Draw);
        On<CSCardActivateReq, CSCardActivateRes>(static (player, req, res) =>
        {
            var bond = Tables<CardYuanfenConfig>.Get(row => row.YuanfenID == req.YuanfenId);
            var cards = player.Role.Get<HeroCards>();
            Refusal.Unless(IsOpen(player.Role, Tables<CardCombineConfig>.Get(row => row.CombineID == bond.CombineID)), RefusalReason.NotYet);
            // Cards are only counted, not used up, so one card can serve several bonds.
            Refusal.Unless(bond.YuanFenNeedCardList.All(need => cards.Counts.GetValueOrDefault(need.CardID) >= need.NeedCnt), RefusalReason.NotEnough);
            Refusal.Unless(cards.Bonds.Add(bond.YuanfenID), RefusalReason.DoneAlready);
            res.YuanfenId = bond.YuanfenID;
            PushBonds(player);
            player.PushStrength();
        });
        On<CSCardResolveReq, CSCardResolveRes>(static (player, req, res) =>
        {
            var counts = player.Role.Get<HeroCards>().Counts;
            foreach (var card in req.ResolveCardData.CardData)
            {
                // Each entry is checked against what the earlier ones left, so a card may be
                // listed twice: with 3 owned, entries of 2 and 2 fail at the second, as only 1
                // remains. Numbers below 1 are refused, because subtracting a negative one would
                // add cards.
                Refusal.Unless(card.CardNum > 0 && counts.GetValueOrDefault(card.CardId) >= card.CardNum, RefusalReason.NotEnough);
                counts[card.CardId] -= card.CardNum;
                player.Give(Chips(Tables<CardConfig>.Get(row => row.CardId == card.CardId).ResolveGot * card.CardNum));
            }

            PushCards(player);
        });
    }

    public override IEnumerable<Board> Boards => [Board.Of(CSRankIDCommonList.RANKID_CARD_SCORE, Score, 600)];

    private static int Score(Role role) => role.Get<HeroCards>().Bonds.Sum(static id => (int)Tables<CardYuanfenConfig>.Get(row => row.YuanfenID == id).Score);

    public override void OnRoleLogin(Player player)
    {
        PushCards(player);
        PushBonds(player);
        OnCurrencyChanged(player, CurrencyType.CURRENCY_CARDCHIP);
        player.Push<CSTakeCardDataRes>(push => FillCardData(player.Role, push));
    }

    public override void OnCurrencyChanged(Player player, CurrencyType currency)
    {
        if (currency == CurrencyType.CURRENCY_CARDCHIP)
            player.Push<CSNotifyCardChip>(push => push.CardChipNum = (int)player.Role.Money(currency));
    }

    public override bool TryGive(Player player, Prize prize)
    {
        // False tells the caller that the prize isn't a card and that nothing was changed here.
        if (!Tables<CardConfig>.Rows.Exists(row => row.CardId == prize.Item))
            return false;

        var counts = player.Role.Get<HeroCards>().Counts;
        // PushCards sends the number as a short, so the count stops at 32767: 32760 and 10 more
        // give 32767, and the surplus is lost.
        counts[prize.Item] = (int)Math.Min(short.MaxValue, counts.GetValueOrDefault(prize.Item) + prize.Count);
        PushCards(player);
        return true;
    }

    public override IEnumerable<ResAttrImpactData> Attributes(Role role)
    {
        var made = role.Get<HeroCards>().Bonds;
        var bonds = Tables<CardYuanfenConfig>.Rows;
        // A chapter is complete when each of its bonds is made; bonds of other chapters pass the
        // test at once. Its attributes come on top of those of the single bonds.
        var complete = Tables<CardCombineConfig>.Rows.Where(chapter =>
            bonds.TrueForAll(bond => bond.CombineID != chapter.CombineID || made.Contains(bond.YuanfenID)));
        return bonds.Where(bond => made.Contains(bond.YuanfenID)).SelectMany(static bond => bond.YuanfenAttrList)
            .Concat(complete.SelectMany(static chapter => chapter.ChapterAttrList)).Where(static impact => impact.DataType != 0);
    }

    private static Prize Chips(long count) => new(BootyItemType.BOOTY_ITEM_TYPE_CARDCHIP, 0, (uint)count);

    /// <summary>Whether the bonds of this chapter can be made: it opens with the story or with the hero's level.</summary>
    private static bool IsOpen(Role role, CardCombineConfig chapter) => chapter.UnlockType == 1
        ? role.Get<Progress>().LastOpenChapter() >= chapter.UnlockTypeParam
        : role.Base.Level >= chapter.UnlockTypeParam;

    private static void Draw(Player player, CSTakeCardTakeReq req, CSTakeCardTakeRes res)
    {
        var kind = Tables<TakeCardConfig>.Get(row => row.TakeCardType == req.TakeCardType);
        var today = player.Role.GetToday<TavernRounds>();
        Refusal.Unless(req.TakeCnt == 1 || req.TakeCnt == kind.MultyTakeCnt, RefusalReason.TooMany);
        // The order of the conditions matters: a multiple draw is paid without touching the free
        // one, while a single draw first tries to use up the free one. Add returns false if that
        // is gone, and then the draw is paid.
        if (req.TakeCnt > 1 || !today.Free.Add(kind.TakeCardType))
        {
            // As in the client, the last draws of a day may go beyond the limit.
            Refusal.Unless(today.Paid.GetValueOrDefault(kind.TakeCardType) < kind.MaxNumDaily, RefusalReason.TooMany);
            today.Paid[kind.TakeCardType] = today.Paid.GetValueOrDefault(kind.TakeCardType) + req.TakeCnt;
            // Tokens are used first and money covers the rest: 10 draws with 4 tokens cost 4
            // tokens and 6 times MoneyValOnce.
            var tokens = Math.Min(req.TakeCnt, player.GetOrAddStack(kind.CostItemID).Count);
            if (tokens > 0)
                player.Pay(kind.CostItemID, tokens);

            player.Pay((CurrencyType)kind.MoneyType, (req.TakeCnt - tokens) * kind.MoneyValOnce);
        }

        // The dearer kind begins with a better quality. The last of several draws is always one quality better.
        var worst = (int)ColorQuality.COLOR_BAI + kind.TakeCardType;
        for (var i = 1; i <= req.TakeCnt; i++)
            player.Reward(res.AwardList, AnyCard(i == kind.MultyTakeCnt ? worst + 1 : worst));

        var bonus = RequestDispatcher.Privilege(player.Role, PrivilegeType.PRIVILEGE_TAKE_CARD);
        // Free draws earn chips too. The fraction is dropped per draw, before multiplying: 5 chips
        // with a bonus of 0.1 make 5 each, so 10 draws give 50, not 55.
        player.Reward(res.AwardList, Chips((int)((1 + bonus) * kind.AddCardChipNum) * req.TakeCnt));
        res.TakeCardType = kind.TakeCardType;
        res.TakeCardBaseData = StateOf(player.Role, kind.TakeCardType);
    }

    /// <summary>A random card; each better quality is a quarter as likely.</summary>
    private static Prize AnyCard(int quality)
    {
        // From the starting quality, 3/4 of the cards stay there, 3/16 rise by one and 3/64 by
        // two, until COLOR_HONG takes whatever remains.
        while (quality < (int)ColorQuality.COLOR_HONG && ServerRandom.Instance.Next(4) == 0)
            quality++;

        // Cards of one quality are equally likely. The table needs at least one card of each
        // quality that can be reached, because one is picked by index.
        var cards = Tables<CardConfig>.Rows.FindAll(card => card.Quality == quality);
        return new(BootyItemType.BOOTY_ITEM_TYPE_CARD, cards[ServerRandom.Instance.Next(cards.Count)].CardId, 1);
    }

    /// <summary>
    /// The free draw is expressed by GetTime, not by RemainFreeCount: it is the start of today
    /// while the draw is unused, and the start of tomorrow afterwards.
    /// </summary>
    private static CSTakeCardBaseData StateOf(Role role, byte kind) => new()
    {
        TakeCardType = kind,
        RemainFreeCount = 1,
        GetTime = Season.StartOf(Season.Today.AddDays(role.GetToday<TavernRounds>().Free.Contains(kind) ? 1 : 0)),
        TodayTakeCardCnt = role.GetToday<TavernRounds>().Paid.GetValueOrDefault(kind),
    };

    private static void FillCardData(Role role, CSTakeCardDataRes res)
    {
        foreach (var kind in Tables<TakeCardConfig>.Rows)
            res.TakeCardDataList.Add(StateOf(role, kind.TakeCardType));
    }

    /// <summary>
    /// Cards with a count of 0 are sent as well, since resolving leaves their entries in place.
    /// </summary>
    private static void PushCards(Player player) => player.Push<CSNotifyCardBagCardData>(push =>
    {
        push.SendTotal = 1;
        foreach (var (id, count) in player.Role.Get<HeroCards>().Counts)
            push.CardData.Add(new() { CardId = id, CardNum = (short)count });
    });

    private static void PushBonds(Player player) => player.Push<CSNotifyCardActivatedData>(push =>
    {
        push.SendTotal = 1;
        push.YuanfenList.AddRange(player.Role.Get<HeroCards>().Bonds);
    });
}

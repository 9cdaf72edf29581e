/*
 * Lets heroes use tickets on scratch cards with random prizes, hands out tickets for the notes
 * spent in a day, and gives boxes for the number of cards used in a season. The constructor
 * registers one handler for the cards and two for the rewards, which share Claim. Scratched holds
 * the season's count and boxes, and TicketsTaken holds the day's claims, so the ticket tiers open
 * again each day. The push methods send the same tables and sets that the handlers use.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Scratch cards (Festivals/Gathering). Gives tickets for the scratch cards for the notes spent each day, and boxes for the number of cards used.
/// </summary>
public sealed class QYSHScratchRules : Festival
{
    /// <summary>The cards. Those of type 1 show three equal pictures, of type 2 two, of type 3 none.</summary>
    private static readonly (int Type, int Percent, Prize Prize)[] s_cards =
    [
        (1, 2, Prize.Diamond(500)), (1, 4, Prize.Goods(33002, 3)), (1, 6, Prize.Gold(50000)), (1, 8, Prize.Goods(QYSHRules.Fragment, 20)),
        (2, 30, Prize.Diamond(30)),
        (3, 50, Prize.Gold(3000)),
    ];

    /// <summary>Tickets by the number of notes spent in a day.</summary>
    private static readonly Dictionary<int, Prize> s_noteTiers = new()
    {
        [6] = Prize.Goods(QYSHRules.Ticket, 2),
        [30] = Prize.Goods(QYSHRules.Ticket, 5),
    };

    /// <summary>Rewards by the number of cards used in the season.</summary>
    private static readonly Dictionary<int, Prize> s_boxes = new()
    {
        [3] = Prize.Goods(QYSHRules.Fragment, 10),
        [10] = Prize.Diamond(100),
        [25] = Prize.Goods(33002, 3),
    };

    public QYSHScratchRules() : base(FuncType.FUNC_TYPE_GATHERING_OF_HEROES, Deed.Recharge)
    {
        OnRequest<CSUseScratchCardReq, CSUseScratchCardRes>(static (player, req, res) =>
        {
            // The reply holds one entry for each card, so a request can't ask for more than its
            // list has room for.
            Refusal.Unless(req.UseCnt <= CSUseScratchCardRes.CardListMax, RefusalReason.TooMany);
            player.Pay(QYSHRules.Ticket, req.UseCnt);
            player.Role.GetThisSeason<Scratched>().Count += req.UseCnt;
            // AddNew raises CardCnt, so the loop makes exactly UseCnt cards, and none for 0.
            while (res.CardCnt < req.UseCnt)
            {
                var card = res.CardList.AddNew();
                var lot = ServerRandom.Instance.Next(100);
                // Takes each card's chance off the lot until it falls below zero. A lot of 13
                // becomes 11, 7, 1 and then -7, which is index 3, so CardID is 4 and the prize is
                // 20 fragments. The chances must add up to 100, or FindIndex could return -1,
                // CardID would be 0 and the lookup of the prize would fail.
                card.CardID = Array.FindIndex(s_cards, kind => (lot -= kind.Percent) < 0) + 1;
                player.Reward(card.BootyList, s_cards[card.CardID - 1].Prize);
            }
        });
        // Compares with the notes spent today and marks the claim in today's set, so a tier not
        // claimed by the end of the day is gone.
        OnRequest<CSScratchTicketChargeAwardReq, CSScratchTicketChargeAwardRes>(static (player, req, res) =>
            Claim(player, s_noteTiers, (int)req.TotalChargeMoney, NotesSpent(player), player.Role.GetToday<TicketsTaken>().TopUps, res.BootyList));
        OnRequest<CSScratchCardCntAwardReq, CSScratchCardCntAwardRes>(static (player, req, res) =>
            Claim(player, s_boxes, (int)req.Cnt, player.Role.GetThisSeason<Scratched>().Count, player.Role.GetThisSeason<Scratched>().Boxes, res.BootyList));
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_GATHERING_OF_HEROES];

    public override string SavedAs => "ScratchCardRules";

    public override IEnumerable<Prize> TakeUnclaimed(Player player)
    {
        var scratched = player.Role.GetThisSeason<Scratched>();
        // The query is lazy: a box is marked as taken only while the caller goes through the
        // result, and a second pass would find nothing. The test of the count must come before
        // Add, or boxes not yet earned would be marked too.
        return s_boxes.Where(box => scratched.Count >= box.Key && scratched.Boxes.Add(box.Key)).Select(static box => box.Value);
    }

    protected override void PushConfig(Player player)
    {
        player.Push<CSSendScratchTicketCfg>(static push =>
        {
            foreach (var (type, percent, prize) in s_cards)
            {
                var row = push.ScratchCardCfgData.AddNew();
                // Read after AddNew, so the first card gets 1. This must stay in step with the
                // index plus one that a draw sends as CardID.
                row.CardID = push.ScratchCardCfgCnt;
                row.CardType = type;
                row.BootyRate = $"{percent}%";
                row.BootyList.AddPrizes(prize);
            }
        });
        player.Push<CSSendScratchTicketChargeCfg>(static push =>
        {
            // The tiers are the same each day, but the client gets a row for each pair of day and
            // tier: day 1 with 6 and 30 notes, then day 2 with 6 and 30, and so on.
            foreach (var (day, (money, prize)) in Enumerable.Range(1, Season.Days).SelectMany(static day => s_noteTiers.Select(tier => (day, tier))))
            {
                var row = push.ScratchTicketChargeCfgData.AddNew();
                row.Day = day;
                row.ChargeMoney = money;
                row.BootyList.AddPrizes(prize);
            }
        });
        player.Push<CSSendScratchTicketCntCfg>(static push =>
        {
            foreach (var (count, prize) in s_boxes)
            {
                var row = push.ScratchTicketCntCfgData.AddNew();
                row.Cnt = count;
                row.Icon = "icon_chest";
                row.BootyList.AddPrizes(prize);
            }
        });
    }

    private static uint NotesSpent(Player player) => (uint)player.Role.GetToday<Deeds>()[Deed.Recharge];

    /// <summary>
    /// Gives the reward of one tier, where need is both the key in the table and the amount to
    /// reach. Tiers are claimed one by one: 30 notes open both 6 and 30, which bring 2 and 5
    /// tickets.
    /// </summary>
    private static void Claim(Player player, Dictionary<int, Prize> tiers, int need, uint have, HashSet<int> taken, CSBootyAwardList shown)
    {
        // A need that isn't in the table is refused like one not reached. This comes before Add,
        // so a claim made too early leaves no mark and can be repeated later.
        Refusal.Unless(tiers.TryGetValue(need, out var prize) && have >= need, RefusalReason.NotYet);
        Refusal.Unless(taken.Add(need), RefusalReason.DoneAlready);
        player.Reward(shown, prize);
    }

    protected override void PushProgress(Player player) => player.Push<CSSendScratchTicketData>(push =>
    {
        var scratched = player.Role.GetThisSeason<Scratched>();
        push.UsedScratchCardCnt = scratched.Count;
        push.TotalChargeMoney = NotesSpent(player);
        push.CurDay = Season.Of(player.Role).Day;

        // The client keeps flags that a push doesn't mention, so all are sent, also the unset ones.
        var taken = player.Role.GetToday<TicketsTaken>().TopUps;
        foreach (var money in s_noteTiers.Keys)
            push.ChargeAwardData.Add(new() { ChargeMoney = (uint)money, IsGetAward = Flag(taken.Contains(money)) });

        foreach (var count in s_boxes.Keys)
            push.UseAwardData.Add(new() { Cnt = count, IsGetAward = Flag(scratched.Boxes.Contains(count)) });
    });

    private sealed class Scratched
    {
        public uint Count;
        /// <summary>
        /// Holds the keys of s_boxes, not positions. Changing a key would make that box claimable
        /// again for a hero who has already taken it.
        /// </summary>
        public HashSet<int> Boxes = [];
    }

    private sealed class TicketsTaken
    {
        public HashSet<int> TopUps = [];
    }
}

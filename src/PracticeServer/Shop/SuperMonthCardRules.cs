/*
 * Runs two monthly cards, sold as wares, with prizes at purchase and on each day. The hero first
 * chooses a prize in each slot that has several, then buys the card, then claims once per day
 * while it runs; the handlers and the ware's Check enforce this order. All state is in the hero's
 * MonthCards, from which DaysLeft, ChoiceOf and PrizesOf derive the rest. After a change PushData
 * sends the state and the catalogue, and the heartbeat does so when a new day begins.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Monthly cards (Shop/MonthCards). Two cards that bring a reward at once, another on each of thirty days, and a privilege.</summary>
public sealed class SuperMonthCardRules : Feature
{
    /// <summary>When a card gives a prize.</summary>
    private const uint c_onPurchase = 1, c_daily = 2;

    /// <summary>The cards' shop ids are their types above this number.</summary>
    private const uint c_firstWare = 33020;
    /// <summary>
    /// The day of purchase counts: a card bought on day 100 has 30 days left on that day, 1 on day
    /// 129 and 0 on day 130.
    /// </summary>
    private const int c_days = 30;

    /// <summary>
    /// The type is added to c_firstWare for the shop id, giving 33021 and 33022, and is also the
    /// key of the saved purchases and claims.
    /// </summary>
    private static readonly Card[] s_cards =
    [
        new(1, "明月卡|Moon card", 30, PrivilegeType.PRIVILEGE_NORMAL_LEVEL_ACCELERATE),
        new(2, "旭日卡|Sun card", 68, PrivilegeType.PRIVILEGE_SKILL_RERAND),
    ];

    /// <summary>The prizes of each card. Where there are several, the hero chooses one; they are numbered from 1.</summary>
    private static readonly Slot[] s_slots =
    [
        new(1, c_onPurchase, 1, Prize.Diamond(100)),
        new(1, c_onPurchase, 2, GoldenKeys(1), BronzeKeys(3), Gold(20000)),
        new(1, c_daily, 1, Prize.Diamond(20)),
        new(1, c_daily, 2, Points(10)),
        new(2, c_onPurchase, 1, Prize.Diamond(200)),
        new(2, c_onPurchase, 2, GoldenKeys(3)),
        new(2, c_daily, 1, Prize.Diamond(40)),
        new(2, c_daily, 2, Points(20)),
        new(2, c_daily, 3, Pills(1), Iron(10), Coins(5)),
    ];

    public SuperMonthCardRules()
    {
        On<CSSuperMonthCardClickReq, CSSuperMonthCardClickRes>(static (player, _, _) => player.Role.Get<MonthCards>().IsSeen = true);
        On<CSSuperMonthCardChooseBootyReq, CSSuperMonthCardChooseBootyRes>(static (player, req, _) =>
        {
            var slot = Array.Find(s_slots, slot => (slot.Card, slot.When, slot.Field) == (req.MonthCardType, req.BootyType, req.Field));
            // PrizesOf uses the saved number as an index, so one outside the slot's prizes must
            // not be stored.
            Refusal.Unless(slot is not null && req.BootyID >= 1 && req.BootyID <= slot.Prizes.Length, RefusalReason.NoSuchThing);
            // Choices are fixed while the card runs, as the daily claims read them again each
            // time.
            Refusal.Unless(DaysLeft(player.Role, slot.Card) == 0, RefusalReason.DoneAlready);
            player.Role.Get<MonthCards>().Choices[slot.Key] = req.BootyID;
            PushData(player);
        });
        On<CSRecvSuperMonthCardAwardReq, CSRecvSuperMonthCardAwardRes>(static (player, req, res) =>
        {
            var card = (uint)req.MonthCardType;
            // This is the hero's own dictionary, so the write below changes his record.
            var claimed = player.Role.Get<MonthCards>().Claimed;
            // Refuses unknown card types as well: they have no purchase, and so no days left.
            Refusal.Unless(DaysLeft(player.Role, card) > 0, RefusalReason.NotOwned);
            // Compares the numbers of the days and not the hours between, so a claim shortly
            // before the day changes doesn't block one shortly after.
            Refusal.Unless(DayOf(claimed.GetValueOrDefault(card)) != DayOf(GameServer.Now), RefusalReason.DoneAlready);
            claimed[card] = GameServer.Now;
            player.Reward(res.BootyAwardList, PrizesOf(player.Role, card, c_daily));
            PushData(player);
        });
    }

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_MONTH_CARD_ACT];

    /// <summary>
    /// The prizes are those chosen so far. Until all choices are made the list is incomplete, and
    /// Check refuses the purchase.
    /// </summary>
    public override IEnumerable<Ware> Wares(Role role) => s_cards.Select(card => WareOf(card, PrizesOf(role, card.Type, c_onPurchase)));

    private static Ware WareOf(Card card, Prize[] prizes) => new(c_firstWare + card.Type, ChargeGoods.MonthCard, card.Name, card.Price, prizes)
    {
        Check = player =>
        {
            // A running card can't be extended; it can be bought again when no days are left.
            Refusal.Unless(DaysLeft(player.Role, card.Type) == 0, RefusalReason.DoneAlready);
            // Daily slots count too, since they can't be chosen after the purchase. Slots with one
            // prize pass by themselves, so the first card waits only for its second purchase slot
            // and the second card only for its third daily slot.
            Refusal.Unless(s_slots.All(slot => slot.Card != card.Type || ChoiceOf(player.Role, slot) != 0), RefusalReason.NotYet);
        },
        Paid = player =>
        {
            // Must come before the two pushes, because the days left and the privileges are worked
            // out from this time.
            player.Role.Get<MonthCards>().Bought[card.Type] = GameServer.Now;
            PushData(player);
            PrivilegeRules.Push(player);
        },
    };

    /// <summary>
    /// The value 1 stands for the whole privilege; PrivilegeRules sends it as 10000. An expired
    /// card drops out without any cleaning up.
    /// </summary>
    public override IEnumerable<(PrivilegeType Type, float Value)> Privileges(Role role) =>
        s_cards.Where(card => DaysLeft(role, card.Type) > 0).Select(static card => (card.Privilege, 1f));

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifySuperMonthCardCfg>(static push =>
        {
            foreach (var card in s_cards)
            {
                push.CardList.Add(new()
                {
                    CardType = (int)card.Type,
                    GoodsID = (int)(c_firstWare + card.Type),
                    ContinueDays = c_days,
                    PrivilegeType = (uint)card.Privilege,
                });
            }

            foreach (var slot in s_slots)
                slot.FillPrizes(push.CardBootyList.AddNew());
        });
        player.Push<CSNotifySuperMonthCardData>(push => FillCards(player.Role, push));
        // Sends the score at login through the same path as a later change.
        OnCurrencyChanged(player, CurrencyType.CURRENCY_SUPERMONTHCARD_SCORE);
    }

    public override void OnHeartbeat(Player player)
    {
        // FillCards sets ToldDay, which PushData reaches, so this passes once a day and not on
        // each heartbeat. The new day lowers the days left and may end a privilege, hence both
        // pushes.
        if (player.Role.Get<MonthCards>().ToldDay == DayOf(GameServer.Now))
            return;

        PushData(player);
        PrivilegeRules.Push(player);
    }

    public override void OnCurrencyChanged(Player player, CurrencyType currency)
    {
        if (currency != CurrencyType.CURRENCY_SUPERMONTHCARD_SCORE)
            return;

        player.Push<CSSuperMonthCardScoreNotify>(push => push.ScoreValue = player.Role.Money(currency));
    }

    private static Prize Points(uint count) => new(BootyItemType.BOOTY_ITEM_TYPE_SUPERMONTH_SCORE, 0, count);

    /// <summary>Number of the cards' day at this time.</summary>
    private static long DayOf(uint time) => (time - CSSuperMonthCardDataEntry.DayStart) / ServerClock.DaySeconds;

    /// <summary>0 for a card that was never bought, also on a machine whose clock has begun anew in 1970.</summary>
    private static int DaysLeft(Role role, uint card) =>
        role.Get<MonthCards>().Bought.TryGetValue(card, out var bought) ? (int)Math.Max(0, DayOf(bought) + c_days - DayOf(GameServer.Now)) : 0;

    /// <summary>Number of the chosen prize; 0 for none.</summary>
    private static uint ChoiceOf(Role role, Slot slot) => slot.Prizes.Length == 1 ? 1 : role.Get<MonthCards>().Choices.GetValueOrDefault(slot.Key);

    /// <summary>
    /// Leaves out slots that still wait for a choice, so that PrizesOf never has to index with
    /// choice 0.
    /// </summary>
    private static IEnumerable<Slot> Chosen(Role role, uint card, uint when) =>
        s_slots.Where(slot => slot.Card == card && slot.When == when && ChoiceOf(role, slot) != 0);

    /// <summary>
    /// Choices count from 1 and the array from 0: choice 2 takes Prizes[1].
    /// </summary>
    private static Prize[] PrizesOf(Role role, uint card, uint when) => [.. Chosen(role, card, when).Select(slot => slot.Prizes[ChoiceOf(role, slot) - 1])];

    /// <summary>The catalogue tells what a card brings, so it follows the choices.</summary>
    private static void PushData(Player player)
    {
        player.Push<CSNotifySuperMonthCardData>(push => FillCards(player.Role, push));
        ChargeRules.PushWares(player);
    }

    private static void FillCards(Role role, CSNotifySuperMonthCardData push)
    {
        var kept = role.Get<MonthCards>();
        // Filling the message also marks the day as told, on which the heartbeat relies.
        kept.ToldDay = DayOf(GameServer.Now);
        push.IsClick = Convert.ToByte(kept.IsSeen);
        // Thirty days after the latest purchase of either card, in seconds from that moment and
        // not by the cards' days. DefaultIfEmpty gives 0 when nothing was bought, where Max alone
        // would throw.
        push.ActEndTime = kept.Bought.Values.DefaultIfEmpty().Max() + (c_days * ServerClock.DaySeconds);
        foreach (var type in s_cards.Select(static card => card.Type))
        {
            var entry = push.MonthCardList.AddNew();
            entry.MonthCardType = type;
            entry.LastDays = DaysLeft(role, type);
            entry.RecvDailyAwardTimestamp = kept.Claimed.GetValueOrDefault(type);
            // Days left above 0 prove that the purchase is in the dictionary, so the lookup can't
            // fail.
            entry.BuyMonthCardTime = entry.LastDays > 0 ? kept.Bought[type] : 0;
            foreach (var slot in Chosen(role, type, c_onPurchase))
                entry.BuyBootyFieldList.Add(new() { Field = slot.Field, BootyID = ChoiceOf(role, slot) });

            foreach (var slot in Chosen(role, type, c_daily))
                entry.DailyBootyFieldList.Add(new() { Field = slot.Field, BootyID = ChoiceOf(role, slot) });
        }
    }

    private sealed record Card(uint Type, string Name, int Price, PrivilegeType Privilege);

    /// <summary>
    /// The order of the prizes has a meaning: saved choices hold positions, so moving a prize would
    /// change what heroes have chosen.
    /// </summary>
    private sealed record Slot(uint Card, uint When, uint Field, params Prize[] Prizes)
    {
        /// <summary>
        /// The last slot's key is "2 2 3". The choices are stored under these texts, so another
        /// format would lose them.
        /// </summary>
        public string Key => $"{Card} {When} {Field}";

        public void FillPrizes(CSSuperMonthCardBootyCfg cfg)
        {
            cfg.CardType = Card;
            cfg.BootyType = When;
            cfg.Field = Field;
            cfg.IsOptional = (byte)(Prizes.Length > 1 ? 1 : 0);
            foreach (var prize in Prizes)
            {
                var entry = cfg.BootyIDList.AddNew();
                // Read after the entry was added, so the first prize gets 1, the numbering that
                // the choice request expects.
                entry.BootyID = cfg.BootyIDCnt;
                entry.BootyList.AddPrizes(prize);
            }
        }
    }

    /// <summary>
    /// A card missing from Bought or Claimed was never bought or claimed. A purchase doesn't clear
    /// Choices, so they hold for the next card of that type until the hero changes them.
    /// </summary>
    private sealed class MonthCards
    {
        /// <summary>Whether the hero has opened their window.</summary>
        public bool IsSeen;

        /// <summary>The cards' day that was last sent to the client.</summary>
        public long ToldDay;

        /// <summary>Times of the last purchase and the last reward, by card.</summary>
        public Dictionary<uint, uint> Bought = [], Claimed = [];

        /// <summary>Numbers of the chosen prizes, by <see cref="Slot.Key"/>.</summary>
        public Dictionary<string, uint> Choices = [];
    }
}

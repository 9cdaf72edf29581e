using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>
/// Lucky week (Gifts/LuckyWeek). A card for seven days from its purchase; the season's end brings what is left. Where a day has several rewards the hero
/// chooses, before he buys and until the day is due.
/// </summary>
public sealed class GoodSignRules : Festival
{
    /// <summary>Shop id of the card.</summary>
    private const uint c_ware = 34007;
    /// <summary>What the card is worth, in percent of its price.</summary>
    private const uint c_worth = 600;
    /// <summary>Key of the number of the season's days before the purchase.</summary>
    private const int c_before = 0;

    private static readonly Prize[][] s_days =
    [
        [Jade(300)], [Gold(50000)], [Iron(80), Treats(30), Sand(30)], [BronzeKeys(6)], [Pills(5)], [Caskets(4)], [GoldenKeys(6), Tokens(6), Brocade(30)],
    ];

    public GoodSignRules() : base(FuncType.FUNC_TYPE_LUCKY_WEEK_CARD)
    {
        OnRequest<CSClickLuckyWeekReq, CSClickLuckyWeekRes>((player, _, _) => Today(player.Role)[0] = 1);
        OnRequest<CSChangeLuckyWeekCardReq, CSChangeLuckyWeekCardRes>((player, req, _) =>
        {
            // Refuses a prize that doesn't exist.
            Numbered(Numbered(s_days, req.Day), req.BootyID);
            Refusal.Unless(!IsDue(player.Role, req.Day), RefusalReason.DoneAlready);
            ThisSeason(player.Role)[-req.Day] = (int)req.BootyID;
        });
        OnClaim<CSLuckyWeekCardAwardReq, CSLuckyWeekCardAwardRes>((player, req) =>
            ThisSeason(player.Role).Take(req.Day, PrizesOf(ThisSeason(player.Role), req.Day), IsDue(player.Role, req.Day)));
    }

    private static IEnumerable<int> Days => Enumerable.Range(1, s_days.Length);

    public override string SavedAs => "LuckyWeekRules";

    public override IEnumerable<Ware> Wares(Role role) =>
        [new Ware(c_ware, ChargeGoods.LuckyWeekCard, "幸运周卡|Lucky week", 30) { Check = CheckPurchase, Paid = BeginCard }];

    /// <summary>The card's rewards, also those of the days on which he didn't come.</summary>
    public override IEnumerable<Prize> TakeUnclaimed(Player player)
    {
        var tally = ThisSeason(player.Role);
        return IsBought(player.Role) ? tally.TakeRest(Days.Select(day => ((long)day, PrizesOf(tally, day)))) : [];
    }

    protected override void PushConfig(Player player) => player.Push<CSNotifyLuckyWeekCardCfg>(static push =>
    {
        push.GoodID = c_ware;
        push.RebateValue = c_worth;
        foreach (var offers in s_days)
        {
            var day = push.CardList.AddNew();
            day.Day = push.CardCnt;
            day.IsOptional = Flag(offers.Length > 1);
            foreach (var (number, prize) in Numbered(offers))
            {
                var offer = day.BootyData.AddNew();
                offer.BootyID = (uint)number;
                offer.BootyList.AddPrizes(prize);
            }
        }
    });

    protected override void PushProgress(Player player) => player.Push<CSNotifyLuckyWeekCardData>(push =>
    {
        var role = player.Role;
        var season = Season.Of(player.Role);
        push.ActEndTime = (int)season.End;
        push.NowDay = CardDay(role);
        push.IsBuyWeekCard = Flag(IsBought(role));
        push.IsClick = Flag(Today(role).Has(0));
        foreach (var day in Days)
        {
            if (ThisSeason(role).Has(day))
                push.AwardList.Add(day);

            push.OptBoxData.Add(new() { Day = (uint)day, BootyID = (uint)ChoiceOf(ThisSeason(role), day) });
        }
    });

    private static bool IsBought(Role role) => role.GetThisSeason<WaresBought>()[c_ware] > 0;

    /// <summary>The chosen prize of a day, from 1; 0 for none. Choices are saved under the day's negative.</summary>
    private static int ChoiceOf(Tally tally, int day) => Numbered(s_days, day).Length == 1 ? 1 : tally[-day];

    private static Prize[] PrizesOf(Tally tally, int day) => [Numbered(Numbered(s_days, day), ChoiceOf(tally, day))];

    private int CardDay(Role role) => Season.Of(role).Day - ThisSeason(role)[c_before];

    private bool IsDue(Role role, long day) => IsBought(role) && CardDay(role) >= day;

    private void BeginCard(Player player)
    {
        ThisSeason(player.Role)[c_before] = Season.Of(player.Role).Day - 1;
        PushProgress(player);
    }

    private void CheckPurchase(Player player)
    {
        CheckOpen(player);
        Refusal.Unless(!IsBought(player.Role), RefusalReason.DoneAlready);
        Refusal.Unless(Days.All(day => ChoiceOf(ThisSeason(player.Role), day) > 0), RefusalReason.NotYet);
    }
}

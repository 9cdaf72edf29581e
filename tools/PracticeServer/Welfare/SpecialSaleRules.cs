/*
 * Sells one fixed bundle for diamonds, with the purchase counted in the hero's tally for the
 * season. The claim rule takes the price and hands over the prizes, and Report tells the game the
 * offer, its end and whether it has been bought. Both use key 0 of the tally and the same prize
 * list.
 */
using net;
using PracticeServer.Activity;
using PracticeServer.Items;
using PracticeServer.Rules;
using PracticeServer.World;
using ResDef;
using static PracticeServer.Activity.Gifts;

namespace PracticeServer.Welfare;

/// <summary>A mount with its fodder at less than half the price, once each season.</summary>
public sealed class SpecialSaleRules : Festival
{
    /// <summary>
    /// The mount's number serves twice: as the goods id in the bundle and as the FashionID of the
    /// model on show.
    /// </summary>
    private const uint c_mount = 22305, c_price = 980, c_showsMount = 2;
    /// <summary>
    /// Tenths of the full price, so 4.5 means 45 percent. It is only shown, and what is paid is
    /// c_price.
    /// </summary>
    private const float c_tenths = 4.5f;

    private static readonly Prize[] s_prizes = [Prize.Goods(c_mount), Prize.Goods(22201, 30), Prize.Goods(22202, 10), Gold(50000)];

    public SpecialSaleRules() : base(FuncType.FUNC_TYPE_RES_SPECIAL_SALE) => OnClaim<CSResSpecialSaleBuyReq, CSResSpecialSaleBuyRes>((player, _) =>
    {
        player.Pay(CurrencyType.CURRENCY_DIAMOND, c_price);
        return ThisSeason(player.Role).Take(0, s_prizes);
    });

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_RES_SPECIAL_SALE];

    protected override void Report(Player player) => player.Push<CSNotifyResSpecialSaleData>(push =>
    {
        // The season's number goes out as the activity's sub id, so each new season shows as a new
        // sale with an unused tally.
        var season = Season.Of(player.Role);
        (push.ActivitySubID, push.EndTime, push.IsBuy) = ((uint)season.Number, season.End, Flag(ThisSeason(player.Role).Has(0)));
        (push.ModelType, push.FashionID, push.ModelScale) = (c_showsMount, c_mount, 0.8f);
        (push.CurrencyID, push.CurrencyNum, push.Discount) = ((uint)CurrencyType.CURRENCY_DIAMOND, c_price, c_tenths);
        push.BootyAwardList.Show(s_prizes);
    });
}

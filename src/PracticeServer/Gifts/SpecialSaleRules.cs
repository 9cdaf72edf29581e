using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>
/// Special sale (Gifts/SpecialSale). Once each season, a mount with its fodder at less than half the price in jade, or a chest of gold for notes, in
/// turns.
/// </summary>
public sealed class SpecialSaleRules : Festival
{
    /// <summary>Item id of the mount, and its price in jade.</summary>
    private const uint c_mount = 22305, c_price = 980;
    /// <summary>What the window shows: a model of this type, or a picture in place of a model.</summary>
    private const int c_showsMount = 2, c_showsPicture = 1;
    /// <summary>What the chest is worth, in percent of its price.</summary>
    private const int c_percent = 300;
    /// <summary>Tenths of the mount's full price that are left to pay.</summary>
    private const float c_tenths = 4.5f;

    private static readonly Prize[] s_prizes = [Prize.Goods(c_mount), Prize.Goods(22201, 30), Prize.Goods(22202, 10), Gold(50000)];

    private readonly Ware m_chest;

    public SpecialSaleRules() : base(FuncType.FUNC_TYPE_RES_SPECIAL_SALE)
    {
        OnClaim<CSResSpecialSaleBuyReq, CSResSpecialSaleBuyRes>((player, _) =>
        {
            Refusal.Unless(!IsForMoney(player.Role), RefusalReason.NoSuchThing);
            player.Pay(CurrencyType.CURRENCY_DIAMOND, c_price);
            return ThisSeason(player.Role).Take(0, s_prizes);
        });
        m_chest = new(34010, ChargeGoods.TargetGift, "金玉礼盒|A gift box of gold", 30, Jade(300), GoldenKeys(3), Gold(150000))
        {
            Check = player => Refusal.Unless(IsForMoney(player.Role) && !ThisSeason(player.Role).Has(0), RefusalReason.DoneAlready),
            Paid = player =>
            {
                ThisSeason(player.Role).Increase(0);
                PushProgress(player);
            },
        };
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_RES_SPECIAL_SALE];

    public override IEnumerable<Ware> Wares(Role role) => [m_chest];

    protected override void PushProgress(Player player) => player.Push<CSNotifyResSpecialSaleData>(push =>
    {
        var season = Season.Of(player.Role);
        push.ActivitySubID = (uint)season.Number;
        push.EndTime = season.End;
        push.IsBuy = Flag(ThisSeason(player.Role).Has(0));
        if (IsForMoney(player.Role))
        {
            push.GoodID = m_chest.Id;
            push.Discount = c_percent;
            push.ModelShowType = c_showsPicture;
            push.ModelPath = "welfare_tall_parcels";
            return;
        }

        push.ModelType = c_showsMount;
        push.FashionID = c_mount;
        push.ModelScale = 0.8f;
        push.CurrencyID = (uint)CurrencyType.CURRENCY_DIAMOND;
        push.CurrencyNum = c_price;
        push.Discount = c_tenths;
        push.BootyAwardList.AddPrizes(s_prizes);
    });

    private static bool IsForMoney(Role role) => Season.Of(role).Number % 2 == 0;
}

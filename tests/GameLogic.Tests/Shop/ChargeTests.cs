/*
 * Checks purchases that are paid with real money or with notes, and the messages for invalid
 * orders. Orders are created and completed directly on the practice server, under its lock, while
 * the client learns of the results through its usual messages. An order needs a check request from
 * the client first, so the helper Allowed sends one and waits before it calls Order.
 */
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.Shop;

public class ChargeTests : SessionTest
{
    /// <summary>
    /// The tests rely on the prices: c_sixYuan needs a payment of 6, and c_onceOnly costs 6 notes.
    /// </summary>
    private const uint c_sixYuan = 33001, c_onceOnly = 33011, c_note = 1003;

    private static ShopDataMgr Data => ShopDataMgr.Instance;

    public override void Dispose()
    {
        // The server is static and outlives the test, so the switch must not stay on for the next
        // one.
        Server.AllowsGmCommands = false;
        base.Dispose();
    }

    [Fact]
    public void A_developers_order_must_be_requested_and_fully_paid_and_is_delivered_once()
    {
        Enter();
        Server.AllowsGmCommands = true;
        var (player, uin) = (Center.m_curPlayerData!, Center.CurrAccount.m_uin);
        var before = player.Diamond;
        // Nothing has been requested yet, so there is no order although the commands are allowed.
        // The next order is requested, but 5 is less than its price of 6.
        Assert.Null(Order());
        Assert.False(Pay(Allowed(), 5));
        var order = Allowed();
        Server.AllowsGmCommands = false;
        // With the switch off, neither can a new order be made nor an existing one be completed.
        // The refusal must not use up the order, because it is paid below.
        Assert.Equal((null, false), (Order(), Pay(order, 6)));
        Server.AllowsGmCommands = true;
        // The tuple is evaluated from left to right: the first payment delivers, the second one
        // for the same order is refused.
        Assert.Equal((true, false), (Pay(order, 6), Pay(order, 6)));
        Server.Advance(ServerClock.DaySeconds);
        Settle();
        Assert.True(Pay(Allowed(), 6));
        Until(() => Data.GetChargeDataEntry(c_sixYuan)?.BuyNum == 2, "both purchases to be told");
        // The two deliveries bring 120 + 60 diamonds, and 2 x 6 = 12 in money paid.
        Assert.Equal((before + 120 + 60, 12u), (player.Diamond, player.TotalRmb));

        string? Order()
        {
            string? id = null;
            Server.RunLocked(() => id = ChargeRules.CreateOrder(Server, uin, player.roleid, c_sixYuan));
            return id;
        }

        string Allowed()
        {
            Client.SendRequest<net.CSChargeCheckReq, net.CSChargeCheckRes>(req => req.GoodId = c_sixYuan);
            Settle();
            return Order()!;
        }

        static bool Pay(string id, float amount)
        {
            var isPaid = false;
            Server.RunLocked(() => isPaid = ChargeRules.CompleteOrder(Server, id, amount));
            return isPaid;
        }
    }

    [Fact]
    public void Notes_pay_for_goods_until_their_limit_is_reached()
    {
        Enter();
        OnServer(player => player.Give(c_note, 4));
        Settle();
        var refusal = "";
        Client.SendRequest<net.CSChargeCheckReq, net.CSChargeCheckRes>(
            req => req.GoodId = c_onceOnly, onRefused: result => refusal = TextConfigMgr.Instance.GetText(result));
        ShopNetMsgMgr.Instance.ChargeCheckReq(c_onceOnly);
        Settle();
        // Four notes are too few for a price of 6, so they stay and no purchase is recorded. The
        // refusal names the 2 that are missing.
        Assert.Equal((4u, null), (ActorHelper.GetItemNum(c_note), Data.GetChargeDataEntry(c_onceOnly)));
        Assert.Contains("2", refusal);

        OnServer(player => player.Give(c_note, 8));
        Settle();
        // Two requests go out before a reply. With 4 + 8 = 12 notes both could be paid, but the
        // limit allows one, which leaves 6.
        ShopNetMsgMgr.Instance.ChargeCheckReq(c_onceOnly);
        ShopNetMsgMgr.Instance.ChargeCheckReq(c_onceOnly);
        Settle();
        Assert.Equal((6u, 1), (ActorHelper.GetItemNum(c_note), Data.GetChargeDataEntry(c_onceOnly)!.BuyNum));
        Assert.DoesNotContain(Data.GetCurGiftBagDatas(), bag => bag.GoodsID == c_onceOnly);
    }

    [Theory]
    [InlineData("{}", TextDefine.ID_TIPS_CHARGE_NO_ORDER_NOW, 0)]
    [InlineData("""{"ret":5}""", TextDefine.ID_CHARGE_CREATE_ORDER_RET_ERROR, 5)]
    [InlineData("""{"ret":0,"OrderID":""}""", TextDefine.ID_CHARGE_CREATE_ORDER_EMPTY, 0)]
    [InlineData("""{"ret":0,"OrderID":"a"}""", TextDefine.ID_CHARGE_GET_GOODS_INFO_FAILED, 0)]
    public void Each_invalid_order_has_its_error_message(string reply, TextDefine told, int number)
    {
        // The rows follow the order of the checks: no result at all, a result other than 0, an
        // empty order id, and an id without goods. Only the second message contains a number, the
        // result 5.
        Enter();
        Assert.Equal(G.R(told, number), ChargeMgr.GetOrderError(0, DJson.Deserialize(reply)));
    }
}

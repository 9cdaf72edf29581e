/*
 * Takes an approved purchase from the order to its payment. StartCharge requests the order over
 * HTTP, and OnCreateOrder lets GetOrderError judge the answer before it picks a way to pay: a page
 * named in the order, a simulated payment on desktop, the web page from the server's approval, or
 * the channel's SDK. Rewards do not wait on this path: OnNotifyChargeSucc shows them when the
 * server reports the charge. No state is kept between the steps, so callbacks carry what later
 * ones need.
 */
using System.Globalization;
using Engine;
using net;

namespace Q9Game;

/// <summary>Creates the order for a purchase that the server has approved, and passes it on for payment.</summary>
public static class ChargeMgr
{
    /// <summary>Ids under which the payment pages know the game.</summary>
    private const string c_orderPageApp = "1018", c_webPayApp = "1030";

    public static void StartCharge(uint goodsId, bool isWebPay, string webPayUrl)
    {
        var center = DataCenterSys.Instance;
        var address = PlatformConfigMgr.Instance.CreateOrderUrl;
        // The order needs both an address and a loaded player, whose roleid goes into the request.
        // The pattern tests for the player and names it in one step.
        if (address.Length == 0 || center.m_curPlayerData is not { } player)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_CHARGE_NO_ORDER_NOW);
            return;
        }

        var account = center.CurrAccount;
        var url = new HttpRequestUrl(address)
            .AddParam("statistics_name", DZorLib.GetStatisticsName())
            .AddParam("uin", $"{account.m_uin}")
            .AddParam("goodid", $"{goodsId}")
            .AddParam("platformid", isWebPay ? "h5" : $"{account.m_channeltype}")
            .AddParam("worldid", $"{center.DirMgr.LoginWorldId}")
            .AddParam("channel", account.m_channelname)
            .AddParam("device_id", DZorLib.GetDeviceID())
            .AddParam("real_channel", DZorLib.GetChannelName())
            .AddParam("pid", $"{DZorLib.GetPackageID()}")
            .AddParam("roleid", $"{player.roleid}");
        // The lambda carries isWebPay and webPayUrl over the wait, as OnCreateOrder takes them
        // from the approval and not from the order.
        DHttpRequest.Request(url.UrlFullPath, (result, response) => OnCreateOrder(result, response, isWebPay, webPayUrl));
    }

    public static void OnCreateOrder(int result, string response, bool isWebPay, string webPayUrl)
    {
        // The response is parsed only if the request succeeded. The null order of a failed request
        // is still reported as a network error, since GetOrderError looks at the result first.
        var order = result == 0 ? DJson.Deserialize(response) : null;
        if (GetOrderError(result, order) is { } fault)
        {
            UISys.Mgr.ShowTipMsg(fault);
            return;
        }

        // The null-forgiving marks here and below rest on GetOrderError, which has just shown that
        // the order, its OrderID and its goods exist. The goods are those named by the order's own
        // goodid.
        var goods = ShopDataMgr.Instance.GetGoodInfo(GoodsIdOf(order!))!;
        var orderId = order!.GetStringDataByKey("OrderID")!;
        // This field holds the address of a payment page.
        if (order.GetStringDataByKey("newItemID") is { Length: > 0 } page)
        {
            OpenPaymentPage(page, goods, orderId, c_orderPageApp);
            return;
        }

        // Desktop and editor are tested first, so they simulate the payment whatever isWebPay
        // says. The web page from the approval is used only in SDK builds.
        if (DPlatform.IsPcOrEditorPlatform())
            SimulatorPay(goods.Price, orderId);
        else if (DZorLib.IsSDKVersion() && isWebPay)
            OpenPaymentPage(webPayUrl, goods, orderId, c_webPayApp);
        else if (DZorLib.IsSDKVersion())
            PayInChannel(goods, orderId);

        DEventLogReport.ClickChargeBtn();
    }

    public static void OnNotifyChargeSucc(CSNotifyChargeSucc push)
    {
        // Rewards and reports both read the goods' entry, so a push whose goods are not found ends
        // here.
        if (ShopDataMgr.Instance.GetGoodInfo(push.GoodID) is not { } goods)
            return;

        GameClient.ShowRewards(goods.BootyList);
        if (ZorPlatform.IsSDKVersion())
            PurchaseEvents.ReportCharge(goods, push);
    }

    /// <returns>The error to show; null for an order that can be paid.</returns>
    public static string? GetOrderError(int result, DJsonData? order)
    {
        // The checks run from the outside in, each relying on those before it: the request, the
        // JSON, its ret code, the order id and at last the goods.
        if (result != 0)
            return G.R(TextDefine.ID_CHARGE_CREATE_ORDER_NET_ERROR, (CSMsgResult)result);

        if (order is null)
            return G.R(TextDefine.ID_CHARGE_PARSE_CREATE_ORDER_JSON_ERROR);

        if (!order.ContainsKey("ret"))
            return G.R(TextDefine.ID_TIPS_CHARGE_NO_ORDER_NOW);

        // Matches any code but 0 and names it for the message: 5 is shown as error 5, while 0 goes
        // on to the next check.
        if (order.GetIntDataByKey("ret") is not 0 and var ret)
            return G.R(TextDefine.ID_CHARGE_CREATE_ORDER_RET_ERROR, ret);

        if (order.GetStringDataByKey("OrderID") is not { } orderId)
            return G.R(TextDefine.ID_TIPS_CHARGE_NO_ORDER_NOW);

        if (orderId.Length == 0)
            return G.R(TextDefine.ID_CHARGE_CREATE_ORDER_EMPTY, 0);

        return ShopDataMgr.Instance.GetGoodInfo(GoodsIdOf(order)) is null ? G.R(TextDefine.ID_CHARGE_GET_GOODS_INFO_FAILED, GoodsIdOf(order)) : null;
    }

    private static uint GoodsIdOf(DJsonData order) => (uint)order.GetIntDataByKey("goodid");

    private static void OpenPaymentPage(string page, CSGoodsInfoEntry goods, string orderId, string appId) =>
        App.OpenUrl(new HttpRequestUrl(page).AddParam("productid", $"{goods.GoodsID}").AddParam("app_order_id", orderId).AddParam("appid", appId).UrlFullPath);

    /// <summary>Reports the order as paid, as a desktop has no store. Only test servers accept that.</summary>
    private static void SimulatorPay(float price, string orderId)
    {
        if (PlatformConfigMgr.Instance.PayUrl is not { Length: > 0 } address)
            return;

        // The invariant culture keeps the point in the amount: 4.99 is sent as "4.99", even where
        // the system would write "4,99".
        var url = new HttpRequestUrl(address).AddParam("order_id", $"{Guid.NewGuid()}").AddParam("app_order_id", orderId)
            .AddParam("amount", price.ToString(CultureInfo.InvariantCulture));
        DHttpRequest.Request(url.UrlFullPath, null);
    }

    private static void PayInChannel(CSGoodsInfoEntry goods, string orderId)
    {
        // The package id picks the product, limited to the array's range: with 3 products, id 5
        // gives index 2 and a negative id gives index 0. The array needs at least one entry, as
        // Math.Clamp rejects a maximum below its minimum.
        var product = goods.PlatformID[Math.Clamp(DZorLib.GetPackageID(), 0, goods.PlatformID.Length - 1)];
        var details = new DJsonData();
        details.AddDictData("PlatformID", product);
        details.AddDictData("OrderID", orderId);
        // The region is added only if one is set and its id is at least 1.
        if (GlobalRegionSys.Instance.CurRegion is { RegionID: >= 1 and var region })
            details.AddDictData("RegionID", region);

        // Channels in China expect the plain id of the order.
        var ext = BaseConfigInfo.LocalAreaType == LocalAreaType.CN ? orderId : DJson.Serialize(details) ?? "";
        DZorLib.Pay($"{goods.GoodsID}", product, goods.Name, PlatformConfigMgr.Instance.PayUrl, num: 1, goods.Price, ext);
    }
}

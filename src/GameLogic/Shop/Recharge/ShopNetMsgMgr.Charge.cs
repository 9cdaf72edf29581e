using net;
using ResDef;

namespace Q9Game;

/// <summary>Purchases for money, or for a voucher in its place.</summary>
public sealed partial class ShopNetMsgMgr
{
    private const float c_chargePause = 2;
    private float m_lastRequestTime = -c_chargePause;

    /// <summary>Begins every purchase for money. When it is paid its rewards are shown, and its feature hears of it by its own pushes.</summary>
    public void ChargeCheckReq(uint goodsId, bool isUseCoupon = true)
    {
        if (isUseCoupon && ShopDataMgr.Instance.GetGoodInfo(goodsId) is { } goods && HasCoupons(goods.Coupon)) CouponBuyGoodsReq(goodsId, goods.Coupon);
        else SendChargeCheckReq(goodsId);
    }

    private static bool HasCoupons(int price) => ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_COUPON)
        && ActorHelper.GetItemNum((uint)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.CouponItemID)) >= price;

    private static void CouponBuyGoodsReq(uint goodsId, int coupon) =>
        Client.Ask<CSUseCouponBuyGoodsReq, CSUseCouponBuyGoodsRes>(
            req => req.GoodsID = goodsId, _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_SHOP_VOUCHERS_SPENT, coupon));

    private void SendChargeCheckReq(uint goodsId)
    {
        if (GameTime.realtimeSinceStartup - m_lastRequestTime < c_chargePause)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_COMM_MULTI_CHARGE_CHECK_REQ);
            return;
        }

        m_lastRequestTime = GameTime.realtimeSinceStartup;
        Client.Ask<CSChargeCheckReq, CSChargeCheckRes>(
            req => req.GoodId = goodsId,
            static res => ChargeMgr.StartCharge(res.GoodId, res.IsWebPay != 0, res.WebPayUrl));
    }
}

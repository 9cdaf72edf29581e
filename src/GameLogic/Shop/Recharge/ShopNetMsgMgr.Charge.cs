using net;
using ResDef;

namespace Q9Game;

/// <summary>Purchases for money, or for vouchers instead.</summary>
public sealed partial class ShopNetMsgMgr
{
    private const float c_chargeCooldown = 2; // seconds
    private float m_lastRequestTime = -c_chargeCooldown;

    /// <summary>Starts any purchase for money. Once it is paid, the rewards are shown, and the server sends the feature its new state.</summary>
    /// <param name="isUseCoupon">Whether vouchers may pay instead, as every caller lets them.</param>
    public void ChargeCheckReq(uint goodsId, bool isUseCoupon = true)
    {
        if (isUseCoupon && ShopDataMgr.Instance.GetGoodInfo(goodsId) is { } goods && HasCoupons(goods.Coupon))
            CouponBuyGoodsReq(goodsId, goods.Coupon);
        else
            SendChargeCheckReq(goodsId);
    }

    /// <summary>Whether the player can pay with vouchers instead, as he always can at a price of 0.</summary>
    private static bool HasCoupons(int price) => ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_COUPON)
        && ActorHelper.GetItemNum((uint)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.CouponItemID)) >= price;

    private static void CouponBuyGoodsReq(uint goodsId, int coupon) =>
        Client.SendRequest<CSUseCouponBuyGoodsReq, CSUseCouponBuyGoodsRes>(
            req => req.GoodsID = goodsId, _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_SHOP_VOUCHERS_SPENT, coupon));

    private void SendChargeCheckReq(uint goodsId)
    {
        if (GameTime.realtimeSinceStartup - m_lastRequestTime < c_chargeCooldown)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_COMM_MULTI_CHARGE_CHECK_REQ);
            return;
        }

        m_lastRequestTime = GameTime.realtimeSinceStartup;
        Client.SendRequest<CSChargeCheckReq, CSChargeCheckRes>(
            req => req.GoodId = goodsId,
            static res => ChargeMgr.StartCharge(res.GoodId, res.IsWebPay != 0, res.WebPayUrl));
    }
}

using net;

namespace Q9Game;

/// <summary>Buys from the shops.</summary>
public sealed class ShopNetMsgMgr : Singleton<ShopNetMsgMgr>
{
    public void BuyGoldReq(int needDiamond, Action? OnBuyGoldSuccessRes) =>
        GameClient.Instance.Ask<CSQuickBuyGoldReq, CSQuickBuyGoldRes>(req => req.Diamond = needDiamond, _ => OnBuyGoldSuccessRes?.Invoke());
}

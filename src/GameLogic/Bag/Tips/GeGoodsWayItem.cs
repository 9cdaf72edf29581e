/*
 * Shows one way to get an item and follows it on a click, provided that its function is open to
 * the player.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A way to get an item. A click opens its window or a quick purchase.</summary>
public sealed class GeGoodsWayItem : UIEventItem<GeGoodsWayItem>
{
    /// <summary>Values of <c>EventType</c>.</summary>
    private const int c_jump = 1, c_buy = 2;

    private Image m_imgIcon;
    private ZorText m_textWay;

    public void Init(GetGoodsWayConfig cfg, uint itemId)
    {
        UICommonCfg.SetSprite(m_imgIcon, cfg.Icon);
        m_textWay.Text = cfg.WayName;
        // Binds the row's current configuration and item, as rows are filled again for other
        // items.
        BindClickEvent(_ => FollowWay(cfg, itemId));
    }

    private static void FollowWay(GetGoodsWayConfig cfg, uint itemId)
    {
        if (!FuncOpenMgr.Instance.CheckFuncOpen((FuncType)cfg.FuncID, showTips: true))
            return;

        if (cfg.EventType == c_jump)
            UIJumpMsg.Instance.JumpUI(cfg.ParameterList);

        // A jump ends here without closing the tips. A purchase needs an offer for the item;
        // without one nothing happens.
        if (cfg.EventType != c_buy || ShopDataMgr.Instance.GetQuickBuyItemData(itemId) is not { } offer)
            return;

        GameEvent.Get<IShopUI>().ShowShopNewBuyGoddsUIById((int)itemId, (int)offer.m_limitCnt, buyCount: 1);
        UISys.Mgr.CloseWindow<EquipPropertyTipsUI>();
    }
}

/*
 * Ties the shop's UI events to the windows they open. RegUIMessage registers everything: plain
 * windows go through UISys.OpenOn, while events that need a check first go to the private methods.
 * It also sets up the jump to the shop, the callback that opens WebPayUI and the red dot on the
 * home screen.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Opens the shop's windows.</summary>
public sealed class ShopUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<BuySTMAUI>(IShopUI_Event.ShowBuySTMAUI);
        UISys.OpenOn<QuickBuyUIGold>(IShopUI_Event.ShowQuickBuyUIGold);
        GameEvent.AddListener(IShopUI_Event.ShowQuickBuyUI, ShowQuickBuyUI);
        GameEvent.AddListener<int, int, int>(IShopUI_Event.ShowShopNewBuyGoddsUIById, ShowQuickOffer);
        UISys.OpenOn<ShopBuyGoodsUI, CSOneShopItemData, uint>(
            IShopUI_Event.ShowShopBuyGoodsUI, static (window, goods, index) => window.InitUI(goods, index));
        GameEvent.AddListener<CSBootyAwardList, BuyBoxConfig?, int>(IShopUI_Event.ShowOpenBoxUI, ShowOpenBoxUI);
        GameEvent.AddListener<ShopGroupType>(IShopUI_Event.JumpMainShop, static group => GameMainUIController.GoToPage(GameMainButton.BtnShop, (int)group));
        UISys.OpenOn<ShopUI>(IShopUI_Event.ShowShopUI);
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.ShopUI, static (_, _) => GameEvent.Get<IShopUI>().ShowShopUI());
        SDKCallback.ShowWebPayUIAction = static url => UISys.Mgr.ShowWindowAsync<WebPayUI>(window => window.Init(url));
        // The check decides whether the dot is shown; the events after it name the changes that
        // can alter its answer.
        HomeNotifications.Instance.AddRedDot(
            GameMainButton.BtnShop,
            static () => ShopDataMgr.Instance.CheckShopPageRedPoint(),
            IShopLogicEvent_Event.OnBuyBoxSrvDataChange,
            IActorLogicEvent_Event.OnMainPlayerEquipChange); // raised for the bag, too
    }

    private static void ShowOpenBoxUI(CSBootyAwardList rewards, BuyBoxConfig? box, int alreadyBuyNum)
    {
        // The opening window needs both a box entry and at least one reward. Without either, the
        // plain reward window still shows what was won.
        if (box is null || rewards.AwardItemCnt == 0)
            GameClient.ShowRewards(rewards);
        else
            UISys.Mgr.ShowWindowAsync<ShopOpenBoxUI>(window => window.RefreshUI(rewards, box, alreadyBuyNum), bShowWaitUI: true);
    }

    private static void ShowQuickBuyUI()
    {
        // With the shop hidden, the event is ignored without a message.
        if (!DataCenterSys.Instance.DirMgr.IsShopHidden)
            UISys.Mgr.ShowWindowAsync<QuickBuyUI>();
    }

    private static void ShowQuickOffer(int itemId, int count, int buyCount)
    {
        // The event carries the id as int, but the lookup takes uint. An item without an offer
        // leads to a tip instead of a window.
        var offer = ShopDataMgr.Instance.GetQuickBuyItemData((uint)itemId);
        if (offer is null)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_QUICKBUY_ERROR_TIP_NO_GOODS);
        else
            UISys.Mgr.ShowWindowAsync<ShopBuyNewGoodsUI>(window => window.InitUI(offer, count, buyCount));
    }
}

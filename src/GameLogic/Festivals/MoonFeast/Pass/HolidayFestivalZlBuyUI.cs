/*
 * Lists the rewards of all levels on both tracks, and sells the pass as an item of the shop. The
 * lists are filled once at creation, while the button and the price follow the shop's data. A
 * purchase isn't confirmed here: it shows when new pass data arrives, and then the window closes.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Sells the pass, and lists all its rewards.</summary>
public sealed class HolidayFestivalZlBuyUI : UIWindow
{
    [Child] private RewardRow m_free, m_extra;
    private ZorText m_textCost;
    private Button m_btnBuy;

    private static HolidayActDataMgr Data => HolidayActDataMgr.Instance;

    protected override void BindMemberProperty() => m_btnBuy.AddSingleClick(static () =>
    {
        // While the shop doesn't have the item, a click does nothing.
        if (ShopDataMgr.Instance.GetSevenDayBattleGoodsInfo() is { } pass)
            ShopNetMsgMgr.Instance.ChargeCheckReq(pass.GoodsID);
    });

    protected override void RegisterEvent()
    {
        this.WatchOffers(RefreshButton, IShopLogicEvent_Event.OnShopDataChange);
        AddUIEvent(IHolidayActUI_Event.OnFestivalZlDataChange, () =>
        {
            // The event is also raised for new levels and for progress, so it doesn't prove a
            // purchase by itself.
            if (Data.HaveBuyFestivalZl())
                Close();
        });
    }

    protected override void OnCreate()
    {
        m_free.ShowRewards(HolidayActDataMgr.GetBootyListPreview(Data.PassLevels, FestivalZhanLingLevelAwardType.FZLLAT_FREE));
        m_extra.ShowRewards(HolidayActDataMgr.GetBootyListPreview(Data.PassLevels, FestivalZhanLingLevelAwardType.FZLLAT_EXTRA));
        RefreshButton();
    }

    /// <summary>
    /// When the pass isn't bought and the shop has no item yet, the price text stays as it was; a
    /// later shop event fills it in.
    /// </summary>
    private void RefreshButton()
    {
        m_btnBuy.Enable(!Data.HaveBuyFestivalZl());
        if (Data.HaveBuyFestivalZl())
            m_textCost.Text = G.R(TextDefine.ID_LABEL_BOUGHT);
        else if (ShopDataMgr.Instance.GetSevenDayBattleGoodsInfo() is { } pass)
            m_textCost.Text = G.R(TextDefine.ID_LABEL_XIAKEXING_COST, pass.PriceText());
    }
}

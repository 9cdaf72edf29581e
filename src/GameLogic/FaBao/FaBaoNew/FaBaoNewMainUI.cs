/*
 * Binds the five treasure pages to their tabs and keeps the tabs' red dots current. Init makes the
 * tabs, opens the wanted one and sets the dots for the first time; after that, events of
 * treasures, shop boxes and belongings each recompute the dots. The enum's numbers serve as page
 * ids throughout.
 */
namespace Q9Game;

/// <summary>The hall of magic treasures, with its five tabs.</summary>
public sealed class FaBaoNewMainUI : TabbedHallUI
{
    public void Init(FaBaoNewPageType tab)
    {
        // The tabs are made first, so that CheckRedNode has tabs to put its dots on.
        ShowTabs((int)tab);
        CheckRedNode();
    }

    protected override void OnCreate()
    {
        BindPage<FaBaoNewMainPageUI>((int)FaBaoNewPageType.FaBaoGe, TextDefine.LabelId21180255, "fb_board_icon_wdfb");
        BindPage<FaBaoNewXunBaoPageUI>((int)FaBaoNewPageType.XunBao, TextDefine.LabelId21180256, "fb_board_icon_xb");
        BindPage<FaBaoNewSuiPianPageUI>((int)FaBaoNewPageType.SuiPian, TextDefine.LabelId21180257, "fb_board_icon_sp");
        BindPage<FaBaoNewSuitPageUI>((int)FaBaoNewPageType.Suit, TextDefine.LabelId21180258, "fb_board_icon_tz");
        BindPage<FaBaoNewBattlePageUI>((int)FaBaoNewPageType.Battle, TextDefine.LabelId21180259, "fb_board_icon_sz");
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IFaBaoNewUI_Event.FaBaoDataChange, CheckRedNode);
        // The hunt's draws are boxes of the shop, so whether one is free changes with the shop's
        // data and not with the treasures'.
        AddUIEvent(IShopLogicEvent_Event.OnBuyBoxSrvDataChange, CheckRedNode);
        // Gaining or spending tokens decides whether ten draws can be paid.
        this.OnBelongingsChange(CheckRedNode);
    }

    private void CheckRedNode()
    {
        var data = FaBaoNewDataMgr.Instance;
        Pages.SetTabRedNode((int)FaBaoNewPageType.FaBaoGe, data.IsMyFaBaoRedShow());
        // Being able to pay for a single draw doesn't light the dot; only a free draw or enough
        // for ten does. The Suit tab gets no dot here.
        Pages.SetTabRedNode((int)FaBaoNewPageType.XunBao, XunBaoBoxes.IsFree || XunBaoBoxes.CanPayTen);
        Pages.SetTabRedNode((int)FaBaoNewPageType.SuiPian, data.IsSuiPianRedShow());
        Pages.SetTabRedNode((int)FaBaoNewPageType.Battle, data.IsBattleRedShow());
    }
}

/*
 * Registers five tabs in OnCreate, each under the number of its FaBaoNewPageType, and Init passes
 * a number of the same enum to CreateTabs. The red dot checks read live state from the data
 * manager and the box draws, so events have to trigger them again.
 */
namespace Q9Game;

/// <summary>The main window of magic treasures, with five tabs.</summary>
public sealed class FaBaoNewMainUI : FullScreenUI
{
    public void Init(FaBaoNewPageType tab) => CreateTabs((int)tab);

    protected override void OnCreate()
    {
        var data = FaBaoNewDataMgr.Instance;
        AddTab<FaBaoNewMainPageUI>(FaBaoNewPageType.FaBaoGe, TextDefine.ID_TITLE_FABAO, "fb_board_icon_wdfb", () => data.IsMyFaBaoRedShow());
        AddTab<FaBaoNewXunBaoPageUI>(
            FaBaoNewPageType.XunBao, TextDefine.ID_TITLE_FABAO_HUNT, "fb_board_icon_xb", static () => BoxDraws.Treasures.HasRedDot);
        AddTab<FaBaoNewSuiPianPageUI>(FaBaoNewPageType.SuiPian, TextDefine.ID_TITLE_FABAO_SHARDS, "fb_board_icon_sp", () => data.IsSuiPianRedShow());
        AddTab<FaBaoNewSuitPageUI>(FaBaoNewPageType.Suit, TextDefine.ID_TITLE_FABAO_SETS, "fb_board_icon_tz", null);
        AddTab<FaBaoNewBattlePageUI>(FaBaoNewPageType.Battle, TextDefine.ID_BTN_BIANSHEN_DEPLOY, "fb_board_icon_sz", () => data.IsBattleRedShow());
    }

    /// <summary>
    /// The hunt's dot depends on box draws and not on treasure data, hence the second event.
    /// </summary>
    protected override void RegisterEvent() => WatchUIEvents(CheckRedNode, IFaBaoNewUI_Event.FaBaoDataChange, IShopLogicEvent_Event.OnBuyBoxSrvDataChange);

    /// <summary>
    /// The chosen icon's name is derived: fb_board_icon_xb needs a sprite fb_board_icon_xb_xz too.
    /// </summary>
    private void AddTab<T>(FaBaoNewPageType tab, TextDefine name, string icon, Func<bool>? hasRedDot) where T : ChildPageBase, new() =>
        AddPage<T>((int)tab, name, icon, hasRedDot, chosenIcon: $"{icon}_xz");
}

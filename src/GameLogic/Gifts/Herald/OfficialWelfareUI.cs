/*
 * Defines the two tabs once, with their conditions and red dots, for this window and for the home
 * screen button. OfficialWelfareUIController calls Init with the tab to show first.
 */
namespace Q9Game;

/// <summary>Window with a tab for the game's official chat account and one for the personal customer service.</summary>
public sealed class OfficialWelfareUI : TabbedWindow
{
    /// <summary>
    /// The entries stand in the order of OfficialWelfareType, whose number Init passes on, so keep
    /// both in step. The personal service has two conditions: its own IsOpen and an open activity.
    /// </summary>
    public static readonly WindowTab[] Tabs =
    [
        WindowTab.Of<WechatOffcialAccountUI>(
            OfficialWelfareType.Welfare_GZGZH, TextDefine.ID_LABEL_OFFICIAL_WELFARE_GZGZH_TAB, "welfare_pigeon", OfficialWelfareDataMgr.Activity,
            static () => OfficialWelfareDataMgr.Instance.CheckGongZhongHaoRedPoint()),
        WindowTab.Of<SVIPUI>(
            OfficialWelfareType.Welfare_SVIP, TextDefine.ID_LABEL_OFFICIAL_WELFARE_SVIP, "icon_trophy",
            static () => SVIPDataMgr.Instance.IsOpen() && ActivityDataMgr.Instance.IsActivtyOpen(SVIPDataMgr.Activity),
            static () => SVIPDataMgr.Instance.CheckSVIPRedPoint()),
    ];

    /// <summary>
    /// Shared with the home screen button, so both follow the same changes.
    /// </summary>
    public static int[] DataEvents =>
    [
        IOfficialWelfareUI_Event.RefreshGongZhongHaoRed,
        IOfficialWelfareUI_Event.RefreshSVIPRed,
        IOfficialWelfareUI_Event.UpdateSVIPBtnOpenState,
    ];

    protected override bool HidesSingleTab => true;

    protected override int[] Events => DataEvents;

    public void Init(OfficialWelfareType type) => ShowTabs(Tabs, (int)type);
}

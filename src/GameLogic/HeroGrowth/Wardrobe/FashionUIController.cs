/*
 * Connects outfit events, item tips, window jumps and an equipment button to the windows that they
 * open. RegUIMessage does all the registering, and a window is requested only when one of its
 * callbacks runs.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of outfits and registers their buttons.</summary>
public sealed class FashionUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<FashionActiveUI, uint>(IFashionUI_Event.ShowFashionActiveUI, static (window, id) => window.Init(id));
        // Id 0 is ignored, so that the window never starts without an outfit to upgrade.
        GameEvent.AddListener<uint>(IFashionUI_Event.ShowFashionUpStarUI, static id =>
        {
            if (id != 0)
                UISys.Mgr.ShowWindowAsync<UpStarUI>(window => window.Init(id));
        });
        UISys.OpenOn<FashionYuanFenUI>(ICommUI_Event.ShowFashionYuanFenUI);
        ItemTips.SetOpener(
            ItemTipsKind.Fashion,
            static (info, look) => UISys.Mgr.ShowWindowAsync<FashionItemTipsUI>(window => window.Init(info, look.HasButtons, canGo: !look.IsOtherPlayer)));
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.FashionUI, static (_, _) => ShowFashionUI());
        // HasRedDot depends on outfits as well as bonds, and each has its own update event.
        EquipFuncButtons.Add(
            EquipBtnType.Cloth, FuncType.FUNC_TYPE_YIGUI, ShowFashionUI, HasRedDot,
            IFashionUI_Event.UpdateFashionData, IFashionUI_Event.UpdateFashionYuanFenData);
    }

    private static void ShowFashionUI() => UISys.Mgr.ShowWindowAsync<FashionUI>(bShowWaitUI: true);

    /// <summary>
    /// Bonds count only once their function is open, while outfits count regardless. Without player
    /// data there is no dot.
    /// </summary>
    private static bool HasRedDot() => DataCenterSys.Instance.m_curPlayerData?.FashionData is { } fashions
        && (fashions.CheckFashionNodeCanActive() || fashions.CheckFashionNodeHaveCanUpStar()
            || (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_FASHION_YUANFEN) && fashions.BYuanFenShowRed));
}

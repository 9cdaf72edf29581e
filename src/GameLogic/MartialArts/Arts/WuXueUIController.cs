/*
 * Connects martial arts to the rest of the game when RegUIMessage runs. UI events open windows and
 * hand their arguments to the window's Init or ShowFrom, so callers raise an event and needn't
 * know the window class. Using a book leads to WuXueBook.Read.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of martial arts, and registers the use of their books and the red dot.</summary>
public sealed class WuXueUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<WuXueItemDetailUI, uint>(IWuXueUI_Event.ShowWuXueItemDetailUI, static (window, id) => window.Init(id));
        UISys.OpenOn<WuXueDetailUI, uint, WuXueInfo?>(IWuXueUI_Event.ShowWuXueDetailUI, static (window, id, info) => window.Init(id, info));
        UISys.OpenOn<WuXueDetailUI, uint>(IWuXueUI_Event.ShowWuXueFromDetailUI, static (window, id) => window.ShowFrom(id));
        UISys.OpenOn<WuXueZhaoShiUseUI, WuXueInstallPos>(IWuXueUI_Event.ShowWuXueZhaoShiUseUI, static (window, pos) => window.Init(pos));
        UISys.OpenOn<CommonRuleUI, string>(IWuXueUI_Event.ShowRuleUI, static (window, content) => window.InitContent(content));
        GoodsUse.SetAction(GoodsFuncType.GOODS_FUNCTYPE_WUXUE, WuXueBook.Read);
        // The delegate decides about the dot, and tests whether the function is open before it
        // looks at the arts. The events name the changes that can alter its result, so a new
        // condition may need its event here.
        HomeNotifications.Instance.AddRedDot(
            GameMainButton.BtnWuXue,
            static () => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_WUXUE) && PlayerWuXueData.Own.CheckAllCanOperate(),
            IWuXueUI_Event.UpdateWuXueData,
            IActorLogicEvent_Event.OnMainPlayerEquipChange,
            IActorLogicEvent_Event.OnMainPlayerLevelChange,
            IActorLogicEvent_Event.OnMainPlayerGoldChange);
    }
}

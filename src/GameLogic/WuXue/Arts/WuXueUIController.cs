/*
 * Ties the UI events of the martial arts to the windows that answer them. Each listener opens its
 * window asynchronously and passes the event's arguments on in the callback, once there is a
 * window to take them. RegUIMessage also sets what using a martial arts item does, and when the
 * main button has its red dot.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of the martial arts.</summary>
public sealed class WuXueUIController : IUiController
{
    private static UIManager Mgr => UISys.Mgr;

    public void RegUIMessage()
    {
        GameEvent.AddListener<uint>(IWuXueUI_Event.ShowWuXueItemDetailUI, static id => Mgr.ShowWindowAsync<WuXueItemDetailUI>(window => window.Init(id)));
        GameEvent.AddListener<uint, WuXueInfo?>(IWuXueUI_Event.ShowWuXueDetailUI, static (id, info) => Mgr.ShowWindowAsync<WuXueDetailUI>(window => window.Init(id, info)));
        // The same window as for the details, but filled through ShowFrom instead of Init.
        GameEvent.AddListener<uint>(IWuXueUI_Event.ShowWuXueFromDetailUI, static id => Mgr.ShowWindowAsync<WuXueDetailUI>(window => window.ShowFrom(id)));
        GameEvent.AddListener<WuXueInstallPos>(IWuXueUI_Event.ShowWuXueZhaoShiUseUI, static pos => Mgr.ShowWindowAsync<WuXueZhaoShiUseUI>(window => window.Init(pos)));
        GameEvent.AddListener<string>(IWuXueUI_Event.ShowRuleUI, static content => Mgr.ShowWindowAsync<CommonRuleUI>(window => window.InitContent(content)));
        GoodsUse.SetAction(GoodsFuncType.GOODS_FUNCTYPE_WUXUE, WuXueBook.Read);
        // The events listed are those after which the condition is worth asking again; a condition
        // that comes to depend on something else needs its event here too.
        HomeHints.Instance.AddRedDot(
            GameMainButton.BtnWuXue, static () => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_WUXUE) && PlayerWuXueData.Own.CheckAllCanOperate(),
            IWuXueUI_Event.UpdateWuXueData, IWuXueUI_Event.OnWuXueSeen, IActorLogicEvent_Event.OnMainPlayerEquipChange, IActorLogicEvent_Event.OnMainPlayerLevelChange,
            IActorLogicEvent_Event.OnMainPlayerGoldChange);
    }
}

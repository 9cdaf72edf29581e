/*
 * Turns three ICommUI_Event events into windows, so that a feature can raise an event instead of
 * opening the window itself. RegUIMessage connects each event to its handler and has to run before
 * the first one is raised.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows that all features share.</summary>
public sealed class CommonUIController : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener<CSBroadcastNotifyRes>(ICommUI_Event.ShowGameWorldTip, ShowGameWorldTip);
        GameEvent.AddListener<CommonChooseParam>(ICommUI_Event.ShowCommonChooseUI, ShowCommonChooseUI);
        GameEvent.AddListener<FuncType, uint, int, CurrencyType>(ICommUI_Event.ShowCommonBuyNumUI, ShowCommonBuyNumUI);
    }

    /// <summary>
    /// The window opens asynchronously, so the message is handed over in the callback, once there
    /// is a window to take it.
    /// </summary>
    private static void ShowGameWorldTip(CSBroadcastNotifyRes msg) => UISys.Mgr.ShowWindowAsync<GameWorldTip>(window => window.AddMessage(msg));

    private static void ShowCommonChooseUI(CommonChooseParam param) => UISys.Mgr.ShowWindowAsync<CommonChooseUI>(window => window.Init(param));

    private static void ShowCommonBuyNumUI(FuncType type, uint dailyCanBuyCnt, int singlePrice, CurrencyType priceType) =>
        UISys.Mgr.ShowWindowAsync<CommonBuyNumUI>(window => window.InitCfg(type, dailyCanBuyCnt, singlePrice, priceType));
}

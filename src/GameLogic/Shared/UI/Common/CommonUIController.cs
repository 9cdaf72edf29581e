/*
 * Connects the shared UI events to their windows. RegUIMessage adds the listeners, so events
 * raised before it runs don't reach these handlers. The handlers keep no state of their own: they
 * pass the event's arguments to the window in a callback of UISys.Mgr, or close it.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows that all features share.</summary>
public sealed class CommonUIController : IUiController
{
    /// <summary>
    /// The type arguments of each listener repeat the parameters of the ICommUI method with the
    /// same name; change both together.
    /// </summary>
    public void RegUIMessage()
    {
        GameEvent.AddListener<string>(ICommUI_Event.ShowAsyncWaitUI, static className => ShowAsyncWaitUI(className, ""));
        GameEvent.AddListener<string, string>(ICommUI_Event.ShowAsyncWaitUITip, ShowAsyncWaitUI);
        GameEvent.AddListener<string>(ICommUI_Event.RemoveAsyncWaitRecord, RemoveAsyncWaitRecord);
        GameEvent.AddListener<CSBroadcastNotifyRes>(ICommUI_Event.ShowGameWorldTip, ShowGameWorldTip);
        GameEvent.AddListener<CSBootyAwardList, bool, bool, AdType>(ICommUI_Event.ShowGetRewardUI, ShowGetRewardUI<GetRewardUI>);
        GameEvent.AddListener<CSBootyAwardList, bool, bool, AdType>(ICommUI_Event.ShowGetRewardUIYongPanJinJi, ShowGetRewardUI<GetRewardUIYongPanJinJi>);
        GameEvent.AddListener<CSBootyAwardItem>(ICommUI_Event.ShowGetBigPrizeUI, ShowGetBigPrizeUI);
        GameEvent.AddListener<CommonChooseParam>(ICommUI_Event.ShowCommonChooseUI, ShowCommonChooseUI);
        GameEvent.AddListener(ICommUI_Event.ShowChangeNameUI, ShowChangeNameUI);
        GameEvent.AddListener(ICommUI_Event.CloseChangeNameUI, static () => UISys.Mgr.CloseWindow<ChangeNameUI>());
        GameEvent.AddListener(ICommUI_Event.ShowChangeSexUI, static () => UISys.Mgr.ShowWindowAsync<ChangeSexUI>());
        GameEvent.AddListener(ICommUI_Event.CloseChangeSexUI, static () => UISys.Mgr.CloseWindow<ChangeSexUI>());
        GameEvent.AddListener<FuncType, uint, int, CurrencyType>(ICommUI_Event.ShowCommonBuyNumUI, ShowCommonBuyNumUI);
    }

    /// <summary>Whether the list has a reward to show. Experience only counts with <paramref name="bShowExp"/>.</summary>
    public static bool HasShownReward(CSBootyAwardList awardList, bool bShowExp) => BootyHelper.GetBootyBaseShowDataList(awardList, bShowExp).Count > 0;

    /// <summary>
    /// The name identifies the wait, so RemoveAsyncWaitRecord must later get the same string.
    /// </summary>
    private static void ShowAsyncWaitUI(string recordName, string showTip) =>
        UISys.Mgr.ShowWindowAsync<AsyncWaitingUI>(window => window.RecordAsyncUI(recordName, showTip));

    private static void RemoveAsyncWaitRecord(string className) => UISys.Mgr.GetWindowAsync<AsyncWaitingUI>(window => window.RemoveRecordName(className));

    private static void ShowChangeNameUI()
    {
        // Without player data the window stays closed. The check is asked to show its own tips, so
        // nothing is reported here.
        if (DataCenterSys.Instance.m_curPlayerData?.CheckCanChangeName(showTips: true) ?? false)
            UISys.Mgr.ShowWindowAsync<ChangeNameUI>();
    }

    private static void ShowGameWorldTip(CSBroadcastNotifyRes msg) => UISys.Mgr.ShowWindowAsync<GameWorldTip>(window => window.AddMessage(msg));

    /// <summary>
    /// T is the window for the usual case. The last two parameters are there only to match the
    /// event's signature.
    /// </summary>
    private static void ShowGetRewardUI<T>(CSBootyAwardList awardList, bool bShowExp, bool haveAdFun, AdType adType) where T : GetRewardUI, new()
    {
        // A list with nothing to show opens no window, for example one with only experience while
        // bShowExp is false.
        if (!HasShownReward(awardList, bShowExp))
            return;

        // While QuickBuyUI exists, its own reward window replaces T, whichever of the two reward
        // events was raised.
        if (UISys.Mgr.GetWindow<QuickBuyUI>() is null)
            UISys.Mgr.ShowWindowAsync<T>(Fill);
        else
            UISys.Mgr.ShowWindowAsync<QuickBuyRewardUI>(Fill);

        // Takes the base class, so one method fills each of these windows; they must all derive
        // from GetRewardUI.
        void Fill(GetRewardUI window) => window.Init(awardList, bShowExp);
    }

    private static void ShowGetBigPrizeUI(CSBootyAwardItem item) => UISys.Mgr.ShowWindowAsync<GetBigPrizeUI>(window => window.SetData(item));

    private static void ShowCommonChooseUI(CommonChooseParam param) => UISys.Mgr.ShowWindowAsync<CommonChooseUI>(window => window.Init(param));

    /// <summary>
    /// No purchase action is passed: the window looks it up by type when the player confirms. The
    /// feature must have called CommonBuyNumUI.BindBuy by then, otherwise confirming only closes
    /// the window.
    /// </summary>
    private static void ShowCommonBuyNumUI(FuncType type, uint dailyCanBuyCnt, int singlePrice, CurrencyType priceType) =>
        UISys.Mgr.ShowWindowAsync<CommonBuyNumUI>(window => window.InitCfg(type, dailyCanBuyCnt, singlePrice, priceType));
}

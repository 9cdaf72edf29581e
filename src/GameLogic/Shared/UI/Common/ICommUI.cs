using net;
using ResDef;

namespace Q9Game;

/// <summary>Events that all features share: waiting, loading, the main window, rewards, and dialogs.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface ICommUI
{
    void ShowConsentAgreementUI();

    /// <summary>Shows that the game is waiting for the reply to a request, known by its sequence number.</summary>
    void ShowWaitUI(uint echoSeq);

    void ShowWaitUITip(uint echoSeq, string tip);

    void FinWaitUI(uint echoSeq);

    void ShowLoadingUI(Action? onLoaded);

    /// <summary>Closes the loading screen at once.</summary>
    void CloseLoadingUI();

    void UpdateLoadingUIProgress(uint curValue, uint maxValue);

    void UpdateLoadingUITips(string tips);

    void ShowFadeUI(Action? callback);

    /// <summary>Raised when everything has loaded. The loading screen closes a moment later, unless something else is to be loaded.</summary>
    void OnLoadFinish();

    void ShowGmPannel();

    void ShowGameMainUI(Action? onLoaded);

    void UpdataGuaJiData(CSGuaJiData data);

    void OnActivityOpenChg();

    void MainUIShowed();

    void ShowEquipPageModel(bool isShow);

    /// <summary>Shows the rewards that the player has received.</summary>
    /// <param name="bShowExp">Whether experience is listed, too.</param>
    /// <param name="haveAdFun">Nothing reads it, nor <paramref name="adType"/>.</param>
    void ShowGetRewardUI(CSBootyAwardList awardList, bool bShowExp, bool haveAdFun, AdType adType);

    void ShowGetBigPrizeUI(CSBootyAwardItem item);

    /// <summary>Raised when a window with received rewards has closed.</summary>
    /// <param name="uiType">Always the full name of <see cref="GetRewardUI"/>.</param>
    void DispatchDestroyUI(string uiType);

    void ShowGameWorldTip(CSBroadcastNotifyRes msg);

    void ShowChangeNameUI();

    void CloseChangeNameUI();

    void ShowChangeSexUI();

    void CloseChangeSexUI();

    void ShowCommonChooseUI(CommonChooseParam param);

    void ShowPropertyDetailUI(EquipPropertyDetailUIType type, int id);

    void ShowFashionYuanFenUI();

    void UpdateBagSize();

    /// <summary>Shows that a window is loading.</summary>
    void ShowAsyncWaitUI(string className);

    void ShowAsyncWaitUITip(string recordName, string showTip);

    void RemoveAsyncWaitRecord(string className);

    void CacheUnFinishLevelData(CSNotifyUnFinishLevelData resData);

    void ShowAsyncPlotUI();

    void ShowGetRewardUIYongPanJinJi(CSBootyAwardList awardList, bool bShowExp, bool haveAdFun, AdType adType);

    void GetBootyCfgInfo(CSGetBootyCfgRes resData);

    void ShowCommonBuyNumUI(FuncType type, uint dailyCanBuyCnt, int singlePrice, CurrencyType priceType);

    /// <summary>Raised when the player has accepted the terms before the first login.</summary>
    void ConsentAgreement();
}

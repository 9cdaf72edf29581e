/*
 * Lets the side that receives welfare data tell the windows about it without knowing them.
 * Listeners subscribe through IWelfareUI_Event, whose ids carry the method names, so a renamed
 * method means changing its listeners too. Most events carry nothing, and the listener reads the
 * new state from the data managers.
 */
using net;

namespace Q9Game;

/// <summary>Events of the welfare activities: their windows open, or their data has changed.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IWelfareUI
{
    void ShowWelfareUI(WelfareType type);

    void ShowSignInUI(SignInType type);

    void OnSignInClose();

    void SignInSucc();

    void UpdataLimitChargeData();

    /// <summary>
    /// Makes FirstChargeProgress check again whether to show the gift by itself.
    /// </summary>
    void RefreshFirstCharge();

    void RefreshSecondCharge();

    void ShowFirstChargeUI();

    void ShowSecondChargeUI();

    void RefreshLianXuCharge();

    void GetLianXuAwardSucc();

    /// <summary>
    /// Makes SuperGiftUI sort and draw its packs again, as a purchase may have used one up.
    /// </summary>
    void UpdataLevelLimitGift();

    /// <summary>
    /// Raised for new configuration and for new progress alike, so a listener may run while only
    /// one of them is there.
    /// </summary>
    void UpdataFestivalSignData();

    /// <summary>
    /// Raised by both exchange messages; CollectWordsUI then works out the trades left again.
    /// </summary>
    void UpdataCollectWordData();

    void UpdataTotalChargeData();

    /// <summary>
    /// IslandGiftUI passes over this while its light runs, and refreshes by itself at the end.
    /// </summary>
    void UpdateIslandGiftData();

    void RefreshIslandGiftRed();

    /// <summary>
    /// Carries the reply itself, which IslandGiftUI holds back until its light has stopped.
    /// </summary>
    void SendTruningGiftData(CSIslandGiftDrawRes res);

    void UpdataMergeServerData();

    void UnLockMergeServerData();

    void ShowTargetGiftUI(TargetGiftType giftType);

    void TargetGiftDataChange();

    void ShowZhaoCaiUI(bool isShow);

    void RefreshZhaoCaiMaoData();

    void RefreshZhaoCaiRecord();

    void OnRecvZhaoCaiInputRes(CSZhaoCaiActInputRes res);

    void UpdateFreeBuyData();

    void UpdateQuestuionData();

    void ShowQuestionUI(string title, string url, float delayCloseTime);

    void UpdatePeraonalGift();

    void OnSevenDayDataChange();

    void OnSevenDayTaskCfgChange();

    void OnSevenDaySubTaskCfgChange();

    void OnSevenDayTaskCntAwardCfgChange();

    void OnSevenDayIconCfgChange();

    void CheckSevenDayEntrance();

    void OnSevenDayClose();

    /// <summary>
    /// Listed in the Events of DiamondDiyUI, which asks for the configuration when it is created.
    /// </summary>
    void UpdateDiamondGift();

    void OnXianJunBaoKuActCfgChange();

    void OnXianJunBaoKuActDataChange();

    void OnXianJunbaoKuActRecordChange();

    void OnXianJunBaoKuTurnResult(CSXianJunActTurnRes res);

    void ShowMysticalTreasureUI();

    void ShowMysticalTreasureRuleUI();

    void OnXianYuHuiKuiChange();

    void RefreshNewLianXuCharge();

    void GetNewLianXuAwardSucc();

    void RefreshJoinQQGroupRed();

    void UpdateDailySuperValueGiftData();

    void UpdateSuperValueFundCfg();

    void UpdateSuperValueFundData();

    void UpdateGrowFundCfg();

    void UpdateGrowFundData();

    void RefreshSuperValueFundRed();

    void RefreshGrowFundRed();

    void ShowYongPanUI();

    void UpdateYongPanData();

    void SpecialSaleDataChange();

    void ShowSpecialSaleUI();

    void OnSpecialSaleUIClose();

    void OnLuckyWeekCardChange();

    void OnShareActivityDataChange();

    void ShowGroupActivityUI();

    void OnGroupBuyActivityDataChange();

    void UpdateAdVideoAwardUIData();

    void UpdateAdVideoPgAwardUIData();

    void ShowADVideoMainUI();

    void ShowSingleChargeUI();

    void OnSingleChargeDataChange();

    /// <summary>
    /// The activity comes as a plain int, so a listener has to take an int and a uint, in this
    /// order.
    /// </summary>
    void UpdateActiveNextOpenTime(int activityType, uint openTime);

    void UpdateBrannData();
}

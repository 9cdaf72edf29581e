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

    /// <summary>The tiers of spending have changed, or the player's progress.</summary>
    void UpdataLimitChargeData();

    void RefreshFirstCharge();

    void RefreshSecondCharge();

    void ShowFirstChargeUI();

    void ShowSecondChargeUI();

    void RefreshLianXuCharge();

    void GetLianXuAwardSucc();

    void UpdataLevelLimitGift();

    void UpdataFestivalSignData();

    void UpdataCollectWordData();

    /// <summary>The tiers of topping up have changed, or the player's progress.</summary>
    void UpdataTotalChargeData();

    void UpdateIslandGiftData();

    void RefreshIslandGiftRed();

    /// <summary>A prize of the gift island was drawn.</summary>
    void SendTruningGiftData(CSIslandGiftDrawRes res);

    void UpdataMergeServerData();

    /// <summary>The lucky bags of the merge event were unlocked.</summary>
    void UnLockMergeServerData();

    void ShowTargetGiftUI(TargetGiftType giftType);

    void TargetGiftDataChange();

    void ShowZhaoCaiUI(bool isShow);

    void RefreshZhaoCaiMaoData();

    void RefreshZhaoCaiRecord();

    void OnRecvZhaoCaiInputRes(CSZhaoCaiActInputRes res);

    void UpdateFreeBuyData();

    void UpdateQuestuionData();

    /// <param name="delayCloseTime">Seconds after which the window closes by itself; 0 for never.</param>
    void ShowQuestionUI(string title, string url, float delayCloseTime);

    void UpdatePeraonalGift();

    void OnSevenDayDataChange();

    void OnSevenDayTaskCfgChange();

    void OnSevenDaySubTaskCfgChange();

    void OnSevenDayTaskCntAwardCfgChange();

    void OnSevenDayIconCfgChange();

    void CheckSevenDayEntrance();

    void OnSevenDayClose();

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

    /// <summary>Opens the window of the group purchase, which the game doesn't have yet.</summary>
    void ShowGroupActivityUI();

    void OnGroupBuyActivityDataChange();

    void UpdateAdVideoAwardUIData();

    void UpdateAdVideoPgAwardUIData();

    void ShowADVideoMainUI();

    void ShowSingleChargeUI();

    void OnSingleChargeDataChange();

    void UpdateActiveNextOpenTime(int activityType, uint openTime);

    void UpdateBrannData();
}

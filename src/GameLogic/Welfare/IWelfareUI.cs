namespace Q9Game;

/// <summary>What the welfare centre tells its windows, and what they ask of others.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IWelfareUI
{
    void OnSignInClose();

    void OnSevenDayClose();

    void OnShareActivityDataChange();

    void ShowGroupActivityUI();

    void OnGroupBuyActivityDataChange();

    void UpdateAdVideoAwardUIData();

    void UpdateAdVideoPgAwardUIData();

    void ShowADVideoMainUI();

    void UpdateBrannData();
}

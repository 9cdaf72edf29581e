using net;

namespace Q9Game;

/// <summary>Events of the wish lanterns, which messages call TimeLuck.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IDiyTreasuryUI
{
    void ShowDiyTreasuryUI();

    void ShowDiyTreasurySelectUI();

    void ShowDiyTreasuryGetAwardUI(CSBootyAwardItem[] awards);

    void RefreshTimeLuckDataInfo();

    void RefreshTimeLuckGlobalDataInfo();

    void ShowDiyTreasuryAwardResult(CSTimeLuckActLotteryRes res);
}

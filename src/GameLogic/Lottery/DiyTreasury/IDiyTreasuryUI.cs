using net;

namespace Q9Game;

/// <summary>The treasury whose prizes the player picks.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IDiyTreasuryUI
{
    void ShowDiyTreasuryUI();

    void ShowDiyTreasurySelectUI();

    void ShowDiyTreasuryRuleUI();

    void ShowDiyTreasuryGetAwardUI(CSBootyAwardItem[] awards);

    void RefreshTimeLuckDataInfo();

    void RefreshTimeLuckGlobalDataInfo();

    void ShowDiyTreasuryAwardResult(uint arrayCnt, uint[] resultArray);

    void ShowDiyTreasuryRecordUI();
}

/*
 * Events of the board of wishes: some open its windows, others announce new data or carry a draw's
 * result.
 */
using net;

namespace Q9Game;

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

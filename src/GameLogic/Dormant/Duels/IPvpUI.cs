using BattleCore;
using net;

namespace Q9Game;

/// <summary>Events of matchmade battles: opening their windows, and changes of their data.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IPvpUI
{
    void ShowBattleResultUIPvp(CSPvpBattleFinRes result);

    void SendBattlePvpPlayerInfo(BattlePvpPlayerInfo info);

    void PvpAwardDataChange();

    void ShowPvpMatchTipUI(bool show);

    void ShowPvpDivisionUpUI(int divisionId);
}

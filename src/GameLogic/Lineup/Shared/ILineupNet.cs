using net;

namespace Q9Game;

/// <summary>The requests that both lineup modes have, each with messages of its own.</summary>
public interface ILineupNet
{
    void SetBattleSlotReq(CSBattleSlotEntry[] slots, Action onSaved);

    void GetMatchListReq();

    void SetBattleRivalReq(ulong roleId);

    void QuickBattleReq(ulong roleId);

    void SaoDangReq(ulong roleId);

    void DrawHangBootyReq();

    void BuyChallengeCntReq(int count);

    /// <param name="onRecords">Takes copies, the oldest first.</param>
    void BattleRecordReq(Action<CSBattleRecordEntry[]> onRecords);

    void LastTopThreeReq(Action<IEnumerable<LineupRival>> onTop);

    void QueryDefenseListReq(ulong roleId, Action<CSBattleDefenseEntry[]> onLineup);

    void UnlockUnitReq(uint unitId, Action onUnlocked);

    void UnlockSlotReq(uint slotId);
}

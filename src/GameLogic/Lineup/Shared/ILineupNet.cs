using net;

namespace Q9Game;

/// <summary>The requests that both lineup modes send, each with its own message types.</summary>
public interface ILineupNet
{
    void SetBattleSlotReq(CSBattleSlotEntry[] slots, Action onSaved);

    void GetMatchListReq();

    void SetBattleRivalReq(ulong roleId);

    /// <summary>Wins a challenge against a much weaker player without a battle.</summary>
    void QuickBattleReq(ulong roleId);

    /// <summary>Collects the rewards of a victory over a player with a lower rank, without a battle. The ranks stay as they are.</summary>
    void SaoDangReq(ulong roleId);

    /// <summary>Collects the idle income.</summary>
    void DrawHangBootyReq();

    void BuyChallengeCntReq(int count);

    /// <param name="onRecords">Gets copies of the records, the oldest first.</param>
    void BattleRecordReq(Action<CSBattleRecordEntry[]> onRecords);

    void LastTopThreeReq(Action<IEnumerable<LineupRival>> onTop);

    void QueryDefenseListReq(ulong roleId, Action<CSBattleDefenseEntry[]> onLineup);

    void UnlockUnitReq(uint unitId, Action onUnlocked);

    void UnlockSlotReq(uint slotId);
}

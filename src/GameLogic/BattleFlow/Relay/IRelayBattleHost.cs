using BattleCore;

namespace Q9Game;

/// <summary>The owner of the levels, as a relay battle calls it.</summary>
public interface IRelayBattleHost
{
    /// <summary>The battle's result has arrived, so the relay is no longer needed.</summary>
    bool IsExitingHome { get; }

    /// <summary>Cancels the start with this number; numbers of older starts are ignored.</summary>
    void CancelLevelByRelay(uint battleSeq);

    void StopBattle(BattleEndReason reason);
}

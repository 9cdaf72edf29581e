using BattleCore;

namespace Q9Game;

/// <summary>What a relay battle asks of whoever runs the levels.</summary>
public interface IRelayBattleHost
{
    /// <summary>The battle is handed in: the relay isn't needed any more.</summary>
    bool IsHandedIn { get; }

    /// <summary>The level of this start can't be entered; an older start is none of its business.</summary>
    void CancelLevelByRelay(uint battleSeq);

    void StopBattle(BattleEndReason reason);
}

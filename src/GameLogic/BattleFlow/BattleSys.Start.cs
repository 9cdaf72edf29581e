using BattleCore;

namespace Q9Game;

/// <summary>The ways into a battle.</summary>
public sealed partial class BattleSys
{
    /// <summary>The number of the latest start over a relay: what an older one still asks for comes too late.</summary>
    public uint BattleSeq { get; private set; } = 1;

    public void CancelLevelByRelay(uint battleSeq)
    {
        if (battleSeq != BattleSeq)
        {
            DLogger.EditorFatal("Invalid battle seq: {0}, {1}", battleSeq, BattleSeq);
            return;
        }

        BattleSeq++;
        StopBattle(BattleEndReason.Reason_Player_GiveUp);
    }
}

using BattleCore;

namespace Q9Game;

/// <summary>How battles end.</summary>
public sealed partial class BattleSys
{
    public void StopBattle(BattleEndReason reason)
    {
        DLogger.Log(DLogLevel.INFO, "battle stops: {0}", reason);
        ClearBattleBaseState();
        RelayMgr.Reset();
    }
}

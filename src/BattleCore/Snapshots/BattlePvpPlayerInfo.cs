namespace BattleCore;

/// <summary>A player's level and score in a PvP level.</summary>
public sealed class BattlePvpPlayerInfo
{
    public ulong RoleId;
    public int Level;
    public int Exp;
    public readonly PvpPlayerBattleRecore BattleRecore = new();
}

public sealed class PvpPlayerBattleRecore
{
    public int KillCnt;
    public int DiedCnt;
    public int KeepKillCnt; // kills without a death; nothing reads it
    public int KeepDieCnt; // deaths without a kill; nothing reads it
    public FP LastKillTime; // seconds of battle time
    public int AssistKillCnt; // kills by others of victims whom the player had damaged; nothing reads it
}

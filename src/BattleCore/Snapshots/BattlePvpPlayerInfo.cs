namespace BattleCore;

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
    public int KeepKillCnt;
    public int KeepDieCnt;
    public FP LastKillTime; // seconds of battle time
    public int AssistKillCnt;
}

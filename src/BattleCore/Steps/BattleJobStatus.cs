namespace BattleCore;

public enum BattleJobStatus
{
    StatusInit = 0,
    StatusWaitRun = 1,
    StatusRunning = 2,
    StatusFin = 3,
}

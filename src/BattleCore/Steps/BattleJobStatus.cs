namespace BattleCore;

/// <summary>Status of a frame's job: see <see cref="BattleStep"/>.</summary>
public enum BattleJobStatus
{
    StatusInit = 0,
    StatusWaitRun = 1,
    StatusRunning = 2,
    StatusFin = 3,
}

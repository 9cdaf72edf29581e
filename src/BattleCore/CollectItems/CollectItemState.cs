namespace BattleCore;

public enum CollectItemState
{
    Appear = 0,
    Idle = 1,
    StartCollect = 2,
    BeCollecting = 3,
    Collected = 4,
    Free = 5,
}

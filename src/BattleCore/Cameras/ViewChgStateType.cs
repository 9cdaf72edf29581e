namespace BattleCore;

public enum ViewChgStateType
{
    Start = 0,
    Keep = 1,
    Revert = 2,
    End = 3, // no change
}

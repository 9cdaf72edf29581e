namespace BattleCore;

public enum EscortPointState
{
    OCCUPY_NONE = 0, // the car drives to the point
    OCCUPY_RUNNING = 1, // it stops there
    OCCUPY_SUCCESS = 2, // the stop is over
}

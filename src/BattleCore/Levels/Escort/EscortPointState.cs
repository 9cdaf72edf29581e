namespace BattleCore;

public enum EscortPointState
{
    OCCUPY_NONE = 0, // the car is on its way to the point
    OCCUPY_RUNNING = 1, // the car has stopped here
    OCCUPY_SUCCESS = 2, // the car has left
}

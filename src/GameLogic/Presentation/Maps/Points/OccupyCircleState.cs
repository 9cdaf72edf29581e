namespace Q9Game;

public enum OccupyCircleState
{
    CIRCLE_Hide = 0,
    CIRCLE_RED = 1, // fills with the progress
    CIRCLE_GREEN = 2,
}

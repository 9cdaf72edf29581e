namespace Q9Game;

public enum FrameMonsterAnimState
{
    Idle = 0,
    Move = 1,
    Die = 2,
    Skill_1 = 3,
    Max = 4,
}

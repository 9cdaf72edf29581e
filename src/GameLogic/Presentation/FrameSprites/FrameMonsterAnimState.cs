namespace Q9Game;

/// <summary>Clips of a monster that is drawn frame by frame.</summary>
public enum FrameMonsterAnimState
{
    Idle = 0,
    Move = 1,
    Die = 2,
    Skill_1 = 3,
    Max = 4,
}

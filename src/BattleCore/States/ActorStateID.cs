namespace BattleCore;

public enum ActorStateID
{
    NullStateID,
    Idle,
    Move,
    Skill,
    Die,
    Stun,
    Appear,
    Count,
}

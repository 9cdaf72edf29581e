namespace BattleCore;

/// <summary>The states of an actor; it is in one at a time.</summary>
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

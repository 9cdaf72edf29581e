namespace BattleCore;

/// <summary>States that buffs put an actor in. What each forbids and allows is in the table BuffStateForbidRule.</summary>
public enum BuffStateID
{
    BUFF_STATE_NONE,
    BUFF_STATE_STUN,
    BUFF_STATE_UNDEAD, // takes no damage
    BUFF_STATE_INVISIBLE,
    BUFF_STATE_BIGGER, // see BuffStateBigger
    BUFF_STATE_NO_MOVE,
    BUFF_STATE_NO_SKILL,
    BUFF_STATE_SLEEP, // any hit or heal ends it
    BUFF_STATE_WALK_WATER,
    BUFF_STATE_WALK_BOX,
    BUFF_STATE_FORCE_COLLIDER,
    BUFF_STATE_NO_TRAP_DAMAGE, // traps have no effect
    BUFF_STATE_TRAP_MONSTER, // no buff brings it
    BUFF_STATE_FULL_INVISIBLE, // can be neither targeted nor hit
    BUFF_STATE_BIANSHENS, // transformed
    BUFF_STATE_PLAYER_SHADOW, // no buff brings it
    BUFF_STATE_GET_UPSPEED, // no buff brings it
    BUFF_STATE_MONSTER_NO_MOVE, // like NO_MOVE, but resistance doesn't shorten it
    BUFF_STATE_MONSTER_AOE, // no buff brings it
    BUFF_STATE_CONFUSION, // has another AI
    BUFF_STATE_MAX,
}

namespace BattleCore;

public enum MonsterType : byte
{
    MonsterNoneType,
    MonsterNormalType,
    MonsterBossType,
    MonsterFenceType, // blocks the way like a box; in some modes it disappears with the boss
    MonsterDestructibleType, // an item of the map
    MonsterSpecialFenceType, // a fence of the players' side, which monsters have to destroy
}

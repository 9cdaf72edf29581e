namespace BattleCore;

public enum MonsterType : byte
{
    MonsterNoneType,
    MonsterNormalType,
    MonsterBossType,
    MonsterFenceType,
    MonsterDestructibleType,
    MonsterSpecialFenceType,
}

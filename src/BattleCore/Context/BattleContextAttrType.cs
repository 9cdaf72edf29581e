namespace BattleCore;

public enum BattleContextAttrType
{
    ContextAttrBulletSpeed = 0,
}

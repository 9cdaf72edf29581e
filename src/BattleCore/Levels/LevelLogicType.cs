namespace BattleCore;

/// <summary>The game modes. The rules of each are in the class that BattleLevelLogicFactory creates for it.</summary>
public enum LevelLogicType
{
    BaseType = 0,
    NormalLevelType = 1,
    PVPLevelType = 2, // duels; they have no rules
    WuJinLevelType = 3, // the endless challenge
    WorldBossLevelType = 4,
    WuGuanZhengBaLevelType = 5, // martial halls
    MysticalGrottoLevelType = 6,
    XianDaoXunDanLevelType = 7, // the immortal path
    GodTreeLevelType = 8,
    RoyalBattleLevelType = 9,
    JiangHuBossNormalLevelType = 10,
    JiangHuBossLevelType = 11,
    JianghuEscortLevelType = 12,
    MiniGameOneType = 13, // the turning sword
    JiangHuDemonType = 14,
    ElementTowerLevelType = 15,
    BaizhanSecretLevelType = 16, // the secret realm; it has no rules
    JiangHuTask = 17,
    SkillEditorType = 99,
}

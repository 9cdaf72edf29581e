namespace BattleCore;

public enum LevelLogicType
{
    BaseType = 0,
    NormalLevelType = 1,
    PVPLevelType = 2,
    WuJinLevelType = 3,
    WorldBossLevelType = 4,
    WuGuanZhengBaLevelType = 5,
    MysticalGrottoLevelType = 6,
    XianDaoXunDanLevelType = 7,
    GodTreeLevelType = 8,
    RoyalBattleLevelType = 9,
    JiangHuBossNormalLevelType = 10,
    JiangHuBossLevelType = 11,
    JianghuEscortLevelType = 12,
    MiniGameOneType = 13,
    JiangHuDemonType = 14,
    ElementTowerLevelType = 15,
    BaizhanSecretLevelType = 16,
    JiangHuTask = 17,
    SkillEditorType = 99,
}

using BattleCore;
using static ResDef.ChapterType;

namespace Q9Game;

/// <summary>
/// Tells the kind of the current level; after a battle still that of the last one. Only the three predicates for world-map bosses and tasks return false then.
/// </summary>
public sealed partial class BattleSys
{
    /// <summary>Whether the battle is played like one of the story.</summary>
    public bool IsNormal() =>
        IsChapterType(CHAPTER_TYPE_NORMAL) || IsChapterType(CHAPTER_TYPE_TEAM_BOSS) || IsMysticalGrotto() || IsChapterType(CHAPTER_TYPE_MINI_GAME_1);

    public bool IsEndless() => IsChapterType(CHAPTER_TYPE_TONGREN);

    public bool IsWorldBoss() => IsChapterType(CHAPTER_TYPE_WORLD_BOSS);

    /// <summary>The martial hall.</summary>
    public bool IsWuGuanZhengBa() => IsChapterType(CHAPTER_TYPE_WUGUAN);

    public bool IsMysticalGrotto() => IsChapterType(CHAPTER_TYPE_MYSTICAL_GROTTO);

    public bool IsXianDaoXunDan() => IsChapterType(CHAPTER_TYPE_XIANDAO);

    public bool IsGodTree() => IsChapterType(CHAPTER_TYPE_GODTREE);

    public bool IsRoyalBattle() => IsChapterType(CHAPTER_TYPE_ROYAL_BATTLE) || IsRoyalBattleChengZhu();

    /// <summary>The battle against the lord of the city.</summary>
    public bool IsRoyalBattleChengZhu() => IsChapterType(CHAPTER_TYPE_ROYAL_BATTLE_CHATELAIN);

    /// <summary>A bounty that escorts a car.</summary>
    public bool IsJiangHuEscort() => IsChapterType(CHAPTER_TYPE_JIANGHU_BIAO);

    /// <summary>A bounty that suppresses a demon at several points.</summary>
    public bool IsJianghuZhenYao() => IsChapterType(CHAPTER_TYPE_JIANGHU_ZHENYAO);

    /// <summary>The same bounty, as the map's objects ask for it.</summary>
    public bool IsJianghuDemon() => IsJianghuZhenYao();

    public bool IsElementTower() => IsChapterType(CHAPTER_TYPE_ELEMENT_TOWER);

    public bool IsMiniGameBattleLevel() => m_curLevelType == LevelLogicType.MiniGameOneType;

    /// <summary>A boss on the world map.</summary>
    public bool IsJianghuNormalBoss() => IsLogicType(LevelLogicType.JiangHuBossNormalLevelType);

    /// <summary>The demon that invades the world map.</summary>
    public bool IsJianghuBoss() => IsLogicType(LevelLogicType.JiangHuBossLevelType);

    public bool IsJianghuTask() => IsLogicType(LevelLogicType.JiangHuTask);

    public bool IsPvp() => m_curLevelType == LevelLogicType.PVPLevelType;

    public bool IsMiJing() => m_curLevelType == LevelLogicType.BaizhanSecretLevelType;

    public bool IsHellLevel() => m_curChapterCfg is { Difficult: (int)ResDef.LevelDifficultType.DifficultHell };

    /// <summary>The mode of bumping totems.</summary>
    public bool IsPengPengTuTeng() =>
        m_curChapterCfg?.ChapterID == ParamConfigMgr.Instance.GetIntParam(ResDef.FuncIdDef.PengPengTuTengChapterID);

    private bool IsChapterType(ResDef.ChapterType type) => m_curChapterCfg is { } chapter && chapter.ChapterType == (int)type;

    private bool IsLogicType(LevelLogicType type) => LevelCfgMgr.Instance.GetLevelCfg(m_currLevelID) is { } level && level.LogicType == (byte)type;
}

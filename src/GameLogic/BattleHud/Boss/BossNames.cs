using ResDef;

namespace Q9Game;

/// <summary>Names of bosses. Most of them are known by their model, as the tables of monsters have no names.</summary>
public static class BossNames
{
    private static readonly Dictionary<uint, TextDefine> s_byModel = new()
    {
        [151] = TextDefine.ID_BOSS_PACK,
        [152] = TextDefine.ID_BOSS_PACK,
        [153] = TextDefine.ID_BOSS_ARCHERS,
        [154] = TextDefine.ID_BOSS_ROBBERS,
        [155] = TextDefine.ID_BOSS_CROWS,
        [156] = TextDefine.ID_BOSS_WHITE_WOLF,
        [157] = TextDefine.ID_BOSS_LAMPS,
        [158] = TextDefine.ID_BOSS_LAMPS,
        [29103] = TextDefine.ID_BOSS_DRAGON,
        [29113] = TextDefine.ID_BOSS_TIGER,
        [29123] = TextDefine.ID_BOSS_BIRD,
        [29133] = TextDefine.ID_BOSS_TORTOISE,
        [29302] = TextDefine.ID_GROTTO_BOSS_1,
        [29304] = TextDefine.ID_GROTTO_BOSS_2,
        [29306] = TextDefine.ID_GROTTO_BOSS_3,
        [29307] = TextDefine.ID_GROTTO_BOSS_4,
    };

    /// <returns>Empty for a boss without a name.</returns>
    public static string GetName(GameActor boss) =>
        GetNameInMode()
        ?? WorldBossCfgMgr.Instance.GetBossCfg(boss.GetActorConfigId())?.BossName
        ?? WuGuanCfgMgr.Instance.GetWuGuanUnitCfg((int)boss.GetActorConfigId())?.Name
        ?? (s_byModel.TryGetValue(boss.Display.DisplayInfo.BodyResId, out var name) ? G.R(name) : "");

    /// <summary>The boss's name in modes that have only one.</summary>
    private static string? GetNameInMode() =>
        BattleSys.Instance.m_curChapterCfg is { ChapterType: (int)ChapterType.CHAPTER_TYPE_TEAM_BOSS } chapter
            ? chapter.Name
            : JiangHuBossConfigMgr.Instance.GetJiangHuBossCfg(BattleSys.Instance.m_currLevelID)?.MonsterName;
}

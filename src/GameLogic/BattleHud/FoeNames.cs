/*
 * Finds a display name for whatever actor has struck the hero; BlowNames puts it into the text
 * about the blow. GetName asks the sources from the most specific to the most general and stops at
 * the first match: player name, boss of the mode, world boss, WuGuan unit, and last the body
 * model. GetModelName does the last step alone, for callers that have a model id but no actor.
 */
using ResDef;

namespace Q9Game;

/// <summary>Names of the player's enemies in battles. Most of them are known by their model, as the tables of monsters have no names.</summary>
public static class FoeNames
{
    /// <summary>
    /// Keyed by BodyResId. Several models may share a name, as 103, 124 and 126 do. The values are
    /// text ids, which G.R turns into text at each lookup.
    /// </summary>
    private static readonly Dictionary<uint, TextDefine> s_byModel = new()
    {
        [101] = TextDefine.ID_FOE_WOLF,
        [102] = TextDefine.ID_FOE_WHITE_WOLF,
        [103] = TextDefine.ID_FOE_GHOST,
        [104] = TextDefine.ID_FOE_FIRE_GHOST,
        [105] = TextDefine.ID_FOE_ROBBER,
        [106] = TextDefine.ID_FOE_ARCHER,
        [107] = TextDefine.ID_FOE_CROW,
        [108] = TextDefine.ID_FOE_ASSASSIN,
        [109] = TextDefine.ID_FOE_THIEF,
        [110] = TextDefine.ID_FOE_RIVER_THIEF,
        [111] = TextDefine.ID_FOE_WISP,
        [121] = TextDefine.ID_FOE_WHITE_WOLF,
        [122] = TextDefine.ID_FOE_ARCHER,
        [123] = TextDefine.ID_FOE_ROBBER,
        [124] = TextDefine.ID_FOE_GHOST,
        [125] = TextDefine.ID_FOE_FIRE_GHOST,
        [126] = TextDefine.ID_FOE_GHOST,
        [134] = TextDefine.ID_FOE_STONE_LAMP,
        [151] = TextDefine.ID_BOSS_PACK,
        [152] = TextDefine.ID_BOSS_PACK,
        [153] = TextDefine.ID_BOSS_ARCHERS,
        [154] = TextDefine.ID_BOSS_ROBBERS,
        [155] = TextDefine.ID_BOSS_CROWS,
        [156] = TextDefine.ID_BOSS_WHITE_WOLF,
        [157] = TextDefine.ID_BOSS_LAMPS,
        [158] = TextDefine.ID_BOSS_LAMPS,
        [29001] = TextDefine.ID_FOE_BRONZE_MAN,
        [29002] = TextDefine.ID_FOE_IRON_MAN,
        [29101] = TextDefine.ID_FOE_GHOST,
        [29103] = TextDefine.ID_BOSS_DRAGON,
        [29111] = TextDefine.ID_FOE_GHOST,
        [29113] = TextDefine.ID_BOSS_TIGER,
        [29123] = TextDefine.ID_BOSS_BIRD,
        [29133] = TextDefine.ID_BOSS_TORTOISE,
        [29302] = TextDefine.ID_GROTTO_BOSS_1,
        [29304] = TextDefine.ID_GROTTO_BOSS_2,
        [29306] = TextDefine.ID_GROTTO_BOSS_3,
        [29307] = TextDefine.ID_GROTTO_BOSS_4,
    };

    /// <returns>Empty for an enemy or object without a name.</returns>
    public static string GetName(GameActor actor)
    {
        // Players leave here, so their config ids are not looked up in the tables below.
        if (actor.GetActorType() == ActorType.eGamePlayer)
            return actor.GetActorName();

        // The mode's name is for the boss alone; his helpers in the same level go on to the
        // tables. So does a boss whose mode gives null.
        if (actor.IsBoss() && GetBossOfMode() is { } boss)
            return boss;

        // A row found here or in the next table settles the name, and the model is no longer
        // asked.
        if (WorldBossCfgMgr.Instance.GetBossCfg(actor.GetActorConfigId()) is { } worldBoss)
            return worldBoss.BossName;

        if (WuGuanCfgMgr.Instance.GetWuGuanUnitCfg((int)actor.GetActorConfigId()) is { } leader)
            return leader.Name;

        // Model 105 gives the robber's text; 112 is not listed and gives an empty string, which
        // BlowNames leaves out.
        return GetModelName(actor.Display.DisplayInfo.BodyResId);
    }

    /// <returns>Empty for a model without a name.</returns>
    public static string GetModelName(uint model) => s_byModel.TryGetValue(model, out var name) ? G.R(name) : "";

    /// <summary>The boss's name in modes that have only one.</summary>
    private static string? GetBossOfMode() =>
        BattleSys.Instance.m_curChapterCfg is { ChapterType: (int)ChapterType.CHAPTER_TYPE_TEAM_BOSS } chapter
            ? chapter.Name
            : JiangHuBossConfigMgr.Instance.GetJiangHuBossCfg(BattleSys.Instance.m_currLevelID)?.MonsterName;
}

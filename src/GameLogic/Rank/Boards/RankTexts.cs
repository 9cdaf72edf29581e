/*
 * Turns a leaderboard's type and an entry's numbers into the texts on the screen. List rows and
 * podium get their values from FormatValue, the player's own row from FormatOwnValue, and
 * RankBoard its heading from GetHeading. RankTabsWindow uses IsGrouped and GetSubName for its
 * drop-down. The meaning of the numbers depends on the type, so a new leaderboard needs its own
 * cases in FormatValue and GetHeadingId unless the defaults suit it.
 */
using net;
using ResDef;
using static net.CSRankIDCommonList;

namespace Q9Game;

/// <summary>Column headings and formatted values of the leaderboards.</summary>
public static class RankTexts
{
    /// <summary>
    /// Both ends of the range count. These leaderboards are named after chapters in the drop-down,
    /// and their value is a point in time.
    /// </summary>
    public static bool IsFirstPass(CSRankIDCommonList type) => type is >= RANKID_TEAM_BOSS_BEGIN_NEW and <= RANKID_TEAM_BOSS_END_NEW;

    /// <summary>Whether the leaderboard shares its tab with others, which a drop-down lists.</summary>
    public static bool IsGrouped(CSRankIDCommonList type) =>
        IsFirstPass(type) || type is >= RANKID_PLAYER_ELEMENT_TOWER_DRAGON_RANK and <= RANKID_PLAYER_ELEMENT_TOWER_TORTOISE_RANK;

    /// <summary>
    /// A type without a heading gives an empty text.
    /// </summary>
    public static string GetHeading(CSRankIDCommonList type) => GetHeadingId(type) is { } heading ? G.R(heading) : "";

    /// <summary>The name of a leaderboard in the drop-down of its tab.</summary>
    public static string GetSubName(RankConfig board) =>
        (IsFirstPass((CSRankIDCommonList)board.RankID) ? GetChapterName(LevelCfgMgr.Instance.GetLevelCfg((uint)board.Param)) : null) ?? board.RankSubName;

    /// <param name="values">The entry's SpecParam.</param>
    public static string FormatValue(CSRankIDCommonList type, List<int> values, uint level, uint fightVal)
    {
        // A missing number counts as 0, so a short or empty list doesn't throw.
        var (first, second) = (values.ElementAtOrDefault(0), values.ElementAtOrDefault(1));
        // Cases are tried from top to bottom, so the realm case with its condition must stand
        // before the plain one, which leaves the text empty if the level has no realm. Boss damage
        // comes in two parts: if RecordMaxDamage were 1000, the numbers 3 and 250 would give 3250.
        // The product is computed as long because it could overflow an int. A duration appears
        // only if a second number was sent. For a first pass, 0 means not won yet, and other
        // values are converted to the server's local time.
        return type switch
        {
            RANKID_PLAYER_LEVEL => UICommonCfg.GetLevelMark(level),
            RANKID_PLAYER_FIGHT or RANKID_PLAYER_CROSS_SVR_FIGHT => FormatMillions(fightVal),
            RANKID_PLAYER_GUANKA_EASY or RANKID_PLAYER_GUANKA_HARD => FormatStage(first),
            RANKID_PLAYER_JINGJIE when JingJieConfigMgr.Instance.GetExpConfigByLevel(first) is { } realm =>
                G.R(TextDefine.ID_LABEL_RANK_REALM, realm.Name, realm.StageName),
            RANKID_PLAYER_JINGJIE => "",
            RANKID_PLAYER_WUJING => G.R(TextDefine.ID_TIPS_WUJIN_CKALLENGE_PROGRESS, first),
            RANKID_WORLD_BOSS or RANKID_PLAYER_CROSS_SVR_JIANGHU_BOSS =>
                FormatMillions(((long)first * ParamConfigMgr.Instance.GetIntParam(FuncIdDef.RecordMaxDamage)) + second),
            RANKID_CARD_SCORE or RANKID_PLAYER_HORSE or RANKID_PVP_SCORE or RANKID_PLAYER_MIJING => FormatMillions(first),
            >= RANKID_PLAYER_SKY_TOWER and <= RANKID_PLAYER_OCEAN_TOWER => G.R(TextDefine.ID_LABEL_XY_PROGRESS, first),
            RANKID_PLAYER_MYSTICAL_GROTTO => G.R(TextDefine.ID_LABEL_MYSTICALGROTTO_HOW_TIER, first),
            RANKID_PLAYER_XDXD_RANK =>
                G.R(TextDefine.ID_LABEL_RANK_STAGE, G.R(first <= 1 ? TextDefine.ID_LABEL_RANK_NORMAL : TextDefine.ID_LABEL_RANK_HARD), second),
            RANKID_PLAYER_CROSS_SVR_JIANGHU_BIAO => values.Count > 1 ? FormatDuration(second) : "",
            _ when IsFirstPass(type) => first == 0
                ? G.R(TextDefine.ID_LABEL_RANK_NOT_WON_YET)
                : $"{TimeUtil.UTCToSvrLocalDateTime(first):yyyy'/'M'/'d HH':'mm':'ss}",
            _ => $"{first}",
        };
    }

    /// <summary>
    /// Level and power come from the entry's BaseData, the other values from SpecParam.
    /// </summary>
    public static string FormatValue(CSRankIDCommonList type, CSPlayerRankData entry) =>
        FormatValue(type, entry.SpecParam, entry.BaseData.Level, entry.BaseData.FightVal);

    /// <summary>The value in the player's own row: the one by which he is ranked, even if his power has changed since.</summary>
    public static string FormatOwnValue(CSRankIDCommonList type, List<int> values, PlayerData player) => type switch
    {
        RANKID_PLAYER_FIGHT => FormatMillions(values.ElementAtOrDefault(0)),
        RANKID_CARD_SCORE => $"{values.ElementAtOrDefault(0)}",
        _ => FormatValue(type, values, (uint)player.Level, (uint)player.FightVal),
    };

    /// <summary>
    /// Negative values become 0, since a cast to ulong could turn -1 into a huge number.
    /// </summary>
    private static string FormatMillions(long value) => TextConfigMgr.Instance.GetMillionFormatStr((ulong)Math.Max(0, value));

    /// <summary>
    /// Null if the level or its chapter is missing; GetSubName then falls back to the configured
    /// name.
    /// </summary>
    private static string? GetChapterName(LevelBaseConfig? level) => level is null ? null : LevelCfgMgr.Instance.GetChapterCfg(level.ChapterID)?.Name;

    /// <summary>
    /// A known level gives its chapter's name and, on a second line, its Sort number. An unknown
    /// one gives the text for no rank, followed by the ID unless that is 0: for 57 the number 57 is
    /// added, for 0 nothing.
    /// </summary>
    private static string FormatStage(int levelId) => LevelCfgMgr.Instance.GetLevelCfg((uint)levelId) is { } level
        ? $"{GetChapterName(level)}\n{G.R(TextDefine.ID_LABEL_RANK_NUM_LEVEL, level.Sort)}"
        : G.R(TextDefine.ID_LABEL_XY_NO_RANK) + (levelId == 0 ? "" : $" {G.R(TextDefine.ID_LABEL_RANK_NUM_LEVEL, levelId)}");

    /// <summary>
    /// Minutes are left out below 60 seconds and aren't carried into hours: 45 gives 45 seconds,
    /// 120 gives 2 minutes 0 seconds, and 3725 gives 62 minutes 5 seconds.
    /// </summary>
    private static string FormatDuration(int seconds) =>
        (seconds < 60 ? "" : $"{seconds / 60}{G.R(TextDefine.ID_LABEL_COMM_MIN)}") + $"{seconds % 60}{G.R(TextDefine.ID_LABEL_COMM_SECOND)}";

    /// <summary>
    /// Null means that the leaderboard has no heading. The range of first passes is tested only in
    /// the last case, after the types named above it.
    /// </summary>
    private static TextDefine? GetHeadingId(CSRankIDCommonList type) => type switch
    {
        RANKID_PLAYER_LEVEL => TextDefine.ID_LABEL_RANK_LV,
        RANKID_PLAYER_FIGHT or RANKID_PLAYER_SPIRIT or RANKID_PLAYER_CROSS_SVR_FIGHT or RANKID_PLAYER_CROSS_SVR_ROYAL_BATTLE =>
            TextDefine.ID_LABEL_RANK_FIGHTVALUE,
        RANKID_PLAYER_JINGJIE => TextDefine.ID_LABEL_HUNT_HUNT,
        RANKID_PLAYER_GUANKA_EASY or RANKID_PLAYER_GUANKA_HARD => TextDefine.ID_LABEL_RANK_SCHEDULE,
        RANKID_PLAYER_WUJING => TextDefine.ID_LABEL_RANK_TAB_CHANGE_LEVEL,
        RANKID_CARD_SCORE => TextDefine.ID_LABEL_QYL_YUANFENSCORE,
        RANKID_WORLD_BOSS => TextDefine.ID_LABEL_RANK_TITLE_TOTAL_ATK,
        RANKID_PLAYER_HORSE => TextDefine.ID_LABEL_RANK_TITLE_HORSE_FIGHT,
        RANKID_PVP_SCORE => TextDefine.ID_LABEL_PVP_DUANWEI_SCORE,
        RANKID_PLAYER_MIJING => TextDefine.ID_LABEL_RANK_TITLE_MIJING_TOTAL_SCORE,
        RANKID_PLAYER_GUARD_BLITZ => TextDefine.ID_LABEL_RANK_SHOUWEISHANJI_RANK,
        RANKID_PLAYER_SUMMON => TextDefine.ID_LABEL_RANK_SUMMON_FIGHT_VALUE,
        RANKID_PLAYER_PENPENGTUTENG => TextDefine.ID_LABEL_PPTT_RANK_VALUE,
        >= RANKID_PLAYER_SKY_TOWER and <= RANKID_PLAYER_OCEAN_TOWER => TextDefine.ID_LABEL_ELEMENT_TEAM_RANK_VALUE,
        >= RANKID_PLAYER_ELEMENT_TOWER_DRAGON_RANK and <= RANKID_PLAYER_ELEMENT_TOWER_TORTOISE_RANK => TextDefine.ID_LABEL_ELEMENT_TEAM_RANK_VALUE,
        RANKID_PLAYER_MYSTICAL_GROTTO => TextDefine.ID_LABEL_MYSTICALGROTTO_TIER,
        RANKID_PLAYER_GODTREE_ACHI_VAL => TextDefine.ID_LABEL_GODTREE_RANK,
        RANKID_PLAYER_XDXD_RANK => TextDefine.ID_LABEL_XDXD_LEVEL_TIPS,
        RANKID_PLAYER_CROSS_SVR_WEALTH => TextDefine.ID_LABEL_RANK_WEALTH,
        RANKID_PLAYER_CROSS_SVR_JIANGHU_BIAO => TextDefine.ID_LABEL_RANK_TIME,
        RANKID_PLAYER_CROSS_SVR_JIANGHU_BOSS => TextDefine.ID_LABEL_RANK_DAMAGE,
        RANKID_PLAYER_CROSS_SVR_JIANGHU_QUIZ => TextDefine.ID_LABEL_RANK_QUIZ_SCORE,
        _ => IsFirstPass(type) ? TextDefine.ID_TIPS_TEAM_FIRST_PASS_TIME : null,
    };
}

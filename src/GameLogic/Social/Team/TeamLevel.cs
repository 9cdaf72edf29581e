using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The level that a team has chosen, and its texts in invitations.</summary>
public static class TeamLevel
{
    public static uint Selected => SelectChapterDataMgr.Instance.GetSelectLevel();

    /// <summary>Difficulty of the selected level. Always 1 except for the god tree.</summary>
    public static int SelectedDifficulty =>
        SelectChapterDataMgr.Instance is { CurChapterType: (int)ChapterType.CHAPTER_TYPE_GODTREE } selection ? selection.CurSelectGodTreeLevelDiffcult : 1;

    public static ChapterConfig? ChapterOf(uint levelId) =>
        LevelCfgMgr.Instance.GetLevelCfg(levelId) is { } level ? LevelCfgMgr.Instance.GetChapterCfg(level.ChapterID) : null;

    /// <summary>Returns the level's name; empty if it isn't in the tables.</summary>
    public static string NameOf(int levelId, int difficulty)
    {
        if (LevelCfgMgr.Instance.GetLevelCfg((uint)levelId) is not { } level || ChapterOf(level.LevelID) is not { } chapter)
            return "";

        if (chapter.ChapterType == (int)ChapterType.CHAPTER_TYPE_GODTREE)
            return G.R(TextDefine.ID_LABEL_TEAM_GODTREE_DIFFICULTY, G.R(TextDefine.ID_LABEL_TEAM_GODTREE), difficulty);

        var isBoss = chapter.ChapterType == (int)ChapterType.CHAPTER_TYPE_TEAM_BOSS;
        var kind = isBoss ? G.R(TextDefine.ID_LABEL_TEAM_TRIAL) : UICommonCfg.GetChapterDifficultName((LevelDifficultType)chapter.Difficult);
        var name = G.R(TextDefine.ID_LABEL_TEAM_STAGE, kind, chapter.Name, level.Sort);
        return isBoss ? G.R(TextDefine.ID_LABEL_TEAM_BOSS_STAGE, name) : name;
    }

    /// <summary>Shows the level's name on the banner of its mode.</summary>
    public static void ShowBanner(Image banner, ZorText text, int levelId, int difficulty)
    {
        text.Text = G.R(TextDefine.ID_LABEL_TEAM_MISSION, NameOf(levelId, difficulty));
        UICommonCfg.SetSprite(banner, (ChapterType?)ChapterOf((uint)levelId)?.ChapterType switch
        {
            ChapterType.CHAPTER_TYPE_TEAM_BOSS => "gk_img_yqtitle_02",
            ChapterType.CHAPTER_TYPE_GODTREE => "xs_frame_yqtitle",
            _ => "gk_img_yqtitle",
        });
    }

    /// <summary>Describes the reward for leading a weaker player.</summary>
    public static string DescribeExtraAward(TextDefine text = TextDefine.ID_TIPS_TEAM_EXTRA_AWARD_TIPS)
    {
        var parameters = ParamConfigMgr.Instance;
        var daily = parameters.GetIntParam(FuncIdDef.LeadStudentDailyMaxCount);
        var timesAsStrong = 1 + parameters.GetFloatParam(FuncIdDef.LeadStudentFightValDiff);
        return G.R(text, timesAsStrong,
            parameters.GetIntParam(FuncIdDef.LeadStudentAwardCount), Math.Max(0, daily - ActorHelper.GetLeadStudentBootyCount()), daily);
    }
}

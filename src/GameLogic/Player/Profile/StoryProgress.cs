using ResDef;

namespace Q9Game;

/// <summary>How far a player has come in the story, in words.</summary>
public static class StoryProgress
{
    /// <summary>His furthest chapter, or the one before as long as nothing is done in it.</summary>
    /// <param name="text">Takes the chapter's name, and the levels won of all.</param>
    public static string Tell(PlayerLevelData progress, TextDefine text)
    {
        var chapterId = progress.GetCurrentMaxChapterId((int)LevelDifficultType.DifficultNormal, (int)ChapterType.CHAPTER_TYPE_NORMAL, true);
        if (LevelCfgMgr.Instance.GetChapterCfg(chapterId) is not { } chapter) return "";
        if (Won(chapterId) == 0) chapter = LevelCfgMgr.Instance.GetPreviousChapterCfg(chapterId) ?? chapter;
        return G.R(text, chapter.Name, $"{Won(chapter.ChapterID)}/{chapter.StageCount}");

        int Won(int id) => progress.GetChapterGroupInfo(id)?.GetFinMaxLevelCount() ?? 0;
    }
}

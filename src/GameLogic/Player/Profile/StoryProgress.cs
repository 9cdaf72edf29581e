using ResDef;

namespace Q9Game;

/// <summary>Formats a player's progress in the story.</summary>
public static class StoryProgress
{
    /// <summary>Formats the player's furthest chapter with its won stages. As long as none is won there, it takes the chapter before.</summary>
    /// <param name="text">Text with two arguments: the chapter's name, and "won/all".</param>
    public static string Format(PlayerLevelData progress, TextDefine text)
    {
        var chapterId = progress.GetCurrentMaxChapterId((int)LevelDifficultType.DifficultNormal, (int)ChapterType.CHAPTER_TYPE_NORMAL, isNeedDefault: true);
        if (LevelCfgMgr.Instance.GetChapterCfg(chapterId) is not { } chapter)
            return "";

        if (CountWon(chapterId) == 0)
            chapter = LevelCfgMgr.Instance.GetPreviousChapterCfg(chapterId) ?? chapter;

        return G.R(text, chapter.Name, $"{CountWon(chapter.ChapterID)}/{chapter.StageCount}");

        int CountWon(int id) => progress.GetChapterGroupInfo(id)?.GetFinMaxLevelCount() ?? 0;
    }
}

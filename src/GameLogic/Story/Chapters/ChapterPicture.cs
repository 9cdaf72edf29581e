using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows the picture of a chapter. An elite chapter takes place where the normal one does, in a red dusk.</summary>
public static class ChapterPicture
{
    private const string c_duskColor = "efac9a";

    public static void Show(Image image, ChapterConfig chapter)
    {
        UICommonCfg.SetSprite(image, MapBlock.PickForPackage(chapter.IconName));
        var isElite = chapter is { ChapterType: (int)ChapterType.CHAPTER_TYPE_NORMAL, Difficult: (int)LevelDifficultType.DifficultElite };
        image.Color = isElite ? UICommonCfg.ParseColor(c_duskColor) : Color.White;
    }
}

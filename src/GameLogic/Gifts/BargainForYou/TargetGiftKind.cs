using net;
using ResDef;
using static Q9Game.TextDefine;
using static ResDef.FuncType;

namespace Q9Game;

/// <summary>Settings of a kind of target gift.</summary>
/// <param name="Headline">Takes the number of the level or chapter, for gifts of these kinds.</param>
/// <param name="RaiseClosed">Raises the event that the window of this kind has closed.</param>
public sealed record TargetGiftKind(FuncType Func, TextDefine Headline, string Picture, Action<ILevelUI> RaiseClosed)
{
    /// <summary>The kinds in the order of <see cref="TargetGiftType"/>, whose first is 1.</summary>
    private static readonly TargetGiftKind[] s_all =
    [
        new(FUNC_TYPE_TARGETGIFT_LEVEL, ID_LABEL_TARGET_GIFT_LEVEL, "welfare_tall_peach", static home => home.OnTargetGiftBreakLevelUIClose()),
        new(FUNC_TYPE_TARGETGIFT_CHAPTER, ID_LABEL_TARGET_GIFT_CHAPTER, "welfare_tall_flag", static home => home.OnTargetGiftBreakChapterUIClose()),
        new(FUNC_TYPE_TARGETGIFT_LOSE_CHAPTER, ID_LABEL_TARGET_GIFT_LOSE_CHAPTER, "welfare_tall_gourd", static home => home.OnTargetGiftLoseChapterUIClose()),
        new(FUNC_TYPE_TARGETGIFT_FASHION, ID_LABEL_TARGET_GIFT_NEWBIE_FASHION, "welfare_tall_fan", static home => home.OnTargetGiftNewbieFashionUIClose()),
        new(FUNC_TYPE_TARGETGIFT_GROWTH, ID_LABEL_TARGET_GIFT_GROWTH, "welfare_tall_shoots", static home => home.OnTargetGiftGrowthUIClose()),
        new(FUNC_TYPE_TARGETGIFT_RANK, ID_LABEL_TARGET_GIFT_RANK, "welfare_tall_cup", static home => home.OnTargetGiftRankUIClose()),
    ];

    public static TargetGiftKind? Of(TargetGiftType type) => s_all.ElementAtOrDefault((int)type - 1);
}

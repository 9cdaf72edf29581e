/*
 * Gives the controller its list of pop-up steps, built once with the controller, so the same step
 * objects, with any state they hold, serve for as long as it lives.
 */
namespace Q9Game;

/// <summary>The pop-ups of the home screen, in the order in which they open.</summary>
public sealed partial class UnlockUIController
{
    public List<UnlockProgress> Steps { get; } =
    [
        new ShowMiniGameUIProgress(), new DyRewardProgress(), new LevelUpProgress(), new UnlockChapterProgress(), new UnlockFuncProgress(),
        new SkillGroupUnlockProgress(), new ShowContinueLastLevelProgress(), new TargetGiftBreakChapterProgress(), new TargetGiftBreakLevelProgress(),
        new TargetGiftLoseChapterProgress(), new TargetGiftNewbieFashionProgress(), new TargetGiftGrowthProgress(), new TargetGiftRankProgress(),
        new ShowSpecialSaleGiftProgress(), new StoreCommentUIProgress(), new TimeLimitBootyProgress(), new ZMLBGiftProgress(),
    ];
}

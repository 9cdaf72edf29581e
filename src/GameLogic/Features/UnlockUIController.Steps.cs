namespace Q9Game;

/// <summary>The windows that open by themselves at home (pop-ups), in their order.</summary>
public sealed partial class UnlockUIController
{
    /// <summary>In their order.</summary>
    public List<UnlockProgress> Steps { get; } =
    [
        new ShowMiniGameUIProgress(), new OwedWindowsProgress(), new DyRewardProgress(), new LevelUpProgress(), new UnlockChapterProgress(),
        new UnlockFuncProgress(), new SkillGroupUnlockProgress(),
        new ShowContinueLastLevelProgress(), new TargetGiftBreakChapterProgress(), new TargetGiftBreakLevelProgress(),
        new TargetGiftLoseChapterProgress(), new TargetGiftNewbieFashionProgress(), new TargetGiftGrowthProgress(), new TargetGiftRankProgress(),
        new ShowSpecialSaleGiftProgress(), new StoreCommentUIProgress(), new TimeLimitBootyProgress(), new ZMLBGiftProgress(),
    ];
}

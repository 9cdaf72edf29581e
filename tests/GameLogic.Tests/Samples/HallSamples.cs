using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

/// <summary>Fills the windows of the story's levels, and of what the hero gains on the way, for <see cref="WindowSamples"/>.</summary>
internal static class HallSamples
{
    private static void Fill(SelectChapterUI window) => window.InitUI(201, (int)LevelDifficultType.DifficultNormal);

    private static void Fill(UnlockNewChapterUI window) => window.InitUI(2, (int)LevelDifficultType.DifficultNormal);

    private static void Fill(LevelUpUI window) => window.InitUI(4, 6);

    private static void Fill(FuncOpenUI window) => window.InitUI(FuncType.FUNC_TYPE_FB_OPER_ACT);
}

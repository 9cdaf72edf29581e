using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Fills the windows of riddles, the tower and the mysterious lady, for <see cref="WindowSamples"/>.</summary>
internal static class MiniGameSamples
{
    private static void Fill(JieMiUI window) => window.InitLevelData(3);

    private static void Fill(TowerUI window) => window.InitLevel(3);

    private static void Fill(MysteriousLadyBossUI window) => window.Init(1, [32]);
}

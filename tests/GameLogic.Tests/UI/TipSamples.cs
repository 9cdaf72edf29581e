/*
 * Fills the tip and the log window with one fixed message each.
 */
using Q9Game;

namespace GameLogic.Tests.UI;

internal static class TipSamples
{
    private static void Fill(TipUI window) => window.ShowNewTip("Your bag is full.");

    private static void Fill(LogUI window) => window.Init("Something went wrong.");
}

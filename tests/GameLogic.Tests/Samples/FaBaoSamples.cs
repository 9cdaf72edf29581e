/*
 * Opens each treasure window on a fixed item: the sigil for the item tips, the pagoda for
 * development, shards and stars, while the main window starts on its SuiPian page.
 */
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Fills the windows of treasures, for <see cref="WindowSamples"/>.</summary>
public static class FaBaoSamples
{
    private const uint c_sigil = 23002, c_pagoda = 23107;

    private static void Fill(FaBaoNewMainUI window) => window.Init(FaBaoNewPageType.SuiPian);

    private static void Fill(FaBaoNewDevelopUI window) => window.Init(c_pagoda);

    private static void Fill(FaBaoNewSuiPianTipsUI window) => window.Init(c_pagoda);

    private static void Fill(FaBaoNewUpStarTipsUI window) => window.Init(c_pagoda);

    private static void Fill(HuaShenItemTipsUI window) => window.Init(ItemTips.MakeInfo(c_sigil, 1), 1, isFromBag: true);
}

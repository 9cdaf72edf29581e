/*
 * Opens the lineup, unit and top windows of both modes with the same data: a rival made from the
 * player himself, or the first unit of the configuration.
 */
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Opens the windows of the martial hall and the royal battle.</summary>
internal static class LineupSamples
{
    /// <summary>
    /// Each read calls CreateSelf again, so the top windows make three calls for their three
    /// places.
    /// </summary>
    private static LineupRival Rival => LineupRival.CreateSelf(3)!;

    private static void Fill(WuGuanLineupUI window) => window.Init(Rival);

    private static void Fill(RoyalBattleLineupUI window) => window.Init(Rival);

    private static void Fill(WuGuanUnitInfoUI window) => window.RefreshUI(WuGuanCfgMgr.Instance.GetAllWuGuanUnitCfg()[0], isForceHide: false);

    private static void Fill(RoyalBattleUnitInfoUI window) => window.RefreshUI(WuGuanCfgMgr.Instance.GetAllWuGuanUnitCfg()[0], isForceHide: false);

    private static void Fill(WuGuanTopShowUI window) => window.Init([Rival, Rival, Rival]);

    private static void Fill(RoyalBattleTopShowUI window) => window.Init([Rival, Rival, Rival]);
}

/*
 * Offers each stake of ZhaoCaiActDataMgr in a drop-down and lists the chosen one's return
 * multiples with their rates.
 */
using System.Globalization;
using Engine;

namespace Q9Game;

/// <summary>Shows the odds of the money tree's multiples for each stake.</summary>
public sealed class ZhaoCaiChanceUI : UIWindow
{
    [Child] private TextPairList m_odds;
    private DropDown m_ddTier;

    private static ZhaoCaiActDataMgr Data => ZhaoCaiActDataMgr.Instance;

    protected override void OnCreate()
    {
        m_ddTier.SetOptions(Data.Tiers.Select(static tier => G.R(TextDefine.ID_LABEL_ZHAOCAI_BTN_COST, tier.MoneyCnt)));
        m_ddTier.Changed.Add(ShowTier);
        // Fills the list for the first stake, as the handler above runs only on a change.
        ShowTier(0);
    }

    private void ShowTier(int index)
    {
        // With no tiers loaded there is no element 0, so the list stays unfilled.
        if (Data.Tiers.ElementAtOrDefault(index) is not { } tier)
            return;

        m_odds.ShowLines(tier.RatioCfgList.Select(static ratio =>
            new TextPair(G.R(TextDefine.ID_LABEL_ZHAOCAI_FANLI, ratio.ReturnMultiple.ToString("0.0", CultureInfo.InvariantCulture)), ratio.ShowRate)));
    }
}

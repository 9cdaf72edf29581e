/*
 * Lists the sets from the configuration, each drawn by a FaBaoNewSuitItem whose treasures can be
 * opened, and shows the total power and number of the player's sets.
 */
namespace Q9Game;

/// <summary>The page with all sets of treasures.</summary>
public sealed class FaBaoNewSuitPageUI : FaBaoPage
{
    [Child] private UILoopListViewWidget<FaBaoNewSuitItem> m_list;
    private ZorText m_textFight;

    protected override void RefreshUI()
    {
        var suits = Configs.GetShownSuitIds();
        m_list.SetItems(suits.Count, (item, index) => item.RefreshView(suits[index], isOpenClick: true));
        m_textFight.Text = G.R(TextDefine.ID_LABEL_FABAO_SUIT_POWER, Data.SuitFightVal, Data.FaBaoNewSuitList.Count);
    }
}

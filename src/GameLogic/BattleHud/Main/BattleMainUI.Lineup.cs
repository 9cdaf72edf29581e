using Engine;

namespace Q9Game;

/// <summary>Creates the HUD page of modes with a lineup of waves.</summary>
public sealed partial class BattleMainUI
{
    private Transform m_tfBattlePageNode;
    private LineupBattlePage? m_lineupPage;

    private void CreateLineupPage()
    {
        if (Battle.IsRoyalBattle())
            m_lineupPage = CreateWidgetByType<BattleRoyalMainPage>(m_tfBattlePageNode);
        else if (Battle.IsWuGuanZhengBa() || Battle.IsElementTower())
            m_lineupPage = CreateWidgetByType<BattleWuGuanMainPage>(m_tfBattlePageNode);
    }
}

namespace Q9Game;

/// <summary>Creates the HUD page of the mystical grotto.</summary>
public sealed partial class BattleMainUI
{
    private BattleMysticalGrottoMainPage? m_grottoPage;

    private void InitGrottoPage()
    {
        if (Battle.IsMysticalGrotto())
            m_grottoPage ??= CreateWidgetByType<BattleMysticalGrottoMainPage>(m_tfBattlePageNode);
    }
}

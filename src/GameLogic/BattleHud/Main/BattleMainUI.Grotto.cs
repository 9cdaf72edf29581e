namespace Q9Game;

/// <summary>Makes room for what the grotto announces.</summary>
public sealed partial class BattleMainUI
{
    private BattleMysticalGrottoMainPage? m_grottoPage;

    private void InitGrottoPage()
    {
        if (Battle.IsMysticalGrotto()) m_grottoPage ??= CreateWidgetByType<BattleMysticalGrottoMainPage>(m_tfBattlePageNode);
    }
}

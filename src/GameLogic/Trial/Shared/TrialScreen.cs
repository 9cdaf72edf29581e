/*
 * Gives a mode's screen its purse and its back button, which subclasses vary by overriding Money
 * and OnClickBack.
 */
using Engine;

namespace Q9Game;

/// <summary>The whole screen of a mode. Its template begins with a <c>TrialScreen</c>.</summary>
public abstract class TrialScreen : UIWindow
{
    [Child] private CurrencyDisplayBlock m_purse;
    private Button m_btnBack;

    public override bool IsFullScreen => true;

    protected CurrencyDisplayBlock Purse => m_purse;

    protected virtual TopDisplayItemType Money => TopDisplayItemType.TOP_DIS_ITEM_TYPE_GOLD;

    protected override void ScriptGenerator()
    {
        base.ScriptGenerator();
        // Each currency is one bit of the mask, so diamonds appear beside whatever Money names.
        m_purse.SetShowType((1 << (int)Money) | (1 << (int)TopDisplayItemType.TOP_DIS_ITEM_TYPE_DIAMOND));
        m_btnBack.Clicked.Add(OnClickBack);
    }

    protected virtual void OnClickBack() => Close();
}

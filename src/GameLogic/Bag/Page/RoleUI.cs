/*
 * Wraps the equipment page in a full-screen window: binding wires the close button and adds a
 * currency display, and each time it becomes visible the page gets OnCenterOn(true).
 */
using Engine;

namespace Q9Game;

/// <summary>Holds the hero's page of the main window.</summary>
public sealed class RoleUI : UIWindow
{
    private Transform m_tfCurrency;
    private Button m_btnClose;
    [Child] private EquipPage m_itemEquipPage;

    public override bool IsFullScreen => true;

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(Close);
        CreateWidgetByType<CurrencyDisplayBlock>(m_tfCurrency).NoClickCB();
    }

    protected override void OnVisible() => m_itemEquipPage.OnCenterOn(true);
}

/*
 * Previews what salvaging one piece yields and sends the request on a click; the window closes
 * only when the success event arrives, so it stays open after a failure.
 */
using Engine;

namespace Q9Game;

/// <summary>Salvages one piece of equipment, after telling what it gives.</summary>
public sealed class EquipDecomposeTipUI : UIWindow
{
    [Child] private EquipItem m_itemPiece;
    [Child] private DecomposeReturns m_vlayContent;
    private ZorText m_textName;
    private Button m_btnDecompose;
    private DecomposeYield? m_yield;

    public void Init(GoodsInfo info)
    {
        m_itemPiece.RefreshData(info);
        (m_textName.Text, m_textName.Color) = (info.FullName, UICommonCfg.GetQualityColor(info.Quality));
        // The yield is kept, so the button sends the very object whose contents are shown. Before
        // Init it is null and a click does nothing.
        m_vlayContent.ShowYield(m_yield = new([info]));
    }

    protected override void BindMemberProperty() => m_btnDecompose.Clicked.Add(() => m_yield?.Send(nameof(EquipDecomposeTipUI)));

    protected override void RegisterEvent() => AddUIEvent(IEquipUI_Event.OnEquipDecomposeSuccess, Close);
}

using Engine;

namespace Q9Game;

/// <summary>Shows what a piece of equipment yields and salvages it.</summary>
public sealed class EquipDecomposeTipUI : UIWindow
{
    [Child] private EquipItem m_itemPiece;
    [Child] private DecomposeReturns m_vlayContent;
    private ZorText m_textName;
    private Button m_btnDecompose;
    private DecomposeYield? m_yield;
    private int m_bagIndex;

    public override ModalType GetModalType() => ModalType.NormalType;

    /// <param name="bagIndex">Index of the piece in the bag's list; below 0 if it wasn't selected there.</param>
    public void Init(GoodsInfo info, int bagIndex = -1)
    {
        m_bagIndex = bagIndex;
        m_itemPiece.RefreshData(info);
        m_textName.Text = info.FullName;
        m_textName.Color = UICommonCfg.GetQualityColor(info.Quality);
        m_yield = new([info]);
        m_vlayContent.ShowYield(m_yield);
    }

    protected override void BindMemberProperty() => m_btnDecompose.Clicked.Add(() => m_yield?.AskAndSend(nameof(EquipDecomposeTipUI)));

    protected override void RegisterEvent() => AddUIEvent(IEquipUI_Event.OnEquipDecomposeSuccess, () =>
    {
        if (m_bagIndex >= 0 && UISys.Mgr.GetWindow<GameMainUI>()?.GetChildPage(GameMainButton.BtnRole) is EquipPage page)
            page.RefreshListToTargetItemIndex(Math.Max(m_bagIndex - 1, 0)); // the piece itself is gone

        Close();
    });
}

using Engine;

namespace Q9Game;

/// <summary>Tells how boxes draw skills.</summary>
public sealed class BattleTurnTableRuleUI : UIWindow
{
    private Button m_btnClose;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);
}

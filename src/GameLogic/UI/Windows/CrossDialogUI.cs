using Engine;

namespace Q9Game;

/// <summary>A window that its cross closes, or a touch beside it.</summary>
public abstract class CrossDialogUI : UIWindow
{
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);
}

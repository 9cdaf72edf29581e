using Engine;

namespace Q9Game;

/// <summary>A small window of the secret realm. Nothing fills it.</summary>
public abstract class BZMJDialog : UIWindow
{
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);
}

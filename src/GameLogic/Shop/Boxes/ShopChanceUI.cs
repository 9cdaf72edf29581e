using Engine;

namespace Q9Game;

/// <summary>Tells how likely each quality is in the boxes.</summary>
public sealed class ShopChanceUI : UIWindow
{
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);
}

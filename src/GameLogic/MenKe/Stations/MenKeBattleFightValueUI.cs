using Engine;

namespace Q9Game;

/// <summary>Tells what the fight value of the stations is made of.</summary>
public sealed class MenKeBattleFightValueUI : UIWindow
{
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);
}

using Engine;

namespace Q9Game;

/// <summary>A dialog over the player's profile.</summary>
public abstract class ProfileDialog : UIWindow
{
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);

    protected override void OnCreate() => GameEvent.Get<IHeadSettingUI>().ShowGameClubButton(false);

    protected override void OnDestroy() => GameEvent.Get<IHeadSettingUI>().ShowGameClubButton(true);
}

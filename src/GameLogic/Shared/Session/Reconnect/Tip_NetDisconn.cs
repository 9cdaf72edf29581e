using Engine;

namespace Q9Game;

/// <summary>Asks the player whether to reconnect or to log in again, after the automatic attempts have failed.</summary>
public sealed class Tip_NetDisconn : UIWindow
{
    private SceneObject m_goContanier;
    private Button m_btnReconnect, m_btnRelogin;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override ModalType GetModalType() => ModalType.NormalType;

    public override bool IsFixedUI() => true;

    protected override void BindMemberProperty()
    {
        m_btnReconnect.Clicked.Add(Reconnect);
        m_btnRelogin.Clicked.Add(Relogin);
    }

    /// <summary>Hides the message while the loading screen is open.</summary>
    protected override void OnUpdate() => m_goContanier.SetActive(!LoadingUI.HasInstance);

    private void Reconnect()
    {
        Close();
        ClientConnectWatcher.CheckClientVersion();
        GameClient.Instance.Reconnect();
    }

    private void Relogin()
    {
        AudioSys.GameMgr.PlayBgmAsSet(MainLoginUI.c_music);
        Close();
        if (ZorPlatform.m_isSdk)
        {
            DZorLib.GameToPlatformLogout();
            return;
        }

        // The same player goes on, so his account may log in by itself.
        var account = DataCenterSys.Instance.AuthMgr;
        account.OnPlatformLogout();
        account.NeedsForm = false;
    }
}

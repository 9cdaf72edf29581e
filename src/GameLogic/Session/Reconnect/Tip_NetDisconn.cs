/*
 * Offers two ways on after a lost connection: reconnect to the game server, or log out of the
 * account. Either button closes this window before it acts.
 */
using Engine;

namespace Q9Game;

/// <summary>The connection is lost and didn't come back by itself: the player decides.</summary>
public sealed class Tip_NetDisconn : UIWindow
{
    private SceneObject m_goContanier;
    private Button m_btnReconnect, m_btnRelogin;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override ModalType GetModalType() => ModalType.NormalType;

    /// <summary>
    /// The back button's handler in LoginSys doesn't close fixed windows, so it can't dismiss this
    /// choice.
    /// </summary>
    public override bool IsFixedUI() => true;

    protected override void BindMemberProperty()
    {
        m_btnReconnect.Clicked.Add(Reconnect);
        m_btnRelogin.Clicked.Add(Relogin);
    }

    /// <summary>Waits behind the loading screen.</summary>
    protected override void OnUpdate() => m_goContanier.SetActive(!LoadingUI.HasInstance);

    private void Reconnect()
    {
        Close();
        ClientConnectWatcher.CheckClientVersion();
        GameClient.Instance.Reconnect();
    }

    private void Relogin()
    {
        Close();
        // With an SDK the channel does the logout; otherwise the auth manager is told directly, as
        // LoginSys.OnGameLogout does.
        if (ZorPlatform.m_isSdk) DZorLib.GameToPlatformLogout();
        else DataCenterSys.Instance.AuthMgr.OnPlatformLogout();
    }
}

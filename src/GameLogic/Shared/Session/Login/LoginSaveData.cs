namespace Q9Game;

/// <summary>The login's saved data.</summary>
public sealed class LoginSaveData : BaseClientData
{
    /// <summary>Value for no server.</summary>
    public const int None = -1;

    /// <summary>Id of the server to which the game connected last. The title offers it first.</summary>
    [SaveKey("last_login_svr")] public int m_lastLoginSvrId = None;

    /// <summary>The server that the player of a mini-game has chosen to switch to.</summary>
    [SaveKey("switch_login_svr")] public int m_switchLoginSvrId = None;

    /// <summary>Server seconds of the role's last logout.</summary>
    [SaveKey("last_login_time")] public int m_lastLoginTime;

    /// <summary>Makes the title offer the server on which the account played last, whatever the game has connected to since.</summary>
    public void ForgetServer()
    {
        m_lastLoginSvrId = None;
        Save();
    }
}

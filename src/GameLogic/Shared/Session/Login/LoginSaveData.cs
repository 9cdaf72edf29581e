namespace Q9Game;

/// <summary>The login's saved data.</summary>
public sealed class LoginSaveData : BaseClientData
{
    /// <summary>Value for no server.</summary>
    public const int None = -1;

    [SaveKey("last_login_svr")] public int m_lastLoginSvrId = None;

    /// <summary>The server that the player of a mini-game has chosen to switch to.</summary>
    [SaveKey("switch_login_svr")] public int m_switchLoginSvrId = None;

    /// <summary>Server seconds of the role's last logout.</summary>
    [SaveKey("last_login_time")] public int m_lastLoginTime;
}

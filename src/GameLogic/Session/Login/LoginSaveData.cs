namespace Q9Game;

/// <summary>What the login remembers.</summary>
public sealed class LoginSaveData : BaseClientData
{
    /// <summary>No server.</summary>
    public const int None = -1;

    [SaveKey("last_login_svr")] public int m_lastLoginSvrId = None;

    /// <summary>Where the player of a mini-game wants to go next.</summary>
    [SaveKey("switch_login_svr")] public int m_switchLoginSvrId = None;

    /// <summary>Server seconds when the role left last.</summary>
    [SaveKey("last_login_time")] public int m_lastLoginTime;
}

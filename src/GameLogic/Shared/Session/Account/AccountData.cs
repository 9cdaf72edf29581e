namespace Q9Game;

/// <summary>The account that is logged in on the game server.</summary>
public sealed class AccountData
{
    /// <summary>Number of the account, and when it was authenticated, in UTC seconds.</summary>
    public uint m_uin, m_authtime;

    public string m_channelname = "";
    public int m_channeltype;
    public bool m_isbind;
}

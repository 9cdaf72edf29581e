namespace Q9Game;

/// <summary>The account that is logged in on the game server.</summary>
public sealed class AccountData
{
    public uint m_uin, m_authtime;
    public string m_channelname = "";
    public int m_channeltype;
    public bool m_isbind;
}

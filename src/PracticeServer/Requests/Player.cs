using ProtoBase;

namespace PracticeServer;

/// <summary>A connected client with its account and hero.</summary>
public sealed class Player(Connection connection, GameServer server)
{
    private readonly List<Action> m_pushes = [];
    private Account? m_account;
    private Role? m_role;
    private uint m_enterTime;

    public Connection Connection => connection;

    public GameServer Server => server;

    public bool IsLoggedIn => m_account is not null;

    /// <summary>Id of the server that the player has chosen from the server list.</summary>
    public int ServerId { get; private set; }

    public Account Account => m_account ?? throw new Refusal(RefusalReason.NotLoggedIn);

    public bool HasRole => m_role is not null;

    /// <summary>Id of the hero; 0 while none has entered.</summary>
    public ulong RoleId => m_role?.Base.RoleID ?? 0;

    public Role Role
    {
        get
        {
            var role = m_role ?? throw new Refusal(RefusalReason.NotLoggedIn);
            role.CopyBase();
            return role;
        }
    }

    /// <summary>The client's build and channel, as sent with the login.</summary>
    public Edition Edition { get; set; } = new("", 0, 0, 0);

    /// <summary>Whether the client has only lost its connection. False for one that has just started, also on another machine.</summary>
    public bool IsReconnecting { get; set; }

    /// <summary>The heroes whom he has been shown as possible friends.</summary>
    public HashSet<Role> SuggestedFriends { get; } = [];

    /// <summary>
    /// Whether the player's team keeps its level when his client next chooses one. A game that has just started chooses by itself the one that it showed last.
    /// </summary>
    public bool KeepsTeamLevel { get; set; }

    /// <summary>Whether the client's texts are Chinese.</summary>
    public bool IsChinese { get; set; }

    /// <summary>The day that was last sent to the client.</summary>
    public Season ToldDay { get; set; }

    /// <summary>Changes whenever a hero enters or leaves, so that delayed work can check that the same one is still there.</summary>
    public int SessionNumber { get; private set; }

    /// <summary>Whether the pushes of this request are sent before its reply, because the client reads their data when the reply arrives.</summary>
    public bool PushesFirst { get; set; }

    /// <summary>The task that the current reply waits for, and the rest of the handler.</summary>
    internal (Task Work, Action Then)? DelayedReply { get; set; }

    /// <summary>Selects the player's language from a text that is written as "中文|English".</summary>
    public string Localize(string both) => BilingualText.Select(both, IsChinese);

    /// <summary>Sets the account. The hero of an earlier login is logged out.</summary>
    public void LogIn(Account account, int serverId)
    {
        if (m_role is not null)
            LogOut();

        m_account = account;
        ServerId = serverId;
    }

    public void Enter(Role role)
    {
        var (former, enterTime) = (m_role, m_enterTime);
        Rollback.Add(() => (m_role, m_enterTime) = (former, enterTime));
        m_role = role;
        m_enterTime = GameServer.Now;
        SessionNumber++;
    }

    /// <summary>Removes account and hero from the connection, and drops the pushes that haven't been sent.</summary>
    public void LogOut()
    {
        var (account, role) = (m_account, m_role);
        Rollback.Add(() => (m_account, m_role) = (account, role));
        Server.LeaveTeamUnlessBack(RoleId);
        m_pushes.Clear();
        if (m_role is not null)
        {
            m_role.LastLogout = GameServer.Now;
            m_role.Base.LastLoginTime = (int)m_enterTime;
        }

        m_account = null;
        m_role = null;
        SessionNumber++;
        if (role is not null)
            Server.UpdateForFriends(role);
    }

    /// <summary>Queues a message that the client hasn't asked for. It is sent after the reply to the current request.</summary>
    public void Push<T>(Action<T> fill) where T : ProtoBaseMessage => m_pushes.Add(() => connection.Push(fill));

    /// <summary>
    /// Delays the reply until the task has ended, then runs the rest of the handler. Must be the handler's last call; other requests are handled meanwhile.
    /// </summary>
    public void ReplyAfter(Task work, Action rest) => DelayedReply = (work, rest);

    /// <summary>Closes the connection after the last push.</summary>
    public void Disconnect() => m_pushes.Add(connection.Close);

    /// <returns>An action that removes the pushes added from now on.</returns>
    internal Action CopyPushes()
    {
        var count = m_pushes.Count;
        return () =>
        {
            if (m_pushes.Count > count)
                m_pushes.RemoveRange(count, m_pushes.Count - count);
        };
    }

    public void SendPushes()
    {
        PushesFirst = false;
        var pushes = m_pushes.ToArray();
        m_pushes.Clear();
        if (pushes.Length > 0)
            Bots.AdaptTo(this);

        foreach (var push in pushes)
            Send(push);
    }

    /// <summary>Sends a push. One that can't be serialized is logged and skipped, so that the rest still goes out.</summary>
    private void Send(Action push)
    {
        try
        {
            push();
        }
        catch (Exception e)
        {
            if (e is not Refusal)
                server.Report(e);
        }
    }
}

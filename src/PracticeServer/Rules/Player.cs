using ProtoBase;

namespace PracticeServer;

/// <summary>A game that is connected, and who plays there.</summary>
public sealed class Player(Connection connection, GameServer server)
{
    private readonly List<Action> m_pushes = [];
    private Account? m_account;
    private Role? m_role;
    private uint m_enterTime;

    public Connection Connection => connection;

    public GameServer Server => server;

    public bool IsLoggedIn => m_account is not null;

    /// <summary>The server of the directory that the player has chosen.</summary>
    public int ServerId { get; private set; }

    public Account Account => m_account ?? throw new Refusal(RefusalReason.NotLoggedIn);

    /// <summary>0 while there is none.</summary>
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

    /// <summary>What his game has told of itself at the login.</summary>
    public Edition Edition { get; set; } = new("", 0, 0, 0);

    /// <summary>The game's language; 0 is Chinese.</summary>
    public int Language { get; set; }

    /// <summary>The player's half of a text that is written as "中文|English".</summary>
    public string Words(string both) => Wording.Select(both, isChinese: Language == 0);

    /// <summary>The hero of an earlier login goes.</summary>
    public void LogIn(Account account, int serverId)
    {
        if (m_role is not null) LogOut();
        m_account = account;
        ServerId = serverId;
        account.LastServer = serverId;
    }

    public bool HasRole => m_role is not null;

    /// <summary>The day that his game was last told of.</summary>
    public Season ToldDay { get; set; }

    /// <summary>Changes whenever a hero enters or leaves, so that delayed work can check that the same one is still there.</summary>
    public int SessionNumber { get; private set; }

    public void Enter(Role role)
    {
        var (former, enterTime) = (m_role, m_enterTime);
        Rollback.Add(() => (m_role, m_enterTime) = (former, enterTime));
        m_role = role;
        m_enterTime = GameServer.Now;
        SessionNumber = SessionNumber + 1;
    }

    /// <summary>Removes account and hero from the connection, and drops the pushes that haven't been sent.</summary>
    public void LogOut()
    {
        m_pushes.Clear();
        if (m_role is not null) (m_role.LastLogout, m_role.Base.LastLoginTime) = (GameServer.Now, (int)m_enterTime);
        m_account = null;
        m_role = null;
        SessionNumber = SessionNumber + 1;
    }

    /// <summary>For this once the pushes go before the reply, because the game reads what they bring when that comes.</summary>
    public bool PushesFirst { get; set; }

    /// <summary>Tells the game something that it didn't ask for. It follows the reply to the request that is being answered.</summary>
    public void Push<T>(Action<T> fill) where T : ProtoBaseMessage => m_pushes.Add(() => connection.Push(fill));

    /// <summary>What the reply to the request that is being answered waits for, and the rest of its rule.</summary>
    internal (Task Work, Action Then)? DelayedReply { get; set; }

    /// <summary>
    /// Delays the reply until the task has ended, then runs the rest of the handler. Must be the handler's last call; other requests are handled meanwhile.
    /// </summary>
    public void ReplyAfter(Task work, Action rest) => DelayedReply = (work, rest);

    /// <summary>Closes the connection after the last push.</summary>
    public void Disconnect() => m_pushes.Add(connection.Close);

    /// <returns>Removes the pushes that are added from now on.</returns>
    internal Action CopyPushes()
    {
        var count = m_pushes.Count;
        return () =>
        {
            if (m_pushes.Count > count) m_pushes.RemoveRange(count, m_pushes.Count - count);
        };
    }

    public void SendPushes()
    {
        PushesFirst = false;
        var pushes = m_pushes.ToArray();
        m_pushes.Clear();
        foreach (var push in pushes) Send(push);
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
            if (e is not Refusal) server.Report(e);
        }
    }
}

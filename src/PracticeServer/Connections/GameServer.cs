using System.Net;
using System.Net.Sockets;
using net;

namespace PracticeServer;

/// <summary>Accepts client connections and answers their requests, one request at a time.</summary>
public sealed class GameServer : IDisposable
{
    /// <summary>
    /// How many connections may wait for a login. One more closes the oldest. These are more than another user of the machine can open while the game logs in,
    /// and far fewer than the files that a process may open.
    /// </summary>
    private const int c_maxPending = 1000;

    /// <summary>
    /// A client that has sent nothing during so many checks, two minutes, is disconnected: the game sends a heartbeat every 5 seconds. Checks are counted,
    /// not time, so that nobody is disconnected because the server itself or the machine has stood still.
    /// </summary>
    private const int c_maxSilentChecks = 12;

    /// <summary>How many silent clients are left alone. Their games may be stopped in a debugger.</summary>
    private const int c_sparedClients = 2;

    private static readonly TimeSpan s_acceptRetryDelay = TimeSpan.FromSeconds(0.1), s_silenceCheckInterval = TimeSpan.FromSeconds(10);

    private readonly TcpListener m_listener;
    private readonly List<Player> m_players = [];
    private readonly Town m_town;

    /// <summary>Exception type and stack trace of each fault that was reported, so that each is reported once.</summary>
    private readonly HashSet<string> m_faults = [];
    private volatile bool m_isOver;

    /// <param name="port">0 for a free port.</param>
    /// <param name="clock">The source of the server's time; null for the machine's clock.</param>
    public GameServer(SaveFile save, int port, TimeProvider? clock = null)
    {
        Save = save;
        Clock = new(clock);
        SimulatedFaults = new(Clock);
        m_town = new(save.Accounts.Teams);
        RunLocked(this.ResumeTeams);
        m_listener = new TcpListener(IPAddress.Loopback, port);
        m_listener.Start();
        Watch(Accept());
        Watch(WatchSilence());
    }

    /// <summary>The server that runs on this thread; null outside of <see cref="RunLocked"/>.</summary>
    [field: ThreadStatic]
    public static GameServer? Current { get; private set; }

    /// <summary>The current server's time in UTC seconds.</summary>
    public static uint Now => ServerClock.Current.Now;

    public ServerClock Clock { get; }

    /// <summary>Raised when a handler or a connection throws an unexpected exception. The server goes on.</summary>
    public event Action<Exception> Failed = static fault => Console.Error.WriteLine(fault);

    public int Port => ((IPEndPoint)m_listener.LocalEndpoint).Port;

    public SaveFile Save { get; }

    /// <summary>The bots that stand in for other players, weakest first.</summary>
    public Role[] Bots => field ??= PracticeServer.Bots.Make();

    /// <summary>What the heroes share. Changes by a request that fails are rolled back.</summary>
    public Town Town
    {
        get
        {
            Rollback.Copy(m_town, "", static (town, _) => town.TakeSnapshot());
            return m_town;
        }
    }

    public Arena Arena => field ??= new(this);

    public WorldMap WorldMap => field ??= new(this);

    public IReadOnlyList<Player> Players => m_players;

    /// <summary>The connected players who have entered with a hero.</summary>
    public IEnumerable<Player> Playing => m_players.Where(static player => player.RoleId != 0);

    public SimulatedFaults SimulatedFaults { get; }

    /// <summary>The day on which <see cref="EndedRounds"/> has last kept ranks.</summary>
    internal DateOnly RankedDay { get; set; }

    /// <summary>Whether players may use test commands that add items or change the server time; set for developers.</summary>
    public bool AllowsGmCommands { get; set; }

    /// <summary>Whether games of other versions may log in; set by a game for its own server, because updates replace only the game's files.</summary>
    public bool AcceptsAnyVersion { get; set; }

    /// <summary>Returns the region that the clients' build is made for, as their configuration names it.</summary>
    public Func<string> ClientRegion { get; set; } = static () => "";

    /// <summary>Base address of the web pages that features link to.</summary>
    public string WebAddress { get; set; } = "";

    /// <summary>All connected players except this one.</summary>
    public IEnumerable<Player> OtherPlayers(Player player) => m_players.Where(other => other != player);

    public Player? FindPlayer(ulong roleId) => m_players.Find(player => player.HasRole && player.RoleId == roleId);

    /// <summary>Runs the action while no request is being answered, then sends the pushes that have been queued.</summary>
    public void RunLocked(Action action)
    {
        lock (m_players)
        {
            var outer = Current;
            Current = this;
            try
            {
                action();
                m_players.ForEach(static player => player.SendPushes());
            }
            finally
            {
                Current = outer;
            }
        }
    }

    /// <summary>Like <see cref="RunLocked"/>, but saves before the pushes are sent, and rolls back when the action fails. For changes to heroes.</summary>
    public void RunLockedAndSave(Action action) => RunLocked(() =>
    {
        Rollback.Run(this, action);
        Save.Save();
    });

    /// <summary>Like <see cref="RunLockedAndSave"/>, but also rolls back when the changes can't be saved. For changes that are confirmed to somebody.</summary>
    /// <returns>False when nothing has changed because it couldn't be saved.</returns>
    public bool TryRunAndSave(Action action)
    {
        var isSaved = false;
        RunLocked(() =>
        {
            try
            {
                Rollback.Run(this, () =>
                {
                    action();
                    Save.SaveOrRefuse();
                });
                isSaved = true;
            }
            catch (Refusal) when (Save.HasUnsavedChanges)
            {
                // The caller tells the player.
            }
        });
        return isSaved;
    }

    /// <summary>Reports an exception, once for each place where it is thrown: a failing feature fails with every request.</summary>
    public void Report(Exception fault)
    {
        // All messages are packed at one place. The text names the one that can't be.
        var place = fault is InvalidDataException ? fault.Message : $"{fault.GetType()} {fault.StackTrace}";
        lock (m_faults)
        {
            if (m_faults.Add(place))
                Failed(fault);
        }
    }

    /// <summary>Reports the exception of a task that nobody awaits.</summary>
    public void Watch(Task work) =>
        work.ContinueWith(failed => Report(failed.Exception!.GetBaseException()), TaskContinuationOptions.OnlyOnFaulted);

    /// <summary>Runs the action after a delay, while no request is being answered.</summary>
    public void RunDelayed(TimeSpan delay, Action action)
    {
        Watch(Wait());

        async Task Wait()
        {
            await Task.Delay(delay, Clock);
            RunLocked(action);
        }
    }

    /// <summary>Moves the clock forward at once. Each client is sent the new time, and a new day with its next request.</summary>
    public void Advance(long seconds) => RunLocked(() =>
    {
        Clock.Ahead += seconds;
        m_players.ForEach(static player => player.PushTime());
    });

    /// <summary>Disconnects clients that have long been silent, because each holds a place in town. Called every ten seconds.</summary>
    public void CheckSilence()
    {
        lock (m_players)
        {
            var silent = m_players.FindAll(static player => player.Connection.IsLoggedIn && ++player.Connection.SilentChecks > c_maxSilentChecks);
            foreach (var player in silent.Skip(c_sparedClients))
                player.Connection.Drop();
        }
    }

    public void Dispose()
    {
        m_isOver = true;
        m_listener.Dispose();
        RunLocked(() =>
        {
            foreach (var player in m_players)
            {
                player.LogOut();
                player.Connection.Close();
            }

            Arena.Dispose();
            Save.Save();
        });
    }

    private async Task Accept()
    {
        while (!m_isOver)
        {
            try
            {
                var socket = await m_listener.AcceptSocketAsync();
                Watch(ServeConnection(socket));
            }
            catch (SocketException)
            {
                // The client hung up before it was accepted, or the machine is out of sockets. Wait a moment and accept the next.
                if (!m_isOver)
                    await Task.Delay(s_acceptRetryDelay);
            }
            catch (ObjectDisposedException)
            {
                // The server was stopped.
            }
        }
    }

    private async Task WatchSilence()
    {
        while (!m_isOver)
        {
            await Task.Delay(s_silenceCheckInterval);
            CheckSilence();
        }
    }

    private async Task ServeConnection(Socket socket)
    {
        Player? player = null;
        using var closing = socket;
        try
        {
            player = new Player(new Connection(socket, Save.Accounts.EncryptKey, SimulatedFaults), this);
            Add(player);

            // The next connection is accepted only now, so that they can't come faster than the oldest are closed.
            await Task.Yield();
            await player.Connection.Run(request => RunLocked(() => Answer(player, request)));
        }
        catch (Exception e)
        {
            // Disconnects and timeouts are normal; everything else is reported.
            if (e is not (SocketException or ObjectDisposedException or OperationCanceledException))
                Report(e);
        }

        if (player is not null)
            Leave(player);
    }

    /// <summary>Adds a player, and disconnects the oldest if too many wait for a login.</summary>
    private void Add(Player player)
    {
        lock (m_players)
        {
            m_players.Add(player);
            var pending = m_players.FindAll(static other => !other.Connection.IsLoggedIn);
            foreach (var oldest in pending.SkipLast(c_maxPending))
                oldest.Connection.Drop();
        }
    }

    /// <summary>Removes the player. Without a login nothing has changed, so nothing is saved.</summary>
    private void Leave(Player player)
    {
        // In one step. Otherwise the server could end in between, and the next game have opened the save file before this writes it.
        lock (m_players)
        {
            if (m_players.Remove(player) && player.IsLoggedIn)
                RunLockedAndSave(player.LogOut);
        }
    }

    private void Answer(Player player, CSPkg request)
    {
        if (player.Connection.IsClosed)
            return;

        // The client knows the key once it has received the reply to its login, so from its next request on.
        player.Connection.UsesSimpleCipher = player.IsLoggedIn && request.Head.Cmd != Command<CSActLoginReq>.Id;
        var reply = RequestDispatcher.Answer(player, request);
        if (player.DelayedReply is { } sequel)
            Watch(Finish(player, reply, sequel));
        else
            Reply(player, reply);
    }

    private async Task Finish(Player player, CSPkg? reply, (Task Work, Action Then) sequel)
    {
        var visit = player.SessionNumber;
        player.DelayedReply = null;
        await sequel.Work.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ForceYielding);
        RunLocked(() =>
        {
            // Another hero may be on the connection now.
            if (player.SessionNumber != visit)
            {
                player.Connection.Reply(null);
                return;
            }

            // Midnight may have passed meanwhile. Yesterday's ranks are due before a result counts for today.
            FeatureGuard.Run(player.UpdateDay);
            RequestDispatcher.RunOrRollBack(player, reply, () =>
            {
                sequel.Work.GetAwaiter().GetResult();
                sequel.Then();
                Connection.Check(reply);
            });
            Save.Save();
            Reply(player, reply);
        });
    }

    private static void Reply(Player player, CSPkg? reply)
    {
        if (player.PushesFirst)
            player.SendPushes();

        try
        {
            player.Connection.Reply(reply);
        }
        catch (InvalidDataException e)
        {
            player.Server.Report(e);
            player.Connection.Reply(RequestDispatcher.MakeErrorReply(reply!));
        }
    }
}

using System.Net;
using System.Net.Sockets;
using net;

namespace PracticeServer;

/// <summary>Accepts client connections and answers their requests, one request at a time.</summary>
public sealed class GameServer : IDisposable
{
    private static readonly TimeSpan s_breath = TimeSpan.FromSeconds(0.1);

    private readonly TcpListener m_listener;
    private readonly List<Player> m_players = [];
    private readonly Threshold m_threshold = new();
    private readonly Town m_town = new();

    /// <summary>Where the faults have come from that were reported.</summary>
    private readonly HashSet<string> m_faults = [];
    private volatile bool m_isOver;

    /// <param name="port">0 takes a free one.</param>
    public GameServer(SaveFile save, int port)
    {
        Save = save;
        m_listener = new TcpListener(IPAddress.Loopback, port);
        m_listener.Start();
        Watch(Accept());
    }

    public static uint Now => ServerClock.Now;

    /// <summary>A rule or a connection has a fault; the server goes on.</summary>
    public event Action<Exception> Failed = static fault => Console.Error.WriteLine(fault);

    public int Port => ((IPEndPoint)m_listener.LocalEndpoint).Port;

    public SaveFile Save { get; }

    /// <summary>The bots that stand in for other players, weakest first.</summary>
    public Role[] Townsfolk => field ??= PracticeServer.Townsfolk.Make();

    public Town Town
    {
        get
        {
            Rollback.Copy(m_town, "", static (town, _) => town.Copy());
            return m_town;
        }
    }

    public Arena Arena => field ??= new(this);

    public Street Street => field ??= new(this);

    public IReadOnlyList<Player> Players => m_players;

    public Trouble Trouble { get; } = new();

    /// <summary>It was started for a developer: every hero may give himself things and turn the clock.</summary>
    public bool ObeysGm { get; set; }

    /// <summary>Where the pages are that features lead to.</summary>
    public string WebAddress { get; set; } = "";

    /// <summary>The others who are connected.</summary>
    public IEnumerable<Player> Others(Player player) => m_players.Where(other => other != player);

    /// <summary>Those who are connected and have entered with a hero.</summary>
    public IEnumerable<Player> Playing => m_players.Where(static player => player.RoleId != 0);

    public Player? FindRole(ulong roleId) => m_players.Find(player => player.RoleId == roleId);

    /// <summary>Runs the actions on its own, like a request, and then tells the games what has changed.</summary>
    public void Do(Action action)
    {
        lock (m_players)
        {
            FeatureGuard.RunFor(this, () =>
            {
                action();
                m_players.ForEach(static player => player.SendPushes());
            });
        }
    }

    /// <summary>The same, for what heroes gain or lose: it is saved before their games are told, and taken back when it fails.</summary>
    public void Change(Action action) => Do(() =>
    {
        Rollback.Run(this, action);
        Save.Save();
    });

    /// <summary>Once for each place that it comes from: a feature that fails does so with every request.</summary>
    public void Report(Exception fault)
    {
        lock (m_faults)
        {
            if (m_faults.Add($"{fault.GetType()} {fault.StackTrace}")) Failed(fault);
        }
    }

    /// <summary>Reports what a task throws that nobody waits for.</summary>
    public void Watch(Task work) =>
        work.ContinueWith(failed => Report(failed.Exception!.GetBaseException()), TaskContinuationOptions.OnlyOnFaulted);

    /// <summary>Runs the action on its own after a while.</summary>
    public void DoLater(TimeSpan delay, Action action)
    {
        Watch(Wait());

        async Task Wait()
        {
            await ServerClock.Delay(delay);
            Do(action);
        }
    }

    public void Dispose()
    {
        m_isOver = true;
        m_listener.Dispose();
        Do(() =>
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
                Watch(Task.Run(() => Serve(socket)));
            }
            catch (SocketException)
            {
                // Somebody left before he was let in, or the machine has no room for one more. The next may fare better.
                if (!m_isOver) await Task.Delay(s_breath);
            }
            catch (ObjectDisposedException)
            {
                // The server has ended.
            }
        }
    }

    private async Task Serve(Socket socket)
    {
        Player? player = null;
        using var closing = socket;
        try
        {
            player = new Player(new Connection(socket, Save.Accounts.EncryptKey, Trouble), this);
            m_threshold.Enter(player.Connection);
            lock (m_players) m_players.Add(player);
            await player.Connection.Run(request => Do(() => Answer(player, request)));
        }
        catch (Exception e)
        {
            // A game that breaks off is no fault of the server, and one that falls silent is given up.
            if (e is not (SocketException or ObjectDisposedException or OperationCanceledException)) Report(e);
        }

        if (player is not null) Leave(player);
    }

    /// <summary>Who never logged in has changed nothing, and keeps nobody waiting.</summary>
    private void Leave(Player player)
    {
        lock (m_players)
        {
            if (!m_players.Remove(player) || !player.IsLoggedIn) return;
        }

        Change(player.LogOut);
    }

    private void Answer(Player player, CSPkg request)
    {
        if (player.Connection.IsClosed) return;

        // A game asks for more only when it has read the reply to its login, which holds the key.
        player.Connection.IsSimple = player.IsLoggedIn && request.Head.Cmd != Command<CSActLoginReq>.Id;
        var reply = RuleBook.Answer(player, request);
        if (player.Sequel is { } sequel) Watch(Finish(player, reply, sequel));
        else Reply(player, reply);
    }

    private async Task Finish(Player player, CSPkg? reply, (Task Work, Action Then) sequel)
    {
        var visit = player.Visit;
        player.Sequel = null;
        await sequel.Work.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ForceYielding);
        Do(() =>
        {
            // Another hero may be there by now.
            if (player.Visit != visit)
            {
                player.Connection.Reply(null);
                return;
            }

            RuleBook.Apply(player, reply, () =>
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
        if (player.PushesFirst) player.SendPushes();
        try
        {
            player.Connection.Reply(reply);
        }
        catch (InvalidDataException e)
        {
            player.Server.Report(e);
            player.Connection.Reply(RuleBook.Excuse(reply!));
        }
    }
}

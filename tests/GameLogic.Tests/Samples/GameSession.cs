using System.Diagnostics;
using BattleCore;
using Engine;
using net;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.Session;

/// <summary>Runs the client against a practice server, over real sockets.</summary>
/// <param name="step">Runs a frame of so many seconds.</param>
/// <param name="errors">Added to the message of a timeout.</param>
public sealed class GameSession(GameServer server, Action<float> step, IEnumerable<string> errors)
{
    /// <summary>Password of all accounts.</summary>
    public const string Password = "secret";

    /// <summary>In seconds. Only a failure lasts that long, on a busy machine too.</summary>
    private const double c_timeout = 60;

    private const double c_longestFrame = 0.3;
    private const float c_speedWhileReplyIsDue = 0.1f, c_speedForTimeouts = 100;

    private readonly Stopwatch m_watch = Stopwatch.StartNew();

    private static DataCenterSys Center => DataCenterSys.Instance;

    private PracticeServer.Player Hero => server.FindPlayer(Center.m_curPlayerData!.roleid)!;

    /// <summary>Registers what the client needs for a login. Its clock counts simulated frames, so that a busy machine causes no timeouts.</summary>
    public static void RegisterServices()
    {
        Clock.RealTimeSource = static () => Clock.UnscaledTime;
        DJson.RegistImp(new JsonImp());
        DHttpRequest.RegistImp(HttpConnection.Instance);
        DFileUtil.RegistImp(new FileUtilImp());
        DGameClientFactory.RegistImp(GameClientFactoryImp.Instance);
        Preferences.Folder = Path.Combine(Path.GetTempPath(), $"preferences {Guid.NewGuid()}");
        Fix64LutData.LoadLut(DResources.LoadResourceAsset<DataAsset>("Config/FixLibData/Fix64LutData")!.Bytes);
        _ = LoginSys.Instance;
    }

    /// <summary>
    /// Runs the game in real time until the condition holds. While a reply is due it runs slower, so that a busy machine causes no
    /// timeouts.
    /// </summary>
    /// <param name="faster">Factor on the game's speed while no reply is due.</param>
    public void Until(Func<bool> condition, string what, float faster = 1) =>
        Until(condition, what, () => GameClient.Instance.IsAwaitingReply || HttpConnection.Instance.OpenCount > 0 ? c_speedWhileReplyIsDue : faster);

    /// <summary>Like Until, but at 100 times the real speed, so that requests time out before the server answers.</summary>
    public void UntilWithTimeouts(Func<bool> condition, string what) => Until(condition, what, static () => c_speedForTimeouts);

    /// <summary>Runs the game until no request, reply or push is on its way.</summary>
    public void Settle()
    {
        var isAnswered = false;
        GameClient.Instance.SendRequest<CSGuideFuncOpenedReq, CSGuideFuncOpenedRes>(null, _ => isAnswered = true, needShowWaitUI: false);
        Until(() => isAnswered && IsConnectionIdle(), "the server");
    }

    /// <summary>Changes the hero on the server, and runs the game until it has received all pushes.</summary>
    public void OnServer(Action<PracticeServer.Player> change)
    {
        server.RunLocked(() => change(Hero));
        Settle();
    }

    /// <summary>Reads a value of the hero on the server, without running the game.</summary>
    public T ReadFromServer<T>(Func<PracticeServer.Player, T> question)
    {
        T answer = default!;
        server.RunLocked(() => answer = question(Hero));
        return answer;
    }

    /// <summary>Advances the server's clock, and runs the game until it has received all pushes.</summary>
    public void AdvanceTime(long seconds)
    {
        server.Advance(seconds);
        Settle();
    }

    public void AdvanceToSeasonOf(ResDef.ActivityType festival)
    {
        var seconds = 0L;
        OnServer(player => seconds = Season.Of(player.Role).SecondsUntil(festival));
        if (seconds > 0)
            AdvanceTime(seconds);
    }

    /// <summary>Logs in and enters the game.</summary>
    /// <param name="newHero">Name of the hero to create if the account has none.</param>
    public void Enter(string account, string? newHero = null)
    {
        Center.AuthMgr.RequestAuth(account, Password);
        Until(static () => Center.AuthMgr.IsAuthSuccess && Center.DirMgr.worldList.Count > 0, "the server list");
        Center.StartLoginGame();
        Until(static () => GameClient.Instance.IsEntered, "the account's login");
        PlotDataMgr.Instance.IsNewRoleNeedWatchPlot = false;
        if (newHero is not null && !MiniGameLib.IsMiniGame())
            LoginShareData.Instance.RequestCreate(1, newHero);

        Until(static () => Center.m_curPlayerData is not null && UISys.Mgr.GetWindow<WaitingUI>() is null, "the role");
    }

    private void Until(Func<bool> condition, string what, Func<float> pace)
    {
        var start = m_watch.Elapsed;
        for (var last = start; !condition(); Thread.Yield())
        {
            var now = m_watch.Elapsed;
            if ((now - start).TotalSeconds > c_timeout)
                throw new TimeoutException($"waited for {what}; errors: {string.Join('\n', errors)}");

            step((float)Math.Min((now - last).TotalSeconds, c_longestFrame) * pace());
            last = now;
        }
    }

    /// <summary>Whether client and server have processed all messages. Pushes can follow a reply frames later, and can cause new requests.</summary>
    private bool IsConnectionIdle()
    {
        if (GameClientFactoryImp.Instance.Clients is not [{ ClientState: GameClientConnState.StatusConnected } line])
            return true;

        var isEmpty = false;
        server.RunLocked(() => isEmpty = server.FindPlayer(Center.m_curPlayerData?.roleid ?? 0)?.Connection.IsIdle(line.SentCount, line.ReceivedCount) ?? true);
        return isEmpty;
    }
}

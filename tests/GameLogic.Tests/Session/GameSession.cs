using System.Diagnostics;
using BattleCore;
using Engine;
using net;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.Session;

/// <summary>Plays against the practice server, over real sockets.</summary>
/// <param name="step">Runs the game for so many seconds.</param>
/// <param name="errors">Are told when something never comes.</param>
public sealed class GameSession(GameServer server, Action<float> step, IEnumerable<string> errors)
{
    /// <summary>Of all accounts.</summary>
    public const string Password = "secret";

    private const double c_patience = 60, c_longestFrame = 0.3;
    private const float c_whileAnswerIsDue = 0.1f, c_outrunning = 100;

    private readonly Stopwatch m_watch = Stopwatch.StartNew();

    /// <summary>When servers of tests start: always on the same Monday.</summary>
    public static DateTimeOffset Morning { get; } = new(2026, 6, 1, 9, 0, 0, TimeSpan.Zero);

    private static DataCenterSys Center => DataCenterSys.Instance;

    private PracticeServer.Player Hero => server.FindPlayer(Center.m_curPlayerData!.roleid)!;

    /// <summary>Makes ready what the game needs to log in. Its clock goes by its frames, so that no answer of a busy machine comes too late.</summary>
    public static void Prepare()
    {
        Clock.RealTimeSource = static () => Clock.UnscaledTime;
        DJson.RegistImp(new JsonImp());
        DHttpRequest.RegistImp(HttpConnection.Instance);
        DGameClientFactory.RegistImp(GameClientFactoryImp.Instance);
        Preferences.Folder = Path.Combine(Path.GetTempPath(), $"preferences {Guid.NewGuid()}");
        Fix64LutData.LoadLut(DResources.LoadResourceAsset<DataAsset>("Config/FixLibData/Fix64LutData")!.Bytes);
        _ = LoginSys.Instance;
    }

    /// <summary>
    /// Runs the game until then, at the pace of the clock; slower while an answer is due, so that a busy machine isn't taken
    /// for a dead line.
    /// </summary>
    /// <param name="faster">How much its time outruns the real one while nothing is due.</param>
    public void Until(Func<bool> condition, string what, float faster = 1) =>
        Until(condition, what, () => GameClient.Instance.IsAwaitingReply || HttpConnection.Instance.OpenCount > 0 ? c_whileAnswerIsDue : faster);

    /// <summary>Runs the game until then so fast that answers come too late.</summary>
    public void Outrun(Func<bool> condition, string what) => Until(condition, what, static () => c_outrunning);

    /// <summary>Runs the game until all that it has asked so far is answered, and so is all that it asks when it hears that.</summary>
    public void Settle()
    {
        var isAnswered = false;
        GameClient.Instance.SendRequest<CSGuideFuncOpenedReq, CSGuideFuncOpenedRes>(null, _ => isAnswered = true, needShowWaitUI: false);
        Until(() => isAnswered && IsLineEmpty(), "the server");
    }

    /// <summary>Changes the hero on the server, and runs the game until it has heard of it.</summary>
    public void OnServer(Action<PracticeServer.Player> change)
    {
        server.RunLocked(() => change(Hero));
        Settle();
    }

    /// <summary>What the server knows of the hero. The game stands meanwhile.</summary>
    public T Ask<T>(Func<PracticeServer.Player, T> question)
    {
        T answer = default!;
        server.RunLocked(() => answer = question(Hero));
        return answer;
    }

    /// <summary>Lets time pass on the server, and runs the game until it has heard what that brings.</summary>
    public void Pass(long seconds)
    {
        server.Advance(seconds);
        Settle();
    }

    public void AwaitSeasonOf(ResDef.ActivityType festival)
    {
        var seconds = 0L;
        OnServer(player => seconds = Season.Of(player.Role).SecondsUntil(festival));
        if (seconds > 0) Pass(seconds);
    }

    /// <summary>Logs an account in.</summary>
    /// <param name="newHero">His name, where the account has none.</param>
    public void Enter(string account, string? newHero = null)
    {
        Center.AuthMgr.RequestAuth(account, Password);
        Until(static () => Center.AuthMgr.IsAuthSuccess && Center.DirMgr.worldList.Count > 0, "the server list");
        Center.StartLoginGame();
        Until(static () => GameClient.Instance.IsEntered, "the account's login");
        PlotDataMgr.Instance.IsNewRoleNeedWatchPlot = false;
        if (newHero is not null && !MiniGameLib.IsMiniGame()) LoginShareData.Instance.RequestCreate(1, newHero);
        Until(static () => Center.m_curPlayerData is not null && UISys.Mgr.GetWindow<WaitingUI>() is null, "the role");
    }

    private void Until(Func<bool> condition, string what, Func<float> pace)
    {
        var start = m_watch.Elapsed;
        for (var last = start; !condition(); Thread.Yield())
        {
            var now = m_watch.Elapsed;
            if ((now - start).TotalSeconds > c_patience) throw new TimeoutException($"waited for {what}; errors: {string.Join('\n', errors)}");
            step((float)Math.Min((now - last).TotalSeconds, c_longestFrame) * pace());
            last = now;
        }
    }

    /// <summary>A push comes after the reply to the request that caused it, maybe frames later, and can make the game ask for more.</summary>
    private bool IsLineEmpty()
    {
        if (GameClientFactoryImp.Instance.Clients is not [{ ClientState: GameClientConnState.StatusConnected } line]) return true;
        var isEmpty = false;
        server.RunLocked(() => isEmpty = server.FindPlayer(Center.m_curPlayerData?.roleid ?? 0)?.Connection.IsIdle(line.SentCount, line.ReceivedCount) ?? true);
        return isEmpty;
    }
}

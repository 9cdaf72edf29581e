using System.Collections.Concurrent;
using System.Text;
using Engine;
using GameLogic.Tests.UI;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.Session;

/// <summary>
/// Base class of tests that run the client against a practice server, over real sockets. A fault that the server reports fails the test. All tests share the
/// server, which reports each fault only once, so of several tests that cause the same one only the first fails.
/// </summary>
public abstract class SessionTest : WindowTest
{
    private static readonly Practice s_practice =
        new(new SaveFile(Path.Combine(Path.GetTempPath(), $"practice {Guid.NewGuid()}", "save.json")), clock: MachineClock);

    private static int s_lastAccount;
    private readonly GameSession m_session;
    private readonly ConcurrentQueue<Exception> m_faults = [];

    static SessionTest() => Assets.Library.AddSource(new MemorySource
    {
        ["Config/PlatformInfo.json"] = Encoding.UTF8.GetBytes(s_practice.PlatformInfo("")),
    });

    /// <param name="isLater">Leaves the server's clock where the client before this one has moved it.</param>
    /// <param name="onPrepared">Runs before the client registers its own message handlers.</param>
    protected SessionTest(bool isLater = false, Action? onPrepared = null)
    {
        if (!isLater)
        {
            Server.Clock.Ahead = 0;
            MachineClock.Seconds = ManualClock.Start.ToUnixTimeSeconds();
        }

        Server.Failed += AddFault;
        m_session = new(Server, Step, Errors);
        GameSession.RegisterServices();
        onPrepared?.Invoke();
        Assert.True(BattleCoreSys.Instance.OnInit());
        Assert.True(DataCenterSys.Instance.OnInit());
    }

    /// <summary>The source of the server's time.</summary>
    internal static ManualClock MachineClock => field ??= new();

    protected static GameServer Server => s_practice.Game;

    protected static GameClient Client => GameClient.Instance;

    protected static DataCenterSys Center => DataCenterSys.Instance;

    protected string Account { get; init; } = $"player {++s_lastAccount}";

    public override void Dispose()
    {
        BattleCoreSys.Instance.OnDestroy();
        DataCenterSys.Instance.OnDestroy();

        // Keeps the save small, because each request writes all heroes.
        Server.RunLocked(() => Server.Save.Accounts.Accounts.RemoveAll(account => account.Name == Account));
        Server.Failed -= AddFault;
        base.Dispose();
        Assert.True(m_faults.IsEmpty, string.Join('\n', m_faults));
    }

    /// <summary>Runs a frame and then the checks, before the server can answer what the frame has sent.</summary>
    protected static void StepUnanswered(Action check) => Server.RunLocked(() =>
    {
        Step(0);
        check();
    });

    /// <inheritdoc cref="GameSession.Until"/>
    protected void Until(Func<bool> condition, string what, float faster = 1) => m_session.Until(condition, what, faster);

    /// <inheritdoc cref="GameSession.UntilWithTimeouts"/>
    protected void UntilWithTimeouts(Func<bool> condition, string what) => m_session.UntilWithTimeouts(condition, what);

    protected static void Step(float seconds)
    {
        Frame(seconds);
        DataCenterSys.Instance.OnUpdate();
    }

    /// <inheritdoc cref="GameSession.OnServer"/>
    protected void OnServer(Action<PracticeServer.Player> change) => m_session.OnServer(change);

    /// <inheritdoc cref="GameSession.ReadFromServer"/>
    protected T ReadFromServer<T>(Func<PracticeServer.Player, T> question) => m_session.ReadFromServer(question);

    /// <inheritdoc cref="GameSession.AdvanceTime"/>
    protected void AdvanceTime(long seconds) => m_session.AdvanceTime(seconds);

    protected void AdvanceToSeasonOf(ResDef.ActivityType festival) => m_session.AdvanceToSeasonOf(festival);

    /// <inheritdoc cref="GameSession.Settle"/>
    protected void Settle() => m_session.Settle();

    /// <summary>Requests the login of an account, which is made if it doesn't exist.</summary>
    protected void Authenticate(string? account = null) => Center.AuthMgr.RequestAuth(account ?? Account, GameSession.Password);

    private void AddFault(Exception fault) => m_faults.Enqueue(fault);

    /// <summary>Logs in with a new account, creates its hero, and enters the game.</summary>
    protected void Enter() => m_session.Enter(Account, $"Hero{s_lastAccount}");
}

using System.Text;
using Engine;
using GameLogic.Tests.UI;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.Session;

/// <summary>Plays against the practice server, over real sockets.</summary>
public abstract class SessionTest : WindowTest
{
    private static readonly Practice s_practice =
        new(new SaveFile(Path.Combine(Path.GetTempPath(), $"practice {Guid.NewGuid()}", "save.json")), clock: MachineClock);

    private static int s_lastAccount;
    private readonly GameSession m_session;

    static SessionTest() => Assets.Library.AddSource(new MemorySource
    {
        ["Config/PlatformInfo.json"] = Encoding.UTF8.GetBytes(s_practice.PlatformInfo("")),
    });

    /// <param name="isLater">Leaves the server's clock where the client before this one has moved it.</param>
    /// <param name="onPrepared">Comes before the game listens to the server.</param>
    protected SessionTest(bool isLater = false, Action? onPrepared = null)
    {
        if (!isLater) Server.Clock.Ahead = 0;
        m_session = new(Server, Step, Errors);
        GameSession.Prepare();
        onPrepared?.Invoke();
        Assert.True(BattleCoreSys.Instance.OnInit());
        Assert.True(DataCenterSys.Instance.OnInit());
    }

    /// <summary>The source of the server's time.</summary>
    internal static ManualClock MachineClock => field ??= new(GameSession.Morning);

    protected static GameServer Server => s_practice.Game;

    protected static GameClient Client => GameClient.Instance;

    protected static DataCenterSys Center => DataCenterSys.Instance;

    protected string Account { get; init; } = $"player {++s_lastAccount}";

    public override void Dispose()
    {
        BattleCoreSys.Instance.OnDestroy();
        DataCenterSys.Instance.OnDestroy();

        // All heroes are saved with every request.
        Server.RunLocked(() => Server.Save.Accounts.Accounts.RemoveAll(account => account.Name == Account));
        base.Dispose();
    }

    /// <inheritdoc cref="GameSession.Until"/>
    protected void Until(Func<bool> condition, string what, float faster = 1) => m_session.Until(condition, what, faster);

    /// <inheritdoc cref="GameSession.Outrun"/>
    protected void Outrun(Func<bool> condition, string what) => m_session.Outrun(condition, what);

    protected static void Step(float seconds)
    {
        Frame(seconds);
        DataCenterSys.Instance.OnUpdate();
    }

    /// <inheritdoc cref="GameSession.OnServer"/>
    protected void OnServer(Action<PracticeServer.Player> change) => m_session.OnServer(change);

    /// <inheritdoc cref="GameSession.Pass"/>
    protected void Pass(long seconds) => m_session.Pass(seconds);

    protected void AwaitSeasonOf(ResDef.ActivityType festival) => m_session.AwaitSeasonOf(festival);

    /// <inheritdoc cref="GameSession.Settle"/>
    protected void Settle() => m_session.Settle();

    /// <summary>Logs a new account in and makes its hero.</summary>
    protected void Enter() => m_session.Enter(Account, $"Hero{s_lastAccount}");
}

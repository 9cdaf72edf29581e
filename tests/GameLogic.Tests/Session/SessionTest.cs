using System.Diagnostics;
using System.Text;
using BattleCore;
using Engine;
using GameLogic.Tests.UI;
using net;
using PracticeServer;
using PracticeServer.Connections;
using PracticeServer.World;
using Q9Game;

namespace GameLogic.Tests.Session;

/// <summary>Plays against the practice server, over real sockets, in the time that it really takes.</summary>
public abstract class SessionTest : WindowTest
{
    private static readonly Practice s_practice = new(Path.Combine(Path.GetTempPath(), $"practice {Guid.NewGuid()}", "save.json"));
    private static int s_lastAccount;
    private readonly Stopwatch m_watch = Stopwatch.StartNew();

    static SessionTest() => Assets.Library.AddSource(new MemorySource
    {
        ["Config/PlatformInfo.json"] = Encoding.UTF8.GetBytes(s_practice.PlatformInfo("")),
    });

    protected SessionTest()
    {
        DJson.RegistImp(new JsonImp());
        DHttpRequest.RegistImp(HttpConnection.Instance);
        DGameClientFactory.RegistImp(GameClientFactoryImp.Instance);
        Preferences.Folder = Path.Combine(Path.GetTempPath(), $"preferences {Guid.NewGuid()}");
        Fix64LutData.LoadLut(DResources.LoadResourceAsset<DataAsset>("Config/FixLibData/Fix64LutData")!.Bytes);
        _ = LoginSys.Instance;
        Assert.True(BattleCoreSys.Instance.OnInit());
        Assert.True(DataCenterSys.Instance.OnInit());
    }

    protected static GameServer Server => s_practice.Game;

    protected static GameClient Client => GameClient.Instance;

    protected static DataCenterSys Center => DataCenterSys.Instance;

    protected string Account { get; init; } = $"player {++s_lastAccount}";

    public override void Dispose()
    {
        DataCenterSys.Instance.OnDestroy();

        // All heroes are saved with every request.
        Server.Do(() => Server.Save.Accounts.Accounts.RemoveAll(account => account.Name == Account));
        base.Dispose();
    }

    /// <summary>Runs the game until then.</summary>
    /// <param name="faster">How much its time outruns the real one.</param>
    protected void Until(Func<bool> condition, string what, float faster = 1)
    {
        var start = m_watch.Elapsed;
        for (var last = start; !condition(); Thread.Yield())
        {
            var now = m_watch.Elapsed;
            Assert.True((now - start).TotalSeconds < 20, $"waited for {what}; errors: {string.Join('\n', Errors)}");
            Step((float)(now - last).TotalSeconds * faster);
            last = now;
        }
    }

    protected static void Step(float seconds)
    {
        Frame(seconds);
        DataCenterSys.Instance.OnUpdate();
    }

    /// <summary>Changes the hero on the server, and runs the game until it has heard of it.</summary>
    protected void OnServer(Action<PracticeServer.Rules.Player> change)
    {
        Server.Do(() => change(Server.FindRole(Center.m_curPlayerData!.roleid)!));
        Settle();
    }

    /// <summary>Lets time pass on the server, and runs the game until it has heard what that brings.</summary>
    protected void Pass(long seconds)
    {
        Server.Pass(seconds);
        Settle();
        Settle();
    }

    protected void AwaitSeasonOf(ResDef.ActivityType festival)
    {
        var seconds = 0L;
        OnServer(player => seconds = Season.Of(player.Role).SecondsUntil(festival));
        Pass(seconds);
    }

    /// <summary>Runs the game until all that it has asked so far is answered, with the pushes that follow.</summary>
    protected void Settle()
    {
        var isAnswered = false;
        Client.Ask<CSGuideFuncOpenedReq, CSGuideFuncOpenedRes>(null, _ => isAnswered = true, needShowWaitUI: false);
        Until(() => isAnswered, "the server");
    }

    /// <summary>Logs a new account in and makes its hero.</summary>
    protected void Enter()
    {
        Center.AuthMgr.RequestAuth(Account, "secret");
        Until(() => Center.DirMgr.worldList.Count > 0, "the server list");
        Center.StartLoginGame();
        Until(() => Client.IsEntered, "the account's login");
        PlotDataMgr.Instance.IsNewRoleNeedWatchPlot = false;
        if (!MiniGameLib.IsMiniGame()) LoginShareData.Instance.RequestCreate(1, $"Hero{s_lastAccount}");
        Until(() => Center.m_curPlayerData is not null && Mgr.GetWindow<WaitingUI>() is null, "the role");
    }
}

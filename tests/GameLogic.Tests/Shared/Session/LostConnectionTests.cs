/*
 * Breaks the link between a game client and the practice server, and checks what the client keeps,
 * repeats or shows afterwards. Most tests enter the game, set a field of Server.SimulatedFaults,
 * send a request as traffic for the fault to act on, and then poll with Until as Client.IsEntered
 * turns false and true again. Others have SecondClient log in with the same account, or block the
 * server's save file. The faults are state of the shared server, so they have to be lifted before
 * a step that needs normal answers.
 */
using Engine;
using net;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.Session;

public class LostConnectionTests : SessionTest
{
    /// <summary>Seconds. Shorter than a tip is shown.</summary>
    private const float c_step = 0.25f;

    /// <summary>
    /// Clears the faults before the base class tears down, so its teardown doesn't run under a
    /// fault that a failed test left behind.
    /// </summary>
    public override void Dispose()
    {
        Server.SimulatedFaults.Clear();
        base.Dispose();
    }

    [Fact]
    public void A_lost_connection_is_restored_automatically()
    {
        Enter();
        var player = Center.m_curPlayerData;
        Server.SimulatedFaults.Drop = 1;
        Client.SendRequest<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>();

        // Both waits are needed in this order: IsEntered is still true just after sending, so
        // waiting for the return alone would succeed at once.
        Until(() => !Client.IsEntered, "the loss");
        Until(() => Client.IsEntered, "the return");

        // Compares references, not values: reconnecting has to keep the player object that existed
        // before the loss.
        Assert.Same(player, Center.m_curPlayerData);
        Assert.Null(Mgr.GetWindow<Tip_NetDisconn>());
    }

    [Fact]
    public void Requests_lost_with_the_connection_show_no_late_error()
    {
        Enter();
        Server.SimulatedFaults.Drop = 1;
        Client.SendRequest<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>();
        Until(() => !Client.IsEntered, "the loss");
        Until(() => Client.IsEntered, "the return");
        Settle();

        // Other requests are answered between the steps, so only the lost one can time out.
        var told = new HashSet<string>();
        // Covers three timeouts of game time, so a timer that outlived the lost request would run
        // out within the loop.
        for (var wait = 0f; wait < 3 * Client.MsgTimeout; wait += c_step)
        {
            Step(c_step);
            // A missing window or label is recorded as an empty text, so the set holds each
            // distinct tip seen and is checked once after the loop.
            told.Add(Mgr.GetWindow<TipUI>()?.transform.FindDeep("Text")?.Get<ZorText>()?.Text ?? "");
            Settle();
        }

        Assert.False(Client.IsAwaitingReply);
        Assert.DoesNotContain(G.R(TextDefine.ID_LABEL_NETWORK_ERROR), told);
    }

    [Fact]
    public void A_lost_connection_ends_the_search_for_a_team()
    {
        Enter();
        OnServer(static player => player.GrowTo(27));
        BountyNetMgr.Instance.StartMatchReq(BountyDataMgr.Instance.OpenBounty!.LevelID);
        Until(BountyDataMgr.Instance.IsMatching, "the search");
        Server.SimulatedFaults.Drop = 1;
        Client.SendRequest<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>();
        Until(() => !Client.IsEntered, "the loss");
        // Awaits both conditions together, so the test doesn't depend on whether the session
        // returns before the search ends.
        Until(() => Client.IsEntered && !BountyDataMgr.Instance.IsMatching(), "the end of the search");
    }

    [Fact]
    public void Mail_received_while_offline_is_listed_after_reconnecting()
    {
        Enter();
        var hero = Server.FindPlayer(Center.m_curPlayerData!.roleid)!.Role;
        Server.SimulatedFaults.Drop = 1;
        Client.SendRequest<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>();
        Until(() => !Client.IsEntered, "the loss");
        Server.RunLocked(() =>
        {
            // A request that was rolled back meanwhile may have replaced his records.
            var letters = hero.Get<Mailbox>();
            // The increment comes first, so LastId stays equal to the newest letter's Id: with
            // LastId 4, the letter gets 5 and LastId becomes 5.
            letters.Letters.Add(new() { Id = ++letters.LastId, Title = "Missed", SendTime = GameServer.Now });
        });
        // The test never asks for the mail list itself, so the letter has to arrive as a
        // consequence of reconnecting.
        Until(static () => MailDataMgr.Instance.GetMailList().Exists(static mail => mail.Title == "Missed"), "the letter");
    }

    [Fact]
    public void Mail_requested_while_offline_is_loaded_after_reconnecting()
    {
        Enter();
        OnServer(static player => player.Role.Get<Mailbox>().Letters.ForEach(static letter => letter.ReadTime = GameServer.Now));
        // Puts the mail manager into its logged-out state, so the list found at the end has to
        // come from the later query.
        MailDataMgr.Instance.OnRoleLogout();
        Server.SimulatedFaults.Drop = 1;
        Client.SendRequest<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>();
        Until(() => !Client.IsEntered, "the loss");
        // Sent between the loss and the return, when no session can carry it; the request has to
        // take effect once the client is back.
        MailDataMgr.Instance.QueryMailList();
        Until(() => Client.IsEntered, "the return");
        Settle();
        Assert.NotEmpty(MailDataMgr.Instance.GetMailList());
    }

    [Theory]
    [InlineData("split")]
    [InlineData("repeat")]
    [InlineData("delay")]
    [InlineData("drop")]
    public void Every_request_ends_once_despite_network_faults(string trouble)
    {
        const int requests = 20;
        Enter();
        switch (trouble)
        {
            case "split": Server.SimulatedFaults.Split = 1; break;
            case "repeat": Server.SimulatedFaults.Repeat = true; break;
            case "delay": Server.SimulatedFaults.Delay = 0.1; break;
            case "drop": Server.SimulatedFaults.Drop = 1; break;
        }

        // One list per request: a callback that runs twice gives two entries and one that never
        // runs gives none, whereas a common counter would let these cancel out.
        var outcomes = new List<CSMsgResult>[requests];
        for (var i = 0; i < requests; i++)
        {
            var mine = outcomes[i] = [];
            var pkg = ProtoUtil.BuildCSMsg(Command<CSQueryRandNameReq>.Id);
            Client.SendCSMsg(pkg, Command<CSQueryRandNameRes>.Id, (result, _) => mine.Add(result), false);
        }

        // Requests without a reply time out after five seconds, which are skipped here.
        if (trouble == "delay")
            Until(() => outcomes[0].Count > 0, "the first reply");

        // With delayed or dropped traffic some requests end only by timing out, so time has to be
        // skipped. The lambda is there because Until has a further optional parameter and doesn't
        // fit the delegate directly.
        Action<Func<bool>, string> wait = trouble is "delay" or "drop" ? UntilWithTimeouts : (isSo, what) => Until(isSo, what);
        wait(() => outcomes.All(static mine => mine.Count > 0), "all outcomes");
        Server.SimulatedFaults.Clear();
        Until(() => Client.IsEntered, "the session");
        // Gives repeated or late replies 0.1 seconds of game time to call a callback again before
        // the lists are checked.
        for (var i = 0; i < 100; i++)
            Step(0.001f);

        Assert.All(outcomes, static mine => Assert.Single(mine));

        // Whether a delayed reply arrives in time depends on the machine.
        if (trouble != "delay")
            Assert.Equal(trouble != "drop", outcomes.All(static mine => mine[0] == CSMsgResult.NoError));
    }

    [Fact]
    public void An_unresponsive_server_opens_the_reconnect_window()
    {
        LoseServer();
        LoginSys.Instance.BackBtnOnClick();
        Scene.Find("m_btnReconnect")!.Get<Button>()!.Clicked.Raise();
        Until(() => Client.IsEntered, "the return");
        Assert.Null(Mgr.GetWindow<Tip_NetDisconn>());
    }

    [Fact]
    public void Log_in_again_needs_no_form()
    {
        // Stores the account and password first, because the relogin button offers no form from
        // which they could be read.
        var saved = ClientSaveData.Instance.GetSaveData<QuickAuthSaveData>();
        (saved.m_uuid, saved.m_pwd) = (Account, GameSession.Password);
        LoseServer();
        Scene.Find("m_btnRelogin")!.Get<Button>()!.Clicked.Raise();
        // IsAuthSuccess is still true from the first login, so the logout has to be seen before
        // the wait for the new login means anything.
        Until(static () => !Center.AuthMgr.IsAuthSuccess, "the logout");
        Until(static () => Center.AuthMgr.IsAuthSuccess, "the login");
    }

    [Fact]
    public void A_login_elsewhere_logs_the_player_out()
    {
        Enter();
        using var other = new SecondClient(Server, Center.AuthMgr.CurrAuthAccount!);
        Until(
            () =>
            {
                // The second client advances only when updated, so it's updated on each poll along
                // with the main one.
                other.Update();
                return Center.m_curPlayerData is null;
            },
            "the kick");
        Assert.NotNull(Mgr.GetWindow<NotEnoughConfirmUI>());
        Assert.NotNull(Mgr.GetWindow<MainLoginUI>());
        Assert.False(Client.IsEntered);
    }

    [Fact]
    public void Requests_of_a_replaced_login_are_ignored()
    {
        Authenticate();
        Until(() => Center.AuthMgr.IsAuthSuccess, "the account");
        using var first = new SecondClient(Server, Center.AuthMgr.CurrAuthAccount!);
        // Awaiting this reply before the second login starts settles which login is the replaced
        // one.
        Until(() => first.Update().Replies == 1, "the first login");
        using var second = new SecondClient(Server, Center.AuthMgr.CurrAuthAccount!);
        Until(() => second.Update().Replies == 1, "the second login");

        first.Send<net.CSRoleCreateReq>(static req => (req.RoleName, req.BodyType) = ("First", 1));
        second.Send<net.CSRoleCreateReq>(static req => (req.RoleName, req.BodyType) = ("Second", 1));
        Until(() => second.Update().Replies == 2, "the hero");
        // Single throws if there are no heroes or two, so this also proves that the first client's
        // request created nothing.
        Assert.Equal("Second", Server.Save.Accounts.LogInOrRegister(Account, "secret")!.Roles.Values.Single().Base.RoleName);
    }

    [Fact]
    public void Purchases_and_gifts_are_refused_while_the_server_cannot_save()
    {
        Enter();
        OnServer(static player => player.Give(ResDef.CurrencyType.CURRENCY_DIAMOND, 10000));
        var before = BuyRoom();
        MailDataMgr.Instance.QueryMailList();
        Settle();
        // A file can't be created where a directory has the same name, so this directory makes
        // saving fail until it's deleted.
        var obstacle = Directory.CreateDirectory(Path.Combine(Server.Save.Folder, $"save.json.{Environment.ProcessId}.new"));
        int first, second;
        try
        {
            (first, second) = (BuyRoom(), BuyRoom());
            Assert.False(ClaimLetters());
        }
        finally
        {
            obstacle.Delete();
        }

        // Both refused purchases have to leave the count where the successful one put it, while
        // the unsaved changes stay pending.
        Assert.True(before > 0 && first == before && second == before && Server.Save.HasUnsavedChanges);
        Assert.True(BuyRoom() > before && !Server.Save.HasUnsavedChanges);
        Assert.True(ClaimLetters());

        int BuyRoom()
        {
            var room = 0;
            Center.ExpandBagReq();
            Until(() => !Client.IsAwaitingReply, "the answer");
            // Reads the count from the server's records after the answer, so a client that merely
            // displays more room can't satisfy the test.
            Server.RunLocked(() => room = (int)Server.FindPlayer(Center.m_curPlayerData!.roleid)!.Role.Get<PracticeServer.Bag>().BoughtRoom);
            return room;
        }

        // Returns whether the player is shown what he gets.
        bool ClaimLetters()
        {
            MailDataMgr.Instance.FetchAllMailAttach();
            Until(() => !Client.IsAwaitingReply, "the answer");
            return Mgr.GetWindow<GetRewardUI>() is not null;
        }
    }

    /// <summary>Enters the game, and lets the server be silent until the game asks what to do.</summary>
    private void LoseServer()
    {
        Enter();
        Server.SimulatedFaults.Silence = true;
        UntilWithTimeouts(() => Mgr.GetWindow<Tip_NetDisconn>() is not null, "the question");
        GameEvent.Get<ICommUI>().CloseLoadingUI();
        Frame();
        // Lifts the silence only once the question is on screen; the button the caller presses
        // next then reaches a server that answers.
        Server.SimulatedFaults.Clear();
    }
}

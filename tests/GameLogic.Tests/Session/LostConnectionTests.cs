/*
 * Tests what becomes of the session when the line drops, stalls or garbles its timing, when
 * another game takes the account, and when the server can't save. The usual path is to enter, set
 * one of the server's SimulatedFaults, send a small request for it to strike, and run frames with
 * Until until the client has lost its session and found it again. Faults belong to the server, not
 * to the client, so Dispose clears them.
 */
using Engine;
using net;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.Session;

public class LostConnectionTests : SessionTest
{
    /// <summary>Seconds; a tip stays longer.</summary>
    private const float c_step = 0.25f;

    /// <summary>
    /// Runs after failed tests too. The faults go first, so that nothing the base class does while
    /// closing still meets them.
    /// </summary>
    public override void Dispose()
    {
        Server.SimulatedFaults.Clear();
        base.Dispose();
    }

    [Fact]
    public void The_session_comes_back_by_itself()
    {
        Enter();
        var player = Center.m_curPlayerData;
        Server.SimulatedFaults.Drop = 1;
        // Only gives the fault something to strike; nobody looks at its answer.
        Client.SendRequest<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>();

        Until(() => !Client.IsEntered, "the loss");
        Until(() => Client.IsEntered, "the return");

        // The return must keep the very same player object, so whoever holds a reference to it
        // still sees live data, and must not bother the player with a question.
        Assert.Same(player, Center.m_curPlayerData);
        Assert.Null(Mgr.GetWindow<Tip_NetDisconn>());
    }

    [Fact]
    public void Nobody_hears_late_of_what_was_lost_with_the_line()
    {
        Enter();
        Server.SimulatedFaults.Drop = 1;
        Client.SendRequest<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>();
        Until(() => !Client.IsEntered, "the loss");
        Until(() => Client.IsEntered, "the return");
        Settle();

        // What the game asks meanwhile is answered before time goes on, so only the lost request can be given up.
        var told = new HashSet<string>();
        // Counts only its own steps; the time that Settle runs comes on top. So at least three
        // timeouts pass, enough for a forgotten request to be given up and show its tip.
        for (var wait = 0f; wait < 3 * Client.MsgTimeout; wait += c_step)
        {
            Step(c_step);
            // Texts are gathered at every step because a tip may be gone by the end. Without a tip
            // the empty text is added, which does no harm to the check.
            told.Add(Mgr.GetWindow<TipUI>()?.transform.FindDeep("Text")?.Get<ZorText>()?.Text ?? "");
            Settle();
        }

        Assert.False(Client.IsAwaitingReply);
        Assert.DoesNotContain(G.R(TextDefine.ID_LABEL_NETWORK_ERROR), told);
    }

    [Fact]
    public void Nobody_waits_for_a_team_that_may_have_gone_meanwhile()
    {
        Enter();
        OnServer(static player => player.GrowTo(20));
        BountyNetMgr.Instance.StartMatchReq(BountyDataMgr.Instance.OpenBounty!.LevelID);
        Until(BountyDataMgr.Instance.IsMatching, "the search");
        Server.SimulatedFaults.Drop = 1;
        Client.SendRequest<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>();
        Until(() => !Client.IsEntered, "the loss");
        // Both must hold at once: the session is back and the search is over. A client that
        // returned but still believed in its search would time out here.
        Until(() => Client.IsEntered && !BountyDataMgr.Instance.IsMatching(), "the end of the search");
    }

    [Fact]
    public void A_letter_that_came_while_the_line_was_down_is_listed()
    {
        Enter();
        // Taken while the hero is still online; the role is used below, when his line is gone.
        var hero = Server.FindPlayer(Center.m_curPlayerData!.roleid)!.Role;
        Server.SimulatedFaults.Drop = 1;
        Client.SendRequest<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>();
        Until(() => !Client.IsEntered, "the loss");
        Server.RunLocked(() =>
        {
            // A request that was refused meanwhile has given him new records.
            var letters = hero.Get<Mailbox>();
            // Nothing is pushed here, so the client can learn of the letter only by asking for its
            // mail after the return.
            letters.Letters.Add(new() { Id = ++letters.LastId, Title = "Missed", SendTime = GameServer.Now });
        });
        Until(static () => MailDataMgr.Instance.GetMailList().Exists(static mail => mail.Title == "Missed"), "the letter");
    }

    [Fact]
    public void Letters_that_a_window_wants_while_the_line_is_down_come_with_the_next()
    {
        Enter();
        OnServer(static player => player.Role.Get<Mailbox>().Letters.ForEach(static letter => letter.ReadTime = GameServer.Now));
        MailDataMgr.Instance.OnRoleLogout();
        Server.SimulatedFaults.Drop = 1;
        Client.SendRequest<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>();
        Until(() => !Client.IsEntered, "the loss");
        // Asked without a session, so no answer can come now. The list must fill after the return
        // without a second query from the test.
        MailDataMgr.Instance.QueryMailList();
        Until(() => Client.IsEntered, "the return");
        Settle();
        Assert.NotEmpty(MailDataMgr.Instance.GetMailList());
    }

    /// <summary>
    /// An outcome is one call of the request's callback. Split and repeated replies must all end
    /// without error, a drop must cost at least one request its answer, and with a delay either
    /// result will do, but never none or two.
    /// </summary>
    [Theory]
    [InlineData("split")]
    [InlineData("repeat")]
    [InlineData("delay")]
    [InlineData("drop")]
    public void Every_request_has_one_outcome(string trouble)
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

        var outcomes = new List<CSMsgResult>[requests];
        for (var i = 0; i < requests; i++)
        {
            // Declared inside the loop, so each callback captures a list of its own and a doubled
            // answer shows up as a second entry.
            var mine = outcomes[i] = [];
            var pkg = ProtoUtil.BuildCSMsg(Command<CSQueryRandNameReq>.Id);
            Client.SendCSMsg(pkg, Command<CSQueryRandNameRes>.Id, (result, _) => mine.Add(result), false);
        }

        // Those that get none give up after five seconds, which needn't be waited for.
        if (trouble == "delay") Until(() => outcomes[0].Count > 0, "the first reply");
        // Outrun lets the game's time run a hundred times as fast, so five seconds of waiting take
        // about 0.05 real ones. The plain Until does the opposite and slows to a tenth while a
        // reply is due.
        Action<Func<bool>, string> wait = trouble is "delay" or "drop" ? Outrun : (isSo, what) => Until(isSo, what);
        wait(() => outcomes.All(static mine => mine.Count > 0), "all outcomes");
        Server.SimulatedFaults.Clear();
        Until(() => Client.IsEntered, "the session");
        // A hundred more short frames, in which a second outcome for the same request could still
        // turn up before they are counted.
        for (var i = 0; i < 100; i++) Step(0.001f);

        Assert.All(outcomes, static mine => Assert.Single(mine));

        // Whether a late reply still comes in time depends on the machine.
        if (trouble != "delay") Assert.Equal(trouble != "drop", outcomes.All(static mine => mine[0] == CSMsgResult.NoError));
    }

    [Fact]
    public void A_server_that_stays_silent_leaves_the_choice_to_the_player()
    {
        Enter();
        Server.SimulatedFaults.Silence = true;
        // Until would slow the clock while replies are due; Outrun lets the client use up its
        // patience quickly.
        Outrun(() => Mgr.GetWindow<Tip_NetDisconn>() is not null, "the question");
        GameEvent.Get<ICommUI>().CloseLoadingUI();
        Frame();
        // Must come before the click, or the new attempt would meet the same silence.
        Server.SimulatedFaults.Clear();
        LoginSys.Instance.BackBtnOnClick();
        Scene.Find("m_btnReconnect")!.Get<Button>()!.Clicked.Raise();
        Until(() => Client.IsEntered, "the return");
        Assert.Null(Mgr.GetWindow<Tip_NetDisconn>());
    }

    [Fact]
    public void Another_login_puts_the_player_out()
    {
        Enter();
        using var other = new OtherGame(Server, Center.AuthMgr.CurrAuthAccount!);
        Until(
            () =>
            {
                // The other game has no loop of its own. Until steps only the game under test, so
                // the rival is moved on in the condition.
                other.Update();
                return Center.m_curPlayerData is null;
            },
            "the kick");
        Assert.NotNull(Mgr.GetWindow<NotEnoughConfirmUI>());
        Assert.NotNull(Mgr.GetWindow<MainLoginUI>());
        Assert.False(Client.IsEntered);
    }

    /// <summary>
    /// Two rival clients log in to one account that has no hero yet, and both ask to create one.
    /// Replies counts what a client has received: 1 after its login, 2 once its hero is made.
    /// Single at the end also fails if both heroes came into being.
    /// </summary>
    [Fact]
    public void A_game_that_was_put_out_can_do_nothing()
    {
        Center.AuthMgr.RequestAuth(Account, "secret");
        Until(() => Center.AuthMgr.IsAuthSuccess, "the account");
        using var first = new OtherGame(Server, Center.AuthMgr.CurrAuthAccount!);
        Until(() => first.Update().Replies == 1, "the first login");
        using var second = new OtherGame(Server, Center.AuthMgr.CurrAuthAccount!);
        Until(() => second.Update().Replies == 1, "the second login");

        first.Send<net.CSRoleCreateReq>(static req => (req.RoleName, req.BodyType) = ("First", 1));
        second.Send<net.CSRoleCreateReq>(static req => (req.RoleName, req.BodyType) = ("Second", 1));
        Until(() => second.Update().Replies == 2, "the hero");
        Assert.Equal("Second", Server.Save.Accounts.LogInOrRegister(Account, "secret")!.Roles.Values.Single().Base.RoleName);
    }

    [Fact]
    public void While_nothing_can_be_saved_nothing_is_bought_and_then_play_goes_on()
    {
        Enter();
        OnServer(static player => player.Give(ResDef.CurrencyType.CURRENCY_DIAMOND, 10000));
        var before = BuyRoom();
        // A folder that occupies the name of the file the server writes first makes its saving
        // fail.
        var obstacle = Directory.CreateDirectory(Path.Combine(Server.Save.Folder, $"save.json.{Environment.ProcessId}.new"));
        int first, second;
        try
        {
            (first, second) = (BuyRoom(), BuyRoom());
        }
        finally
        {
            // Removed even if a purchase throws, so that the server can save again.
            obstacle.Delete();
        }

        // While saving fails, two purchases leave the room as it was and changes stay pending.
        // Once the folder is gone, the next purchase must count and be saved.
        Assert.True(before > 0 && first == before && second == before && Server.Save.HasUnsavedChanges);
        Assert.True(BuyRoom() > before && !Server.Save.HasUnsavedChanges);

        // Returns all the room bought so far according to the server, not what this purchase
        // added.
        int BuyRoom()
        {
            var room = 0;
            Center.ExpandBagReq();
            Until(() => !Client.IsAwaitingReply, "the answer");
            Server.RunLocked(() => room = (int)Server.FindPlayer(Center.m_curPlayerData!.roleid)!.Role.Get<PracticeServer.Bag>().BoughtRoom);
            return room;
        }
    }
}

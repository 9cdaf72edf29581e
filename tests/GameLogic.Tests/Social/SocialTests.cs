/*
 * Checks friends, chat, red packets, teams and mails between two players on the practice server.
 * The hero plays through the real client, while m_other has no client: his requests go straight to
 * the server's dispatcher through SendAsOther, which settles before and after. Tests often change
 * the server's state with OnServer or RunLocked, call Settle so that the pushes arrive, and then
 * read the client's managers. The constructor has to start chat and friends before the hero
 * enters, and adds the other player afterwards.
 */
using Engine;
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using ProtoBase;
using Q9Game;
using ChapterType = ResDef.ChapterType;
using FuncType = ResDef.FuncType;

namespace GameLogic.Tests.Social;

public class SocialTests : SessionTest
{
    /// <summary>
    /// Lives on the server only. What he receives is not observed, just his state there and the
    /// effects on the hero.
    /// </summary>
    private readonly PracticeServer.Player m_other = new(null!, Server);

    public SocialTests()
    {
        // Both must listen before the hero enters, or they would miss what the server sends at the
        // login.
        Assert.True(Chat.OnInit() && Friends.OnInit());
        Enter();
        Server.RunLocked(() =>
        {
            // The name is derived from the hero's account, so the two accounts differ. The new
            // hero gets the next free role id and the same world as the player's own.
            var account = Server.Save.Accounts.LogInOrRegister($"{Account}'s friend", "secret")!;
            m_other.LogIn(account, (int)Own.WorldID);
            var hero = NewHero.Make(++Server.Save.Accounts.LastRoleId, (int)Own.WorldID, new() { RoleName = "Other", BodyType = 1 }, 0);
            m_other.Enter(account.Roles[(int)Own.WorldID] = hero);
        });
        Settle();
    }

    private static ChatSys Chat => ChatSys.Instance;

    private static FriendMgr Friends => FriendMgr.Instance;

    private static PlayerData Own => Center.m_curPlayerData!;

    [Fact]
    public void Two_players_become_friends_and_a_stamina_gift_counts_once()
    {
        SendAsOther<CSFriendApplyReq>(req => req.ApplyRoleID = Own.roleid);
        // The application has reached the client by now, because SendAsOther settles. Accepting it
        // makes the two friends.
        FriendNetMsgMgr.Instance.HandleFriendAddReq(m_other.RoleId, ApplyProcEnum.APPLY_PROC_PASS, 0);
        SendAsOther<CSFriendDataReq>(_ => { });
        // The gift is sent twice and claimed twice, but only 1 stamina may be gained, and no gift
        // may be left to claim.
        for (var i = 0; i < 2; i++)
            SendAsOther<CSFriendSendTiLiReq>(req => req.IsOneClick = 1);

        // Read after the gifts were sent, so the difference shows what claiming them brings.
        var before = Own.Stma;
        for (var i = 0; i < 2; i++)
            FriendNetMsgMgr.Instance.FriendGetTiliReq(0, 1, 0);

        Settle();
        Assert.Equal((true, before + 1, 0), (Friends.IsFriend(m_other.RoleId), Own.Stma, Friends.GetFriendData(FriendUITabType.GetTili).Count));

        // When the other one ends the friendship, it must end on this side too.
        SendAsOther<CSFriendDelReq>(req => req.DelRoleID = Own.roleid);
        Assert.False(Friends.IsFriend(m_other.RoleId));
    }

    [Fact]
    public void Friends_beyond_the_daily_number_of_gifts_get_none()
    {
        OnServer(static player =>
        {
            // One friend more than gifts per day: with a limit of 5 there would be 6 friends, 5
            // gifts sent and 1 friend left over.
            var bots = player.Server.Bots.Take((int)FriendLists.Limits.DailyTiLiCntLimit + 1);
            player.Role.Get<Circle>().Friends.AddRange(bots.Select(static bot => bot.Base.RoleID));
            // The list was changed directly on the server, so the client has to be told.
            player.Server.PushFriendLists(player.Role);
        });
        FriendNetMsgMgr.Instance.FriendSendTiliReq(roleID: 0, yijian: 1, worldID: 0);
        Settle();
        Assert.Equal((1, FriendLists.Limits.DailyTiLiCntLimit), (Friends.CanSendTiLiCnt(), Friends.todaySendCount));
    }

    [Fact]
    public void An_applicant_over_the_friend_limit_stays_in_the_list()
    {
        SendAsOther<CSFriendApplyReq>(req => req.ApplyRoleID = Own.roleid);
        // Fills the list up to its limit with ids of 0, as only their number matters here.
        OnServer(static player => player.Role.Get<Circle>().Friends.AddRange(new ulong[FriendLists.Limits.FriendCntLimit]));
        FriendNetMsgMgr.Instance.HandleFriendAddReq(m_other.RoleId, ApplyProcEnum.APPLY_PROC_PASS, 0);
        Settle();
        // The server refuses the new friend, and the application must remain so that it can be
        // accepted later.
        Assert.Contains(Friends.GetFriendData(FriendUITabType.ApplyList), applicant => applicant.roleId == m_other.RoleId);
    }

    [Fact]
    public void Blocking_a_player_hides_his_old_and_new_messages()
    {
        Say(CS_CHAT_TYPE.CS_CHAT_PRIATE);
        Say(CS_CHAT_TYPE.CS_CHAT_WORLD);
        // The private message and the one to the world are both on the home page, but only the
        // first counts as an unread private one.
        Assert.Equal((1, 2), (Chat.UnAllPrivateReadCount(), His()));
        FriendNetMsgMgr.Instance.SetFriendBlackReq(m_other.RoleId, 0);
        Settle();
        Say(CS_CHAT_TYPE.CS_CHAT_WORLD);
        Assert.Equal((0, 0, 0), (Chat.UnAllPrivateReadCount(), His(), Chat.GetPrivateChannalListData().Count));

        // Neither opening a talk with the blocked player nor writing to him may bring back his
        // channel, though the window itself opens.
        GameEvent.Get<IChatUI>().CreatePrivateChatChannal(new(m_other.RoleId, "Other", 0, default));
        GameClient.Instance.SendRequest<CSChatSpeakReq, CSChatSpeakRes>(
            req => (req.ChatType, req.ToRoleID, req.Text) = ((byte)CS_CHAT_TYPE.CS_CHAT_PRIATE, m_other.RoleId, "hello"));
        Settle();
        Assert.Equal((true, 0), (UISys.Mgr.GetWindow<ChatUI>() is not null, Chat.GetPrivateChannalListData().Count));

        int His() => Chat.GetHomePageChatData().Count(message => message.roleID == m_other.RoleId);
        // The text contains the character that separates the fields of a chat link, and must still
        // arrive as a plain message.
        void Say(CS_CHAT_TYPE channel) => SpeakAsOther(channel, "a|b");
    }

    [Fact]
    public void Channel_messages_wait_below_the_view_and_private_ones_are_shown_at_once()
    {
        ChatUI.Open(new(CS_CHAT_TYPE.CS_CHAT_WORLD));
        // Twelve lines are more than the view holds, so some of them wait unread.
        for (var i = 0; i < 12; i++)
            Say(CS_CHAT_TYPE.CS_CHAT_WORLD);

        var waiting = Chat.UnReadCount(ChatSys.WorldKey);
        Say(CS_CHAT_TYPE.CS_CHAT_PRIATE);
        // The private message moves the view on, so at least one waiting line has been read. The
        // range is empty if none was waiting, which fails the test as well.
        Assert.InRange(Chat.UnReadCount(ChatSys.WorldKey), 0, waiting - 1);

        void Say(CS_CHAT_TYPE channel) => SpeakAsOther(channel, "news");
    }

    [Fact]
    public void A_message_stays_in_the_field_until_it_is_accepted_and_is_sent_once()
    {
        ChatUI.Open(new(CS_CHAT_TYPE.CS_CHAT_PRIATE, new(m_other.RoleId, "Other", 0, default)));
        var field = UISys.Mgr.GetWindow<ChatUI>()!.transform.FindDeep("m_inputChat")!.Get<InputField>()!;
        field.Activate();
        InputSimulator.TypeText("mine");
        // The block is entered on the server only. The client can't foresee it and really sends
        // the message, which is then refused.
        OnServer(player => m_other.Role.Get<Circle>().Blocked.Add(player.RoleId));
        InputSimulator.PressKey(Key.Enter);
        Settle();
        Assert.Equal(("mine", 0), (field.Text, Sent()));

        OnServer(_ => m_other.Role.Get<Circle>().Blocked.Clear());
        // The second press comes before the reply to the first and must not send the text again.
        InputSimulator.PressKey(Key.Enter);
        InputSimulator.PressKey(Key.Enter);
        InputSimulator.TypeText("next");
        // While the reply is outstanding, the sent text stays in the field and the new one is
        // added behind it. Once it is accepted, only "mine" is cut off, which leaves "next".
        StepUnanswered(() => Assert.Equal("minenext", field.Text));
        Settle();
        Assert.Equal(("next", 1), (field.Text, Sent()));

        // A voice message leaves the field alone, and so does one to a channel that the player has left.
        Chat.SendChatMsgReq(new(new(CS_CHAT_TYPE.CS_CHAT_WORLD), "voice", "1"));
        Settle();
        Assert.Equal("next", field.Text);
        InputSimulator.PressKey(Key.Enter);
        // Lets the client handle the key without any time passing, so that the message is still
        // under way when the channel changes.
        Step(0);
        ChatUI.Open(new(CS_CHAT_TYPE.CS_CHAT_WORLD));
        InputSimulator.TypeText("news");
        Settle();
        Assert.Equal("news", field.Text);

        // Nor is it lost with the connection. It can be sent as soon as that is back.
        Server.SimulatedFaults.Drop = 1;
        InputSimulator.PressKey(Key.Enter);
        // The loss has to be awaited first. Until it is noticed the client still counts as
        // entered, and waiting for the return alone would end at once.
        Until(() => !Client.IsEntered, "the loss");
        Until(() => Client.IsEntered, "the return");
        Settle();
        Assert.Equal("news", field.Text);
        InputSimulator.PressKey(Key.Enter);
        Settle();
        Assert.Equal("", field.Text);

        int Sent() => Chat.GetHomePageChatData().Count(static message => message is { isSelfSend: true, chatText: "mine" });
    }

    [Fact]
    public void On_the_street_messages_are_unread_until_their_lines_are_in_view()
    {
        // The loading window would cover the page, and covered lines don't count as seen.
        UISys.Mgr.CloseWindow<LoadingUI>();
        SpeakAsOther(CS_CHAT_TYPE.CS_CHAT_WORLD, "in view");
        var page = UISys.Mgr.ShowWindow<LogUI>()!.CreateWidgetByType<JiangHuPage>(UISys.Mgr.CanvasTrans!);
        page.OnCenterOn(true);
        Settle();
        Chat.RemoveUnRead(ChatSys.WorldKey); // Other tests may have said more than is in view.
        SpeakAsOther(CS_CHAT_TYPE.CS_CHAT_WORLD, "below the view");
        // The pair gives the private messages first, then those to the world.
        Assert.Equal((0, 1), Unread());

        // Only the hero's own message scrolls to the end.
        ChatUI.Open(new(CS_CHAT_TYPE.CS_CHAT_GLOBAL));
        SpeakAsOther(CS_CHAT_TYPE.CS_CHAT_PRIATE, "behind the window");
        Close<ChatUI>();
        // The private message came while the chat window covered the street, and closing that
        // window doesn't scroll to it, so it is still unread.
        Assert.Equal((1, 1), Unread());
        Assert.True(IsUnreadOnServer());
        // With this window on top, the hero's own message goes to the end of the list, but nobody
        // can see it. The counts may only drop when the window closes.
        UISys.Mgr.ShowWindow<CommonRuleUI>();
        GameClient.Instance.SendRequest<CSChatSpeakReq, CSChatSpeakRes>(static req => (req.ChatType, req.Text) = ((byte)CS_CHAT_TYPE.CS_CHAT_GLOBAL, "mine"));
        Settle();
        Assert.Equal((1, 1), Unread());
        Close<CommonRuleUI>();
        Assert.Equal((0, 0), Unread());
        // Reading on the street must reach the server too, or the message would be unread again
        // after the next login.
        Assert.False(IsUnreadOnServer());

        void Close<T>() where T : UIWindow
        {
            UISys.Mgr.CloseWindow<T>();
            Settle();
        }

        bool IsUnreadOnServer() => ReadFromServer(static player => player.Role.Get<Whispers>().Lines.Exists(static line => line.IsUnread));

        static (int Private, int World) Unread() => (Chat.UnAllPrivateReadCount(), Chat.UnReadCount(ChatSys.WorldKey));
    }

    [Fact]
    public void Messages_that_have_left_a_full_channel_still_count_as_unread()
    {
        var before = Chat.UnReadCount(ChatSys.WorldKey);
        // The messages go straight into the client's chat, without the server. They are enough to
        // push older ones out of the channel, and yet the count has to grow by all 100.
        for (var i = 0u; i < 100; i++)
            Chat.AddChatData(new(CS_CHAT_TYPE.CS_CHAT_WORLD, i, new(1, "", 0, default), isOwn: false) { chatText = "news" });

        Assert.Equal(before + 100, Chat.UnReadCount(ChatSys.WorldKey));
    }

    [Fact]
    public void Chat_messages_resent_after_a_reconnection_are_not_duplicated()
    {
        // Two equal messages within a second are both shown.
        OnServer(player =>
        {
            // Sender, text and time are the same for these messages, so they can't serve to tell a
            // resent message from a second equal one.
            player.Server.SendMessage(new(CS_CHAT_TYPE.CS_CHAT_PRIATE, m_other.RoleId, player.RoleId, "again", player.Role.Base.CreateTime));
            for (var i = 0; i < 2; i++)
                player.Server.SendMessage(new(CS_CHAT_TYPE.CS_CHAT_WORLD, m_other.RoleId, 0, "again", player.Role.Base.CreateTime));
        });
        Assert.Equal(3, Chat.GetHomePageChatData().Count(static message => message.chatText == "again"));
        // With the world's messages read, any that came back as new after the reconnection would
        // show in the count. The private one stays unread on purpose.
        Chat.RemoveUnRead(ChatSys.WorldKey);
        var before = Chat.GetHomePageChatData().ToList();

        Server.SimulatedFaults.Drop = 1;
        // What is requested doesn't matter; it gives the connection some traffic on which to be
        // dropped.
        Client.SendRequest<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>();
        Until(() => !Client.IsEntered, "the loss");
        Until(() => Client.IsEntered, "the return");
        Settle();
        Settle();

        // Compares the whole list with its order, so a message that is lost, doubled or moved
        // fails the test.
        Assert.Equal(before, Chat.GetHomePageChatData());
        Assert.Equal((1, 0), (Chat.UnAllPrivateReadCount(), Chat.UnReadCount(ChatSys.WorldKey)));
    }

    [Fact]
    public void A_message_survives_a_server_restart()
    {
        Chat.SendChatMsgReq(new(new(CS_CHAT_TYPE.CS_CHAT_WORLD), "mine"));
        Settle();
        // The client forgets its messages as at a logout, and the server loses its list of
        // speeches. The message can then only return through the login rules.
        Chat.OnRoleLogout();
        OnServer(static player =>
        {
            player.Server.Town.Speeches.Clear();
            new ChatRules().OnRoleLogin(player);
        });
        Settle();
        Assert.Single(Chat.GetHomePageChatData(), static message => message is { chatText: "mine", isSelfSend: true });
    }

    [Fact]
    public void After_a_login_only_private_messages_since_the_last_view_are_unread()
    {
        Whisper("first");
        // Marks the talk as read between the two messages, and the server has to keep that point
        // beyond the login.
        Chat.RequestSetReadChat(m_other.RoleId);
        Whisper("second");
        Chat.OnRoleLogout();
        OnServer(new ChatRules().OnRoleLogin);
        Settle();
        // The first line was read before the logout, the second was not.
        Assert.Equal([true, false], Chat.GetPrivateChatData(m_other.RoleId).Select(static line => line.isPrivateRead));

        void Whisper(string text) => SpeakAsOther(CS_CHAT_TYPE.CS_CHAT_PRIATE, text);
    }

    [Fact]
    public void Messages_of_the_fraudulent_bot_are_removed_after_a_while()
    {
        var swindler = Advertise();
        Assert.Contains(Chat.GetHomePageChatData(), message => message.roleID == swindler);
        AdvanceTime(3600);
        // The messages go at some moment after the hour, not at a fixed one, so the test waits for
        // it with the time sped up.
        Until(() => !Chat.GetHomePageChatData().Exists(message => message.roleID == swindler), "somebody to notice", faster: 50);
        // Other messages must survive; an emptied channel would pass the check above too.
        Assert.NotEmpty(Chat.GetHomePageChatData());
    }

    [Fact]
    public void A_private_talk_with_the_fraudulent_bot_stays()
    {
        var swindler = Advertise();
        OnServer(player => player.Server.SendMessage(new(CS_CHAT_TYPE.CS_CHAT_PRIATE, player.RoleId, swindler, "How much?", GameServer.Now)));
        AdvanceTime(3600);
        // Waits for the server's own list, because the advertisement has to be gone there before
        // it means anything that the private talk is still kept.
        Until(() => !ReadFromServer(player => player.Server.Town.Speeches.Exists(speech => speech.From == swindler)), "somebody to notice", faster: 50);
        Settle();
        Assert.Single(Chat.GetPrivateChatData(swindler));
        // The talk must also come back from the server with a new login, not just remain in the
        // client's memory.
        Chat.OnRoleLogout();
        OnServer(new ChatRules().OnRoleLogin);
        Assert.Single(Chat.GetPrivateChatData(swindler));
    }

    [Fact]
    public void A_system_message_is_readable_and_not_a_private_one()
    {
        OnServer(player => player.PushMessage(new(CS_CHAT_TYPE.CS_CHAT_SYSTEM, m_other.RoleId, 0, "maintenance", (uint)TimeUtil.GetServerSeconds() + 1)));
        Settle();

        var message = Chat.GetHomePageChatData().Single(static line => line.chatText == "maintenance");
        // Set by hand, so that the message is not counted because of its channel, and not because
        // it has been read.
        message.isPrivateRead = false;
        Assert.Contains(message, Chat.GetChatData(message.Channel)); // There may be another notice at that moment.
        Assert.False(message.IsUnreadWhisper);
    }

    [Fact]
    public void The_luckiest_draw_of_a_red_packet_has_most_of_the_best_item_and_is_the_earliest()
    {
        const int best = 7;
        RedBagDataMgr.Instance.ContentConfigs = [new() { RedBagID = 1, RedBagBootyType = 2, BestLuck = best }];
        // The first draw has the most pieces, but of another item. The second and third tie with 2
        // of the best one, and the third came earlier, at 2 instead of 3. The last came first of
        // all, but has only 1.
        CSGlobalDrawRedBagEntry[] draws =
        [
            new() { DrawItemID = best + 1, DrawItemCnt = 9, DrawTime = 1 }, new() { DrawItemID = best, DrawItemCnt = 2, DrawTime = 3 },
            new() { DrawItemID = best, DrawItemCnt = 2, DrawTime = 2 }, new() { DrawItemID = best, DrawItemCnt = 1, DrawTime = 1 },
        ];
        var packet = new CSGlobalRedBagEntry { RedBagID = 1, RedBagCnt = 4, DrawRedBagList = [.. draws] };

        Assert.Equal([false, false, true, false], draws.Select(draw => RedBagDataMgr.Instance.IsLuckiest(packet, draw)));
    }

    [Fact]
    public void An_unanswered_invitation_is_declined_after_its_time()
    {
        OnServer(player =>
        {
            player.GrowTo(8);
            m_other.GrowTo(8);
        });
        SendAsOther<CSInviteFriendBattleReq>(req =>
        {
            req.RoleList.Add(new() { RoleID = Own.roleid });
            req.LevelID = (int)Progress.Story[0].LevelID;
        });
        // Shows that the invitation has arrived. Otherwise the wait for an empty list would end at
        // once.
        Assert.Single(TeamSys.Instance.GetAllInviteList());
        Until(() => TeamSys.Instance.GetAllInviteList().Count == 0, "its time to be over", faster: 50);
        Settle();
        // The list of the client alone could be emptied by hiding the entry. The server must have
        // let go of the invitation as well.
        Assert.DoesNotContain(Server.Town.Invitations, invitation => invitation.From == m_other.RoleId);
    }

    [Fact]
    public void Each_roster_opens_the_teams_page_but_none_comes_when_a_teammate_changes_clothes_or_reconnects()
    {
        var home = Mgr.ShowWindow<GameMainUI>()!;
        Assert.Equal(GameMainButton.BtnChallenge, PageAfter(() =>
            Server.JoinTeam(new(Own.roleid, m_other.RoleId, (int)Progress.Story[0].LevelID, 1), m_other.RoleId)));
        // New strength and a new login of the teammate are told to the team without moving the
        // hero away from his page.
        Assert.Equal(GameMainButton.BtnRole, PageAfter(m_other.AnnounceStrength));
        Assert.Equal(GameMainButton.BtnRole, PageAfter(() => new TeamRules().OnRoleLogin(m_other)));
        Assert.Equal(GameMainButton.BtnChallenge, PageAfter(() => Server.PushRoster(Server.TeamOf(Own.roleid)!)));

        GameMainButton? PageAfter(Action change)
        {
            // Starts from the same page each time, so that a jump can be told from staying.
            home.JumpPage(GameMainButton.BtnRole);
            Server.RunLocked(change);
            Settle();
            return home.CurrentTab;
        }
    }

    /// <summary>He would read that it is locked if his game learned only later what is open to him.</summary>
    [Fact]
    public void Who_logs_in_anew_is_led_to_his_teams_mode()
    {
        OnServer(static player => player.GrowTo(18));
        // Leaves as for a change of account, so that nothing the client knew before can help at
        // the next login.
        Center.AuthMgr.OnLogoutSuccess(changeAccount: true);
        var level = Tables<ResDef.LevelBaseConfig>.Rows.Find(static level => BattleMode.Of(level) is TeamBossRules)!.LevelID;
        Server.RunLocked(() =>
        {
            // The hero is not in the game at this moment, so his id is taken from the saved
            // accounts.
            var hero = Server.Save.Accounts.Accounts.Single(account => account.Name == Account).Roles.Values.Single();
            Server.JoinTeam(new(hero.Base.RoleID, m_other.RoleId, (int)level, 1), m_other.RoleId);
        });
        var home = Mgr.ShowWindow<GameMainUI>()!;
        Enter();
        Settle();
        Assert.Equal(GameMainButton.BtnPlay, home.CurrentTab);
        // A tip here would be the message that the mode is locked.
        Assert.Null(Mgr.GetWindow<TipUI>());
    }

    /// <summary>Alone he would be led on to the next normal one.</summary>
    [Fact]
    public void Who_wins_an_elite_stage_beside_a_teammate_stays_at_it()
    {
        Server.RunLocked(() => Server.JoinTeam(new(Own.roleid, m_other.RoleId, (int)Progress.FirstElite.LevelID, 1), m_other.RoleId));
        // The progress is pushed after the roster, as it is after a win, and must not replace the
        // level that the team has chosen.
        OnServer(static player => player.PushProgress());
        Settle();
        Assert.Equal(Progress.FirstElite.LevelID, SelectChapterDataMgr.Instance.GetSelectLevel());
    }

    [Fact]
    public void Who_wins_a_level_again_stays_in_its_chapter()
    {
        var chapter = Progress.Story.FindAll(static level => level.ChapterID == Progress.Story[0].ChapterID);
        // The first chapter's levels stand at the start of the story. If it has 10, they have the
        // indices 0 to 9, and index 10 is the first level of the next chapter.
        var next = Progress.Story[chapter.Count].LevelID;
        OnServer(player => chapter.ForEach(level => LevelRules.Reward(player, level)));
        Until(() => SelectChapterDataMgr.Instance.GetSelectLevel() == next, "the next chapter");
        // Goes back to the last level of the finished chapter. Winning it for the first time led
        // on to the next chapter, but winning it again must not.
        SelectChapterDataMgr.Instance.ChangeSelectLevel(chapter[^1].LevelID, 1);
        OnServer(player => LevelRules.Reward(player, chapter[^1]));
        Settle();
        Assert.Equal(chapter[^1].LevelID, SelectChapterDataMgr.Instance.GetSelectLevel());
    }

    /// <summary>The mode is still locked for the player alone.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_team_opens_the_window_of_its_mode_also_for_who_comes_home_later(bool isAtHome)
    {
        // The test means something only while the hero couldn't open this mode by himself.
        Assert.False(FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_HELL));
        if (isAtHome)
            OpenHome();

        var trial = LevelCfgMgr.Instance.GetChaptersByType((int)ChapterType.CHAPTER_TYPE_TEAM_BOSS)[0];
        var level = LevelCfgMgr.Instance.GetLevelCfgs(trial.ChapterID)![0].LevelID;
        Server.RunLocked(() => Server.JoinTeam(new(Own.roleid, m_other.RoleId, (int)level, 1), m_other.RoleId));
        Settle();
        // In this case the roster arrived before there was a home to show the window over, so the
        // home has to catch up on it when it opens.
        if (!isAtHome)
            OpenHome();

        Assert.NotNull(Mgr.GetWindow<ExperienceHellUI>());

        void OpenHome()
        {
            GameEvent.Get<ICommUI>().ShowGameMainUI(null);
            Settle();
        }
    }

    [Fact]
    public void Claiming_all_mails_includes_those_beyond_the_first_fifty()
    {
        OnServer(static player =>
        {
            for (var seconds = 60u; seconds > 0; seconds--)
            {
                player.Mail("gold", "", Prize.Gold(1));
                // The letter just added is the last one. Their ages run from 60 seconds down to 1,
                // so no two have the same time.
                player.Role.Get<Mailbox>().Letters[^1].SendTime -= seconds;
            }
        });
        Settle();
        var before = Own.Gold;
        MailDataMgr.Instance.QueryMailList();
        Settle();
        // The 60 letters and the one that welcomes a new hero.
        Assert.Equal(61, MailDataMgr.Instance.GetMailList().Count);
        // Claims twice, and the sum below must still contain each letter's gold exactly once: 60 x
        // 1 + 2000.
        for (var i = 0; i < 2; i++)
        {
            MailDataMgr.Instance.FetchAllMailAttach();
            Settle();
        }

        const int welcome = 2000;
        Assert.Equal(before + 60 + welcome, Own.Gold);
    }

    /// <summary>Lets the fraudulent bot speak to all.</summary>
    /// <returns>Its role id.</returns>
    private ulong Advertise()
    {
        var swindler = Server.Bots[ChatRules.Swindler].Base.RoleID;
        OnServer(player => player.Server.SendMessage(new(CS_CHAT_TYPE.CS_CHAT_WORLD, swindler, 0, "a bargain", GameServer.Now)));
        return swindler;
    }

    private void SpeakAsOther(CS_CHAT_TYPE channel, string text) => SendAsOther<CSChatSpeakReq>(req =>
    {
        req.ChatType = (byte)channel;
        req.ToRoleID = Own.roleid;
        req.Text = text;
    });

    /// <summary>Handles a request of the other player, and waits until this one has received all pushes.</summary>
    private void SendAsOther<T>(Action<T> fill) where T : ProtoBaseMessage
    {
        Settle();
        // Builds an empty request of the type's command and fills its body in place. The
        // dispatcher then answers it under the server's lock, as if it had come from the other
        // player.
        var request = ProtoUtil.BuildCSMsg(Command<T>.Id);
        fill((T)request.Body.Find(Command<T>.Id)!);
        Server.RunLocked(() => RequestDispatcher.Answer(m_other, request));
        Settle();
    }
}

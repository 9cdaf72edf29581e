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
    private readonly PracticeServer.Player m_other = new(null!, Server);

    public SocialTests()
    {
        Assert.True(Chat.OnInit() && Friends.OnInit());
        Enter();
        Server.RunLocked(() =>
        {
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
    public void Two_players_become_friends_and_a_gift_counts_once()
    {
        Other<CSFriendApplyReq>(req => req.ApplyRoleID = Own.roleid);
        FriendNetMsgMgr.Instance.HandleFriendAddReq(m_other.RoleId, ApplyProcEnum.APPLY_PROC_PASS, 0);
        Other<CSFriendDataReq>(_ => { });
        for (var i = 0; i < 2; i++) Other<CSFriendSendTiLiReq>(req => req.IsOneClick = 1);
        var before = Own.Stma;
        for (var i = 0; i < 2; i++) FriendNetMsgMgr.Instance.FriendGetTiliReq(0, 1, 0);
        Settle();
        Assert.Equal((true, before + 2, 0), (Friends.IsFriend(m_other.RoleId), Own.Stma, Friends.GetFriendData(FriendUITabType.GetTili).Count));

        Other<CSFriendDelReq>(req => req.DelRoleID = Own.roleid);
        Assert.False(Friends.IsFriend(m_other.RoleId));
    }

    [Fact]
    public void Who_cannot_be_accepted_yet_still_waits_for_an_answer()
    {
        Other<CSFriendApplyReq>(req => req.ApplyRoleID = Own.roleid);
        OnServer(static player => player.Role.Get<Circle>().Friends.AddRange(new ulong[FriendLists.Limits.FriendCntLimit]));
        FriendNetMsgMgr.Instance.HandleFriendAddReq(m_other.RoleId, ApplyProcEnum.APPLY_PROC_PASS, 0);
        Settle();
        Assert.Contains(Friends.GetFriendData(FriendUITabType.ApplyList), applicant => applicant.roleId == m_other.RoleId);
    }

    [Fact]
    public void Blocking_somebody_takes_his_words_away_and_keeps_new_ones_out()
    {
        Say(CS_CHAT_TYPE.CS_CHAT_PRIATE);
        Say(CS_CHAT_TYPE.CS_CHAT_WORLD);
        Assert.Equal((1, 2), (Chat.UnAllPrivateReadCount(), His()));
        FriendNetMsgMgr.Instance.SetFriendBlackReq(m_other.RoleId, 0);
        Settle();
        Say(CS_CHAT_TYPE.CS_CHAT_WORLD);
        Assert.Equal((0, 0, 0), (Chat.UnAllPrivateReadCount(), His(), Chat.GetPrivateChannalListData().Count));

        GameEvent.Get<IChatUI>().CreatePrivateChatChannal(new(m_other.RoleId, "Other", 0, default));
        GameClient.Instance.SendRequest<CSChatSpeakReq, CSChatSpeakRes>(
            req => (req.ChatType, req.ToRoleID, req.Text) = ((byte)CS_CHAT_TYPE.CS_CHAT_PRIATE, m_other.RoleId, "hello"));
        Settle();
        Assert.Equal((true, 0), (UISys.Mgr.GetWindow<ChatUI>() is not null, Chat.GetPrivateChannalListData().Count));

        int His() => Chat.GetHomePageChatData().Count(message => message.roleID == m_other.RoleId);
        void Say(CS_CHAT_TYPE channel) => Other<CSChatSpeakReq>(req => (req.ChatType, req.ToRoleID, req.Text) = ((byte)channel, Own.roleid, "a|b"));
    }

    [Fact]
    public void What_others_say_to_all_waits_below_and_a_whisper_is_shown_at_once()
    {
        ChatUI.Open(new(CS_CHAT_TYPE.CS_CHAT_WORLD));
        for (var i = 0; i < 12; i++) Say(CS_CHAT_TYPE.CS_CHAT_WORLD);
        var waiting = Chat.UnReadCount(ChatSys.WorldKey);
        Say(CS_CHAT_TYPE.CS_CHAT_PRIATE);
        Assert.InRange(Chat.UnReadCount(ChatSys.WorldKey), 0, waiting - 1);

        void Say(CS_CHAT_TYPE channel) => Other<CSChatSpeakReq>(req => (req.ChatType, req.ToRoleID, req.Text) = ((byte)channel, Own.roleid, "news"));
    }

    [Fact]
    public void Messages_that_have_left_a_full_channel_still_count_as_unread()
    {
        var before = Chat.UnReadCount(ChatSys.WorldKey);
        for (var i = 0u; i < 100; i++) Chat.AddChatData(new(CS_CHAT_TYPE.CS_CHAT_WORLD, i, new(1, "", 0, default), isOwn: false) { chatText = "news" });
        Assert.Equal(before + 100, Chat.UnReadCount(ChatSys.WorldKey));
    }

    [Fact]
    public void What_the_server_tells_again_after_a_lost_connection_stands_once()
    {
        // Who says the same twice in a second is heard twice.
        OnServer(player =>
        {
            player.Server.SendMessage(new(CS_CHAT_TYPE.CS_CHAT_PRIATE, m_other.RoleId, player.RoleId, "again", player.Role.Base.CreateTime));
            for (var i = 0; i < 2; i++) player.Server.SendMessage(new(CS_CHAT_TYPE.CS_CHAT_WORLD, m_other.RoleId, 0, "again", player.Role.Base.CreateTime));
        });
        Assert.Equal(3, Chat.GetHomePageChatData().Count(static message => message.chatText == "again"));
        Chat.RemoveUnRead(ChatSys.WorldKey);
        var before = Chat.GetHomePageChatData().ToList();

        Server.SimulatedFaults.Drop = 1;
        Client.SendRequest<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>();
        Until(() => !Client.IsEntered, "the loss");
        Until(() => Client.IsEntered, "the return");
        Settle();
        Settle();

        Assert.Equal(before, Chat.GetHomePageChatData());
        Assert.Equal((1, 0), (Chat.UnAllPrivateReadCount(), Chat.UnReadCount(ChatSys.WorldKey)));
    }

    [Fact]
    public void What_is_still_on_its_way_is_said_once_and_a_town_started_anew_remembers_it()
    {
        for (var i = 0; i < 2; i++) Chat.SendChatMsgReq(new(new(CS_CHAT_TYPE.CS_CHAT_WORLD), "mine"));
        Settle();
        Chat.OnRoleLogout();
        OnServer(static player =>
        {
            player.Server.Town.Speeches.Clear();
            new ChatRules().OnRoleLogin(player);
        });
        Settle();
        Assert.Single(Chat.GetHomePageChatData(), static message => message is { chatText: "mine", isSelfSend: true });
    }

    [Theory]
    [InlineData("Where do THIEVES hide?", "Tap him!")]
    [InlineData("I am competent", "Well met!")]
    [InlineData("灵宠在哪里？", "Take a basket")]
    public void Bots_know_what_a_question_is_about(string question, string answer)
    {
        var bot = 0ul;
        OnServer(player => bot = player.Server.Bots[1].Base.RoleID);
        GameClient.Instance.SendRequest<CSChatSpeakReq, CSChatSpeakRes>(req =>
            (req.ChatType, req.ToRoleID, req.Text) = ((byte)CS_CHAT_TYPE.CS_CHAT_PRIATE, bot, question));
        Settle();
        Assert.Contains(answer, Chat.GetPrivateChatData(bot)[^1].chatText);
    }

    [Fact]
    public void Of_a_conversation_only_the_lines_since_the_last_look_are_unread_after_a_login()
    {
        Whisper("first");
        Chat.RequestSetReadChat(m_other.RoleId);
        Whisper("second");
        Chat.OnRoleLogout();
        OnServer(new ChatRules().OnRoleLogin);
        Settle();
        Assert.Equal([true, false], Chat.GetPrivateChatData(m_other.RoleId).Select(static line => line.isPrivateRead));

        void Whisper(string text) => Other<CSChatSpeakReq>(req =>
            (req.ChatType, req.ToRoleID, req.Text) = ((byte)CS_CHAT_TYPE.CS_CHAT_PRIATE, Own.roleid, text));
    }

    [Fact]
    public void What_a_swindler_has_said_is_taken_back_after_a_while()
    {
        var swindler = Server.Bots[ChatRules.Swindler].Base.RoleID;
        OnServer(player => player.Server.SendMessage(new(CS_CHAT_TYPE.CS_CHAT_WORLD, swindler, 0, "a bargain", GameServer.Now)));
        Assert.Contains(Chat.GetHomePageChatData(), message => message.roleID == swindler);
        Pass(3600);
        Until(() => !Chat.GetHomePageChatData().Exists(message => message.roleID == swindler), "somebody to notice", faster: 50);
        Assert.NotEmpty(Chat.GetHomePageChatData());
    }

    [Fact]
    public void A_message_of_the_system_can_be_read_and_is_no_whisper()
    {
        OnServer(player => player.PushMessage(new(CS_CHAT_TYPE.CS_CHAT_SYSTEM, m_other.RoleId, 0, "maintenance", (uint)TimeUtil.GetServerSeconds() + 1)));
        Settle();

        var message = Chat.GetHomePageChatData().Single(static line => line.chatText == "maintenance");
        message.isPrivateRead = false;
        Assert.Contains(message, Chat.GetChatData(message.Channel)); // The town may have a notice of its own at that moment.
        Assert.False(message.IsUnreadWhisper);
    }

    [Fact]
    public void Of_a_packet_of_items_the_luckiest_drew_most_of_the_best_one_first()
    {
        const int best = 7;
        RedBagDataMgr.Instance.ContentConfigs = [new() { RedBagID = 1, RedBagBootyType = 2, BestLuck = best }];
        CSGlobalDrawRedBagEntry[] draws =
        [
            new() { DrawItemID = best + 1, DrawItemCnt = 9, DrawTime = 1 }, new() { DrawItemID = best, DrawItemCnt = 2, DrawTime = 3 },
            new() { DrawItemID = best, DrawItemCnt = 2, DrawTime = 2 }, new() { DrawItemID = best, DrawItemCnt = 1, DrawTime = 1 },
        ];
        var packet = new CSGlobalRedBagEntry { RedBagID = 1, RedBagCnt = 4, DrawRedBagCnt = 4, DrawRedBagList = draws };

        Assert.Equal([false, false, true, false], draws.Select(draw => RedBagDataMgr.Instance.IsLuckiest(packet, draw)));
    }

    [Fact]
    public void An_invitation_that_is_not_answered_turns_itself_down()
    {
        Other<CSInviteFriendBattleReq>(req => (req.RoleCnt, req.RoleList[0].RoleID, req.LevelID) = (1, Own.roleid, (int)Progress.Story[0].LevelID));
        Assert.Single(TeamSys.Instance.GetAllInviteList());
        Until(() => TeamSys.Instance.GetAllInviteList().Count == 0, "its time to be over", faster: 50);
        Settle();
        Assert.DoesNotContain(Server.Town.Invitations, invitation => invitation.From == m_other.RoleId);
    }

    [Fact]
    public void What_a_mate_picks_takes_nobody_away_from_what_he_does()
    {
        GameEvent.Get<ICommUI>().ShowGameMainUI(null);
        Settle();
        Mgr.ShowWindow<CommonRuleUI>();
        Server.RunLocked(() => Server.JoinTeam(new(Own.roleid, m_other.RoleId, (int)Progress.Story[0].LevelID, 1), m_other.RoleId));
        Settle();
        Assert.Equal((true, null), (TeamSys.Instance.IsInTeam(), Mgr.GetWindow<CommonRuleUI>()));

        Mgr.ShowWindow<CommonRuleUI>();
        Server.RunLocked(() => Server.PushRoster(Server.TeamOf(Own.roleid)!));
        Settle();
        Assert.NotNull(Mgr.GetWindow<CommonRuleUI>());
    }

    /// <summary>An invitation may lead a beginner where he couldn't go alone.</summary>
    [Fact]
    public void Whoever_joins_a_team_sees_what_it_gathers_for()
    {
        Assert.False(FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_HELL));
        GameEvent.Get<ICommUI>().ShowGameMainUI(null);
        Settle();
        var trial = LevelCfgMgr.Instance.GetChaptersByType((int)ChapterType.CHAPTER_TYPE_TEAM_BOSS)[0];
        var level = LevelCfgMgr.Instance.GetLevelCfgs(trial.ChapterID)![0].LevelID;
        Server.RunLocked(() => Server.JoinTeam(new(Own.roleid, m_other.RoleId, (int)level, 1), m_other.RoleId));
        Settle();
        Assert.NotNull(Mgr.GetWindow<ExperienceHellUI>());
    }

    [Fact]
    public void Taking_all_reaches_letters_beyond_the_first_fifty()
    {
        for (var batch = 0; batch < 2; batch++)
        {
            OnServer(player => Enumerable.Range(0, 30).ToList().ForEach(_ => player.Mail("gold", "", Prize.Gold(1))));
            Settle();
        }

        var before = Own.Gold;
        for (var i = 0; i < 3; i++)
        {
            MailDataMgr.Instance.QueryMailList();
            Settle();
            MailDataMgr.Instance.FetchAllMailAttach();
            Settle();
        }

        const int welcome = 2000;
        Assert.Equal(before + 60 + welcome, Own.Gold);
    }

    /// <summary>Lets the other player ask for something, and waits until this one has heard what follows.</summary>
    private void Other<T>(Action<T> fill) where T : ProtoBaseMessage
    {
        Settle();
        var request = ProtoUtil.BuildCSMsg(Command<T>.Id);
        fill((T)request.Body.Find(Command<T>.Id)!);
        Server.RunLocked(() => RequestDispatcher.Answer(m_other, request));
        Settle();
    }
}

/*
 * Plays out meetings between two or more connections on one server: teams and invitations, shared
 * battles, friendship, red packets and chat. Each test starts with two heroes logged in by the
 * constructor, prepares their roles directly on the server with OnServer or RunLocked where
 * needed, and sends requests as their games would. Messages that the server sends unasked are
 * collected by a MessageReceived handler, and a heartbeat call lets them arrive before they are
 * checked. What the relay or a lost connection brings about happens in its own time, so it is
 * awaited with SpinUntil.
 */
using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Social;

/// <summary>Checks what two players on one server see and hear of each other.</summary>
public sealed class FriendsTests : ServerTest
{
    /// <summary>
    /// Most invitations here are for this stage; a team for it holds the captain and one more, as
    /// the bot who gives up his seat shows.
    /// </summary>
    private static readonly uint s_level = Progress.FirstElite.LevelID;

    private readonly TestConnection m_one, m_other;

    public FriendsTests() => (m_one, m_other) = (Enter("Linghu"), Enter("Yilin"));

    /// <summary>
    /// Some tests have closed a connection before, so closing it again must do no harm. Both go
    /// before the base class clears up.
    /// </summary>
    public override void Dispose()
    {
        m_one.Dispose();
        m_other.Dispose();
        base.Dispose();
    }

    [Fact]
    public void A_captain_who_leaves_a_battle_cannot_tear_his_teammate_out_of_it()
    {
        WinStory(m_one);
        OnServer(m_one, static player => player.GrowTo(8));
        // The friend has neither the victories nor the level yet, so he cannot be invited.
        Assert.Equal((int)RefusalReason.TeamsLater, Invite());
        WinStory(m_other);
        OnServer(m_other, static player => player.GrowTo(8));
        // Asking twice is allowed; the second invitation is not refused as a duplicate.
        Assert.Equal([0, 0], [Invite(), Invite()]);
        // Joins him at the server directly, without an answer from his game.
        Server.RunLocked(() => Server.JoinTeam(new(m_one.RoleId, m_other.RoleId, (int)s_level, 1), m_other.RoleId));
        Assert.Equal(0, Start());
        // Kept to prove that the refused start neither moves him to another battle nor costs him
        // stamina.
        var (battle, stamina) = (BattleOf(m_other), StaminaOf(m_other));

        OnServer(m_one, static player => player.GiveUpBattle());
        Assert.Equal((int)RefusalReason.MateFighting, Start());
        Assert.Equal((battle, stamina), (BattleOf(m_other), StaminaOf(m_other)));

        // He has come home, which only the relay notices.
        OnServer(m_other, static player => player.Role.Base.Stma = 0);
        // With no absence tolerated, the relay soon counts him as gone. His empty stamina makes
        // each attempt in the loop fail, so the answer changes from MateFighting to MateTired and
        // no battle begins by accident.
        Server.Arena.Relay.LongestAbsence = 0;
        Assert.True(SpinWait.SpinUntil(() => Start() == (int)RefusalReason.MateTired, Timeouts.Default));
        OnServer(m_other, player => player.Role.Base.Stma = stamina);
        Assert.Equal(0, Start());
        Assert.Equal(BattleOf(m_one), BattleOf(m_other));

        // He stays in the team when he loses his line for a moment, but not when his game ends.
        m_one.Dispose();
        using (var again = Enter("Linghu"))
            again.Call<CSHeatBeatReq, CSHeatBeatRes>();

        // The role number outlives the closed connection. The team must still stand right after
        // the line is lost, and be gone once the server has waited long enough.
        Server.RunLocked(() => Assert.NotNull(Server.TeamOf(m_one.RoleId)));
        Assert.True(SpinWait.SpinUntil(() => !HasTeam(), Timeouts.Default));

        bool HasTeam()
        {
            var hasTeam = false;
            Server.RunLocked(() => hasTeam = Server.TeamOf(m_other.RoleId) is not null);
            return hasTeam;
        }

        int Invite() => m_one.Call<CSInviteFriendBattleReq, CSInviteFriendBattleRes>(req =>
        {
            (req.LevelID, req.LevelDiffcult) = ((int)s_level, 1);
            req.RoleList.Add(new() { RoleID = m_other.RoleId });
        }).Result.Ret;

        int Start() => m_one.Call<CSStartLevelReq, CSStartLevelRes>(static req => req.LevelID = (int)s_level).Result.Ret;
    }

    [Fact]
    public void A_captain_reads_whether_his_friend_is_too_weak_for_the_god_tree_or_his_week_has_ended()
    {
        // Any level of the tree that demands strength will do; one without a demand could not
        // refuse a weak mate.
        var level = Tables<GodTreeMapBaseConfig>.Rows.Find(static row => row.NeedFightVal > 0)!.LevelID;
        foreach (var client in (TestConnection[])[m_one, m_other])
            OnServer(client, static player => player.GrowTo((int)FuncOpenRules.LevelOf(FuncType.FUNC_TYPE_GODTREE)));

        Server.RunLocked(() => Server.JoinTeam(new(m_one.RoleId, m_other.RoleId, (int)level, 1), m_other.RoleId));
        // The captain is as strong as can be, so the refusal can only concern his friend.
        OnServer(m_one, static player => player.Role.Base.FightVal = int.MaxValue);
        Assert.Equal(RefusalReason.MateBehind, Start());

        // His game learns when the friend has grown, but not of each new piece, as it turns to the tree each time.
        List<ulong> powers = [];
        m_one.MessageReceived = message =>
        {
            // The captain is first in the list, his friend second.
            if (message is CSNotifyTeamPlayerData team)
                powers.Add(team.TeamPlayerData[1].RoleBaseData.FightVal);
        };
        foreach (var power in (uint[])[4000, 6000, 7000])
        {
            OnServer(m_other, player =>
            {
                player.Role.Base.FightVal = power;
                player.AnnounceStrength();
            });
        }

        m_one.Call<CSHeatBeatReq, CSHeatBeatRes>();
        // Three strengths are announced, but only 6000 is passed on, where he has become strong
        // enough; 7000 tells the captain nothing new.
        Assert.Equal([6000], powers);

        // Each hero's week begins on a day of its own, and the tree's ends on its last evening.
        OnServer(m_other, player =>
        {
            // Created that many days earlier, he is on the last day of his week, while the
            // captain's has just begun, so the week that ends can only be the friend's.
            player.Role.Base.CreateTime -= (Season.Days - 1) * ServerClock.DaySeconds;
            MachineClock.Seconds = Season.Of(player.Role).End;
        });
        Assert.Equal(RefusalReason.MateLate, Start());

        RefusalReason Start() => (RefusalReason)m_one.Call<CSStartLevelReq, CSStartLevelRes>(req => req.LevelID = (int)level).Result.Ret;
    }

    [Fact]
    public void A_friendship_counts_for_both_even_if_one_is_offline()
    {
        using var third = Enter("Renying");
        var friendsOnline = 0;
        third.MessageReceived = message =>
        {
            if (message is CSFriendDataRes list)
                friendsOnline = list.FriendData.Count(static friend => friend.IsOnline == 1);
        };
        m_one.Call<CSFriendApplyReq, CSFriendApplyRes>(req => req.ApplyRoleID = m_other.RoleId);
        m_other.Call<CSFriendApplyReq, CSFriendApplyRes>(req => req.ApplyRoleID = third.RoleId);
        third.Call<CSFriendApplyProcReq, CSFriendApplyProcRes>(static req => req.Proc = (byte)ApplyProcEnum.APPLY_PROC_ALLPASS);
        m_one.Dispose();
        // The server must have let go of the first player before the second accepts, or both would
        // still be online and the offline case would go untested.
        Assert.True(SpinWait.SpinUntil(() => Server.FindPlayer(m_one.RoleId) is null, Timeouts.Default));
        m_other.Call<CSFriendApplyProcReq, CSFriendApplyProcRes>(static req => req.Proc = (byte)ApplyProcEnum.APPLY_PROC_ALLPASS);

        // Two townsfolk have asked everybody before.
        ulong[] heroes = [m_one.RoleId, m_other.RoleId, third.RoleId];
        // The first has one friend. The second has the two townsfolk, the first and the third,
        // which makes 4; the third has the two and the second, which makes 3.
        Server.RunLocked(() => Assert.Equal([1, 4, 3], heroes.Select(id => Server.GetRole(id).Get<Deeds>()[Deed.MakeFriend])));

        // Who leaves is shown as offline, though nobody asks for the list.
        third.Call<CSHeatBeatReq, CSHeatBeatRes>();
        // The two townsfolk and the second player are online.
        Assert.Equal(3, friendsOnline);
        m_other.Dispose();
        // Each round sends a heartbeat so that a new list can arrive; the test for null only makes
        // that call part of the condition.
        Assert.True(SpinWait.SpinUntil(() => third.Call<CSHeatBeatReq, CSHeatBeatRes>() is not null && friendsOnline == 2, Timeouts.Default));
    }

    [Fact]
    public void A_refused_player_can_ask_again_and_a_friend_cannot_be_blocked_by_a_slip()
    {
        // The same request is made twice. The refusal in the first round must not stop the second,
        // which makes them friends.
        foreach (var answer in (ApplyProcEnum[])[ApplyProcEnum.APPLY_PROC_ALLREFUSE, ApplyProcEnum.APPLY_PROC_ALLPASS])
        {
            m_one.Call<CSFriendApplyReq, CSFriendApplyRes>(req => req.ApplyRoleID = m_other.RoleId);
            m_other.Call<CSFriendApplyProcReq, CSFriendApplyProcRes>(req => req.Proc = (byte)answer);
        }

        var blocking = m_one.Call<CSAddBlackListReq, CSAddBlackListRes>(req => req.RoleID = m_other.RoleId);
        Assert.Equal((int)RefusalReason.StillFriends, blocking.Result.Ret);
        // The refused block has left the friendship as it was.
        OnServer(m_other, player => Assert.Contains(m_one.RoleId, player.Role.Get<Circle>().Friends));
    }

    [Fact]
    public void A_team_turns_to_the_next_stage_after_its_first_victory_only()
    {
        var (first, second) = (Progress.FirstElite, Progress.Story[Progress.Story.IndexOf(Progress.FirstElite) + 1]);
        WinStory(m_one);
        OnServer(m_one, player =>
        {
            // A bot fills the second seat, so that a team exists whose stage can turn.
            Server.JoinTeam(new(player.RoleId, Server.Bots[0].Base.RoleID, (int)first.LevelID, 2), Server.Bots[0].Base.RoleID);
            var team = Server.TeamOf(player.RoleId)!;
            // WinStory has recorded a victory here; without removing it this reward would not
            // count as the first.
            player.Role.Get<Progress>().Won.Remove(first.LevelID);
            LevelRules.Reward(player, first);
            Assert.Equal((int)second.LevelID, team.Level);
            // Set back by hand, the team must now stay, as the victory is on record.
            team.Level = (int)first.LevelID;
            LevelRules.Reward(player, first);
            Assert.Equal((int)first.LevelID, team.Level);
        });
    }

    [Fact]
    public void A_team_gathers_for_the_last_Elite_level_that_is_open_to_both()
    {
        var (second, last) = ((int)Progress.Story[Progress.Story.IndexOf(Progress.FirstElite) + 1].LevelID, (int)Progress.Story[^1].LevelID);
        WinStory(m_one);
        OnServer(m_other, static player =>
        {
            // He has won three chapters and the first Elite stage, the captain the whole story, so
            // the furthest stage open to both is the one after that Elite stage.
            foreach (var won in Progress.Chapters.Take(3).Append(Progress.FirstElite))
                player.Role.Get<Progress>().Won[won.LevelID] = 1;
        });
        foreach (var client in (TestConnection[])[m_one, m_other])
            OnServer(client, static player => player.GrowTo(8));

        // A stage beyond the friend's reach is lowered to the second; one that both can play is
        // kept as chosen.
        Assert.Equal([second, second, (int)s_level], ((int[])[(int)Progress.LastOfStory.LevelID, last, (int)s_level]).Select(InviteTo));

        // Anybody can answer a call in the chat.
        var card = m_one.Call<CSSendTeamCardReq, CSSendTeamCardRes>(req => (req.LevelID, req.LevelDiffcult) = (last, 1)).TeamCardID;
        m_other.Call<CSAcceptTeamCardReq, CSAcceptTeamCardRes>(req => req.TeamCardID = card);
        Server.RunLocked(() => Assert.Equal(second, Server.TeamOf(m_other.RoleId)?.Level));

        int InviteTo(int selected)
        {
            m_one.Call<CSInviteFriendBattleReq, CSInviteFriendBattleRes>(req =>
            {
                (req.LevelID, req.LevelDiffcult) = (selected, 1);
                req.RoleList.Add(new() { RoleID = m_other.RoleId });
            });
            var level = 0;
            // Single also shows that a new invitation to the same friend replaces the earlier one,
            // as this runs three times.
            Server.RunLocked(() => level = Server.Town.Invitations.Single().Level);
            return level;
        }
    }

    [Fact]
    public void Whom_the_captain_sends_away_or_blocks_does_not_come_back_by_his_call()
    {
        foreach (var client in (TestConnection[])[m_one, m_other])
        {
            WinStory(client);
            OnServer(client, static player => player.GrowTo(8));
        }

        // The card's number is kept after he is sent away, so he can try it again.
        var card = m_one.Call<CSSendTeamCardReq, CSSendTeamCardRes>(static req => (req.LevelID, req.LevelDiffcult) = ((int)s_level, 1)).TeamCardID;
        Assert.Equal(0, Join());

        // The second time as if the friend had left by himself while the captain decided.
        Assert.Equal([0, 0], [SendAway(), SendAway()]);
        Assert.Equal((int)RefusalReason.InvitationOver, Join());
        m_one.Call<CSAddBlackListReq, CSAddBlackListRes>(req => req.RoleID = m_other.RoleId);
        // The block is named before the expired invitation, though both apply.
        Assert.Equal((int)RefusalReason.Blocked, Join());

        int Join() => m_other.Call<CSAcceptTeamCardReq, CSAcceptTeamCardRes>(req => req.TeamCardID = card).Result.Ret;

        int SendAway() => m_one.Call<CSKickBattleTeamPlayerReq, CSKickBattleTeamPlayerRes>(req => req.RoleID = m_other.RoleId).Result.Ret;
    }

    [Fact]
    public void Red_packets_keep_their_numbers_when_a_clock_that_was_ahead_is_set_back()
    {
        SendPacketOfJade();
        m_one.Call<CSSendRedBagReq, CSSendRedBagRes>(static req => req.RedBagID = 26002);
        // Were numbers taken from the clock alone, going back an hour could give one out twice.
        MachineClock.Seconds -= ServerClock.HourSeconds;
        m_one.Call<CSHeatBeatReq, CSHeatBeatRes>();
        OnServer(m_one, static player => Assert.Distinct(player.Role.Get<SentPackets>().Packets.Select(static packet => packet.Gid)));
    }

    [Fact]
    public void A_friend_who_played_until_the_server_was_killed_was_seen_just_before()
    {
        // Nobody logs out before the second server starts, so the time of leaving has to come from
        // what was saved while he played.
        using var restarted = StartAgain();
        restarted.Game.RunLocked(() =>
        {
            var shown = new CSRoleBaseShowData();
            restarted.Game.GetRole(m_one.RoleId).FillProfile(shown);
            // An hour of tolerance is allowed, but the time may be neither unset nor in the
            // future.
            Assert.InRange(shown.LastLogoutTime, GameServer.Now - ServerClock.HourSeconds, GameServer.Now);
        });
    }

    [Theory]
    [InlineData(10, true)]
    [InlineData(3600, false)]
    public void Friends_are_still_a_team_after_a_quick_restart_of_the_server(int secondsDown, bool isTeam)
    {
        Server.RunLocked(() => Server.JoinTeam(new(m_one.RoleId, m_other.RoleId, (int)Progress.FirstElite.LevelID, 1), m_other.RoleId));
        // Ten seconds count as a short break, an hour does not; then no team is found and the
        // members are null.
        MachineClock.Seconds += secondsDown;
        using var restarted = StartAgain();
        restarted.Game.RunLocked(() => Assert.Equal(isTeam ? [m_one.RoleId, m_other.RoleId] : null, restarted.Game.TeamOf(m_other.RoleId)?.Members));
    }

    [Fact]
    public void A_red_packet_can_be_opened_after_a_restart_of_the_server()
    {
        SendPacketOfJade();
        // The list is fetched before the restart and its numbers are used after it, as by a game
        // that was never closed.
        var packets = m_other.Call<CSQueryAllRedBagReq, CSQueryAllRedBagRes>();
        using var restarted = StartAgain();
        using var friend = new TestConnection(restarted.Game).Enter("Yilin");

        // The hero's own, and a bot's. A game that has stayed open still shows both.
        Assert.Equal(2, packets.RedBagCnt);
        foreach (var packet in packets.RedBagList)
            Assert.Equal(1, friend.Call<CSDrawRedBagReq, CSDrawRedBagRes>(req => req.RedBagGID = packet.RedBagGID).BootyList.AwardItemCnt);
    }

    [Fact]
    public void Each_of_four_players_online_finds_a_share_in_a_red_packet()
    {
        using TestConnection third = Enter("Renying"), fourth = Enter("Yue");
        // The sender draws last, so his own share must also be left after the other three.
        var gid = m_one.Call<CSSendRedBagReq, CSSendRedBagRes>(static req => req.RedBagID = 26003).RedBagData.RedBagGID;
        foreach (var client in (TestConnection[])[m_other, third, fourth, m_one])
            Assert.Equal(1, client.Call<CSDrawRedBagReq, CSDrawRedBagRes>(req => req.RedBagGID = gid).BootyList.AwardItemCnt);
    }

    /// <summary>Otherwise the masters of the town would win all fights of newcomers.</summary>
    [Fact]
    public void Nobody_far_above_or_below_the_hero_comes_along()
    {
        // These two bots are chosen for their levels: with the hero 21 levels below the master,
        // the other one is still near enough.
        var (near, master) = (Server.Bots[8], Server.Bots[12]);
        OnServer(m_other, static player => player.GrowTo(60));
        OnServer(m_one, player =>
        {
            player.Role.Get<Circle>().Friends.AddRange([master.Base.RoleID, near.Base.RoleID]);
            player.GrowTo(master.Base.Level - 21);
        });
        // Both bots are his friends, yet only the near one has invited him.
        Server.RunLocked(() => Assert.Equal([near.Base.RoleID], Server.Town.Invitations.Select(static invitation => invitation.From)));

        // Some bots are nearer to his level, but players come first.
        var online = m_one.Call<CSRefreshOnlineListReq, CSRefreshOnlineListRes>();
        Assert.Equal(m_other.RoleId, online.OnlineList[0].RoleBaseData.RoleID);

        // A guest who is too far away makes the call fail when nobody else is asked.
        foreach (var guest in (Role[])[master, Server.GetRole(m_other.RoleId)])
            Assert.Equal((int)RefusalReason.FarApart, Invite(guest).Ret);

        // Those who can come do.
        var refusing = new List<ulong>();
        m_one.MessageReceived = message =>
        {
            if (message is CSNotifyRefuseInviteBattle refusal)
                refusing.Add(refusal.RefuseRoleID);
        };
        // With one suitable guest the call succeeds; the other is reported as having refused.
        Assert.Equal(0, Invite(master, near).Ret);
        m_one.Call<CSHeatBeatReq, CSHeatBeatRes>();
        Assert.Equal([master.Base.RoleID], refusing);
        Server.RunLocked(() => Assert.Equal([m_one.RoleId, near.Base.RoleID], Server.TeamOf(m_one.RoleId)!.Members));

        ProtoResult Invite(params Role[] guests) => m_one.Call<CSInviteFriendBattleReq, CSInviteFriendBattleRes>(req =>
        {
            (req.LevelID, req.LevelDiffcult) = ((int)s_level, 1);
            foreach (var guest in guests)
                req.RoleList.Add(new() { RoleID = guest.Base.RoleID });
        }).Result;
    }

    [Fact]
    public void Nobody_joins_a_captain_who_has_left()
    {
        // The invitation is still open when the captain leaves, and his leaving has to end it.
        Server.RunLocked(() => Server.Invite(new(m_one.RoleId, m_other.RoleId, (int)s_level, 1)));
        m_one.Call<CSLeaveBattleTeamReq, CSLeaveBattleTeamRes>();
        var answer = m_other.Call<CSAccpetInviteBattleReq, CSAccpetInviteBattleRes>(req => req.RoleID = m_one.RoleId).Result.Ret;
        Assert.Equal((int)RefusalReason.InvitationOver, answer);
    }

    [Theory]
    [InlineData("comes")]
    [InlineData("refuses")]
    [InlineData("refuses all")]
    [InlineData("starts his game again")]
    [InlineData("closes his game")]
    public void A_bot_leaves_the_seat_to_a_player_who_is_asked_with_him_and_comes(string guest)
    {
        using var recluse = Enter("Renying");
        List<ulong> refusals = [];
        m_one.MessageReceived = message =>
        {
            if (message is CSNotifyRefuseInviteBattle refusal)
                refusals.Add(refusal.RefuseRoleID);
        };
        foreach (var client in (TestConnection[])[m_one, m_other, recluse])
        {
            WinStory(client);
            OnServer(client, static player => player.GrowTo(8));
        }

        // 0 turns all invitations away, so the recluse refuses in each case and shows that his
        // refusal does not decide about the seat.
        recluse.Call<CSSetNotAcceptInviteReq, CSSetNotAcceptInviteRes>(static req => req.IsSetAccept = 0);
        m_other.Call<CSSetNotAcceptInviteReq, CSSetNotAcceptInviteRes>(req => req.IsSetAccept = (byte)(guest is "refuses all" ? 0 : 1));
        m_one.Call<CSInviteFriendBattleReq, CSInviteFriendBattleRes>(req =>
        {
            (req.LevelID, req.LevelDiffcult) = ((int)s_level, 1);
            // The bot stands first in the list, so he would take the only free seat if order alone
            // decided.
            req.RoleList = [new() { RoleID = Bots.FirstId }, new() { RoleID = m_other.RoleId }, new() { RoleID = recluse.RoleId }];
        });
        if (guest is "refuses")
            RefuseInvitation();
        else if (guest is "starts his game again")
            m_other.Enter("Yilin");

        if (guest is "closes his game")
        {
            OnServer(m_other, static player => player.LogOut());
            // Zero time to come back takes the place of the wait that follows a lost connection.
            Server.RunLocked(() => Server.LeaveTeamUnlessBack(m_other.RoleId, TimeSpan.Zero));
        }

        m_one.Call<CSHeatBeatReq, CSHeatBeatRes>();
        var comes = guest is "comes";
        // Sorting makes the order of arrival irrelevant; roles created later have higher numbers,
        // so the recluse comes second.
        Assert.Equal(comes ? [recluse.RoleId] : [m_other.RoleId, recluse.RoleId], refusals.Order());
        // His answer is sent after the refusals are in: it succeeds in the first case only,
        // because otherwise the invitation is already used up.
        Assert.Equal(!comes, m_other.Call<CSAccpetInviteBattleReq, CSAccpetInviteBattleRes>(req => req.RoleID = m_one.RoleId).Result.Ret != 0);
        Server.RunLocked(() => Assert.Equal([m_one.RoleId, comes ? m_other.RoleId : Bots.FirstId], Server.TeamOf(m_one.RoleId)!.Members));
    }

    [Fact]
    public void Bots_who_wait_for_an_answer_do_not_join_a_team_that_has_gathered_elsewhere_since()
    {
        var tree = (int)Tables<GodTreeMapBaseConfig>.Rows[0].LevelID;
        var trial = (int)Tables<LevelBaseConfig>.Rows.Find(static level => BattleMode.Of(level) is TeamBossRules)!.LevelID;
        const ulong mate = Bots.FirstId, waiting = mate + 1;
        Server.RunLocked(() =>
        {
            // The bot waits for the stage at the tree until the friend answers. Meanwhile the
            // captain's team forms for a different stage.
            Server.Invite(new(m_one.RoleId, m_other.RoleId, tree, 1) { WaitingBots = [new(m_one.RoleId, waiting, tree, 1)] });
            Server.JoinTeam(new(m_one.RoleId, mate, trial, 1), mate);
        });
        // The refusal frees the seat for the waiting bot, who must not take it now that the team
        // has another goal.
        RefuseInvitation();
        Server.RunLocked(() => Assert.Equal([m_one.RoleId, mate], Server.TeamOf(m_one.RoleId)!.Members));
    }

    [Fact]
    public void A_captain_who_invites_all_fills_the_seats_beside_his_members()
    {
        var level = (int)Tables<LevelBaseConfig>.Rows.Find(static level => BattleMode.Of(level) is TeamBossRules)!.LevelID;
        foreach (var client in (TestConnection[])[m_one, m_other])
            OnServer(client, static player => player.GrowTo(18));

        Server.RunLocked(() => Server.JoinTeam(new(m_one.RoleId, m_other.RoleId, level, 1), m_other.RoleId));
        m_one.Call<CSInviteFriendBattleReq, CSInviteFriendBattleRes>(req =>
        {
            (req.LevelID, req.LevelDiffcult) = (level, 1);
            // The friend is a member already, so naming him again must neither add him twice nor
            // cost the bot the third seat.
            req.RoleList = [new() { RoleID = m_other.RoleId }, new() { RoleID = Bots.FirstId }];
        });
        Server.RunLocked(() => Assert.Equal([m_one.RoleId, m_other.RoleId, Bots.FirstId], Server.TeamOf(m_one.RoleId)!.Members));
    }

    [Fact]
    public void When_the_captain_leaves_the_next_player_leads_the_team_until_he_returns_to_its_fight()
    {
        using var third = Enter("Renying");
        var level = Tables<LevelBaseConfig>.Rows.Find(static level => BattleMode.Of(level) is TeamBossRules)!.LevelID;
        foreach (var client in (TestConnection[])[m_one, m_other, third])
            OnServer(client, static player => player.GrowTo(18));

        Server.RunLocked(() =>
        {
            Server.JoinTeam(new(m_one.RoleId, m_other.RoleId, (int)level, 1), m_other.RoleId);
            Server.JoinTeam(new(m_one.RoleId, third.RoleId, (int)level, 1), third.RoleId);
        });
        m_one.Call<CSStartLevelReq, CSStartLevelRes>(req => req.LevelID = (int)level);
        // Takes him out of the team at the server while the battle goes on, so the lead passes to
        // the next in order.
        Server.RunLocked(() => Server.LeaveTeam(m_one.RoleId));
        Server.RunLocked(() => Assert.Equal([m_other.RoleId, third.RoleId], Server.TeamOf(third.RoleId)?.Members));
        // Sent while the second player leads; it is used below to show that it opens no way back
        // for a guest whom the first has sent away.
        var card = m_other.Call<CSSendTeamCardReq, CSSendTeamCardRes>(req => (req.LevelID, req.LevelDiffcult) = ((int)level, 1)).TeamCardID;

        // The level may be open only to him, so he leads again, even if the other one has given the fight up.
        OnServer(m_other, static player => player.GiveUpBattle());
        m_one.Enter("Linghu");
        Server.RunLocked(() => Assert.Equal([m_one.RoleId, m_other.RoleId, third.RoleId], Server.TeamOf(third.RoleId)?.Members));

        // His game asks for the stage that it showed last.
        var story = (int)Progress.Story[0].LevelID;
        // The request is answered with success, but the team keeps the stage of its fight.
        Assert.Equal(0, m_one.Call<CSTeamChangeSelectLevelReq, CSTeamChangeSelectLevelRes>(req => (req.LevelID, req.LevelDiffcult) = (story, 1)).Result.Ret);
        Server.RunLocked(() => Assert.Equal((int)level, Server.TeamOf(third.RoleId)?.Level));
        m_one.Call<CSKickBattleTeamPlayerReq, CSKickBattleTeamPlayerRes>(req => req.RoleID = third.RoleId);
        Assert.Equal((int)RefusalReason.InvitationOver, third.Call<CSAcceptTeamCardReq, CSAcceptTeamCardRes>(req => req.TeamCardID = card).Result.Ret);

        // Whoever was sent away is still in the fight, but no longer in the team: neither when he reconnects nor when the captain does.
        third.Enter("Renying");
        Server.RunLocked(() => Assert.Null(Server.TeamOf(third.RoleId)));
        // Leaving by request is final, whereas being taken out above was undone by his return.
        m_one.Call<CSLeaveBattleTeamReq, CSLeaveBattleTeamRes>();
        m_one.Enter("Linghu");
        Server.RunLocked(() => Assert.Null(Server.TeamOf(m_one.RoleId)));
    }

    /// <summary>Otherwise he could start no stage before the absent captain counts as gone.</summary>
    [Fact]
    public void Who_returns_to_a_fight_does_not_wait_for_a_captain_who_has_long_been_away()
    {
        StartFightOfTwo();
        OnServer(m_one, static player => player.LogOut());
        // Leaves the team as after a long absence, but the battle remains, and through it the
        // later entries restore the team.
        Server.RunLocked(() => Server.LeaveTeam(m_one.RoleId));
        MachineClock.Seconds += ServerClock.DaySeconds;
        m_other.Enter("Yilin");

        // Without a team he would stand still in it while he chooses a skill.
        Server.RunLocked(() => Assert.Equal([m_other.RoleId, m_one.RoleId], Server.TeamOf(m_other.RoleId)?.Members));
        // So far the one who came back leads and the absent captain is kept as second; the order
        // turns round when he returns.
        m_one.Enter("Linghu");
        Server.RunLocked(() => Assert.Equal([m_one.RoleId, m_other.RoleId], Server.TeamOf(m_other.RoleId)?.Members));

        // Who leaves by himself is only back in the fight.
        m_one.Call<CSLeaveBattleTeamReq, CSLeaveBattleTeamRes>();
        m_one.Enter("Linghu");
        Server.RunLocked(() => Assert.Null(Server.TeamOf(m_one.RoleId)));
    }

    [Theory]
    [InlineData("fights on", false)]
    [InlineData("leaves", true)]
    [InlineData("is cut off, too", true)]
    public void A_battle_in_which_nobody_fights_any_more_begins_anew_for_who_returns(string mate, bool isNew)
    {
        StartFightOfTwo();
        var before = Return(m_one);
        if (mate is "leaves")
            OnServer(m_other, static player => player.GiveUpBattle());

        // Saved, because with zero patience the two who return below could count as absent again
        // at once.
        var patience = Server.Arena.Relay.LongestAbsence;
        if (mate is not "fights on")
            Server.Arena.Relay.LongestAbsence = 0;

        // The operators group from the left: whether the entry differs from the first must equal
        // isNew. Each round is itself a return, repeated until the relay has noticed who is gone;
        // when the mate fights on, the same battle and room must come back.
        Assert.True(SpinWait.SpinUntil(() => before != Return(m_one) == isNew, Timeouts.Default));
        Server.Arena.Relay.LongestAbsence = patience;
        if (mate is "is cut off, too")
        {
            // Both must be taken to the same new battle, not each to one of his own.
            Assert.Equal(Return(m_one), Return(m_other));

            // By them the server checks the result.
            OnServer(m_one, player => Assert.NotNull(Server.Arena.FramesOf(player.OpenBattle())));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_battle_with_bots_begins_anew_for_a_player_who_returns_after_their_defeat(bool isLost)
    {
        var level = Tables<LevelBaseConfig>.Rows.Find(static level => BattleMode.Of(level) is TeamBossRules)!.LevelID;
        OnServer(m_one, player =>
        {
            player.GrowTo(18);
            player.StartBattle(level, [Server.GetRole(Bots.FirstId)]);
        });
        // Taken before the absence, for comparison with the entry after it.
        var before = Return(m_one);
        Server.Arena.Relay.LongestAbsence = 0;
        Assert.True(SpinWait.SpinUntil(IsAway, Timeouts.Default));
        // The relay already counts him as lost; whether the whole party has lost is set by hand,
        // and that alone decides about a new battle.
        OnServer(m_one, player => Server.Arena.PartyOf(player.OpenBattle())!.IsLost = isLost);
        Assert.Equal(isLost, before != Return(m_one));

        bool IsAway()
        {
            var isAway = false;
            OnServer(m_one, player => isAway = Server.Arena.HasLost(player.OpenBattle(), player.RoleId));
            return isAway;
        }
    }

    [Fact]
    public void Who_starts_his_game_again_is_not_taken_to_the_bounty_that_he_had_asked_for()
    {
        OnServer(m_one, static player => player.GrowTo(27));
        // Tries the bounties in turn and stops at the first one that is granted, so exactly one
        // search is under way below.
        Assert.Contains(Tables<JiangHuRewardBaseConfig>.Rows, task =>
            m_one.Call<CSStartMatchReq, CSStartMatchRes>(req => req.LevelID = task.LevelID).Result.Ret == 0);
        Server.RunLocked(() => Assert.Equal([m_one.RoleId], Server.Town.BountyTeams.Single().Players));
        m_one.Enter("Linghu");
        Server.RunLocked(() => Assert.Empty(Server.Town.BountyTeams));
    }

    /// <summary>Otherwise he would have to part from them before he can do anything else.</summary>
    [Fact]
    public void Bots_leave_a_hero_who_does_not_return_to_their_battle_but_not_when_he_has_invited_them()
    {
        var level = (int)Tables<LevelBaseConfig>.Rows.Find(static level => BattleMode.Of(level) is TeamBossRules)!.LevelID;
        OnServer(m_one, static player => player.GrowTo(18));
        // Here the bot is in the hero's team before the battle and therefore stays after the
        // failed return.
        Server.RunLocked(() => Server.JoinTeam(new(m_one.RoleId, Bots.FirstId, level, 1), Bots.FirstId));
        OnServer(m_one, player => player.StartBattle((uint)level));
        FailToLoad();
        Server.RunLocked(() => Assert.Equal([m_one.RoleId, Bots.FirstId], Server.TeamOf(m_one.RoleId)?.Members));
        OnServer(m_one, player => player.StartBattle((uint)level));
        // Now the team is given up during the battle. Entering again brings the hero back with the
        // bot for the fight's sake alone, and that bot has to go when the fight is refused.
        Server.RunLocked(() => Server.LeaveTeam(m_one.RoleId));
        m_one.Enter("Linghu");
        FailToLoad();
        Server.RunLocked(() => Assert.Null(Server.TeamOf(m_one.RoleId)));

        void FailToLoad()
        {
            // Asks for the battle and then declines to return to it, as a game would that could
            // not load it.
            m_one.Call<CSContinueLevelReq, CSNotifyEnterLevel>();
            m_one.Call<CSRefuseReconnectLevelReq, CSRefuseReconnectLevelRes>(req => req.LevelID = level);
        }
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void After_a_restart_two_of_three_fight_on_together_when_the_third_gives_up_or_has_a_result(bool hasResult, bool hadGivenUp)
    {
        using var third = Enter("Renying");
        foreach (var client in (TestConnection[])[m_one, m_other, third])
            OnServer(client, static player => player.GrowTo(18));

        var level = Tables<LevelBaseConfig>.Rows.Find(static level => BattleMode.Of(level) is TeamBossRules)!.LevelID;
        OnServer(m_one, player => player.StartBattle(level, [Server.GetRole(m_other.RoleId), Server.GetRole(third.RoleId)]));
        if (hadGivenUp)
        {
            OnServer(m_one, static player =>
            {
                // After giving up he starts and leaves another battle, so that the shared one is
                // no longer his latest.
                player.GiveUpBattle();
                player.StartBattle(Progress.Story[0].LevelID, []);
                player.GiveUpBattle();
            });
        }

        using var restarted = StartAgain();
        var game = restarted.Game;
        using TestConnection one = new(game), other = new(game), last = new(game);
        one.Enter("Linghu");
        other.Enter("Yilin");
        last.Enter("Renying");
        game.RunLocked(() =>
        {
            var captain = game.FindPlayer(one.RoleId)!;
            // An empty Battle stands for a fight whose result is in.
            if (hasResult)
                captain.Role.Get<Progress>().Battle = null;
            else if (!hadGivenUp)
                captain.GiveUpBattle();

            Player[] rest = [game.FindPlayer(other.RoleId)!, game.FindPlayer(last.RoleId)!];
            // The two resume one after the other, and the second must land in the party of the
            // first.
            foreach (var player in rest)
                player.ResumeBattle(new());

            Assert.All(rest, player => Assert.Equal([other.RoleId, last.RoleId], game.Arena.PartyOf(player.OpenBattle())?.Fighting));
            // With a result he has not run away; giving up counts as that, whether before or after
            // the restart.
            Assert.Equal(hasResult ? [] : [one.RoleId], game.Arena.PartyOf(rest[0].OpenBattle())!.RanAway);
        });
    }

    [Fact]
    public void A_captain_takes_a_friend_along_to_an_underworld_lord_who_is_still_closed_to_him()
    {
        var lords = Tables<LevelBaseConfig>.Rows.FindAll(static level => BattleMode.Of(level) is TeamBossRules);
        OnServer(m_one, player =>
        {
            player.GrowTo(18);
            // A victory over the first lord opens the second to the captain.
            player.Role.Get<Progress>().Won[lords[0].LevelID] = 1;
        });

        // But not who is too young for the underworld.
        Assert.Equal((int)RefusalReason.TeamsLater, Join());
        OnServer(m_other, static player => player.GrowTo(18));
        // The second lord stays closed to him alone; in the captain's team he gets there.
        Assert.Equal((int)RefusalReason.LevelClosed, Start(m_other));
        Assert.Equal(0, Join());
        Assert.Equal(0, Start(m_one));
        Assert.Equal(BattleOf(m_one), BattleOf(m_other));

        int Join()
        {
            Server.RunLocked(() => Server.Invite(new(m_one.RoleId, m_other.RoleId, (int)lords[1].LevelID, 1)));
            return m_other.Call<CSAccpetInviteBattleReq, CSAccpetInviteBattleRes>(req => req.RoleID = m_one.RoleId).Result.Ret;
        }

        int Start(TestConnection client) =>
            client.Call<CSStartLevelReq, CSStartLevelRes>(req => req.LevelID = (int)lords[1].LevelID).Result.Ret;
    }

    [Fact]
    public void Everybody_reads_the_townsfolk_in_his_own_language_and_all_that_was_said_before_a_restart()
    {
        // The languages are compared through two players: this one reads Chinese, the third keeps
        // the default.
        OnServer(m_other, static player => player.IsChinese = true);
        // The line break comes out as a space in what others read.
        m_one.Call<CSChatSpeakReq, CSChatSpeakRes>(static req => (req.ChatType, req.Text) = ((byte)CS_CHAT_TYPE.CS_CHAT_WORLD, "Anybody\nhere?"));
        m_other.Call<CSHeatBeatReq, CSHeatBeatRes>();
        m_one.Dispose();

        // She came while the machine's clock was ahead.
        OnServer(m_other, static player => player.Role.Base.CreateTime = GameServer.Now + ServerClock.DaySeconds);
        // Emptying the list takes the place of a restart, so the line found below has to come from
        // elsewhere.
        Server.RunLocked(Server.Town.Speeches.Clear);
        var lines = new List<(string Speaker, string Text)>();
        using var third = new TestConnection(Server) { MessageReceived = message => CollectLines(message, lines) }.Enter("Renying");
        third.Call<CSHeatBeatReq, CSHeatBeatRes>();
        Assert.Contains(("Linghu", "Anybody here?"), lines);
        Server.RunLocked(() => Assert.All(Server.Town.Speeches, static said => Assert.InRange(said.Time, 0u, GameServer.Now)));

        var translated = new List<(string Speaker, string Text)>();
        m_other.MessageReceived = message => CollectLines(message, translated);
        lines.Clear();
        // The text holds both versions, Chinese before the bar and English after it.
        Server.RunLocked(() => Server.SendMessage(new(CS_CHAT_TYPE.CS_CHAT_WORLD, Bots.FirstId, 0, "你好|Hello", GameServer.Now)));
        foreach (var client in (TestConnection[])[third, m_other])
            client.Call<CSHeatBeatReq, CSHeatBeatRes>();

        Assert.Equal([("ReedBoy", "Hello"), ("苇童", "你好")], [.. lines, .. translated]);
        Assert.Equal("ReedBoy", Find(third));
        Assert.Equal("苇童", Find(m_other));

        // In a battle, too, whoever has started it.
        foreach (var client in (TestConnection[])[third, m_other])
            WinStory(client);

        OnServer(third, player => player.StartBattle(s_level, [Server.GetRole(m_other.RoleId), Server.Bots[0]]));
        // One battle, started by one player, is described to each in his own language; the bot was
        // added last.
        Assert.Equal(["ReedBoy", "苇童"], [NameOfLastFighter(third), NameOfLastFighter(m_other)]);

        static void CollectLines(ProtoBase.ProtoBaseMessage message, List<(string Speaker, string Text)> lines)
        {
            if (message is CSChatNotifySpeak said)
                lines.AddRange(said.ChatItemData.Select(static line => (line.RoleBaseData.RoleName, line.Text)));
        }

        static string Find(TestConnection client) =>
            client.Call<CSGlobalWorldRoleDetailReq, CSGlobalWorldRoleDetailRes>(static req => req.RoleID = Bots.FirstId).RoleData.BaseData.RoleName;
    }

    /// <summary>The second player refuses the first one's invitation.</summary>
    private void RefuseInvitation()
    {
        // Send waits for no reply, so the heartbeat that follows makes sure that the server has
        // dealt with the refusal before the test goes on.
        var refusal = m_other.CreateRequest(Command<CSRefuseInviteBattleReq>.Id);
        ((CSRefuseInviteBattleReq)refusal.Body.Find(Command<CSRefuseInviteBattleReq>.Id)!).InviteRoleID = m_one.RoleId;
        m_other.Send(refusal);
        m_other.Call<CSHeatBeatReq, CSHeatBeatRes>();
    }

    /// <summary>
    /// TryAdd leaves victories that are already recorded as they are.
    /// </summary>
    private void WinStory(TestConnection client) =>
        OnServer(client, static player => Progress.Story.ForEach(level => player.Role.Get<Progress>().Won.TryAdd(level.LevelID, 1)));

    /// <summary>
    /// The pattern always matches and only gives the reply a name. Battle and room together tell
    /// whether he came back to the same fight.
    /// </summary>
    private static (ulong Battle, uint Room) Return(TestConnection client) =>
        client.Call<CSContinueLevelReq, CSNotifyEnterLevel>() is var entry ? (entry.BattleGID, entry.RelayRoomInfo.RoomID) : default;

    private void StartFightOfTwo()
    {
        var level = Tables<LevelBaseConfig>.Rows.Find(static level => BattleMode.Of(level) is TeamBossRules)!.LevelID;
        foreach (var client in (TestConnection[])[m_one, m_other])
            OnServer(client, static player => player.GrowTo(18));

        // The team is formed first, and StartBattle without a list of mates takes them from it.
        OnServer(m_one, player =>
        {
            Server.JoinTeam(new(player.RoleId, m_other.RoleId, (int)level, 1), m_other.RoleId);
            player.StartBattle(level);
        });
    }

    private void SendPacketOfJade() => m_one.Call<CSSendRedBagReq, CSSendRedBagRes>(static req => req.RedBagID = 26003);

    private string NameOfLastFighter(TestConnection client)
    {
        // The entry is read from the bytes of this player's own battle, so it shows the names as
        // his game gets them.
        var entry = new CSNotifyEnterLevel();
        OnServer(client, player => RecordSerializer.Deserialize(entry, player.OpenBattle().Entry));
        return entry.PlayerData[entry.PlayerCnt - 1].PlayerData.BaseData.RoleName;
    }

    /// <summary>
    /// The number leaves the server's callback through a captured variable, which is set by the
    /// time OnServer returns.
    /// </summary>
    private ulong BattleOf(TestConnection client)
    {
        ulong gid = 0;
        OnServer(client, player => gid = player.OpenBattle().Gid);
        return gid;
    }

    private uint StaminaOf(TestConnection client)
    {
        uint stamina = 0;
        OnServer(client, player => stamina = player.Role.Base.Stma);
        return stamina;
    }
}

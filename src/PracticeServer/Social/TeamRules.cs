using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Team (Social/Team). Handles invitations, public calls for teammates, and what captains and members may do.
/// </summary>
public sealed class TeamRules : Feature
{
    /// <summary>Maximum length of the list of players online. Bots only get the places that players leave.</summary>
    private const int c_onlineShown = 10;

    public TeamRules()
    {
        On<CSFriendInviteDataReq, CSFriendInviteDataRes>(static (player, _, res) =>
            player.FillFriendEntries(res.InviteData, CSFriendInviteDataRes.InviteDataMax, player.FindRoles(player.Role.Get<Circle>().Friends)));
        On<CSRefreshOnlineListReq, CSRefreshOnlineListRes>(static (player, _, res) =>
        {
            var others = player.Server.Everybody().Where(role => role != player.Role && player.Server.IsOnline(role));
            var nearest = others.OrderBy(role => (role.IsBot(), Math.Abs(role.Base.Level - player.Role.Base.Level))).Take(c_onlineShown);
            player.FillFriendEntries(res.OnlineList, CSRefreshOnlineListRes.OnlineListMax, nearest);
        });
        On<CSSetNotAcceptInviteReq, CSSetNotAcceptInviteRes>(static (player, req, res) =>
        {
            player.Role.Get<TeamWishes>().RefusesAll = req.IsSetAccept == 0;
            res.IsNotAccept = Convert.ToByte(req.IsSetAccept == 0);
        });
        On<CSInviteFriendBattleReq, CSInviteFriendBattleRes>(static (player, req, _) => Invite(player, req));
        On<CSAccpetInviteBattleReq, CSAccpetInviteBattleRes>(static (player, req, _) =>
        {
            // Two who have invited each other may both accept at once.
            var invitation = TakeInvitation(player, req.RoleID);
            if (player.Server.HostedBy(req.RoleID)?.Members.Contains(player.RoleId) != true)
                AcceptInvitation(player, invitation);
        });
        On<CSRefuseInviteBattleReq>(static (player, req) =>
        {
            if (TakeInvitation(player, req.InviteRoleID) is { } invitation)
                Decline(player.Server, invitation, player.Role);
        });
        On<CSLeaveBattleTeamReq, CSLeaveBattleTeamRes>(static (player, _, _) =>
        {
            WithdrawInvitations(player);
            player.Server.LeaveTeam(player.RoleId);
            StayAway(player.Role);
        });
        On<CSKickBattleTeamPlayerReq, CSKickBattleTeamPlayerRes>(static (player, req, _) => SendAway(player, req.RoleID));
        On<CSTeamChangeSelectLevelReq, CSTeamChangeSelectLevelRes>(static (player, req, _) => ChooseLevel(player, req));
        On<CSUrgeBattleStartReq>(static (player, _) =>
        {
            if (player.Server.TeamOf(player.RoleId) is { } team)
                player.Server.FindPlayer(team.Members[0])?.Push<CSNotifyUrgeBattleStart>(static _ => { });
        });
        On<CSSendTeamCardReq, CSSendTeamCardRes>(SendCard);
        On<CSAcceptTeamCardReq, CSAcceptTeamCardRes>(static (player, req, _) =>
            AcceptInvitation(player, player.Server.Town.Cards.GetValueOrDefault(req.TeamCardID)));
        On<CSRecycleTeamCardReq, CSRecycleTeamCardRes>(static (player, _, _) => RemoveCards(player));
    }

    /// <summary>Sends the team after a login, even an empty one: the client may still show one that has ended while it was disconnected.</summary>
    public override void OnRoleLogin(Player player)
    {
        if (player.Server.TeamOf(player.RoleId) is { } team)
            player.PushRoster(team);
        else
            player.Push<CSNotifyTeamPlayerData>(static _ => { });

        player.KeepsTeamLevel = !player.IsReconnecting;

        // A game that has just started shows no earlier invitation, and accepts new ones.
        if (player.IsReconnecting)
            return;

        player.Role.Get<TeamWishes>().RefusesAll = false;
        DeclineAll(player.Server, player.RoleId);
    }

    /// <summary>Overridden to do nothing: teams stay together at midnight.</summary>
    public override void OnNewDay(Player player)
    {
    }

    private static Team? LedBy(Player player) => player.Server.TeamOf(player.RoleId) is { } team && team.Members[0] == player.RoleId ? team : null;

    /// <summary>Creates a public invitation, if the hero may invite others and has a free place.</summary>
    private static Invitation CreateInvitation(Player player, int level, int difficulty)
    {
        var invitation = new Invitation(player.Role.Base.RoleID, 0, level, difficulty);
        CheckGate(player.Role, level);
        Refusal.Unless(player.Server.TeamOf(player.RoleId) == LedBy(player), RefusalReason.NotCaptain);
        Refusal.Unless(player.Server.HasRoom(invitation), RefusalReason.TeamFull);
        return invitation;
    }

    /// <summary>Whether too many levels lie between two to fight together. Otherwise a master could always carry a newcomer.</summary>
    public static bool AreFarApart(Role one, Role other) =>
        Math.Abs((long)one.Base.Level - other.Base.Level) > Params.Of(FuncIdDef.FriendBattleLevelMaxDiff);

    private static bool CanJoin(Role hero, int level) => hero.IsBot() || FuncOpenRules.IsOpen(hero, Team.GateOf(level));

    /// <summary>Refuses the request, and tells the hero's name and the level that he needs, if he can't join a team for this stage yet.</summary>
    private static void CheckGate(Role hero, int level)
    {
        if (CanJoin(hero, level))
            return;

        var gate = (uint)Team.GateOf(level);
        throw new Refusal(RefusalReason.TeamsLater, hero.Base.RoleName, Tables<FuncOpenConfig>.Get(func => func.FuncID == gate).OpenLevel);
    }

    /// <summary>Refuses the request, and tells the guest's name and what is missing, if the two can't fight together yet.</summary>
    private static void CheckGuest(Role guest, Role captain, int level)
    {
        CheckGate(guest, level);
        if (AreFarApart(guest, captain))
            throw new Refusal(RefusalReason.FarApart, guest.Base.RoleName, Params.Of(FuncIdDef.FriendBattleLevelMaxDiff));
    }

    private static void Invite(Player player, CSInviteFriendBattleReq req)
    {
        var offer = CreateInvitation(player, req.LevelID, req.LevelDiffcult);
        var members = LedBy(player)?.Members ?? [player.RoleId];
        var guests = player.FindRoles(req.RoleList.Select(static entry => entry.RoleID).Except(members)).ToList();
        var able = guests.FindAll(guest => CanJoin(guest, req.LevelID) && !AreFarApart(guest, player.Role));
        if (able.Count == 0)
            guests.ForEach(guest => CheckGuest(guest, player.Role, req.LevelID));

        // Bots come at once, and would take the seats of the players who are asked with them. So they wait for the answers of these.
        var asksPlayer = able.Exists(guest => player.Server.CanAsk(player.RoleId, guest));
        var invitations = able.ConvertAll(guest => ForBoth(offer with { To = guest.Base.RoleID }, player.Role, guest));
        var waiting = invitations.FindAll(invitation => asksPlayer && Bots.IsBot(invitation.To));
        foreach (var invitation in invitations.Except(waiting))
            player.Server.Invite(invitation with { WaitingBots = waiting });

        // Otherwise the captain would wait for their answers.
        foreach (var guest in guests.Except(able))
            player.Server.PushRefusal(player.RoleId, guest);
    }

    /// <summary>Declines all invitations of a hero whose game has ended, so that nobody waits for his answer.</summary>
    public static void DeclineAll(GameServer server, ulong roleId)
    {
        var invitations = server.Town.Invitations.FindAll(invitation => invitation.To == roleId);
        server.Town.Invitations.RemoveAll(invitations.Contains);
        if (server.FindRole(roleId) is { } guest)
            invitations.ForEach(invitation => Decline(server, invitation, guest));
    }

    /// <param name="declined">Already removed from the open invitations.</param>
    private static void Decline(GameServer server, Invitation declined, Role guest)
    {
        server.PushRefusal(declined.From, guest);
        InviteWaitingBots(server, declined);
    }

    /// <summary>Invites the bots that have waited for this answer, unless another player has still to answer or the captain is fighting.</summary>
    private static void InviteWaitingBots(GameServer server, Invitation answered)
    {
        if (server.Town.Invitations.Exists(other => other.WaitingBots == answered.WaitingBots))
            return;

        // A team that has gathered for another level since would turn back to theirs.
        var isElsewhere = server.TeamOf(answered.From) is { } team && team.Level != answered.Level;
        if (!isElsewhere && server.FindPlayer(answered.From)?.IsFighting() == false)
            answered.WaitingBots.ForEach(server.Invite);
    }

    /// <summary>
    /// Changes an invitation to the story to the last Elite level that both have unlocked, if they couldn't fight side by side in its own. That is so for
    /// normal levels, of which one may be selected while the captain invites from the chat.
    /// </summary>
    private static Invitation ForBoth(Invitation invitation, Role captain, Role guest)
    {
        if (!Progress.Story.Exists(level => level.LevelID == invitation.Level))
            return invitation;

        var open = Progress.Story.Except(Progress.Chapters).Where(level => IsOpen(captain, level) && IsOpen(guest, level));
        return open.Any(level => level.LevelID == invitation.Level) ? invitation : invitation with { Level = (int)open.Last().LevelID };

        static bool IsOpen(Role hero, LevelBaseConfig level) => hero.IsBot() || hero.Get<Progress>().IsOpen(level);
    }

    /// <summary>Removes the host's invitation of this player, and returns it; null when there is none any more.</summary>
    public static Invitation? TakeInvitation(Player player, ulong host)
    {
        var invitations = player.Server.Town.Invitations;
        var invitation = invitations.Find(waiting => (waiting.From, waiting.To) == (host, player.RoleId));
        return invitation is not null && invitations.Remove(invitation) ? invitation : null;
    }

    private static void AcceptInvitation(Player player, Invitation? invitation)
    {
        Refusal.Unless(invitation is not null && player.Server.IsOnline(player.Server.GetRole(invitation.From)), RefusalReason.InvitationOver);
        CheckGate(player.Role, invitation.Level);
        Refusal.Unless(invitation.From != player.RoleId, RefusalReason.DoneAlready);
        Refusal.Unless(!player.Server.GetRole(invitation.From).HasBlocked(player.RoleId), RefusalReason.Blocked);
        Refusal.Unless(!invitation.SentAway.Contains(player.RoleId), RefusalReason.InvitationOver);

        // The host may have become a member since, and another one decides now who comes.
        Refusal.Unless(player.Server.HostedBy(invitation.From) is not { } team || team.Members[0] == invitation.From, RefusalReason.InvitationOver);
        Refusal.Unless(player.Server.HasRoom(invitation), RefusalReason.TeamFull);
        WithdrawInvitations(player);
        player.Server.JoinTeam(ForBoth(invitation, player.Server.GetRole(invitation.From), player.Role), player.Role.Base.RoleID);
        InviteWaitingBots(player.Server, invitation);
    }

    private static void SendAway(Player captain, ulong roleId)
    {
        // The other one may have left by himself just before.
        if (captain.Server.TeamOf(captain.RoleId) is not { } team || !team.Members.Contains(roleId))
            return;

        Refusal.Unless(team == LedBy(captain), RefusalReason.NotCaptain);
        captain.Server.LeaveTeam(roleId, team);
        foreach (var (id, card) in CardsOf(captain))
            captain.Server.Town.Cards[id] = card with { SentAway = [.. card.SentAway, roleId] };

        StayAway(captain.Server.GetRole(roleId));
    }

    /// <summary>Parts a hero from his team for good. He may still be in a battle with it, and would be in the team again as soon as he reconnects.</summary>
    private static void StayAway(Role hero) => hero.Get<Progress>().Battle?.TeamDifficulty = 0;

    private static void ChooseLevel(Player player, CSTeamChangeSelectLevelReq req)
    {
        var keepsLevel = player.KeepsTeamLevel;
        player.KeepsTeamLevel = false;
        if (player.Server.TeamOf(player.RoleId) is not { } team || (team.Level, team.Difficulty) == (req.LevelID, req.LevelDiffcult))
            return;

        // The reply selects the level in his game, and the roster the team's again.
        if (keepsLevel)
        {
            player.PushRoster(team);
            return;
        }

        Refusal.Unless(team == LedBy(player), RefusalReason.NotCaptain);
        Refusal.Unless(team.Members.Count <= Team.Seats(req.LevelID), RefusalReason.TeamFull);
        team.Level = req.LevelID;
        team.Difficulty = req.LevelDiffcult;
        WithdrawInvitations(player);
        player.Server.PushRoster(team);
    }

    /// <summary>
    /// Withdraws all invitations of the player. A guest who accepted one later would take the team back to that level, or the player back into a team.
    /// </summary>
    private static void WithdrawInvitations(Player player)
    {
        RemoveCards(player);
        player.Server.Town.Invitations.RemoveAll(invitation => invitation.From == player.RoleId);
    }

    private static void SendCard(Player player, CSSendTeamCardReq req, CSSendTeamCardRes res)
    {
        var town = player.Server.Town;
        var offer = CreateInvitation(player, req.LevelID, req.LevelDiffcult);
        var pause = Tables<TeamCardParamConfig>.Get(static row => row.FuncID == (uint)TeamCardFuncID.SendTeamCardDuration).FuncParam;
        Refusal.Unless(!town.Speeches.Exists(said => said.Card != 0 && said.From == player.RoleId && said.Time + pause > GameServer.Now), RefusalReason.NotYet);
        RemoveCards(player);
        res.TeamCardID = ++town.LastId;
        town.Cards[res.TeamCardID] = offer;
        player.Server.SendMessage(new(CS_CHAT_TYPE.CS_CHAT_GLOBAL, player.RoleId, 0, "", GameServer.Now) { Card = res.TeamCardID });
    }

    private static void RemoveCards(Player player)
    {
        foreach (var (id, _) in CardsOf(player))
            player.Server.Town.Cards.Remove(id);
    }

    private static List<KeyValuePair<int, Invitation>> CardsOf(Player player) =>
        [.. player.Server.Town.Cards.Where(card => card.Value.From == player.RoleId)];
}

using System.Text.Json.Serialization;
using net;
using ResDef;

namespace PracticeServer;

/// <summary>A team that has gathered for a level; the first member is the captain.</summary>
public sealed class Team
{
    public List<ulong> Members { get; init; } = [];

    public int Level { get; set; }

    public int Difficulty { get; set; }

    /// <summary>The battle for which the team has come together again after an interruption; 0 for a team that its captain has gathered.</summary>
    [JsonIgnore]
    public ulong ReturnsTo { get; init; }

    /// <summary>Maximum size of a team for a level: two in the story; in a mode what its chapter says, mostly one.</summary>
    public static int Seats(int levelId) =>
        Math.Max(BattleMode.Of(LevelOf(levelId)) is null ? 2 : 1, ChapterOf(levelId).MaxPlayerCnt);

    /// <summary>Whether the team can enter the level: it must be of the kind that the team has gathered for.</summary>
    public bool IsFor(int levelId) => ChapterOf(levelId).ChapterType == ChapterOf(Level).ChapterType;

    /// <summary>What a hero must have unlocked to join a team for the level: its mode; in the story, where only elite levels have teams, those.</summary>
    public static FuncType GateOf(int levelId) => BattleMode.GateOf(LevelOf(levelId)) ?? FuncType.FUNC_TYPE_LV_ELITE;

    /// <param name="member">Role id of a member.</param>
    public void SetCaptain(ulong member)
    {
        Members.Remove(member);
        Members.Insert(0, member);
    }

    /// <returns>An action that restores the current members.</returns>
    internal Action TakeSnapshot()
    {
        var members = Town.TakeSnapshot(Members);
        var level = Level;
        var difficulty = Difficulty;
        return () =>
        {
            members();
            Level = level;
            Difficulty = difficulty;
        };
    }

    private static ChapterConfig ChapterOf(int levelId)
    {
        var chapterId = LevelOf(levelId).ChapterID;
        return Tables<ChapterConfig>.Get(chapter => chapter.ChapterID == chapterId);
    }

    private static LevelBaseConfig LevelOf(int levelId) => Tables<LevelBaseConfig>.Get(level => level.LevelID == levelId);
}

/// <summary>A hero's settings for team invitations.</summary>
public sealed class TeamWishes
{
    public bool RefusesAll;
}

/// <summary>Adds heroes to teams, removes them, and informs the players.</summary>
public static class Teams
{
    /// <summary>Seconds since a player was last seen after which his team is over when the server starts.</summary>
    private const uint c_longestRestart = 180;

    private static readonly TimeSpan s_reconnectTime = TimeSpan.FromSeconds(5);

    /// <summary>Enough for a client to reconnect after a restart of the server.</summary>
    private static readonly TimeSpan s_restartTime = TimeSpan.FromSeconds(60);

    public static Team? TeamOf(this GameServer server, ulong roleId) => server.Town.Teams.Find(team => team.Members.Contains(roleId));

    /// <summary>The team that somebody's guests join. Bots have none of their own.</summary>
    public static Team? HostedBy(this GameServer server, ulong roleId) => Bots.IsBot(roleId) ? null : server.TeamOf(roleId);

    /// <summary>The other members of the player's team.</summary>
    public static IEnumerable<Role> GetTeammates(this Player player) =>
        player.FindRoles(player.Server.TeamOf(player.RoleId)?.Members.Where(id => id != player.RoleId) ?? []);

    /// <summary>The team members who enter a level with him: none unless he is the captain, and only those who are online.</summary>
    public static Role[] MatesFor(this Player player, LevelBaseConfig level)
    {
        if (player.Server.TeamOf(player.RoleId) is not { } team || !team.IsFor((int)level.LevelID))
            return [];

        Refusal.Unless(team.Members[0] == player.RoleId, RefusalReason.NotCaptain);
        return [.. player.GetTeammates().Where(player.Server.IsOnline)];
    }

    /// <summary>Whether the host's invitation reaches the player: he is online, and accepts invitations from him.</summary>
    public static bool CanAsk(this GameServer server, ulong host, Role guest) =>
        server.FindPlayer(guest.Base.RoleID) is not null && !guest.Get<TeamWishes>().RefusesAll && !guest.HasBlocked(host);

    /// <summary>Invites a hero. Bots join at once if there is room; players are asked, unless they refuse invitations.</summary>
    public static void Invite(this GameServer server, Invitation invitation)
    {
        var guest = server.GetRole(invitation.To);
        if (guest.IsBot())
        {
            if (server.HasRoom(invitation))
                server.JoinTeam(invitation, invitation.To);
        }
        else if (server.CanAsk(invitation.From, guest))
        {
            var player = server.FindPlayer(invitation.To)!;
            TeamRules.TakeInvitation(player, invitation.From);
            server.Town.Invitations.Add(invitation);
            player.Push<CSNotifyInviteBattle>(push =>
            {
                server.GetRole(invitation.From).FillProfile(push.InviteRoleBaseData);
                push.LevelID = invitation.Level;
                push.LevelDiffcult = invitation.Difficulty;
            });
        }
        else
        {
            server.PushRefusal(invitation.From, guest);
        }
    }

    public static void PushRefusal(this GameServer server, ulong host, Role guest) =>
        server.FindPlayer(host)?.Push<CSNotifyRefuseInviteBattle>(push => (push.RefuseRoleID, push.RefuseRoleName) = (guest.Base.RoleID, guest.Base.RoleName));

    public static bool HasRoom(this GameServer server, Invitation invitation) =>
        (server.HostedBy(invitation.From)?.Members.Count ?? 1) < Team.Seats(invitation.Level);

    /// <summary>Adds a guest to the host's team. Bots can be in many teams, and leave the captain's place to the player.</summary>
    public static void JoinTeam(this GameServer server, Invitation invitation, ulong guest)
    {
        if (server.HostedBy(invitation.From)?.Members.Contains(guest) == true)
            return;

        if (!Bots.IsBot(guest))
            server.LeaveTeam(guest);

        if (server.HostedBy(invitation.From) is not { } team)
            server.Town.Teams.Add(team = new() { Members = { invitation.From } });

        team.Members.Insert(Bots.IsBot(invitation.From) ? 0 : team.Members.Count, guest);
        team.Level = invitation.Level;
        team.Difficulty = invitation.Difficulty;
        server.PushRoster(team);
    }

    /// <summary>Removes a hero from his team. When the captain leaves, the next player leads it. It is dissolved when only one is left, or only bots.</summary>
    /// <param name="of">The team whose captain removes him; null when he leaves by himself.</param>
    public static void LeaveTeam(this GameServer server, ulong roleId, Team? of = null)
    {
        if ((of ?? server.TeamOf(roleId)) is not { } team)
            return;

        var wasCaptain = team.Members[0] == roleId;
        var captain = team.Members.Find(id => id != roleId && !Bots.IsBot(id));
        ulong[] leaving = captain == 0 || team.Members.Count == 2 ? [.. team.Members] : [roleId];
        team.Members.RemoveAll(leaving.Contains);
        foreach (var id in leaving)
            server.FindPlayer(id)?.Push<CSNotifyTeamPlayerData>(static _ => { });

        if (team.Members.Count == 0)
            server.Town.Teams.Remove(team);
        else if (wasCaptain)
            team.SetCaptain(captain);

        server.PushRoster(team);
    }

    /// <summary>
    /// Brings a hero who returns to an interrupted battle back to the team that began it. Only in a team the client lets him fight on while he chooses a skill.
    /// </summary>
    public static void RestoreTeam(this GameServer server, ulong roleId, OpenBattle battle)
    {
        // He may have gathered with others since.
        var own = server.TeamOf(roleId);
        if (battle.TeamDifficulty == 0 || (own is not null && own.ReturnsTo != battle.Gid))
            return;

        var entry = RecordSerializer.Deserialize(new CSNotifyEnterLevel(), battle.Entry);
        var heroes = entry.PlayerData.ConvertAll(static hero => hero.PlayerData.BaseData.RoleID);
        var players = heroes.FindAll(IsOfTeam);

        // Their captain may have left the battle. One of them may have joined somebody else since.
        if ((own ?? players.Select(server.TeamOf).FirstOrDefault(team => team is not null && heroes.Contains(team.Members[0]))) is { } team)
            server.ReturnToTeam(team, roleId, asCaptain: roleId == heroes[0]);
        else
            server.RebuildTeam(battle, players.FindAll(id => server.TeamOf(id) is null), heroes.FindAll(Bots.IsBot));

        bool IsOfTeam(ulong id) => server.FindRole(id) is { } hero && hero.IsIn(battle) && hero.Get<Progress>().Battle!.TeamDifficulty != 0;
    }

    /// <summary>Removes a hero who has gone offline from his team, and declines his invitations, unless he returns within a few seconds.</summary>
    /// <param name="time">By default enough for a client that reconnects at once, and too short for one that starts again.</param>
    public static void LeaveTeamUnlessBack(this GameServer server, ulong roleId, TimeSpan? time = null)
    {
        if (server.TeamOf(roleId) is null && !server.Town.Invitations.Exists(invitation => invitation.To == roleId))
            return;

        server.RunDelayed(time ?? s_reconnectTime, () =>
        {
            if (server.FindPlayer(roleId) is not null)
                return;

            server.LeaveTeam(roleId);
            TeamRules.DeclineAll(server, roleId);
        });
    }

    /// <summary>
    /// Called when the server starts. If it was down for a moment only, the teams of several players wait for them to reconnect; all others are over.
    /// </summary>
    public static void ResumeTeams(this GameServer server)
    {
        server.Town.Teams.RemoveAll(team => team.Members.Count(WasJustHere) < 2);
        foreach (var id in server.Town.Teams.SelectMany(static team => team.Members).Where(static id => !Bots.IsBot(id)).ToList())
            server.LeaveTeamUnlessBack(id, s_restartTime);

        bool WasJustHere(ulong id) =>
            !Bots.IsBot(id) && server.FindRole(id) is { } role && GameServer.Now < Math.Max(role.LastLogout, role.LastSeen) + c_longestRestart;
    }

    /// <summary>After a first victory the captain's team turns to the next stage, if it is open to him. Without a team the client does so by itself.</summary>
    public static void LeadTeamOn(this Player captain, LevelBaseConfig won)
    {
        if (captain.Server.TeamOf(captain.RoleId) is not { } team || team.Members[0] != captain.RoleId || team.Level != won.LevelID)
            return;

        var next = Progress.Story.SkipWhile(level => level != won).ElementAtOrDefault(1);
        if (next is null || !captain.Role.Get<Progress>().IsOpen(next))
            return;

        team.Level = (int)next.LevelID;
        captain.Server.PushRoster(team);
    }

    /// <summary>Sends the team to all its members.</summary>
    public static void PushRoster(this GameServer server, Team team)
    {
        foreach (var player in team.Members.Select(server.FindPlayer).OfType<Player>())
            player.PushRoster(team);
    }

    /// <summary>Sends his team to one player. His game closes the chat then and turns to the team's level, so nobody gets it without need.</summary>
    public static void PushRoster(this Player player, Team team) => player.Push<CSNotifyTeamPlayerData>(push =>
    {
        push.LevelID = team.Level;
        push.LevelDiffcult = team.Difficulty;
        foreach (var (index, id) in team.Members.Index())
        {
            var seat = push.TeamPlayerData.AddNew();
            FillSeat(player.Server.GetRole(id), seat);
            seat.TeamIndex = index;
            seat.IsCaptain = (byte)(index == 0 ? 1 : 0);
        }
    });

    /// <summary>Adds a hero to the team that fights on without him, if his seat is still free or kept for him.</summary>
    /// <param name="asCaptain">Whether he has begun the battle. He leads again, because its level may be open only to him.</param>
    private static void ReturnToTeam(this GameServer server, Team team, ulong roleId, bool asCaptain)
    {
        if (!team.Members.Contains(roleId))
        {
            if (team.Members.Count >= Team.Seats(team.Level))
                return;

            team.Members.Add(roleId);
        }

        if (asCaptain)
            team.SetCaptain(roleId);

        server.PushRoster(team);
    }

    /// <summary>
    /// Creates the battle's team again, also with players who are offline: after a restart of the server they return one after the other. Until its captain
    /// does, another one leads it, and so needn't wait for him to start a stage.
    /// </summary>
    private static void RebuildTeam(this GameServer server, OpenBattle battle, List<ulong> players, List<ulong> bots)
    {
        if (players.Count + bots.Count < 2)
            return;

        var inOrder = players.OrderBy(id => server.FindPlayer(id) is null);
        var team = new Team { Members = [.. inOrder, .. bots], Level = (int)battle.Level, Difficulty = battle.TeamDifficulty, ReturnsTo = battle.Gid };
        server.Town.Teams.Add(team);
        server.PushRoster(team);
        foreach (var id in players)
            server.LeaveTeamUnlessBack(id, s_restartTime);
    }

    private static void FillSeat(Role hero, CSBattleTeamPlayerEntry seat)
    {
        var shown = seat.RoleBaseData;
        hero.FillProfile(shown);
        seat.IsWearWing = Convert.ToByte(shown.WingID != 0);
        seat.IsWearHorse = Convert.ToByte(shown.HorseID != 0);
        GodTreeRules.FillSeat(hero, seat);
    }
}

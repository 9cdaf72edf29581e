using net;
using ResDef;

namespace PracticeServer;

/// <summary>Players who wait for the same bounty.</summary>
public sealed class BountyTeam(uint level)
{
    public uint Level => level;

    public List<ulong> Players { get; } = [];

    /// <summary>The players who have confirmed; null while others can still join.</summary>
    public HashSet<ulong>? Confirmed { get; set; }

    /// <returns>An action that restores the current members.</returns>
    internal Action TakeSnapshot()
    {
        var players = Town.TakeSnapshot(Players);
        var confirmed = Confirmed?.ToHashSet();
        return () =>
        {
            players();
            Confirmed = confirmed;
        };
    }
}

/// <summary>
/// Team for a bounty (WorldEvents/Bounty). Matches players who start a bounty at about the same time. Bots of a similar level fill the free places.
/// </summary>
public sealed class BountyTeamRules : Feature
{
    public BountyTeamRules()
    {
        On<CSStartMatchReq, CSStartMatchRes>(static (player, req, res) =>
        {
            res.LevelID = req.LevelID;
            JoinQueue(player, req.LevelID);
        });
        On<CSConfirmMatchReq, CSConfirmMatchRes>(static (player, req, res) =>
        {
            res.LevelID = req.LevelID;
            Confirm(player, req.LevelID);
        });
        On<CSCancelMatchReq, CSCancelMatchRes>(static (player, _, res) =>
        {
            res.RoleID = player.RoleId;
            Withdraw(player.Server, player.RoleId);
        });
    }

    /// <summary>
    /// Ends a search from before the login. A game that has started again doesn't show it, and would be taken to the battle all the same. One that has only
    /// lost its connection gives it up by itself.
    /// </summary>
    public override void OnRoleLogin(Player player) => Withdraw(player.Server, player.RoleId);

    /// <summary>Overridden to do nothing: the search goes on at midnight.</summary>
    public override void OnNewDay(Player player)
    {
    }

    private static int Seats => BountyRules.Param(JiangHuRewardFuncID.MAXMATCHPLAYERCNT);

    private static void JoinQueue(Player player, uint level)
    {
        var server = player.Server;
        var teams = server.Town.BountyTeams;
        BountyRules.CheckPosted(player, level);
        Withdraw(server, player.RoleId);
        if (teams.Find(team => team.Level == level && team.Confirmed is null) is not { } team)
        {
            teams.Add(team = new(level));
            server.RunDelayed(TimeSpan.FromSeconds(BountyRules.Param(JiangHuRewardFuncID.MAXMATCHTIME)), () => AskToConfirm(server, team));
        }

        team.Players.Add(player.RoleId);
        if (team.Players.Count == Seats)
            AskToConfirm(server, team);
    }

    /// <summary>Closes the team to others and asks each player to confirm that he is ready. Players who are offline or in another battle drop out.</summary>
    private static void AskToConfirm(GameServer server, BountyTeam team)
    {
        if (team.Confirmed is not null)
            return;

        var missing = team.Players.FindAll(id => server.FindPlayer(id) is not { } player || player.IsFighting());
        team.Players.RemoveAll(missing.Contains);
        missing.ForEach(id => EndSearch(server, id));
        team.Confirmed = [];
        foreach (var id in team.Players)
            server.FindPlayer(id)!.Push<CSNotifyMatchSucc>(push => push.LevelID = team.Level);

        server.RunDelayed(TimeSpan.FromSeconds(BountyRules.Param(JiangHuRewardFuncID.MATCHCONFIRMMAXTIME)), () => Disband(server, team));
    }

    /// <summary>Tells the player's client that no team is being found for him any more.</summary>
    private static void EndSearch(GameServer server, ulong roleId) => server.FindPlayer(roleId)?.Push<CSNotifyCreateRoomFailed>(static _ => { });

    private static void Confirm(Player player, uint level)
    {
        var server = player.Server;
        var team = server.Town.BountyTeams.Find(team => team.Level == level && team.Players.Contains(player.RoleId));
        Refusal.Unless(team?.Confirmed is not null, RefusalReason.InvitationOver);
        team.Confirmed.Add(player.RoleId);
        if (!team.Players.TrueForAll(id => team.Confirmed.Contains(id) && server.FindPlayer(id) is not null))
            return;

        var helpers = server.Bots.OrderBy(hero => Math.Abs(hero.Base.Level - player.Role.Base.Level));
        player.StartBattle(level, [.. team.Players.Where(id => id != player.RoleId).Select(server.GetRole).Concat(helpers).Take(Seats - 1)]);
        server.Town.BountyTeams.Remove(team);
    }

    private static void Withdraw(GameServer server, ulong roleId)
    {
        if (server.Town.BountyTeams.Find(team => team.Players.Contains(roleId)) is not { } team)
            return;

        team.Players.Remove(roleId);
        if (team.Confirmed is not null || team.Players.Count == 0)
            Disband(server, team);
    }

    /// <summary>Dissolves the team unless its battle has started.</summary>
    private static void Disband(GameServer server, BountyTeam team)
    {
        if (server.Town.BountyTeams.Remove(team))
            team.Players.ForEach(id => EndSearch(server, id));
    }
}

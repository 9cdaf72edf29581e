using net;
using Q9Game;
using ResDef;

namespace PracticeServer;

/// <summary>The running team battles, and each hero's last submitted battle. Not saved.</summary>
public sealed class Arena(GameServer server) : IDisposable
{
    private readonly Dictionary<ulong, Party> m_parties = [];
    private RelayServer? m_relay;

    /// <summary>The relay server for team battles; created when the first one starts.</summary>
    public RelayServer Relay => m_relay ??= new(server.SimulatedFaults, server.Report);

    /// <summary>Each hero's last submitted battle, by role id.</summary>
    public Dictionary<ulong, SubmittedBattle> SubmittedBattles { get; } = [];

    public BattlePace Pace { get; } = new(server.Clock);

    /// <summary>Number of battles that failed the check since the start.</summary>
    public int RefusedCount { get; set; }

    /// <summary>The party of a team battle; null for a solo battle, and once its relay room is closed.</summary>
    public Party? PartyOf(OpenBattle battle) => m_parties.GetValueOrDefault(battle.Gid) is { } party && Relay.IsOpen(party.RoomId) ? party : null;

    /// <summary>
    /// The frames of a team battle, also after the relay has ended it; null for a solo battle, and for one that a restart of the server has interrupted.
    /// </summary>
    public byte[][]? FramesOf(OpenBattle battle) =>
        m_parties.GetValueOrDefault(battle.Gid) is { IsReopened: false, RoomId: var room } ? Relay.GetFrames(room) : null;

    /// <summary>Whether the relay of a team battle has long heard nothing from this player.</summary>
    public bool HasLost(OpenBattle battle, ulong roleId) => PartyOf(battle) is { RoomId: var room } && Relay.HasLost(room, roleId);

    /// <summary>Lets the relay pass on one more revival of a hero in a team battle, before his client hears that it is paid.</summary>
    public void AllowRevive(OpenBattle battle, ulong roleId)
    {
        if (PartyOf(battle) is not { RoomId: var room })
            return;

        Relay.AddRevives(room, roleId, 1);
        Rollback.Add(() => Relay.AddRevives(room, roleId, -1));
    }

    /// <summary>Takes back a revival that the relay would still pass on. False if there is none.</summary>
    public bool TakeRevive(OpenBattle battle, ulong roleId)
    {
        if (PartyOf(battle) is not { RoomId: var room } || !Relay.TakeRevive(room, roleId))
            return false;

        Rollback.Add(() => Relay.AddRevives(room, roleId, 1));
        return true;
    }

    /// <summary>Opens a relay room for a team battle.</summary>
    public Party OpenParty(CSNotifyEnterLevel entry, LevelBaseConfig level)
    {
        var gid = entry.BattleGID;
        CloseParty(gid);
        var fighters = entry.PlayerData.Select(static fighter => fighter.PlayerData);
        ulong[] heroes = [.. fighters.Select(static hero => hero.BaseData.RoleID)];
        var filters = server.AllowsGmCommands ? null : fighters.Select(BattleHelper.GetPlayerCreateParamFromCSPlayerData)
            .ToDictionary(static hero => hero.roleId, hero => new CommandFilter(hero, level));
        var seats = Relay.OpenRoom(heroes, allowGm: server.AllowsGmCommands, filters: filters).ToDictionary(static seat => seat.Key, seat => new CSRoomInfo
        {
            RoomID = seat.Value.RoomID,
            RoomSeq = seat.Value.RoomSeq,
            RelaySvrHost = RelayServer.Host,
            RelaySvrPort = Relay.Port,
        });
        var persons = Array.FindAll(heroes, static id => !Bots.IsBot(id));
        Rollback.Add(() => CloseParty(gid));
        return m_parties[gid] = new(seats, persons);
    }

    /// <summary>Takes a player out of a team battle and tells the others. With the last player the relay room closes.</summary>
    public void LeaveParty(OpenBattle battle, ulong roleId, bool runsAway)
    {
        if (runsAway && battle.Mates is not [])
            server.FindRole(roleId)?.Get<Progress>().RanFrom = battle.Gid;

        if (m_parties.GetValueOrDefault(battle.Gid) is not { } party || !party.Fighting.Remove(roleId))
            return;

        if (runsAway)
            party.RanAway.Add(roleId);

        Relay.ReportGone(party.RoomId, roleId);
        foreach (var mate in party.Fighting.Select(server.FindPlayer).OfType<Player>())
            mate.Push<CSNotifyTeammateFinLevel>(push => push.QuitRoleID = roleId);

        if (party.Fighting.Count == 0)
            CloseParty(battle.Gid);
    }

    /// <summary>
    /// Ends a team battle that has no result and in which nobody fights any more: for long no player, and no bot unless all have lost. A player who returns
    /// begins it again, as the game tells him.
    /// </summary>
    /// <returns>Whether it was so.</returns>
    public bool EndIfDeserted(OpenBattle battle)
    {
        if (PartyOf(battle) is not { EndTime: null } party || !party.Fighting.All(id => Relay.HasLost(party.RoomId, id))
            || (!party.IsLost && battle.Mates.Any(Bots.IsBot)))
        {
            return false;
        }

        CloseParty(battle.Gid);
        return true;
    }

    private void CloseParty(ulong gid)
    {
        if (!m_parties.Remove(gid, out var party))
            return;

        party.IsOver = true;
        Relay.CloseRoom(party.RoomId);
    }

    public void Dispose()
    {
        foreach (var party in m_parties.Values)
            party.IsOver = true;

        m_relay?.Dispose();
    }
}

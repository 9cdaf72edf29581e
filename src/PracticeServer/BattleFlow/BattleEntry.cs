using net;
using ResDef;

namespace PracticeServer;

/// <summary>Starts battles, solo or as a team, and resumes interrupted ones.</summary>
public static class BattleEntry
{
    /// <summary>Starts a level for the hero and his team, if each of them may enter and can pay.</summary>
    /// <param name="mates">The other heroes; null for his current team, if it has gathered for such a level.</param>
    public static void StartBattle(this Player captain, uint levelId, Role[]? mates = null)
    {
        var level = Tables<LevelBaseConfig>.Rows.Find(level => level.LevelID == levelId) ?? throw new Refusal(RefusalReason.LevelClosed);
        mates ??= captain.MatesFor(level);
        if (captain.IsRepeatedRequest(level, mates))
        {
            captain.Rejoin();
            captain.PushEntry();
            return;
        }

        Player[] guests = [.. mates.Select(mate => captain.Server.FindPlayer(mate.Base.RoleID)).OfType<Player>()];
        Admit(captain, level);
        AdmitAll(guests, level);
        SetUpBattle(captain, level, mates, guests);
        foreach (var player in guests.Prepend(captain))
            player.PushEntry();
    }

    /// <summary>Returns the hero to his battle. A team's that no longer runs starts again, free of charge.</summary>
    public static void ResumeBattle(this Player player, CSNotifyEnterLevel push)
    {
        player.Rejoin();
        var battle = player.OpenBattle();
        battle.IsOffered = false;
        RecordSerializer.Deserialize(push, battle.Entry);
        player.ReturnUnusedRevive();
        push.PlayerData.Find(fighter => fighter.PlayerData.BaseData.RoleID == player.RoleId)!.ReliveCnt = battle.Relives;
    }

    /// <summary>
    /// Whether the hero is in a battle. One that he has been asked to resume doesn't count: he may never answer. Nor does a team battle that he can't reach.
    /// </summary>
    public static bool IsFighting(this Player player) =>
        player.Role.Get<Progress>().Battle is { IsOffered: false } battle && !player.Server.Arena.HasLost(battle, player.RoleId);

    /// <summary>Whether the hero, who may be offline, has neither submitted this battle nor given it up.</summary>
    public static bool IsIn(this Role hero, OpenBattle battle) => hero.Get<Progress>().Battle is { Record: [] } own && own.Gid == battle.Gid;

    /// <summary>The hero's current battle. Refuses the request when there is none.</summary>
    public static OpenBattle OpenBattle(this Player player) => player.Role.Get<Progress>().Battle ?? throw new Refusal(RefusalReason.BattleOver);

    /// <summary>Ends the hero's battle without a result, which counts as a defeat.</summary>
    public static void GiveUpBattle(this Player player)
    {
        player.LoseBattle();
        player.LeaveBattle();
    }

    /// <summary>Removes the hero from his battle. Unless he has submitted it, all that he has paid in it counts as spent.</summary>
    private static void LeaveBattle(this Player player)
    {
        var progress = player.Role.Get<Progress>();
        if (progress.Battle is not { } battle)
            return;

        // Who has handed in a result and waits for its check doesn't run away.
        var isSubmitted = battle.Record is not [];
        if (!isSubmitted)
            player.CountPayments(battle);

        player.Server.Arena.LeaveParty(battle, player.RoleId, runsAway: !isSubmitted);
        progress.Battle = null;
    }

    /// <summary>Whether he asks for the battle that he has paid for and is in, because the answer was lost or late.</summary>
    private static bool IsRepeatedRequest(this Player player, LevelBaseConfig level, Role[] mates) =>
        player.Role.Get<Progress>().Battle is { Record: [] } battle && battle.Level == level.LevelID
        && battle.Mates.ToHashSet().SetEquals(mates.Select(static mate => mate.Base.RoleID))
        && BattleMode.Of(level)?.HasChosenNewOpponent(player) != true;

    /// <summary>
    /// Takes the hero back into his team battle. If the server has been restarted since, or all have long been away, the battle begins again for all players
    /// who are still in it. When he is the only one, or when the relay has ended it after an hour, it begins again for him and the bots.
    /// </summary>
    private static void Rejoin(this Player player)
    {
        var server = player.Server;
        var battle = player.OpenBattle();
        var players = battle.Mates.Where(static id => !Bots.IsBot(id)).Append(player.RoleId).Select(server.FindRole).OfType<Role>();
        var battles = players.Where(role => role.IsIn(battle)).ToDictionary(static role => role.Base.RoleID, static role => role.Get<Progress>().Battle!);
        var wasDeserted = server.Arena.EndIfDeserted(battle);
        if (server.Arena.PartyOf(battle) is { } party)
        {
            server.Arena.Relay.Readmit(party.RoomId, player.RoleId);
        }
        else if (battles.Count > 1 && server.Arena.FramesOf(battle) is null)
        {
            player.ReopenBattle(battles, wasDeserted);
        }
        else if (battle.Mates.Length > 0)
        {
            server.ResetPayments(player.Role, battle);
            SetUpBattle(player, battle.Config, [.. battle.Mates.Where(Bots.IsBot).Select(server.GetRole)], []);
        }
    }

    /// <summary>Opens a new relay room for a team battle. The other players join it when they return.</summary>
    /// <param name="battles">The battle's record of each player who is still in it, by role id.</param>
    /// <param name="wasDeserted">Whether all had left it. Otherwise the server has been restarted.</param>
    private static void ReopenBattle(this Player player, Dictionary<ulong, OpenBattle> battles, bool wasDeserted)
    {
        var open = player.OpenBattle();
        var party = player.Server.Arena.OpenParty(RecordSerializer.Deserialize(new CSNotifyEnterLevel(), open.Entry), open.Config);
        party.IsReopened = !wasDeserted;
        foreach (var (roleId, battle) in battles)
        {
            var entry = RecordSerializer.Deserialize(new CSNotifyEnterLevel(), battle.Entry);
            entry.RelayRoomInfo = party.SeatOf(roleId);
            battle.Entry = RecordSerializer.Serialize(entry);
            player.Server.ResetPayments(player.Server.GetRole(roleId), battle);
        }

        // Whoever isn't in it any more falls at once. The result says who has run away; a deleted hero hasn't.
        foreach (var gone in party.Fighting.Except(battles.Keys).ToList())
            player.Server.Arena.LeaveParty(open, gone, runsAway: player.Server.FindRole(gone)?.Get<Progress>().RanFrom == open.Gid);

        player.SendBots(party);
    }

    /// <summary>Lets the bots of the player's team join the battle.</summary>
    private static void SendBots(this Player player, Party party)
    {
        foreach (var bot in player.OpenBattle().Mates.Where(Bots.IsBot))
            player.Server.Watch(BattleBot.Join(bot, player.OpenBattle(), party));
    }

    private static void PushEntry(this Player player)
    {
        var battle = player.OpenBattle();
        player.Push<CSNotifyEnterLevel>(push => RecordSerializer.Deserialize(push, battle.Entry));
    }

    private static void Admit(Player player, LevelBaseConfig level)
    {
        player.RecoverStamina();
        player.LoseBattle();
        player.MustHaveOpened(BattleMode.GateOf(level));
        if (BattleMode.Of(level) is { } mode)
            mode.Admit(player, level);
        else if (player.Role.Get<Progress>().IsOpen(level))
            LevelRules.PayStamina(player, level);
        else
            throw new Refusal(RefusalReason.LevelClosed);
    }

    /// <summary>Gives the hero what a defeat in his battle brings, unless its result is being checked.</summary>
    private static void LoseBattle(this Player player)
    {
        if (player.Role.Get<Progress>().Battle is not { Record: [], Config: { } level })
            return;

        LevelRules.SettleStamina(player, level, isWon: false);
        BattleMode.Of(level)?.Lose(player);
    }

    /// <summary>
    /// Whether a team can take this player along: he is in no battle, or only for the server still in a team battle, which he then gives up.
    /// </summary>
    private static bool CanBeTakenAlong(this Player guest) => guest.Role.Get<Progress>().Battle is not { } battle
        || (battle is { Record: [], Mates: not [] } && (!guest.IsFighting() || guest.Server.Arena.PartyOf(battle) is null));

    /// <summary>Charges the entry price of all guests, or of none if one of them can't enter.</summary>
    private static void AdmitAll(Player[] guests, LevelBaseConfig level)
    {
        foreach (var guest in guests)
        {
            if (!guest.CanBeTakenAlong())
                throw new Refusal(RefusalReason.MateFighting, guest.Role.Base.RoleName);

            try
            {
                Admit(guest, level);
            }
            catch (Refusal refusal)
            {
                var reason = refusal.Reason switch
                {
                    RefusalReason.NotEnough => RefusalReason.MateTired,
                    RefusalReason.EventOver => RefusalReason.MateLate,
                    _ => RefusalReason.MateBehind,
                };
                throw new Refusal(reason, guest.Role.Base.RoleName);
            }
        }
    }

    private static void SetUpBattle(Player captain, LevelBaseConfig level, Role[] mates, Player[] guests)
    {
        ulong[] heroes = [captain.RoleId, .. mates.Select(static mate => mate.Base.RoleID)];
        var entry = BuildEntry(captain, level, mates);
        var team = captain.Server.TeamOf(captain.RoleId) is { } gathered && gathered.IsFor((int)level.LevelID) ? gathered : null;
        var party = mates.Length > 0 ? captain.Server.Arena.OpenParty(entry, level) : null;

        // Each reads the bots' names in his own language. The captain comes last, because the reply to him is still to be filled.
        foreach (var player in guests.Append(captain))
        {
            player.LeaveBattle();
            Bots.AdaptTo(player);
            foreach (var hero in entry.PlayerData.Select(static fighter => fighter.PlayerData.BaseData))
                hero.RoleName = captain.Server.GetRole(hero.RoleID).Base.RoleName;

            if (party is not null)
            {
                entry.IsHaveRelayRoomInfo = 1;
                entry.RelayRoomInfo = party.SeatOf(player.RoleId);
            }

            player.Role.Get<Progress>().Battle = new()
            {
                Gid = entry.BattleGID,
                Level = level.LevelID,
                Entry = RecordSerializer.Serialize(entry),
                Mates = [.. heroes.Where(id => id != player.RoleId)],
                TeamDifficulty = team?.Difficulty ?? 0,
            };
        }

        if (party is not null)
            captain.SendBots(party);
        else
            captain.Server.Arena.Pace.Begin(captain.RoleId, entry.BattleGID);
    }

    private static CSNotifyEnterLevel BuildEntry(Player captain, LevelBaseConfig level, Role[] mates)
    {
        var entry = new CSNotifyEnterLevel
        {
            LevelID = (int)level.LevelID,
            LevelDiffcult = 1,
            BattleGID = (ulong)ServerRandom.Instance.NextInt64(1, long.MaxValue),
            RandSeed = ServerRandom.Instance.Next(),
            SkipFrameMode = 1,
            BattleStatus = (int)BattleStatus.BATTLE_STATUS_START_LEVEL,
            StartTime = GameServer.Now,
        };
        foreach (var hero in mates.Prepend(captain.Role))
            hero.FillBattleData(entry.PlayerData.AddNew());

        BattleMode.Of(level)?.FillEntry(captain, entry);
        return entry;
    }
}

using net;
using ResDef;

namespace PracticeServer;

/// <summary>The way into a battle, alone or with others, and back into one that was cut off.</summary>
public static class Departure
{
    /// <summary>Takes the hero and his mates into a level, if each may enter it and can pay.</summary>
    /// <param name="mates">Null takes his team, if it has gathered for such a level.</param>
    public static void Begin(this Player captain, uint levelId, Role[]? mates = null)
    {
        var level = Tables<LevelBaseConfig>.Rows.Find(level => level.LevelID == levelId) ?? throw new Refusal(RefusalReason.LevelClosed);
        mates ??= captain.MatesFor(level);
        if (captain.IsInAlready(level, mates))
        {
            // The player declined to resume and starts the level again: the battle is set up with his current attributes.
            if (captain.OpenBattle() is { IsOffered: true, Mates: [] }) Open(captain, level, [], []);
            else captain.Rejoin();
            captain.PushEntry();
            return;
        }

        Player[] guests = [.. mates.Select(mate => captain.Server.FindRole(mate.Base.RoleID)).OfType<Player>()];
        Admit(captain, level);
        AdmitAll(guests, level);
        Open(captain, level, mates, guests);
        foreach (var player in guests.Prepend(captain)) player.PushEntry();
    }

    /// <summary>He catches up with a party that still fights. Any other battle begins again, at no price.</summary>
    public static void Return(this Player player, CSNotifyEnterLevel push)
    {
        player.Rejoin();
        player.OpenBattle().IsOffered = false;
        Packed.Fill(push, player.OpenBattle().Entry);
        Array.Find(push.PlayerData, fighter => fighter.PlayerData.BaseData.RoleID == player.RoleId)!.ReliveCnt = player.OpenBattle().Relives;
    }

    /// <summary>Refuses the request when he is in none.</summary>
    public static OpenBattle OpenBattle(this Player player) => player.Role.Of<Progress>().Battle ?? throw new Refusal(RefusalReason.BattleOver);

    public static void GiveUpBattle(this Player player)
    {
        var progress = player.Role.Of<Progress>();
        if (progress.Battle is { } battle) player.Server.Arena.Leave(battle, player.RoleId, runsAway: true);
        progress.Battle = null;
    }

    /// <summary>He asks once more because the answer got lost or is late. He means the battle that he has paid for.</summary>
    private static bool IsInAlready(this Player player, LevelBaseConfig level, Role[] mates) =>
        player.Role.Of<Progress>().Battle is { Record: [] } battle && battle.Level == level.LevelID
        && battle.Mates.ToHashSet().SetEquals(mates.Select(static mate => mate.Base.RoleID))
        && Mode.Of(level)?.HasChosenAnew(player) != true;

    private static void Rejoin(this Player player)
    {
        var (battle, arena) = (player.OpenBattle(), player.Server.Arena);
        if (arena.PartyOf(battle) is { } party) arena.Relay.Readmit(party.RoomId, player.RoleId);
        else if (battle.Mates.Length > 0) Open(player, battle.Config, [.. battle.Mates.Where(Townsfolk.IsTownsfolk).Select(player.Server.Hero)], []);
    }

    private static void PushEntry(this Player player)
    {
        var battle = player.OpenBattle();
        player.Push<CSNotifyEnterLevel>(push => Packed.Fill(push, battle.Entry));
    }

    private static void Admit(Player player, LevelBaseConfig level)
    {
        player.Rest();
        if (Mode.Of(level) is { } mode) mode.Admit(player, level);
        else if (player.Role.Of<Progress>().IsOpen(level)) player.Pay(CurrencyType.CURRENCY_STMA, (uint)level.OpenConsumeTiLi);
        else throw new Refusal(RefusalReason.LevelClosed);
    }

    /// <summary>Whether he is in no battle, or only in a team's that his game has left. That one is given up when the next begins.</summary>
    private static bool CanBeTakenAlong(this Player guest) => guest.Role.Of<Progress>().Battle is not { } battle
        || (battle is { Record: [], Mates: not [] }
            && (guest.Server.Arena.PartyOf(battle) is not { } party || !guest.Server.Arena.Relay.Hears(party.RoomId, guest.RoleId)));

    /// <summary>All pay, or none.</summary>
    private static void AdmitAll(Player[] guests, LevelBaseConfig level)
    {
        try
        {
            foreach (var guest in guests)
            {
                Refusal.Unless(guest.CanBeTakenAlong(), RefusalReason.MateNotReady);
                Admit(guest, level);
            }
        }
        catch (Refusal)
        {
            throw new Refusal(RefusalReason.MateNotReady);
        }
    }

    private static void Open(Player captain, LevelBaseConfig level, Role[] mates, Player[] guests)
    {
        ulong[] heroes = [captain.RoleId, .. mates.Select(static mate => mate.Base.RoleID)];
        var entry = Describe(captain, level, mates);
        var party = mates.Length > 0 ? captain.Server.Arena.Open(entry.BattleGID, heroes) : null;
        foreach (var player in guests.Prepend(captain))
        {
            player.GiveUpBattle();
            if (party is not null) (entry.IsHaveRelayRoomInfo, entry.RelayRoomInfo) = (1, party.SeatOf(player.RoleId));
            player.Role.Of<Progress>().Battle =
                new() { Gid = entry.BattleGID, Level = level.LevelID, Entry = Packed.Bytes(entry), Mates = [.. heroes.Where(id => id != player.RoleId)] };
        }

        foreach (var townsman in heroes.Where(Townsfolk.IsTownsfolk)) captain.Server.Watch(Townsman.Join(townsman, captain.OpenBattle(), party!));
    }

    private static CSNotifyEnterLevel Describe(Player captain, LevelBaseConfig level, Role[] mates)
    {
        var entry = new CSNotifyEnterLevel
        {
            LevelID = (int)level.LevelID,
            LevelDiffcult = 1,
            BattleGID = (ulong)Luck.Dice.NextInt64(1, long.MaxValue),
            RandSeed = Luck.Dice.Next(),
            SkipFrameMode = 1,
            BattleStatus = (int)BattleStatus.BATTLE_STATUS_START_LEVEL,
            StartTime = GameServer.Now,
        };
        foreach (var hero in mates.Prepend(captain.Role)) hero.Tell(entry.PlayerData[entry.PlayerCnt++]);
        Mode.Of(level)?.Enter(captain, entry);
        return entry;
    }
}

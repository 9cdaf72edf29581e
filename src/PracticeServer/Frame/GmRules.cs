using System.Globalization;
using net;
using ResDef;
using static ResDef.CurrencyType;

namespace PracticeServer;

/// <summary>
/// Testers' commands (Shared/Frame/Developer). Runs the commands that testers enter in the client's panel. Only on a server that was started for a developer.
/// </summary>
public sealed class GmRules : Feature
{
    private const string c_timeFormat = "yyyy-MM-dd HH:mm:ss";
    /// <summary>Number of items that a command can add.</summary>
    private const uint c_mostAtOnce = 9999999;

    /// <summary>The currencies that the panel has commands of their own for.</summary>
    private static readonly Dictionary<string, CurrencyType> s_money = new()
    {
        ["addg"] = CURRENCY_GOLD,
        ["addd"] = CURRENCY_DIAMOND,
        ["addbinddiamond"] = CURRENCY_DIAMOND,
        ["addyin"] = CURRENCY_SUIJIAOYIN,
        ["adddouqi"] = CURRENCY_XIUWEI,
        ["addexploit"] = CURRENCY_REPUTATION,
        ["addpvpmoney"] = CURRENCY_WUGUAN_SCORE,
        ["addwarmerit"] = CURRENCY_ROYAL_SCORE,
        ["addcountrymoney"] = CURRENCY_JIANGHU_SCORE,
        ["addguildmoney"] = CURRENCY_XIAKE_VALUE,
        ["addguildcontribute"] = CURRENCY_MENPAI_GONGXIAN,
    };

    public GmRules() => On<CSGMReq, CSGMRes>(static (player, req, res) =>
    {
        if (!player.Server.AllowsGmCommands || !player.HasRole)
        {
            res.msg = "refused: it takes a hero, and a server that was started with --developer";
            return;
        }

        var words = req.input.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        res.msg = TryChangeClock(player, words) ? $"server time: {player.Server.Clock.GetLocalNow().ToString(c_timeFormat, CultureInfo.InvariantCulture)}"
            : $"{req.input}: {(RunCommand(player, words) ? "done" : "can't be done")}";
    });

    /// <returns>Whether the command was one that changes the clock.</returns>
    private static bool TryChangeClock(Player player, string[] words)
    {
        var seconds = words switch
        {
            ["seetime"] => 0,
            ["nexthour"] => ServerClock.HourSeconds,
            ["settime"] => -player.Server.Clock.Ahead,
            ["settime", var day, var time] => SecondsUntil($"{day} {time}"),
            _ => null,
        };
        if (seconds is { } span and not 0)
            player.Server.Advance(span);

        return seconds is not null;
    }

    /// <summary>Runs a command. False when it is unknown or can't be done.</summary>
    private static bool RunCommand(Player player, string[] words) => words switch
    {
        ["additem", var item, var count] => AddItem(player, Number(item), Number(count)),
        ["addbooty", var booty] => GivePrizes(player, Prize.Booty(Number(booty))),
        ["addwuxue", var art] => Teach(player, Number(art)),
        ["addmoney", var currency, var amount] => AddMoney(player, (CurrencyType)Number(currency), Number(amount)),
        [var name, var amount] when s_money.TryGetValue(name, out var currency) => AddMoney(player, currency, Number(amount)),
        ["clearbag"] => ClearBag(player),
        ["unlockalllevel"] => WinStory(player),
        _ => false,
    };

    /// <returns>The number in the text; 0 when it isn't one.</returns>
    private static uint Number(string word) => uint.TryParse(word, out var number) ? number : 0;

    /// <returns>Seconds until the given time; null when the clocks can't represent it.</returns>
    private static long? SecondsUntil(string text) =>
        DateTime.TryParseExact(text, c_timeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) && time.Year is > 2000 and < 2038
            ? new DateTimeOffset(time, ServerClock.Current.LocalTimeZone.GetUtcOffset(time)).ToUnixTimeSeconds() - GameServer.Now
            : null;

    /// <summary>False when there is no such item, or no room for it.</summary>
    private static bool AddItem(Player player, uint item, uint count)
    {
        var prize = Prize.OfItem(item, count);
        var bag = player.Role.Get<Bag>();
        var canAdd = prize.Type == BootyItemType.BOOTY_ITEM_TYPE_EQUIP
            ? count <= bag.Size - bag.Pieces.Count - bag.Stacks.Count(static stack => stack.Count > 0)
            : Tables<GoodsConfig>.Rows.Exists(row => row.ItemID == item);
        return canAdd && count is > 0 and <= c_mostAtOnce && GivePrizes(player, prize);
    }

    private static bool GivePrizes(Player player, params Prize[] prizes)
    {
        foreach (var prize in prizes)
            player.Give(prize);

        return prizes.Length > 0;
    }

    /// <summary>False when there is no such currency.</summary>
    private static bool AddMoney(Player player, CurrencyType currency, uint amount)
    {
        if (amount == 0 || !Enum.IsDefined(currency) || currency == CURRENCY_EXP)
            return false;

        player.Give(currency, amount);
        return true;
    }

    private static bool Teach(Player player, uint art)
    {
        if (!Tables<WuXueBaseConfig>.Rows.Exists(row => row.WuXueID == art) || player.Role.Get<MartialArts>().Levels.ContainsKey(art))
            return false;

        ArtRules.Teach(player, art);
        return true;
    }

    /// <summary>Empties the bag. Worn equipment is kept.</summary>
    private static bool ClearBag(Player player)
    {
        var bag = player.Role.Get<Bag>();
        foreach (var stack in bag.Stacks.FindAll(static stack => stack.Count > 0))
            player.Pay(stack.ItemId, stack.Count);

        foreach (var piece in bag.Pieces.Where(static piece => !piece.IsWorn))
            player.Push(piece, 0);

        bag.Pieces.RemoveAll(static piece => !piece.IsWorn);
        return true;
    }

    private static bool WinStory(Player player)
    {
        foreach (var level in Progress.Story)
            player.Role.Get<Progress>().Won.TryAdd(level.LevelID, 1);

        player.PushProgress();
        return true;
    }
}

using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Hero's road (Retainers/HeroRoad). Gives hero value for victories in the last level of each chapter, while the player has chosen to be a hero.
/// </summary>
public sealed class XiaKeRoadRules : Feature
{
    /// <summary>Hero value for a victory, and at most for one level and for all levels on a day.</summary>
    private const int c_aWin = 20, c_mostALevel = 100, c_mostADay = 160;
    /// <summary>Fight value that a hero needs to earn any.</summary>
    private const int c_leastPower = 200;
    /// <summary>Number of levels for which the client's message has room.</summary>
    private const int c_mostLevels = 50;
    private const CurrencyType c_value = CurrencyType.CURRENCY_XIAKE_VALUE;

    public XiaKeRoadRules() => On<CSSetXiaKeStateReq, CSSetXiaKeStateRes>((player, req, _) =>
    {
        player.Role.Get<HeroRoad>().IsHero = req.IsXiaKe != 0;
        OnCurrencyChanged(player, c_value);
    });

    private static IEnumerable<uint> Levels => Tables<ChapterConfig>.Rows
        .Where(static chapter => chapter.ChapterType == (int)ChapterType.CHAPTER_TYPE_NORMAL)
        .Select(static chapter => Tables<LevelBaseConfig>.Rows.FindLast(level => level.ChapterID == chapter.ChapterID)?.LevelID)
        .OfType<uint>()
        .Take(c_mostLevels);

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifyXiaKeRoadValueConfig>(static push =>
        {
            push.AllLevelDailyValueMax = c_mostADay;
            push.XiaKeDiffFightVal = c_leastPower;
            foreach (var level in Levels)
                push.XiaKeRoadValueCfg.Add(new() { LevelID = level, PassValue = c_aWin, ValueMax = c_mostALevel });
        });
        OnCurrencyChanged(player, c_value);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed != Deed.WinLevel)
            return;

        var road = player.Role.Get<HeroRoad>();
        var today = player.Role.GetToday<HeroValueEarned>().ByLevel;
        var won = player.Role.Get<Progress>().Won;
        foreach (var level in Levels.Where(level => won.GetValueOrDefault(level) > road.WinsSeen.GetValueOrDefault(level)))
        {
            road.WinsSeen[level] = won[level];
            var value = Math.Min(c_aWin, Math.Min(c_mostALevel - today.GetValueOrDefault(level), c_mostADay - today.Values.Sum()));
            if (!road.IsHero || player.Role.Base.FightVal < c_leastPower)
                continue;

            today[level] = today.GetValueOrDefault(level) + value;
            player.Give(c_value, (uint)value);
        }
    }

    public override void OnCurrencyChanged(Player player, CurrencyType currency)
    {
        if (currency != c_value)
            return;

        player.Push<CSNotifyXiaKeRoadData>(push =>
        {
            var today = player.Role.GetToday<HeroValueEarned>().ByLevel;
            push.IsXiaKe = (byte)(player.Role.Get<HeroRoad>().IsHero ? 1 : 0);
            push.XiaKeValue = player.Role.Money(c_value);
            push.DailyXiaKeValue = (uint)today.Values.Sum();
            foreach (var (level, value) in today)
                push.XiaKeValueList.Add(new() { LevelID = level, XiaKeValue = (uint)value });
        });
    }

    private sealed class HeroRoad
    {
        public bool IsHero;
        /// <summary>Number of victories that were rewarded or passed over, by level.</summary>
        public Dictionary<uint, int> WinsSeen = [];
    }

    private sealed class HeroValueEarned
    {
        public Dictionary<uint, int> ByLevel = [];
    }
}

using net;
using ResDef;
using static PracticeServer.DrawGoods;

namespace PracticeServer;

/// <summary>A hero's online time and draws of today.</summary>
public sealed class FortuneSticks
{
    /// <summary>Seconds online today, and the time up to which they are counted.</summary>
    public uint Seconds, LastSeen;

    /// <summary>Number of sticks that the hero can still draw.</summary>
    public int Left = 1;

    /// <summary>Whether the sticks left from earlier days have been added.</summary>
    public bool HasKept;
    /// <summary>Online minutes whose sticks were claimed, and ids of the prizes drawn today.</summary>
    public HashSet<uint> Claimed = [], Won = [];
}

/// <summary>
/// Fortune sticks (Lottery/FortuneSticks). One each day, and more for time in the game. Claimed ones are kept. No prize is drawn twice on a day.
/// </summary>
public sealed class ZaiXianQiQianRules : Feature
{
    /// <summary>Seconds by which the client's clock may be ahead.</summary>
    private const uint c_grace = 3, c_minute = 60;

    /// <summary>Id of the animation for the best omen; those of the others follow.</summary>
    private const int c_show = 3801;

    private static readonly Pool s_pool = new(
        Lot.Goods(GoldenKey, 3, 1), Lot.Diamond(180, 1), Lot.Goods(BronzeKey, 3, 1), Lot.Goods(IronCrate, 3, 1), Lot.Goods(StarSand, 6, 1),
        Lot.Gold(6000, 1), Lot.Goods(Iron, 15, 1), Lot.Goods(Treat, 9, 1), Lot.Goods(Herb, 9, 1));

    /// <summary>Omen of each prize; 1 is the best.</summary>
    private static readonly int[] s_omens = [1, 1, 2, 2, 2, 3, 3, 3, 3];

    /// <summary>Number of draws earned after so many minutes online.</summary>
    private static readonly Dictionary<uint, uint> s_sticks = new() { [15] = 1, [60] = 1 };

    public ZaiXianQiQianRules()
    {
        On<CSPrayDataReq>(static (player, _) => PushState(player));
        On<CSPrayReq, CSPrayRes>(static (player, _, res) =>
        {
            var today = Today(player);
            Refusal.Unless(today.Won.Count < s_omens.Length, RefusalReason.NoMoreToday);
            Refusal.Unless(today.Left-- > 0, RefusalReason.NotEnough);
            var id = s_pool.Draw(id => !today.Won.Contains(id));
            today.Won.Add(id);
            res.PrayID = (int)id;
            res.PrayLevel = s_omens[id - 1];
            player.Reward(res.BootyList, s_pool[id]);
            PushState(player);
        });
        On<CSPrayDrawTimesReq, CSPrayDrawTimesRes>(static (player, req, res) =>
        {
            var today = Today(player);
            Refusal.Unless(s_sticks.ContainsKey(req.Times) && today.Seconds + c_grace >= req.Times * c_minute, RefusalReason.NotYet);
            Refusal.Unless(today.Claimed.Add(req.Times), RefusalReason.DoneAlready);
            today.Left += (int)s_sticks[req.Times];
            res.NewTimes = (uint)CountUsable(today);
            PushState(player);
        });
    }

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_PRAY];

    public override void OnRoleLogin(Player player)
    {
        player.Role.GetToday<FortuneSticks>().LastSeen = GameServer.Now;
        player.Push<CSNotifyPrayConfig>(static push =>
        {
            var (levels, gears) = (push.PrayLevelConfig, push.PrayTimesConfig);
            foreach (var (omen, count) in s_omens.CountBy(static omen => omen))
            {
                var level = new CSPrayLevelConfigEntry { PrayLevel = omen, RewardCount = count };
                levels.Data.Add(level);
                (level.LevelTitleBackground, level.GoodsBoardBackground) = omen == 1
                    ? ("draw_tag_great", "draw_board_great") : ("draw_tag_plain", "draw_board_plain");
            }

            foreach (var (minutes, sticks) in s_sticks)
                gears.Data.Add(new() { Times = minutes, OnlineTimeSeconds = minutes * c_minute, RewardTimes = sticks });
        });
        PushState(player);
    }

    public override void OnHeartbeat(Player player) => Today(player);

    /// <summary>The player's data of today, with the online time counted up to now.</summary>
    private static FortuneSticks Today(Player player)
    {
        var today = player.Role.GetToday<FortuneSticks>();
        if (today.LastSeen != 0 && GameServer.Now > today.LastSeen)
            today.Seconds += GameServer.Now - today.LastSeen;

        today.LastSeen = GameServer.Now;
        if (!today.HasKept)
            today.Left += player.Role.GetLastDay<FortuneSticks>()?.Left ?? 0;

        today.HasKept = true;
        return today;
    }

    /// <summary>The sticks that he can still draw today: each prize needs one. The rest shows tomorrow.</summary>
    private static int CountUsable(FortuneSticks today) => Math.Min(today.Left, s_omens.Length - today.Won.Count);

    private static void PushState(Player player)
    {
        var today = Today(player);
        player.Push<CSNotifyPrayData>(push =>
        {
            push.TodayOnlineTime = (int)today.Seconds;
            push.PrayTimes = CountUsable(today);
            foreach (var id in s_pool.Ids)
            {
                var prize = push.PrayList.AddNew();
                prize.PrayID = (int)id;
                prize.PrayLevel = s_omens[id - 1];
                prize.IsGet = Convert.ToByte(today.Won.Contains(id));
                prize.EffectID = c_show + prize.PrayLevel - 1;
                prize.SettlementEffectID = (uint)prize.EffectID;
                prize.BootyList.AddPrizes(s_pool[id]);
            }

            foreach (var minutes in s_sticks.Keys)
            {
                var isClaimed = today.Claimed.Contains(minutes);
                var isDue = today.Seconds >= minutes * c_minute;
                push.PrayTimesList.Add(new() { Times = minutes, IsGet = Convert.ToByte(isClaimed), IsCan = Convert.ToByte(isDue) });
            }
        });
    }
}

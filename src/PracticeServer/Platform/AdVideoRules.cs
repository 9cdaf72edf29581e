using System.Text.Json;
using System.Text.Json.Nodes;
using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Shadow plays (Shared/Session/ShadowPlays, Platform/ShadowPlays, Gifts/ShadowPlays). Rewards watched videos: those that other features offer, and those of a
/// stage whose progress opens boxes. In a host app a ticket can replace any video.
/// </summary>
public sealed class AdVideoRules : Feature
{
    /// <summary>The goods that replace a video.</summary>
    private const uint c_ticket = 1121;

    /// <summary>Seconds between two videos of a type, and between two of the stage.</summary>
    private const int c_pause = 10, c_stagePause = 20;

    /// <summary>Daily limit and prize of each type. Without a prize the video replaces a price, or counts for another feature.</summary>
    private static readonly Dictionary<AdType, (int Daily, Prize Prize)> s_videos = new()
    {
        [AdType.AD_TYPE_DEATH] = (3, default),
        [AdType.AD_TYPE_STMA] = (2, new(BootyItemType.BOOTY_ITEM_TYPE_STMA, 0, 5)),
        [AdType.AD_TYPE_GOLD] = (5, Prize.Gold(600)),
        [AdType.AD_TYPE_BOSS] = (1, default),
        [AdType.AD_TYPE_ACTIVITY] = (20, default),
        [AdType.AD_TYPE_BOX] = (20, default),
        [AdType.AD_TYPE_VIDEO] = (30, default),
    };

    /// <summary>Daily limit and prizes of the stage's videos, by sub-type from 1.</summary>
    private static readonly (int Daily, Prize[] Prizes)[] s_stage =
        [(1, [Prize.Gold(1000)]), (1, [Prize.Diamond(6)]), (1, [Prize.Goods(c_ticket), Prize.Diamond(2)])];

    /// <summary>Boxes by the number of the stage's videos watched today.</summary>
    private static readonly (uint Progress, string Icon, Prize[] Prizes)[] s_boxes =
        [(3, "icon_chest", [Prize.Gold(500), Prize.Diamond(12), Prize.Goods(c_ticket, 2)])];

    public AdVideoRules()
    {
        On<CSWatchAdRewardReq, CSWatchAdRewardRes>(RewardVideo);
        On<CSAdVideoProgressAwardReq, CSAdVideoProgressAwardRes>(OpenBox);

        // Only for statistics: videos are counted when they are rewarded.
        On<CSAdSaveParamReq, CSAdSaveParamRes>(static (_, _, _) => { });
        On<CSWatchAdLogReq>(static (_, _) => { });
    }

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_WATCH_AD, ActivityType.ACTIVITY_TYPE_AD_VIDEO];

    /// <summary>Rewards a video that the advertising service has reported as watched.</summary>
    /// <param name="report">JSON, with the type under "Extra", as the game gave it to the service.</param>
    /// <returns>False when the data is invalid.</returns>
    public static bool Reward(Player player, byte[] report)
    {
        if (Read(report) is not { } video)
            return false;

        var reward = new CSWatchAdRewardRes();
        RequestDispatcher.RunOrRollBack(player, reward, () =>
        {
            RewardVideo(player, video, reward);
            player.Server.Save.SaveOrRefuse();
        });
        player.Push<CSWatchAdRewardRes>(push =>
        {
            push.AdType = reward.AdType;
            push.Result = reward.Result;
            push.BootyList = reward.BootyList;
        });
        return true;
    }

    /// <summary>Takes revives off today's count, because their battle begins again or doesn't count. They may be those of an earlier day.</summary>
    /// <param name="player">The hero's client; null if it isn't there.</param>
    public static void ReturnRevives(Role hero, int count, Player? player)
    {
        var watched = hero.Get<Watched>().Videos;
        watched[(int)AdType.AD_TYPE_DEATH] = Math.Max(0, watched[(int)AdType.AD_TYPE_DEATH] - count);
        if (player is not null)
            PushState(player);
    }

    /// <summary>Sends what was watched today. The video for a try against the world boss counts as watched while the hero has no time for one.</summary>
    public static void PushState(Player player)
    {
        var kept = player.Role.Get<Watched>();
        player.Push<CSNotifyAdData>(push =>
        {
            foreach (var (type, (daily, _)) in s_videos)
            {
                var isOffered = type != AdType.AD_TYPE_BOSS || WorldBossRules.HasTime(player);
                push.AdTypeDataList.Add(new() { AdType = (int)type, DailyWatchNum = isOffered ? kept.Videos[(int)type] : daily });
            }
        });
        player.Push<CSNotifyAdVideoData>(push =>
        {
            push.Progress = (uint)kept.Progress[0];
            for (var part = 1; part <= s_stage.Length; part++)
            {
                push.WatchDataList.Add(new()
                {
                    AdType = (int)AdType.AD_TYPE_VIDEO,
                    AdSubType = (byte)part,
                    DailyWatchCnt = kept.Stage[part],
                    LastWatchTime = kept.LastTime.GetValueOrDefault(part),
                });
            }

            foreach (var (progress, _, _) in s_boxes)
                push.ProgressAwardDataList.Add(new() { Progress = progress, AwardTime = (uint)kept.Progress[(int)progress] });
        });
    }

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifyAdConfig>(push =>
        {
            // Gifts have no cooldown; 0 would still part two of them by a second.
            var pause = player.Edition.HasChannel ? c_pause : 0;
            foreach (var type in s_videos.Keys)
            {
                var video = OfferOf(player, type);
                var entry = push.AdTypeConfigList.AddNew();
                entry.AdType = (int)type;
                entry.DailyMaxWatchNum = video.Daily;
                entry.WatchInterval = type >= AdType.AD_TYPE_ACTIVITY ? -1 : pause;
                entry.FreeAdItemId = player.Edition.IsHosted ? (int)c_ticket : 0;
                entry.BootyParam[type == AdType.AD_TYPE_STMA ? 1 : 0] = (int)video.Prize.Count;
            }
        });
        player.Push<CSNotifyAdVideoWatchAwardCfg>(push =>
        {
            foreach (var (daily, prizes) in s_stage)
            {
                var entry = push.CfgList.AddNew();
                entry.AdType = (int)AdType.AD_TYPE_VIDEO;
                entry.AdSubType = (byte)push.CfgNum;
                entry.WatchCD = player.Edition.HasChannel ? c_stagePause : 0;
                entry.DailyWatchNum = daily;
                entry.BootyAwardList.AddPrizes(PrizesFor(player, prizes));
            }
        });
        player.Push<CSNotifyAdVideoProgressAwardCfg>(push =>
        {
            foreach (var box in s_boxes)
            {
                var entry = push.CfgList.AddNew();
                entry.Progress = box.Progress;
                entry.IconPath = box.Icon;
                entry.BootyAwardList.AddPrizes(PrizesFor(player, box.Prizes));
            }
        });
        PushState(player);
    }

    /// <summary>Daily limit and prize of a video type. Without a channel there are no videos, so stamina and gold come as one daily gift.</summary>
    private static (int Daily, Prize Prize) OfferOf(Player player, AdType type)
    {
        var (daily, prize) = s_videos[type];
        return player.Edition.HasChannel || prize.Count == 0 ? (daily, prize) : (1, prize with { Count = prize.Count * (uint)daily });
    }

    /// <summary>Replaces tickets by iron where no host app takes them.</summary>
    private static Prize[] PrizesFor(Player player, Prize[] prizes) =>
        player.Edition.IsHosted ? prizes : Array.ConvertAll(prizes, static prize => prize.Item == c_ticket ? Gifts.Iron(2 * prize.Count) : prize);

    private static CSWatchAdRewardReq? Read(byte[] report)
    {
        try
        {
            var json = JsonNode.Parse(report, documentOptions: new() { AllowDuplicateProperties = false });
            if (json is not JsonObject video || !int.TryParse($"{video["Extra"]}", out var type))
                return null;

            var request = new CSWatchAdRewardReq { AdType = type };
            foreach (var name in (string[])["Param1", "Param2"])
            {
                if (int.TryParse($"{video[name]}", out var parameter))
                    request.Param.Add(parameter);
            }

            return request;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static void RewardVideo(Player player, CSWatchAdRewardReq req, CSWatchAdRewardRes res)
    {
        res.AdType = req.AdType;
        var kept = player.Role.Get<Watched>();
        Refusal.Unless(s_videos.ContainsKey((AdType)req.AdType), RefusalReason.TooMany);
        var video = OfferOf(player, (AdType)req.AdType);
        Refusal.Unless(kept.Videos[req.AdType] < video.Daily, RefusalReason.TooMany);
        var isRevive = req.AdType == (int)AdType.AD_TYPE_DEATH;
        if (isRevive)
        {
            LevelRules.CountRevive(player);
            player.OpenBattle().GiftRelives++;
        }

        var isStage = req.AdType == (int)AdType.AD_TYPE_VIDEO;
        var part = isStage ? req.Param.FirstOrDefault() : 0;
        if (isStage && (part < 1 || part > s_stage.Length || kept.Stage[part] >= s_stage[part - 1].Daily))
            throw new Refusal(RefusalReason.TooMany);

        if (req.IsUseTicket != 0 && isRevive)
            player.PayInBattle(c_ticket);
        else if (req.IsUseTicket != 0)
            player.Pay(c_ticket, 1);

        kept.Videos[req.AdType]++;
        if (req.AdType == (int)AdType.AD_TYPE_BOSS)
        {
            WorldBossRules.CheckTime(player);
            player.CountDeed(Deed.WatchBossVideo);
        }

        kept.LastTime[part] = GameServer.Now;
        if (isStage)
        {
            kept.Stage[part]++;
            kept.Progress[0]++;
            player.Reward(res.BootyList, PrizesFor(player, s_stage[part - 1].Prizes));
        }
        else if (video.Prize.Count > 0)
        {
            player.Reward(res.BootyList, video.Prize);
        }

        PushState(player);
    }

    private static void OpenBox(Player player, CSAdVideoProgressAwardReq req, CSAdVideoProgressAwardRes res)
    {
        var kept = player.Role.Get<Watched>();
        var box = Array.Find(s_boxes, box => box.Progress == req.Progress);
        if (box.Prizes is null || kept.Progress[0] < box.Progress)
            throw new Refusal(RefusalReason.NotEnough);

        if (kept.Progress[(int)box.Progress] != 0)
            throw new Refusal(RefusalReason.TooMany);

        kept.Progress[(int)box.Progress] = 1;
        player.Reward(res.BootyList, PrizesFor(player, box.Prizes));
        PushState(player);
    }

    private sealed class Watched
    {
        /// <summary>Videos watched today, by type; and those of the stage, by sub-type.</summary>
        public DailyCounts Videos = new(), Stage = new();

        /// <summary>Key 0: today's progress; other keys: the boxes that were opened.</summary>
        public DailyCounts Progress = new();

        /// <summary>Time of the last video, by sub-type of the stage.</summary>
        public Dictionary<int, uint> LastTime = [];
    }
}

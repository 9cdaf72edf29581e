using net;

namespace Q9Game;

/// <summary>The fortune sticks: their omens and prizes, and the sticks earned by time online.</summary>
public sealed class ZaiXianQiQianDataMgr : BaseLogicSys<ZaiXianQiQianDataMgr>
{
    private readonly Dictionary<uint, CSPrayTimesEntry> m_rewardStates = [];
    private int m_receivedAt;

    /// <summary>Seconds online at which the next stick is earned; null after the last.</summary>
    private uint? m_nextRewardSeconds;

    /// <summary>The omens, the best first.</summary>
    public CSPrayLevelConfigEntry[] Levels { get; private set; } = [];

    /// <summary>Times online that earn a stick, the shortest first.</summary>
    public CSPrayTimesConfigEntry[] OnlineRewards { get; private set; } = [];

    public CSNotifyPrayData? PrayPlayerData { get; private set; }

    /// <summary>Seconds online today: the last value from the server, plus the time since then.</summary>
    public int TodayOnlineTime =>
        PrayPlayerData is { } state ? Math.Min(TimeUtil.DaySeconds, state.TodayOnlineTime + TimeUtil.GetServerSeconds() - m_receivedAt) : 0;

    /// <summary>Name of an omen. There are three, of which 1 is the best.</summary>
    public static string GetPrayLevelAwardDescriptive(int level) => level is >= 1 and <= 3 ? G.R(TextDefine.ID_LABEL_STICKS_GREAT_FORTUNE + level - 1) : "";

    public void UpdateLevelConfigNotifyData(CSNotifyPrayConfig push)
    {
        Levels = [.. push.PrayLevelConfig.Data.DistinctBy(static level => level.PrayLevel).OrderBy(static level => level.PrayLevel)];
        OnlineRewards = [.. push.PrayTimesConfig.Data.OrderBy(static reward => reward.OnlineTimeSeconds)];
    }

    public void UpdateZaiXianQiQianPlayerData(CSNotifyPrayData push)
    {
        PrayPlayerData = push;
        m_receivedAt = TimeUtil.GetServerSeconds();
        foreach (var reward in push.PrayTimesList)
            m_rewardStates[reward.Times] = reward;

        RaiseDataChange();
    }

    public override void OnUpdate()
    {
        if (m_nextRewardSeconds is { } seconds && TodayOnlineTime >= seconds)
            RaiseDataChange();
    }

    public CSPrayEntry[] PrizesOf(CSPrayLevelConfigEntry level)
    {
        if (PrayPlayerData is not { } state)
            return [];

        var prizes = state.PrayList.Where(prize => prize.PrayLevel == level.PrayLevel);
        return [.. prizes.Take(level.RewardCount)];
    }

    public bool IsReached(CSPrayTimesConfigEntry reward) =>
        m_rewardStates.TryGetValue(reward.Times, out var state) && (state.IsCan == 1 || TodayOnlineTime >= reward.OnlineTimeSeconds);

    public bool IsTaken(CSPrayTimesConfigEntry reward) => m_rewardStates.GetValueOrDefault(reward.Times)?.IsGet == 1;

    public bool IsGetAllBootyAward() => Levels.SelectMany(PrizesOf).All(static prize => prize.IsGet == 1);

    public bool IsShowMainLevelRedPoint() => PrayPlayerData?.PrayTimes > 0 || OnlineRewards.Any(reward => IsReached(reward) && !IsTaken(reward));

    public override void OnRoleLogout()
    {
        Levels = [];
        OnlineRewards = [];
        PrayPlayerData = null;
        m_nextRewardSeconds = null;
        m_rewardStates.Clear();
    }

    private void RaiseDataChange()
    {
        m_nextRewardSeconds = OnlineRewards.FirstOrDefault(reward => reward.OnlineTimeSeconds > TodayOnlineTime)?.OnlineTimeSeconds;
        GameEvent.Get<IZaiXianQiQianUI>().UpdateZaiXianQiFuPlayerData();
    }
}

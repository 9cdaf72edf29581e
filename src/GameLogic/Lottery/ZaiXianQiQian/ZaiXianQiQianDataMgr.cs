/*
 * Keeps the config and the player's state of the stick draw, and counts the online time on between
 * pushes. A data push stores the state with its time of arrival and calls Announce, which picks
 * the next gear and tells the UI. OnUpdate calls Announce again when the time reaches that gear,
 * so a gear can become claimable without a push.
 */
using net;

namespace Q9Game;

/// <summary>The fortune sticks: their omens and prizes, and the time in the game that earns more of them.</summary>
public sealed class ZaiXianQiQianDataMgr : BaseLogicSys<ZaiXianQiQianDataMgr>
{
    private const int c_day = 86400;

    private readonly Dictionary<uint, CSPrayTimesEntry> m_gearStates = [];
    /// <summary>
    /// Server time at the last data push. If that push said 3500 seconds at second 1000,
    /// TodayOnlineTime is 3560 at second 1060.
    /// </summary>
    private int m_toldAt;

    /// <summary>The seconds of the next gear that time alone will reach.</summary>
    private uint? m_nextGear;

    /// <summary>The best first.</summary>
    public CSPrayLevelConfigEntry[] Levels { get; private set; } = [];

    /// <summary>The earliest first.</summary>
    public CSPrayTimesConfigEntry[] Gears { get; private set; } = [];

    public CSNotifyPrayData? PrayPlayerData { get; private set; }

    /// <summary>Seconds; counted on from what the server said last.</summary>
    public int TodayOnlineTime => PrayPlayerData is { } state ? Math.Min(c_day, state.TodayOnlineTime + TimeUtil.GetServerSeconds() - m_toldAt) : 0;

    /// <summary>
    /// The texts of levels 1 to 3 must have consecutive IDs: level 1 takes the first, level 3 the
    /// one two further on.
    /// </summary>
    public static string GetPrayLevelAwardDescriptive(int level) => level is >= 1 and <= 3 ? G.R(TextDefine.ID_LABEL_STICKS_GREAT_FORTUNE + level - 1) : "";

    public void UpdateLevelConfigNotifyData(CSNotifyPrayConfig push)
    {
        // Only the first Count entries of Data are used. Of several entries for a level, the first
        // one stays.
        var levels = push.PrayLevelConfig.Data[..push.PrayLevelConfig.Count];
        Levels = [.. levels.DistinctBy(static level => level.PrayLevel).OrderBy(static level => level.PrayLevel)];
        Gears = [.. push.PrayTimesConfig.Data[..(int)push.PrayTimesConfig.Count].OrderBy(static gear => gear.OnlineTimeSeconds)];
    }

    public void UpdateZaiXianQiQianPlayerData(CSNotifyPrayData push)
    {
        (PrayPlayerData, m_toldAt) = (push, TimeUtil.GetServerSeconds());
        foreach (var gear in push.PrayTimesList[..push.PrayTimesListCount]) m_gearStates[gear.Times] = gear;
        Announce();
    }

    public override void OnUpdate()
    {
        // Announce moves m_nextGear beyond the current time, so the event isn't raised again at
        // every update.
        if (m_nextGear is { } seconds && TodayOnlineTime >= seconds) Announce();
    }

    public CSPrayEntry[] PrizesOf(CSPrayLevelConfigEntry level)
    {
        if (PrayPlayerData is not { } state) return [];
        var prizes = state.PrayList.Take(state.PrayListCount).Where(prize => prize.PrayLevel == level.PrayLevel);
        return [.. prizes.Take(level.RewardCount)];
    }

    /// <summary>
    /// Needs an entry from the server; online time alone doesn't suffice for a gear that no push
    /// has listed.
    /// </summary>
    public bool IsReached(CSPrayTimesConfigEntry gear) =>
        m_gearStates.TryGetValue(gear.Times, out var state) && (state.IsCan == 1 || TodayOnlineTime >= gear.OnlineTimeSeconds);

    public bool IsTaken(CSPrayTimesConfigEntry gear) => m_gearStates.GetValueOrDefault(gear.Times)?.IsGet == 1;

    /// <summary>
    /// True when there are no prizes at all, so the red dot stays off until the levels and the
    /// player's state have arrived.
    /// </summary>
    public bool IsGetAllBootyAward() => Levels.SelectMany(PrizesOf).All(static prize => prize.IsGet == 1);

    public bool IsShowMainLevelRedPoint() => !IsGetAllBootyAward() && (PrayPlayerData?.PrayTimes > 0 || Gears.Any(gear => IsReached(gear) && !IsTaken(gear)));

    /// <summary>
    /// m_toldAt can stay, since TodayOnlineTime is 0 without PrayPlayerData.
    /// </summary>
    public override void OnRoleLogout()
    {
        Levels = [];
        Gears = [];
        PrayPlayerData = null;
        m_nextGear = null;
        m_gearStates.Clear();
    }

    private void Announce()
    {
        // Relies on Gears being in ascending order. Null after the last gear, which stops the
        // check in OnUpdate.
        m_nextGear = Gears.FirstOrDefault(gear => gear.OnlineTimeSeconds > TodayOnlineTime)?.OnlineTimeSeconds;
        GameEvent.Get<IZaiXianQiQianUI>().UpdateZaiXianQiFuPlayerData();
    }
}

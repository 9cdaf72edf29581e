using net;
using ResDef;

namespace Q9Game;

/// <summary>
/// The server's schedule of timed activities. Some go on after their end for a while, in which players only claim what they have
/// earned.
/// </summary>
public sealed class ActivityDataMgr : Singleton<ActivityDataMgr>
{
    private readonly List<CSActivityOpenEntry> m_listOpenActivityList = [];

    private static long Now => TimeUtil.GetServerSeconds();

    /// <summary>Takes the whole schedule anew.</summary>
    public void OnActivityOpenConfig(CSNotifyActivityOpenConfig push)
    {
        m_listOpenActivityList.Clear();
        var kept = ProtoUtil.Copy(push)!;
        m_listOpenActivityList.AddRange(kept.ActivityList.Take(kept.ActivityCount));
        GameEvent.Get<ICommUI>().OnActivityOpenChg();
    }

    public void OnRoleLogout() => m_listOpenActivityList.Clear();

    public bool IsActivtyOpen(ActivityType type) => Find(type) is { } entry && (entry.OpenTime == 0 || IsRunning(entry));

    /// <summary>Open, or over while rewards can still be claimed.</summary>
    public bool IsActivtyOpenAndDelay(ActivityType type) =>
        Find(type) is { } entry && (entry.OpenTime == 0 || (entry.OpenTime <= Now && Now <= (long)entry.EndTime + entry.DelayTime));

    /// <summary>The one that runs now, for its times. One that is always open has none.</summary>
    public CSActivityOpenEntry? GetActivityEntry(ActivityType type) =>
        m_listOpenActivityList.Find(entry => entry.ActivityType == (int)type && entry.OpenTime != 0 && IsRunning(entry));

    public bool IsActivityDelayDisappear(ActivityType type) => GetDelayActivityEntry(type) is not null;

    /// <summary>The one that has ended and leaves time to claim rewards.</summary>
    public CSActivityOpenEntry? GetDelayActivityEntry(ActivityType type) =>
        m_listOpenActivityList.Find(entry => entry.ActivityType == (int)type && Now > entry.EndTime && entry.DelayTime != 0);

    private static bool IsRunning(CSActivityOpenEntry entry) => entry.OpenTime <= Now && Now <= entry.EndTime;

    private CSActivityOpenEntry? Find(ActivityType type) => m_listOpenActivityList.Find(entry => entry.ActivityType == (int)type);
}

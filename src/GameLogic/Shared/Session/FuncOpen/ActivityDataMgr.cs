using net;
using ResDef;

namespace Q9Game;

/// <summary>
/// The server's schedule of timed activities. Some have a delay after their end, during which players can only claim the rewards that they
/// have earned.
/// </summary>
public sealed class ActivityDataMgr : Singleton<ActivityDataMgr>
{
    private readonly List<CSActivityOpenEntry> m_listOpenActivityList = [];

    private static long Now => TimeUtil.GetServerSeconds();

    /// <summary>Replaces the whole schedule.</summary>
    public void OnActivityOpenConfig(CSNotifyActivityOpenConfig push)
    {
        m_listOpenActivityList.Clear();
        var copy = ProtoUtil.Copy(push)!;
        m_listOpenActivityList.AddRange(copy.ActivityList);
        GameEvent.Get<ICommUI>().OnActivityOpenChg();
    }

    public void OnRoleLogout() => m_listOpenActivityList.Clear();

    public bool IsActivtyOpen(ActivityType type) => Find(type) is { } entry && (entry.OpenTime == 0 || IsRunning(entry));

    /// <summary>Whether the activity is open, or in the delay after its end.</summary>
    public bool IsActivtyOpenAndDelay(ActivityType type) =>
        Find(type) is { } entry && (entry.OpenTime == 0 || (entry.OpenTime <= Now && Now <= (long)entry.EndTime + entry.DelayTime));

    /// <summary>The entry that is running now, for its times; null for an activity that is always open.</summary>
    public CSActivityOpenEntry? GetActivityEntry(ActivityType type) =>
        m_listOpenActivityList.Find(entry => entry.ActivityType == (int)type && entry.OpenTime != 0 && IsRunning(entry));

    /// <summary>Whether the activity has ended, and has a delay before it disappears.</summary>
    public bool IsActivityDelayDisappear(ActivityType type) => GetDelayActivityEntry(type) is not null;

    /// <summary>The entry that has ended and has a delay, even if that is over, too.</summary>
    public CSActivityOpenEntry? GetDelayActivityEntry(ActivityType type) =>
        m_listOpenActivityList.Find(entry => entry.ActivityType == (int)type && Now > entry.EndTime && entry.DelayTime != 0);

    private static bool IsRunning(CSActivityOpenEntry entry) => entry.OpenTime <= Now && Now <= entry.EndTime;

    private CSActivityOpenEntry? Find(ActivityType type) => m_listOpenActivityList.Find(entry => entry.ActivityType == (int)type);
}

/*
 * Remembers per role and activity when it was last viewed, in the local save data. MarkViewed
 * writes the time, and the three queries compare it with nothing, the current day or the
 * activity's opening.
 */
using ResDef;

namespace Q9Game;

/// <summary>Saves when the player last viewed each activity, for red dots that disappear with the first visit.</summary>
public static class ActivitySeen
{
    private static NewActivityRedSaveData Save => ClientSaveData.Instance.GetSaveData<NewActivityRedSaveData>();

    public static bool WasEverViewed(ActivityType type) => Save.m_recordDic.ContainsKey(KeyOf(type));

    public static bool WasViewedToday(ActivityType type) =>
        Save.m_recordDic.TryGetValue(KeyOf(type), out var time) && !TimeUtil.IsNewSvrLocalDay(time);

    public static bool WasViewedSinceOpening(ActivityType type)
    {
        if (!Save.m_recordDic.TryGetValue(KeyOf(type), out var time))
            return false;

        // Records are in the server's local time, so the UTC opening time is converted before
        // comparing.
        return time >= TimeUtil.UTCToSvrLocalSec(ActivityDataMgr.Instance.GetActivityEntry(type)?.OpenTime ?? 0);
    }

    public static void MarkViewed(ActivityType type)
    {
        Save.m_recordDic[KeyOf(type)] = TimeUtil.GetSvrLocalSec();
        Save.Save();
    }

    /// <summary>
    /// Account and role are part of the key, so one character's visit doesn't clear another's red
    /// dot.
    /// </summary>
    private static string KeyOf(ActivityType type) => $"{DataCenterSys.Instance.CurrAccount.m_uin}{DataCenterSys.Instance.m_curPlayerData?.roleid}{(int)type}";
}

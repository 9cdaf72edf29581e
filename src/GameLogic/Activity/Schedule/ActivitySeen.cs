using ResDef;

namespace Q9Game;

/// <summary>Remembers which activities the player has looked at today: what is new there has its red dot until then.</summary>
public static class ActivitySeen
{
    private static NewActivityRedSaveData Save => ClientSaveData.Instance.GetSaveData<NewActivityRedSaveData>();

    public static bool IsEver(ActivityType type) => Save.m_recordDic.ContainsKey(KeyOf(type));

    public static bool IsToday(ActivityType type) =>
        Save.m_recordDic.TryGetValue(KeyOf(type), out var time) && !TimeUtil.IsNewSvrLocalDay(time);

    public static bool IsSinceOpening(ActivityType type)
    {
        if (!Save.m_recordDic.TryGetValue(KeyOf(type), out var time)) return false;
        return time >= TimeUtil.UTCToSvrLocalSec(ActivityDataMgr.Instance.GetActivityEntry(type)?.OpenTime ?? 0);
    }

    public static void Mark(ActivityType type)
    {
        Save.m_recordDic[KeyOf(type)] = TimeUtil.GetSvrLocalSec();
        Save.Save();
    }

    private static string KeyOf(ActivityType type) => $"{DataCenterSys.Instance.CurrAccount.m_uin}{DataCenterSys.Instance.m_curPlayerData?.roleid}{(int)type}";
}

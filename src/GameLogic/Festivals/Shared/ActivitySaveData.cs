using ResDef;

namespace Q9Game;

/// <summary>Local settings of the activity opened last: its type, and whether its animation is skipped.</summary>
public sealed class ActivitySaveData : BaseClientData
{
    private const string c_type = "activity_type", c_time = "last_click_time", c_skip = "skip_anim";

    public ActivityType m_activityType = ActivityType.ACTIVITY_TYPE_MAX;

    /// <summary>When it was last viewed, in seconds of the server's local time.</summary>
    public int m_lastClickTime;

    /// <summary>1 if its animation is skipped.</summary>
    public int m_skipAnim;

    protected override void Serialize(DJsonData json)
    {
        json.AddDictData(c_time + m_activityType, m_lastClickTime);
        json.AddDictData(c_type, (int)m_activityType);
        json.AddDictData(c_skip + m_activityType, m_skipAnim);
    }

    protected override void Deserialize(DJsonData json)
    {
        if (json.GetIntDataByKey(c_type) is >= 1 and <= (int)ActivityType.ACTIVITY_TYPE_MAX and var type)
            m_activityType = (ActivityType)type;

        m_lastClickTime = json.GetIntDataByKey(c_time + m_activityType);
        m_skipAnim = json.GetIntDataByKey(c_skip + m_activityType);
    }
}

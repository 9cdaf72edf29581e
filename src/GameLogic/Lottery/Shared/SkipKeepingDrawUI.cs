using ResDef;

namespace Q9Game;

/// <summary>A draw that remembers on this device whether its show is skipped. One activity at a time is remembered.</summary>
public abstract class SkipKeepingDrawUI : DrawUI
{
    private readonly ActivityType m_activity;

    protected SkipKeepingDrawUI(ActivityType activity) : base(activity) => m_activity = activity;

    protected override bool IsSkipping
    {
        get => Save.m_activityType == m_activity && Save.m_skipAnim > 0;
        set
        {
            (Save.m_activityType, Save.m_skipAnim) = (m_activity, value ? 1 : 0);
            Save.Save();
        }
    }

    private static ActivitySaveData Save => ClientSaveData.Instance.GetSaveData<ActivitySaveData>();
}

using ResDef;

namespace Q9Game;

/// <summary>A draw that remembers on this device whether its show is skipped. One activity at a time is remembered.</summary>
public abstract class SkipKeepingDrawUI : DrawUI
{
    private readonly ActivityType m_activity;

    protected SkipKeepingDrawUI(ActivityType activity) : base(activity) => m_activity = activity;

    private static ActivitySaveData Save => ClientSaveData.Instance.GetSaveData<ActivitySaveData>();

    protected override void BindMemberProperty()
    {
        IsSkipping = Save.m_activityType == m_activity && Save.m_skipAnim > 0;
        base.BindMemberProperty();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        (Save.m_activityType, Save.m_skipAnim) = (m_activity, IsSkipping ? 1 : 0);
        Save.Save();
    }
}

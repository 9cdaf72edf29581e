using ResDef;

namespace Q9Game;

/// <summary>Saves on this device whether the animation is skipped, but only for the draw that was closed last.</summary>
public abstract class DrawUIWithSavedSkip : DrawUI
{
    private readonly ActivityType m_activity;

    protected DrawUIWithSavedSkip(ActivityType activity) : base(activity) => m_activity = activity;

    private static ActivitySaveData Save => ClientSaveData.Instance.GetSaveData<ActivitySaveData>();

    protected override void BindMemberProperty()
    {
        IsSkipping = Save.m_activityType == m_activity && Save.m_skipAnim > 0;
        base.BindMemberProperty();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Save.m_activityType = m_activity;
        Save.m_skipAnim = IsSkipping ? 1 : 0;
        Save.Save();
    }
}

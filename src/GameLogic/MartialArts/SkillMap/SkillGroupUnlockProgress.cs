namespace Q9Game;

/// <summary>Step of the popup queue that presents newly unlocked sets of skills, one after the other.</summary>
public sealed class SkillGroupUnlockProgress : UnlockProgress
{
    private readonly Queue<uint> m_waitToShowQueue = new();

    public override void Init()
    {
        GameEvent.AddListener<uint>(ISkillMapUI_Event.OnSkillUnlockDataChange, groupId =>
        {
            m_waitToShowQueue.Enqueue(groupId);
            RequestReCheck();
        });
        GameEvent.AddListener(ISkillMapUI_Event.OnUnlockSkillUIClose, RepeatProgress);
    }

    public override void OnRoleLogout() => m_waitToShowQueue.Clear();

    public override void StartProgress()
    {
        if (m_waitToShowQueue.TryDequeue(out var groupId))
            GameEvent.Get<ISkillMapUI>().ShowUnlockSkillUI(groupId);
    }
}

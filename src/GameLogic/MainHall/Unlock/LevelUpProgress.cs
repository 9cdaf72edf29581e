namespace Q9Game;

/// <summary>Opens the level-up window for the levels gained since the player was last on the home screen.</summary>
public sealed class LevelUpProgress : UnlockProgress
{
    /// <summary>Whether the level at the login is known.</summary>
    private bool m_canShowUpUI;

    private uint m_previousLevel;

    private static uint? Level => DataCenterSys.Instance.m_curPlayerData?.Level;

    public override void Init()
    {
        GameEvent.AddListener(IActorLogicEvent_Event.OnMainPlayerLevelChange, () =>
        {
            if (m_canShowUpUI && m_previousLevel < Level)
                RequestReCheck();
        });
        GameEvent.AddListener(ILevelUpUI_Event.CloseLevelUpUI, EndProgress);
    }

    public override void OnRoleLogout() => m_canShowUpUI = false;

    public override void StartProgress()
    {
        if (Level is not { } level || (m_canShowUpUI && m_previousLevel >= level))
            return;

        var from = m_previousLevel;
        var isLevelUp = m_canShowUpUI;
        m_previousLevel = level;
        m_canShowUpUI = true;
        if (isLevelUp)
            GameEvent.Get<ILevelUpUI>().ShowLevelUpUI(from, level);
    }
}

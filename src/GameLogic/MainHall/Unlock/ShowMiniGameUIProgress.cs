namespace Q9Game;

/// <summary>Opens the channel's mini-game for a new player until he has passed its tutorial stages.</summary>
public sealed class ShowMiniGameUIProgress : UnlockProgress
{
    /// <summary>Whether the player's progress hasn't arrived from the server yet.</summary>
    private bool m_waitingShowUI;

    public override void Init() => GameEvent.AddListener(IChannelMiniGameUI_Event.RefreshMiniGameUIData, () =>
    {
        if (m_waitingShowUI)
            RequestReCheck();

        m_waitingShowUI = false;
    });

    public override void OnRoleLogout() => m_waitingShowUI = false;

    public override void StartProgress()
    {
        var status = ChannelMiniGameEntrySys.Instance.IsMiniGameStatus();
        m_waitingShowUI = status == MiniGameStatus.wait;
        if (status == MiniGameStatus.run)
            GameEvent.Get<IChannelMiniGameUI>().ShowChannelMiniGameMainUI();
    }
}

using BattleCore;

namespace Q9Game;

/// <summary>Tells the player why a team's battle stands still: the relay sends no frames while somebody else chooses a skill.</summary>
public sealed class TeammateWaitNotice : IUiController
{
    /// <summary>Seconds without a new frame until the notice shows.</summary>
    private const float c_delay = 1;

    private uint m_lastFrame;
    private float m_lastFrameTime;
    private bool m_isShown;

    private static bool IsFighting => BattleSys.Instance.m_levelMgr.Status == LevelStatus.StatusLoaded && !BattleCoreSys.Instance.IsCurrBattleFinish();

    private static bool IsChoosing => BattleSys.Instance.m_levelMgr.LearnSkillCtrl.IsShowing();

    public void RegUIMessage()
    {
        GameEvent.AddListener<BattleClient>(IRelayBattleUI_Event.UpdateRelayUI, Update);
        GameEvent.AddListener(IRelayBattleUI_Event.Reset, () => Show(false));
    }

    private void Update(BattleClient client)
    {
        var now = GameTime.unscaledTime;
        if (client.SvrRunFrameId() != m_lastFrame)
        {
            m_lastFrame = client.SvrRunFrameId();
            m_lastFrameTime = now;
        }

        Show(client.Status == BattleClientStatus.StatusBattle && now > m_lastFrameTime + c_delay && IsFighting && !IsChoosing);
    }

    private void Show(bool isShown)
    {
        if (isShown == m_isShown) return;
        m_isShown = isShown;
        GameEvent.Get<IBattleUI>().ShowWaitOtherUI(isShown);
    }
}

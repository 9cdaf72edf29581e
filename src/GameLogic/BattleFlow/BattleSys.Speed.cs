using Engine;

namespace Q9Game;

/// <summary>Pause and double speed.</summary>
public sealed partial class BattleSys
{
    /// <summary>Seconds for which the battle still stands once its last window has closed.</summary>
    private const float c_lookTime = 0.8f;

    private bool m_isPause, m_twiceSpeed;

    /// <summary>Whether the player has turned to another window, and the battle hasn't been paused since.</summary>
    private bool m_isPauseDue;

    private int m_pauseCount;

    /// <summary>Runs while the player looks at the field before the battle goes on.</summary>
    private GameTimer? m_lookTimer;

    /// <summary>Counts the windows that pause the battle: each sets true when it opens and false when it closes. Multiplayer battles never pause.</summary>
    public bool IsPause
    {
        get => m_isPause;
        set
        {
            m_pauseCount = Math.Max(0, m_pauseCount + (value ? 1 : -1));
            m_isPause = m_pauseCount > 0 && !IsMulti();
            ReCalcTimeScale();
        }
    }

    public bool TwiceSpeed
    {
        get => m_twiceSpeed;
        set
        {
            m_twiceSpeed = value;
            ReCalcTimeScale();
        }
    }

    /// <summary>
    /// Withdraws the pause of a window that has covered the field. The battle goes on a moment later, so that the player sees what threatens him; at once if
    /// it is over, the hero has yet to revive or the next choice is due.
    /// </summary>
    public void ResumeAfterLook()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_lookTimer);
        if (m_isPause && !m_levelMgr.IsDecided && GetMainPlayerEntity() is { IsDied: false } && !m_levelMgr.LearnSkillCtrl.IsNextDue)
            m_lookTimer = GameTimerMgr.Instance.CreateUnscaleOnceTimer("look at the field", c_lookTime, EndLook);

        IsPause = false;

        void EndLook()
        {
            m_lookTimer = null;
            ReCalcTimeScale();
        }
    }

    public bool CurLevelIsSupportMuliltSpeed() => m_curLevelCfg is { IsMultiSpeed: not 0 } && IsSingle();

    /// <summary>Opens the pause window, unless the battle is paused, multiplayer, still loading or decided: its result must reach the server.</summary>
    public void TryShowPauseUI()
    {
        if (!IsInBattle() || IsPause || IsMulti() || m_levelMgr is not { Status: LevelStatus.StatusLoaded, IsDecided: false })
            return;

        m_isPauseDue = false;
        GameEvent.Get<IBattleUI>().ShowPauseUI();
    }

    public override void OnApplicationPause(bool pause)
    {
        m_isPauseDue = pause;
        PauseIfDue();
    }

    /// <summary>
    /// Pauses the battle of a player who has turned away as soon as it runs, which may be later: after its loading, or after a window that closes by itself.
    /// Only once, because some systems let him click on "Fight on" without giving the window the focus.
    /// </summary>
    private void PauseIfDue()
    {
        if (m_isPauseDue)
            TryShowPauseUI();
    }

    private void ResetSpeed()
    {
        m_pauseCount = 0;
        m_isPause = false;
        GameTimerMgr.Instance.DestroyTimer(ref m_lookTimer);
        m_twiceSpeed = false;
        ReCalcTimeScale();
    }

    private void ReCalcTimeScale()
    {
        var isStill = m_isPause || m_lookTimer is not null;
        Clock.TimeScale = isStill && IsInBattle() ? 0 : m_twiceSpeed ? 2 : 1;

        // Damage numbers stand still, too, and would show between the cards of a skill choice.
        TransDamageTipRoot.OrNull()?.SceneObject.SetActive(!m_isPause);
        GameEvent.Get<IBattleLogic>().OnBattleTimeScaleChg();
    }
}

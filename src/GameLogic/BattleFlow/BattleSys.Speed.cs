using Engine;

namespace Q9Game;

/// <summary>Pause and double speed.</summary>
public sealed partial class BattleSys
{
    private bool m_isPause, m_twiceSpeed;

    /// <summary>Whether the player has turned to another window, and the battle hasn't been paused since.</summary>
    private bool m_isPauseDue;

    private int m_pauseCount;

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
        m_twiceSpeed = false;
        ReCalcTimeScale();
    }

    private void ReCalcTimeScale()
    {
        Clock.TimeScale = m_isPause && IsInBattle() ? 0 : m_twiceSpeed ? 2 : 1;

        // Damage numbers stand still, too, and would show between the cards of a skill choice.
        TransDamageTipRoot.OrNull()?.SceneObject.SetActive(!m_isPause);
        GameEvent.Get<IBattleLogic>().OnBattleTimeScaleChg();
    }
}

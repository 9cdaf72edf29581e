namespace Q9Game;

/// <summary>Pause and double speed.</summary>
public sealed partial class BattleSys
{
    private bool m_isPause, m_twiceSpeed;
    private int m_pauseCount;

    /// <summary>Windows that stop the play set it while they are open; the last to close lets it go on. Battles of several players never stop.</summary>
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

    /// <summary>A fight that is over is left to its result.</summary>
    public void TryShowPauseUI()
    {
        if (IsInBattle() && !IsPause && !IsMulti() && !IsHandedIn) GameEvent.Get<IBattleUI>().ShowPauseUI();
    }

    public override void OnApplicationPause(bool pause)
    {
        if (pause) TryShowPauseUI();
    }

    private void ResetSpeed()
    {
        (m_pauseCount, m_isPause) = (0, false);
        TwiceSpeed = false;
    }

    private void ReCalcTimeScale()
    {
        Engine.Clock.TimeScale = m_isPause && IsInBattle() ? 0 : m_twiceSpeed ? 2 : 1;
        GameEvent.Get<IBattleLogic>().OnBattleTimeScaleChg();
    }
}

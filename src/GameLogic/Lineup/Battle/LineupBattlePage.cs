namespace Q9Game;

/// <summary>Overlay of a battle in waves: the progress, the kills and the time left.</summary>
public abstract class LineupBattlePage : UIWindowWidget
{
    [Child] private LineupWaveStrip m_waves;
    private ZorText m_textKillNum, m_textTime;
    private GameTimer? m_gameTimer;

    protected abstract IEnumerable<LineupWave?> Waves { get; }

    /// <summary>Number of waves won in the current level.</summary>
    protected int WavesRun { get; private set; }

    /// <summary>Number of waves won in the whole battle, which can have two levels.</summary>
    protected virtual int WavesWon => WavesRun;

    public void RefreshKillMonsterNum(ulong count) => m_textKillNum.Text = $"{count}";

    protected override void RegisterEvent()
    {
        AddUIEvent(ILineupLogic_Event.RefreshBattleUnitWaveInfo, InitWaveInfo);
        AddUIEvent<int>(IBattleUI_Event.RefreshWaveCount, RefreshWaveInfo);
    }

    protected override void OnCreate()
    {
        InitWaveInfo();
        ShowTime(BattleSys.Instance.m_curLevelCfg?.TimeLimit ?? 0);
        GameTimerMgr.Instance.CreateLoopTimer(ref m_gameTimer, name, 1, () => ShowTime(BattleSys.Instance.LogicVisual.GetCurBattleLimitTime()));
    }

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);

    protected void InitWaveInfo() => RefreshWaveInfo(0);

    private void ShowTime(float seconds) => m_textTime.Text = TimeUtil.GetFormatTimeAuto(Math.Max(0, seconds), " : ");

    private void RefreshWaveInfo(int wavesRun)
    {
        WavesRun = wavesRun;
        m_waves.ShowWaves(Waves, WavesWon, isNumbered: false);
    }
}

using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Base of the pause windows. Its template contains the <c>PauseButtons</c>.</summary>
public abstract class BattlePauseUI : UIWindow
{
    private const float c_pulse = 1.05f, c_pulseTime = 0.4f;

    private Toggle m_toggleMusic;
    private Button m_btnHomePage, m_btnContinue, m_btnInjuryStatistics;
    [Child] private ZorText? m_mapId;
    private ZorText m_textTitle;
    private GameTimer? m_pauseTimer;
    /// <summary>Length of the pause in seconds.</summary>
    private uint m_pauseTime;
    /// <summary>Whether the window belongs to a battle. One of them also opens outside battles.</summary>
    private bool m_isPausing;

    private static SystemSaveData Settings => ClientSaveData.Instance.GetSaveData<SystemSaveData>();

    public override ModalType GetModalType() => ModalType.NormalType;

    public override bool IsSpecialAlphaUI() => true;

    protected abstract void ShowProgress();

    protected override void BindMemberProperty()
    {
        m_toggleMusic.SetSilently(Settings.settingParams[SystemSaveData.Music] > 0);
        m_toggleMusic.Changed.Add(OnToggleMusicChange);
        m_btnHomePage.Clicked.Add(static () => GameEvent.Get<IBattleUI>().ShowQuitBattleMakeSureUI(G.R(TextDefine.ID_LABEL_BATTLE_LEAVE_AND_LOSE)));
        m_btnInjuryStatistics.Clicked.Add(OnClickInjuryStatisticsBtn);
        m_btnContinue.Clicked.Add(Close);
    }

    protected override void OnCreate() => Pause();

    /// <summary>Shows the battle's progress, and pauses the battle until the window closes. A team's battle goes on.</summary>
    protected void Pause()
    {
        m_isPausing = true;
        HoldPause();
        RunOnClose(Resume);
        AudioSys.GameMgr.SetAllEffectPause(true);
        ShowProgress();

        // A team's battle goes on, so the window only shows the skills.
        m_textTitle.Text = G.R(BattleSys.Instance.IsMulti() ? TextDefine.ID_TITLE_PAUSE_TEAM : TextDefine.ID_TITLE_PAUSE);
        if (GameCoreConfig.DeveloperTools)
            m_mapId?.Text = $"地图id{BattleSys.Instance.m_levelMgr.m_mapCfg?.MapID}";

        Tweens.Scale(m_btnContinue.SceneObject.Transform, new(c_pulse), c_pulseTime).PingPong().Unscaled();
        if (!BattleSys.Instance.IsMulti())
            GameTimerMgr.Instance.CreateUnscaleLoopTimer(ref m_pauseTimer, name, 1, () => m_pauseTime++);
    }

    protected override void OnUpdate()
    {
        if (m_isPausing)
            DEngineUtil.UnscaleUpdate(gameObject, Clock.UnscaledDeltaTime);
    }

    private void Resume()
    {
        AudioSys.GameMgr.SetAllEffectPause(false);
        BattleCoreSys.Instance.PauseTime = m_pauseTime;
        GameTimerMgr.Instance.DestroyTimer(ref m_pauseTimer);
    }

    private static void OnToggleMusicChange(bool isOn)
    {
        DLogger.Note("pauseUI. music isOn:{0}", isOn);
        Settings.settingParams[SystemSaveData.Music] = isOn ? 1 : 0;
        Settings.Save();
        AudioSys.GameMgr.StopOrStartAllBgm(!isOn);
    }

    private static void OnClickInjuryStatisticsBtn()
    {
        if (BattleSys.Instance.GetMainPlayerEntity() is not { IsDied: true })
            GameEvent.Get<IBattleUI>().ShowInjuryStatisticsUI();
    }
}

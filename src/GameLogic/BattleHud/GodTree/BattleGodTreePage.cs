/*
 * Drives the god tree HUD from the level's wave table and from UI events. OnCreate loads the
 * waves, picks those with an icon as stages, lays out the icons and then calls both refresh
 * methods with 0 to fill the page before any event arrives. Later each change of the wave count
 * goes through RefreshWaveCount, which decides whether building is allowed, sets the arrows and
 * passes the stage to ShowStage for the slide and countdown. Building itself is left to
 * m_operateWidget, while GodTreeDataMgr holds the build state that ShowBuildState reads.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>HUD of the god tree's defence: its stages, the ore, and the button that starts building.</summary>
public sealed class BattleGodTreePage : UIWindowWidget
{
    /// <summary>Duration of the slide to the next stage, in seconds.</summary>
    private const float c_slideTime = 0.8f;

    /// <summary>Distance between the icons of two stages, and scale of all but the current one.</summary>
    private const float c_stageGap = 84, c_otherScale = 0.82f;

    private readonly List<CommonArrowItem> m_arrowItems = [];
    private readonly List<GodTreeWaveItem> m_waveItems = [];
    [Child("m_itemTaOperate")] private BattleShenJiOperateWidget m_operateWidget;
    private ZorText m_textGold, m_textLevel;
    private Button m_btnPause, m_btnBuild;
    private Image m_imgProgress;
    private SceneObject m_goHeroLvNode, m_goWaveInfo, m_itemWave, m_itemArrow;
    private RectTransform m_tfWaves, m_tfArrow;
    private List<LevelWaveConfig> m_waves = [];

    /// <summary>The first wave of each stage: the one that has an icon.</summary>
    private List<LevelWaveConfig> m_stages = [];
    /// <summary>
    /// Index into m_stages, not a StageID; -1 until a stage is shown, so that the first call of
    /// ShowStage with 0 isn't taken for a repetition.
    /// </summary>
    private int m_curStage = -1;
    private bool m_canBuild, m_hasBoss;
    private long m_ore;

    private static GodTreeDataMgr Data => GodTreeDataMgr.Instance;

    protected override void BindMemberProperty()
    {
        m_btnBuild.Clicked.Add(OnClickBuildBtn);
        m_btnPause.Clicked.Add(static () =>
        {
            // A missing hero entity doesn't match the pattern either, so only a dead hero keeps
            // the pause window closed.
            if (BattleSys.Instance.GetMainPlayerEntity() is not { IsDied: true })
                GameEvent.Get<IBattleUI>().ShowPauseUI();
        });
    }

    protected override void RegisterEvent()
    {
        AddUIEvent<long>(IBattleUI_Event.RefreshCollectKuangShiNum, RefreshCollectKuangShiNum);
        AddUIEvent<int>(IBattleUI_Event.RefreshWaveCount, RefreshWaveCount);
        AddUIEvent<bool>(IGodTreeUI_Event.HandelGodTreeBuildState, _ => ShowBuildState());
        AddUIEvent<bool, bool>(IBattleLogic_Event.ShowBossHpBar, (isShown, _) => ShowBoss(isShown));
        AddUIEvent(IBattleUI_Event.OnBossActorDie, () => ShowBoss(false));
    }

    protected override void OnCreate()
    {
        m_waves = LevelCfgMgr.Instance.GetLevelWaves(BattleSys.Instance.m_currLevelID) ?? [];
        m_stages = m_waves.FindAll(static wave => wave.WaveShowIcon.Length > 0);
        AdjustIconNum(m_waveItems, m_stages.Count, m_tfWaves, m_itemWave);
        // Icons lie at x = 0, 84, 168 and so on within the strip; ShowStage relies on this spacing
        // when it moves the strip.
        for (var i = 0; i < m_stages.Count; i++)
            m_waveItems[i].Init(m_stages[i], i * c_stageGap);

        RefreshCollectKuangShiNum(0);
        RefreshWaveCount(0);
    }

    protected override void OnUpdate()
    {
        foreach (var arrow in m_arrowItems)
            arrow.UpdatePos();
    }

    /// <param name="count">Number of finished waves.</param>
    private void RefreshWaveCount(int count)
    {
        // Wave IDs count from 1, so 0 finished waves selects wave 1. After the last wave nothing
        // is found and wave is null.
        var wave = m_waves.Find(row => row.WaveID == count + 1);
        var isRest = wave is { IsReposeWave: 1 };
        m_canBuild = isRest || GodTreeConfigMgr.Instance.GetIntParam(GodTreeFuncID.NO_REPOSE_WAVE_CAN_BUILD) == 1;
        UISpriteHelper.Instance.SetGray(m_btnBuild.SceneObject, !m_canBuild);
        // When a rest ends while the player is still building, the ring is closed and the build
        // state left.
        if (!m_canBuild && Data.InBuildState)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_GODTREE_REST_OVER);
            m_operateWidget.ResetUI();
        }

        // Done before the return below, so that a missing wave replaces the previous arrows with
        // those of ID 0.
        var arrows = GodTreeConfigMgr.Instance.GetArrowCfgs(wave?.ArrowID ?? 0);
        AdjustIconNum(m_arrowItems, arrows.Count, m_tfArrow, m_itemArrow);
        for (var i = 0; i < arrows.Count; i++)
            m_arrowItems[i].InitPos(arrows[i].ArrowPos.X, arrows[i].ArrowPos.Y);

        if (wave is null)
            return;

        m_textLevel.Text = isRest ? G.R(TextDefine.ID_LABEL_GODTREE_REST) : G.R(TextDefine.ID_LABEL_GODTREE_WAVE, wave.StageID);
        // With stages starting at waves 1, 4 and 7, wave 5 gives index 1. This needs the waves in
        // ascending order.
        ShowStage(m_stages.FindLastIndex(stage => stage.WaveID <= wave.WaveID));
    }

    private void ShowStage(int stage)
    {
        if (stage == m_curStage)
            return;

        m_curStage = stage;
        // Silent for the first stage, which is shown when the page opens.
        if (stage > 0)
            AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundGodTreeAttackWave);

        Tweens.CancelAll(m_tfWaves.SceneObject);
        // Moves the strip against the icon's own offset: stage 2 lies at 168, so the strip goes to
        // -168.
        Tweens.MoveAnchored(m_tfWaves, new(-stage * c_stageGap, 0), c_slideTime);
        for (var i = 0; i < m_waveItems.Count; i++)
            m_waveItems[i].SetSelectState(i == stage, i == stage ? 1 : c_otherScale, c_slideTime);

        // The last stage has no successor whose start could be counted down to.
        if (stage + 1 >= m_stages.Count)
            return;

        Tweens.CancelAll(m_imgProgress.SceneObject);
        m_imgProgress.FillAmount = 1;
        // Trigger times of 30 and 90 make the bar run empty in 60 seconds.
        var seconds = m_stages[stage + 1].TriggerTime - m_stages[stage].TriggerTime;
        Tweens.Value(m_imgProgress.SceneObject, 1, 0, seconds, left => m_imgProgress.FillAmount = left);
    }

    private void RefreshCollectKuangShiNum(long ore)
    {
        m_ore = ore;
        m_textGold.Text = $"{ore}";
        ShowUpgradeMarks();
    }

    private void ShowBoss(bool hasBoss)
    {
        m_hasBoss = hasBoss;
        ShowBuildState();
    }

    private void ShowBuildState()
    {
        m_btnBuild.SceneObject.SetActive(!Data.InBuildState);
        m_goWaveInfo.SetActive(!Data.InBuildState);
        m_goHeroLvNode.SetActive(!Data.InBuildState && !m_hasBoss);
        // Marks on the sites are for choosing one, so they are hidden once a ring is open.
        Data.ShowBuildMarks(Data.InBuildState && !m_operateWidget.IsRingOpen);
    }

    private void ShowUpgradeMarks()
    {
        foreach (var bed in Data.MyCreateItemList)
            (bed.ShowVisual as ShenJiInfoVisual)?.ShowLvUpMark(m_ore);
    }

    private void OnClickBuildBtn()
    {
        if (m_canBuild)
            m_operateWidget.BeginBuilding();
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_GODTREE_BUILD_IN_REST);
    }
}

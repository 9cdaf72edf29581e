/*
 * Counts down to the fight while the player may redraw skills. OnCreate fills in both sides and
 * starts the timer, and RefreshUI shows waves, skills and the redraws left. A redraw goes to
 * BattleCoreSys, whose event comes back to raise the count in mode.Battle and refresh the window.
 * The button and the end of the countdown both just close the window, because OnDestroy is what
 * starts the waves.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shown before the fight: both sides, the waves, and the random skills. Closing it in any way starts the fight.</summary>
public abstract class LineupStartUI(LineupMode mode) : UIWindow
{
    private readonly List<LineupSkillItem> m_skillItems = [];
    [Child] private LineupRivalLine m_own, m_rival;
    [Child] private LineupWaveStrip m_waves;
    private Transform m_tfSkills;
    private ZorText m_textReRolls, m_textStart;
    private Button m_btnStart;
    private GameTimer? m_leftTimeTimer;
    private int m_levelTimeLimit; // seconds left

    private int ReRollsLeft => Math.Max(0, mode.Tables[WuGuanFuncID.SkillRandomCnt] - mode.Battle.CurrReRandomSkillCnt);

    /// <summary>
    /// OnCreate doesn't call this, so whoever opens the window must, once the battle's waves and
    /// skills are set.
    /// </summary>
    public void RefreshUI()
    {
        m_waves.ShowWaves(mode.Battle.Waves, won: null);
        m_textReRolls.Text = G.R(TextDefine.ID_LABEL_LINEUP_REDRAWS_LEFT, ReRollsLeft, mode.Tables[WuGuanFuncID.SkillRandomCnt]);
        AdjustIconNum(m_skillItems, mode.Battle.Skills.Count, m_tfSkills);
        foreach (var (index, skill) in mode.Battle.Skills.Index())
            m_skillItems[index].RefreshUI(skill, ReRollsLeft > 0 ? () => BattleCoreSys.Instance.ReRandomSkill((uint)index) : null);
    }

    protected override void BindMemberProperty() => m_btnStart.Clicked.Add(Close);

    protected override void RegisterEvent() => AddUIEvent<uint>(IBattleLogic_Event.OnSendReRandomSkillCmd, _ =>
    {
        // Counted on the event, not on the click, and before RefreshUI, which derives the redraws
        // left from it. With 3 allowed, the third event brings that to 0 and hides the buttons.
        mode.Battle.CurrReRandomSkillCnt++;
        RefreshUI();
    });

    protected override void OnCreate()
    {
        if (LineupRival.CreateSelf(rank: 0) is { } own)
            m_own.ShowRival(mode, own);

        m_rival.Show(mode.Battle.Rival is not null);
        if (mode.Battle.Rival is { } rival)
            m_rival.ShowRival(mode, rival);

        ShowTimeLeft(mode.Tables[WuGuanFuncID.BeginBattleRandomSkillTime]);
        GameTimerMgr.Instance.CreateUnscaleLoopTimer(ref m_leftTimeTimer, nameof(m_leftTimeTimer), 1, () =>
        {
            // From 3, the ticks show 2 and 1, and the third closes the window, so the countdown
            // doesn't end on a visible 0.
            if (m_levelTimeLimit > 1)
                ShowTimeLeft(m_levelTimeLimit - 1);
            else
                Close();
        });
    }

    protected override void OnDestroy()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_leftTimeTimer);
        // The window also closes when the battle is left or replaced; the waves must not start
        // then.
        if (BattleSys.Instance.IsInBattle() && LineupMode.CurrentBattleMode == mode)
            BattleCoreSys.Instance.ReSetWaveStartPlay(resetWave: 0);
    }

    private void ShowTimeLeft(int left)
    {
        m_levelTimeLimit = left;
        m_textStart.Text = G.R(TextDefine.ID_LABEL_WORLD_BOSS_SKILL_TIME, left);
    }
}

/*
 * Lists the learned skills on a row of cards and counts down in real time until it hides itself.
 * Init fills the cards, mutes the battle's effects and starts the timer; the button, the confirm
 * key and the end of the countdown all lead to Show(false). ReleaseResrouces undoes what Init
 * began, with m_isShowing keeping the two in balance.
 */
using Engine;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>Shows the skills that the hero has learned from a box. Closes after a few seconds, so that the next choice can follow.</summary>
public sealed class RandomChestSkillUI : PausingUI
{
    private readonly List<ItemtemRandomChestSkill> m_itemRandomChestSkillList = [];
    private RectTransform m_tfRoot;
    private SceneObject m_itemRandomChestSkill;
    private ZorText m_textTime;
    private Button m_btnClose;
    private GameTimer? m_gameTimer;
    private int m_timeCnt; // seconds until it closes
    private bool m_isShowing;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void Init(List<SkillItemCfg> data)
    {
        m_timeCnt = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.BattleChestSkillCloseTime);
        ShowTime();
        // Init can run again while the window is open; the flag keeps the effects from being
        // paused twice against a single resume.
        if (!m_isShowing)
            AudioSys.GameMgr.SetAllEffectPause(true);

        m_isShowing = true;
        // A running timer is kept on a second Init: only the count starts afresh, so its first
        // second may be shorter.
        if (m_gameTimer is null)
            GameTimerMgr.Instance.CreateUnscaleLoopTimer(ref m_gameTimer, "RandomChestSkillAutoClose", 1, RefreshTime);

        AdjustIconNum(m_itemRandomChestSkillList, data.Count, m_tfRoot, m_itemRandomChestSkill);
        for (var i = 0; i < data.Count; i++)
            m_itemRandomChestSkillList[i].Init(data[i].m_skillID, data[i].m_skillLv);
    }

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_itemRandomChestSkill.SetActive(false);
        m_btnClose.Clicked.Add(() => Show(false));
    }

    protected override void OnUpdate()
    {
        if (BattleKeys.WasPressed(this, BattleKeys.Confirm))
            Show(false);
    }

    protected override void OnLoadingDestroy() => GameEvent.Get<IBattleUI>().OnMiJiResultUIClose();

    protected override void ReleaseResrouces()
    {
        // Without a preceding Init there is nothing to undo, and no close is reported from here.
        if (!m_isShowing)
            return;

        m_isShowing = false;
        GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
        AudioSys.GameMgr.SetAllEffectPause(false);
        GameEvent.Get<IBattleUI>().OnMiJiResultUIClose();
    }

    private void ShowTime() => m_textTime.Text = $"{m_timeCnt}{G.R(TextDefine.ID_LABEL_CHEST_SECONDS_LEFT)}";

    /// <summary>
    /// Starting from 3, the text shows 3, 2, 1, and the third tick closes the window. A start of 0
    /// or less closes on the first tick.
    /// </summary>
    private void RefreshTime()
    {
        m_timeCnt--;
        if (m_timeCnt > 0)
            ShowTime();
        else
            Show(false);
    }
}

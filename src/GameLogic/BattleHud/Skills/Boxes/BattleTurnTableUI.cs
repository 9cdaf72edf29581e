using BattleCore;
using Engine;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>
/// Turntable that reveals the one, three or five skills of a box, which the simulation has drawn before. Lights run around the ring and stop on them; more
/// skills take more rounds.
/// </summary>
public sealed class BattleTurnTableUI : PausingUI
{
    /// <summary>Slots of the ring, numbers of skills for which further rounds run, and slots from one of three skills to the next.</summary>
    private const int c_slots = 16, c_three = 3, c_five = 5, c_threeInterval = 5;

    /// <summary>Number of laps of the trail of lights.</summary>
    private const int c_trailLaps = 5;

    /// <summary>Number of laps of the three separate lights.</summary>
    private const int c_threeLightsLaps = 4;

    /// <summary>Slot where the lights begin to spread both ways, for five skills.</summary>
    private const int c_sweepStart = 10;

    /// <summary>Slot where these lights meet.</summary>
    private const int c_sweepEnd = 2;

    /// <summary>Steps and pauses of the animations, in seconds of real time.</summary>
    private const float c_trailTick = 0.03f, c_trailMove = 0.01f, c_threeTick = 0.05f, c_sweepTick = 0.1f, c_showTime = 2, c_shortShowTime = 1;

    /// <summary>Effects that announce the rounds for three and for five skills.</summary>
    private const uint c_threeFireworks = 67, c_fiveFireworks = 68;

    private readonly List<BattleTurnTableItem> m_turnTableItemsList = [];
    private readonly List<uint> m_sounds = [];
    private readonly List<UIEffectGo> m_fireworks = [];
    private ZorText m_textTalkContext, m_textJumpTips;
    private RectTransform m_tfItemNode, m_tfYanHua3EffectNode, m_tfYanHua5EffectNode;
    private SceneObject m_itemReward, m_goSelectEffect;
    private Button m_btnRule;
    [Child("m_imgClickRect")] private ButtonExtension m_btnJumpClick;
    private LevelBoxEventParam? m_data;
    private List<SkillItemCfg> m_result = [];
    private GameTimer? m_gameTimer, m_closeUIPanelTimer;

    /// <summary>Number of skills in the box, slot of the first one, next slot of the trail, and its laps so far.</summary>
    private int m_canLearnNum, m_targetIndex, m_starIndex, m_recordTurnTimes;

    private bool m_hasJump;

    private static AudioMgr Audio => AudioSys.GameMgr;

    public override bool IsSpecialAlphaUI() => true;

    public void Init(LevelBoxEventParam data)
    {
        StopTimers();
        var skills = data.WillLearnSkillList;
        m_data = data;
        m_canLearnNum = skills.Count;
        m_hasJump = false;
        m_textTalkContext.Text = G.R(TextDefine.ID_TIPS_Battle_SkillBox, m_canLearnNum);
        m_result = BattleUIHelper.GetResultRandomSkillDatas(data.RoleId, skills);
        var canJump = DataCenterSys.Instance.m_curPlayerData?.Level >= ParamConfigMgr.Instance.GetIntParam(FuncIdDef.CanJumpBattleTableLevel);
        m_textJumpTips.SetActive(canJump);
        m_btnJumpClick.Show(canJump);
        ClearLights();
        foreach (var card in BattleUIHelper.GetOthersSlotData(out m_targetIndex, data.RoleId, skills, c_slots, c_threeInterval))
        {
            var config = SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById((uint)card.m_skillID, card.m_skillLv);
            if (config is not null)
                m_turnTableItemsList[card.m_index].Init(config);
        }

        StartTurnTableTimer(1);
    }

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_itemReward.SetActive(false);
        m_textJumpTips.Text = G.R(TextDefine.ID_Battle_TurnTableTips);
        m_btnRule.Clicked.Add(static () => GameEvent.Get<IBattleUI>().ShowBattleTurnTableRuleUI());
        foreach (var anchor in m_tfItemNode.Children.ToArray())
            m_turnTableItemsList.Add(CreateWidgetByPrefab<BattleTurnTableItem>(m_itemReward, anchor));

        m_btnJumpClick.AddOnDoubleClick(SkipAnimation);
    }

    protected override void OnUpdate()
    {
        if (m_btnJumpClick.Visible && BattleKeys.WasPressed(this, BattleKeys.Confirm))
            SkipAnimation();

        // The fireworks go on while the battle is paused.
        foreach (var effect in m_fireworks)
            effect.UnscaleUpdate(Clock.UnscaledDeltaTime);
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        if (m_data is not { } box)
            return;

        m_data = null;
        BattleCoreSys.Instance.SelectBoxSkill(box.GID);
        GameEvent.Get<IBattleUI>().ShowChooseMiJiResultUI(m_result);
    }

    protected override void ReleaseResrouces()
    {
        StopTimers();
        StopFireworks();
    }

    /// <summary>Wraps a slot number around the ring, in both directions.</summary>
    private static int WrapSlot(int slot) => ((slot % c_slots) + c_slots) % c_slots;

    /// <summary>Slots of the won skills. Three are spread around the ring, other numbers lie side by side.</summary>
    private IEnumerable<int> GetWonSlots()
    {
        for (int i = 0, slot = m_targetIndex; i < m_canLearnNum; i++)
        {
            yield return slot;
            slot = m_canLearnNum == c_three ? Leap(slot) : WrapSlot(slot - 1);
        }

        static int Leap(int slot)
        {
            var next = slot + c_threeInterval;
            return next > c_slots - 1 ? next - (c_slots - 1) : next;
        }
    }

    /// <param name="pieces">Number of lights in the trail.</param>
    private void StartTurnTableTimer(int pieces)
    {
        m_recordTurnTimes = 0;
        var trail = m_goSelectEffect.Transform.Children.ToArray();
        for (var i = 0; i < trail.Length; i++)
            trail[i].SceneObject.SetActive(i < pieces);

        m_goSelectEffect.SetActive(true);
        StartLoopTimer("BattleTurnTableUI", c_trailTick, () => MoveTrail(trail, pieces));
    }

    private void MoveTrail(Transform[] trail, int pieces)
    {
        for (var i = trail.Length - 1; i > 0; i--)
            Tweens.MoveWorld(trail[i], trail[i - 1].Position, c_trailMove).Unscaled();

        Audio.PlayUISoundEffect(SysEffectSoundID.SysSoundBattleZhuanPanZg);
        var next = m_turnTableItemsList[m_starIndex].transform.Parent!.LocalPosition;
        Tweens.MoveLocal(trail[0], next with { Z = 0 }, c_trailMove).Unscaled();
        if (++m_starIndex == c_slots)
        {
            m_starIndex = 0;
            m_recordTurnTimes++;
        }

        if (m_recordTurnTimes < c_trailLaps || m_starIndex != m_targetIndex)
            return;

        StopTimers();
        // The trail of five lights is the last round.
        if (m_canLearnNum > 1 && pieces != c_five)
            StartTurnTableAnim3();
        else
            ShowWon(c_showTime);
    }

    /// <summary>Three lights run around the ring at equal distances.</summary>
    private void StartTurnTableAnim3()
    {
        ShowFireworks(c_threeFireworks, m_tfYanHua3EffectNode, SysEffectSoundID.SysSoundBattleZhuanPanSyh);
        var step = 0;
        StartLoopTimer("StartBattleTurnTableAnim3", c_threeTick, () =>
        {
            Audio.PlayUISoundEffect(SysEffectSoundID.SysSoundBattleZhuanPanSzg);
            for (var i = 0; i < c_slots; i++)
                m_turnTableItemsList[i].ShowOnSelect(WrapSlot(i - step) is 0 or c_threeInterval or 2 * c_threeInterval);

            if (++step <= c_threeLightsLaps * c_slots)
                return;

            StopTimers();
            if (m_canLearnNum <= c_three)
                ShowWon(c_shortShowTime);
            else
                StartTurnTableAnim5();
        });
    }

    /// <summary>Lights spread both ways until the ring is closed, then go out the same way; after that, a trail of five lights runs.</summary>
    private void StartTurnTableAnim5()
    {
        const int half = c_slots / 2;
        ClearLights();
        ShowFireworks(c_fiveFireworks, m_tfYanHua5EffectNode, SysEffectSoundID.SysSoundBattleZhuanPanWyh);
        Audio.PlayUISoundEffect(SysEffectSoundID.SysSoundBattleZhuanPanHd);
        var step = 0;
        StartLoopTimer("StartBattleTurnTableAnim5", c_sweepTick, () =>
        {
            var isEnding = step > half;
            var (from, way) = isEnding ? (c_sweepEnd, step - half - 1) : (c_sweepStart, step);
            m_turnTableItemsList[WrapSlot(from + way)].ShowOnSelect(!isEnding);
            m_turnTableItemsList[WrapSlot(from - way)].ShowOnSelect(!isEnding);
            if (++step < 2 * (half + 1))
                return;

            StopTimers();
            ClearLights();
            StartTurnTableTimer(c_five);
        });
    }

    private void ShowWon(float seconds)
    {
        ClearLights();
        foreach (var slot in GetWonSlots())
            m_turnTableItemsList[slot].ShowOnSelectEffect(true);

        Audio.PlayUISoundEffect(SysEffectSoundID.SysSoundBattleZhuanPanXd);
        m_closeUIPanelTimer = GameTimerMgr.Instance.CreateUnscaleOnceTimer("Close BattleTurnTableUI", seconds, () => Show(false));
    }

    /// <summary>Skips the animation, once per box.</summary>
    private void SkipAnimation()
    {
        if (m_hasJump)
            return;

        m_hasJump = true;
        StopTimers();
        StopFireworks();
        ShowWon(c_shortShowTime);
    }

    private void ClearLights()
    {
        foreach (var item in m_turnTableItemsList)
            item.ShowOnSelect(false);
    }

    private void ShowFireworks(uint effectId, RectTransform node, SysEffectSoundID sound)
    {
        if (CreateUIEffect(effectId, node, node.SceneObject.GetOrAdd<UIEffectSortingLayer>()) is not { } effect)
            return;

        m_fireworks.Add(effect);
        m_sounds.Add(Audio.PlayUISoundEffect(sound));
    }

    private void StopFireworks()
    {
        foreach (var sound in m_sounds)
            Audio.StopAudioClip(sound);

        foreach (var effect in m_fireworks)
            effect.Destroy();

        m_sounds.Clear();
        m_fireworks.Clear();
    }

    private void StartLoopTimer(string timer, float seconds, Action tick) =>
        GameTimerMgr.Instance.CreateUnscaleLoopTimer(ref m_gameTimer, timer, seconds, tick);

    private void StopTimers()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
        GameTimerMgr.Instance.DestroyTimer(ref m_closeUIPanelTimer);
        m_goSelectEffect.SetActive(false);
    }
}

/*
 * The button has two states, told apart by m_recoverTime. At zero or below, RefreshUI shows the
 * transformation that can be used next. BianShenStart sets the full time and starts a timer that
 * counts down through ShowTime; at the end, or when OnUpdate sees that the hero has changed back,
 * ShowTime stops the timer and calls RefreshUI again. Click and key share one handler, which sends
 * the request or tells why not.
 */
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Button that transforms the hero, with the time that his transformation still lasts.</summary>
public sealed class BattleBianShenPage : UIWindowWidget
{
    private Button m_btnBianShen;
    private Image m_imgIcon, m_imgTime, m_imgNeedNum;
    private SceneObject m_goTimeNode, m_imgNeedNumBg, m_goEmpty;
    private ZorText m_textTime, m_textNeedNum, m_textKey;
    private GameTimer? m_gameTimer;
    /// <summary>
    /// The entry that the button shows. It isn't renewed during a transformation.
    /// </summary>
    private BianShenEntry? m_entry;

    /// <summary>Seconds that the transformation still lasts, and its whole duration.</summary>
    private float m_recoverTime, m_maxTime;

    private static ActorEntity? Hero => BattleSys.Instance.GetMainPlayerEntity();

    /// <summary>The first transformation that has uses left, or else the last one.</summary>
    public static BianShenEntry? ChooseEntry(IEnumerable<BianShenEntry?> entries)
    {
        // Empty slots and those of type 0 drop out. With 0, 2 and 1 uses left the second is
        // chosen; with 0 and 0 the last, which is shown in grey; with no entries the result is
        // null.
        var deployed = entries.Where(static entry => entry is { m_bianShenType: not 0 }).ToList();
        return deployed.Find(static entry => entry!.m_leftBianShenCount > 0) ?? deployed.LastOrDefault();
    }

    public void RefreshUI()
    {
        // A changed use count must not replace the view during the countdown; ShowTime catches up
        // at the end.
        if (m_recoverTime > 0 || Hero is not { ActorData: var data })
            return;

        m_entry = ChooseEntry(data.BianShenEntrys);
        var cfg = BianShenConfigMgr.Instance.GetBianShenBaseConfig((uint)(m_entry?.m_bianShenType ?? 0));
        m_goEmpty.SetActive(cfg is null);
        m_imgIcon.SceneObject.SetActive(cfg is not null);
        // Hidden before the early return, so that an empty button shows no counter.
        m_imgNeedNumBg.SetActive(false);
        if (cfg is null)
            return;

        UICommonCfg.SetSprite(m_imgIcon, cfg.BattleSkillIcon);
        // The entry can't be null here as long as type 0 has no config.
        UISpriteHelper.Instance.SetGray(m_imgIcon, m_entry!.m_leftBianShenCount < 1);

        // Moves earn further uses. All transformations need the same number of them.
        var moves = data.TotalUseZhaoShiNum;
        var needed = data.BianShenEntrys[0]?.m_maxTotalUseZhaoShiNum ?? 0;
        m_imgNeedNumBg.SetActive(cfg.IsShowCalZhaoShi != 0 && moves != 0 && needed != 0);
        // 45 moves of 60 fill 0.75; more than needed stays at 1.
        m_imgNeedNum.FillAmount = needed == 0 ? 0 : Math.Clamp((float)moves / needed, 0, 1);
        m_textNeedNum.Text = G.R(TextDefine.ID_LABEL_BIANSHEN_NEED_ZHAOSHI_NUM, moves, needed);
    }

    protected override void BindMemberProperty()
    {
        m_textKey.Text = Input.NameOf(BattleKeys.Form);
        m_btnBianShen.Clicked.Add(OnClickBianShenItem);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent<uint, uint>(IBianShenUI_Event.BianShenStart, BianShenStart);
        AddUIEvent(IBianShenUI_Event.BianShenLeftCountChange, RefreshUI);
    }

    protected override void OnUpdate()
    {
        // The event for the end may be about any player.
        if (m_recoverTime > 0 && Hero?.IsBianShenState() != true)
            ShowTime(0);

        if (BattleKeys.WasPressed(this, BattleKeys.Form))
            OnClickBianShenItem();
    }

    /// <summary>
    /// The timer's callback uses this widget's controls, so it must not outlive them.
    /// </summary>
    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);

    private void OnClickBianShenItem()
    {
        // Read from the hero's data, as m_entry may be out of date while he is transformed. With
        // no uses left, the message about the battle's end is skipped.
        var hasUses = Hero is { ActorData: var data } && ChooseEntry(data.BianShenEntrys) is { m_leftBianShenCount: > 0 };
        if (hasUses && BattleCoreSys.Instance.IsCurrBattleFinish())
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_BIANSHEN_END_BATTLE);
        else if (m_recoverTime > 0)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_BIANSHEN_STILL_TRANSFORMED);
        else if (m_entry is { m_leftBianShenCount: > 0 })
            BattleCoreSys.Instance.UseBianShen((uint)m_entry.m_bianShenType);
    }

    private void BianShenStart(uint type, uint actorId)
    {
        if (!ActorHelper.IsCtrlActor(actorId) || Hero is not { ActorData: var data })
            return;

        var configs = BianShenConfigMgr.Instance;
        // Without an entry for this type, star level 1 is assumed.
        var star = configs.GetBianShenUpStarLvConfig(type, data.GetBianShenEntry(type)?.m_bianShenStarLv ?? 1);
        // Base 10, star 2 and attribute 0.5 make 12.5 seconds.
        m_maxTime = (configs.GetBianShenBaseConfig(type)?.BianShenTime ?? 0) + (star?.BianShenAddTime ?? 0) + data.AttrData.HuaShenSkillAddTime.AsFloat();
        // Rounding keeps float errors from piling up over the ticks. From 12.5, the twelfth tick
        // leaves 0.5 and the thirteenth gives -0.5, which ends the countdown.
        GameTimerMgr.Instance.CreateLoopTimer(ref m_gameTimer, nameof(BattleBianShenPage), 1, () => ShowTime(MathF.Round(m_recoverTime, 3) - 1));
        ShowTime(m_maxTime);
    }

    private void ShowTime(float seconds)
    {
        // Must be set before RefreshUI below, which does nothing while time is left.
        m_recoverTime = seconds;
        m_goTimeNode.SetActive(seconds > 0);
        if (seconds > 0)
        {
            m_textTime.Text = G.R(TextDefine.ID_LABEL_BIANSHEN_TIME, seconds);
            m_imgTime.FillAmount = seconds / m_maxTime;
            return;
        }

        // OnUpdate can get here before the time is up, when the timer would otherwise go on
        // ticking.
        GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
        RefreshUI();
    }
}

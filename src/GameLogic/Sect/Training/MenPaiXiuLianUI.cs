/*
 * Takes training through three states: not started, running, and complete but not yet collected.
 * The buttons send requests or open the master's window, and the state is read from Data at each
 * refresh. Refresh redraws everything on creation and on data events. RefreshState redraws only
 * what changes with time; a loop timer calls it too, so that the end of a training shows without
 * an event.
 */
using Engine;

namespace Q9Game;

/// <summary>Kinds of training: without a teacher, or under the sect's master.</summary>
public enum XiuLianKind : byte
{
    /// <summary>
    /// Compared as a byte with the type in the training data, so the numbers have to agree with it.
    /// </summary>
    Alone = 1,
    Taught = 2,
}

/// <summary>Training, alone or under the master. It takes its time, and then gives cultivation.</summary>
public sealed class MenPaiXiuLianUI : MenPaiWindow
{
    [Child] private CostRow m_cost;
    [Child] private MenPaiTimeBar m_progress;
    private SkeletonRenderer m_goLiangongfang;
    private ZorText m_textTimeLeft, m_textXiuLianRatioVal, m_textXiuLianVal;
    private Button m_btnSelf, m_btnShiFu, m_btnGet;
    private SceneObject m_goStart, m_itemSelfRed;
    private GameTimer? m_gameTimer;

    private static Cost Fee => Data.GetCurOfficeCfg() is { } office ? Cost.Money(office.SelfXiuLianMoneyType, office.SelfXiuLianMoneyCnt) : default;

    /// <summary>
    /// The order matters: the training data is read only once a training is known to exist.
    /// </summary>
    private static bool IsTaught => Data.IsInXiuLian() && Data.GetXiuLianData()!.XiuLianType == (byte)XiuLianKind.Taught;

    private static float BonusRatio => DataCenterSys.Instance.m_curPlayerData?.AttrData.XiuLianXiuWeiRatio ?? 0;

    /// <summary>Formats the cultivation that the running training gives, or that one without a teacher would give now.</summary>
    private static string FormatGain()
    {
        // A running training counts with the level at its start, so a level gained meanwhile
        // doesn't change the amount. Otherwise the current level counts, or 1 without player data.
        var heroLevel = Data.IsInXiuLian() ? Data.GetXiuLianData()!.StartXiuLianRoleLv : DataCenterSys.Instance.m_curPlayerData?.Level ?? 1;
        var level = PlayerExpConfigMgr.Instance.GetPlayerExpConfig(heroLevel);
        var gain = (IsTaught ? level?.TeachXiuLianAddXiuWei : level?.SelfXiuLianAddXiuWei) ?? 0;
        // The ratio is a fraction: 1000 with a ratio of 0.25 gives 1250, and Refresh shows the
        // ratio as 25.00%. The cast drops decimals.
        return G.R(TextDefine.ID_COLOR_MENPAI_XIULIAN, TextConfigMgr.Instance.GetThousandFormatStr((ulong)(gain * (1 + BonusRatio))));
    }

    protected override void RegisterEvent() => WatchUIEvents(
        Refresh,
        IActorLogicEvent_Event.OnMainPlayerLevelChange,
        IMenPaiLogic_Event.OnMenPaiBaseDataChange,
        IMenPaiLogic_Event.OnMenPaiXiuLianDataChange);

    protected override void OnCreate()
    {
        m_btnGet.Clicked.Add(Net.MenPaiFinishXiuLianReq);
        m_btnSelf.AddSingleClick(static () =>
        {
            // Turns come first, so a player without any gets that tip and the fee isn't checked.
            if (CheckTurnsLeft() && Fee.Check())
                Net.MenPaiStartXiuLianReq(XiuLianKind.Alone);
        });
        m_btnShiFu.Clicked.Add(static () =>
        {
            if (CheckTurnsLeft())
                GameEvent.Get<IMenPaiUI>().ShowXiulianTeachUI();
        });
        Refresh();
        GameTimerMgr.Instance.CreateLoopTimer(ref m_gameTimer, nameof(MenPaiXiuLianUI), 1, RefreshState);
    }

    /// <summary>
    /// A loop timer doesn't end by itself and would go on calling RefreshState for a destroyed
    /// window.
    /// </summary>
    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);

    /// <summary>Returns whether the player can train again today, and otherwise tells him.</summary>
    private static bool CheckTurnsLeft()
    {
        if (!Data.CheckXiuLianCnt())
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_XIULIAN_NO_CNT);

        return Data.CheckXiuLianCnt();
    }

    private void Refresh()
    {
        m_textXiuLianVal.Text = FormatGain();
        m_textXiuLianRatioVal.Text = G.R(TextDefine.ID_LABEL_MENPAI_XIULIAN_RATIO, $"{BonusRatio * 100:0.00}%");
        m_textTimeLeft.Text = G.R(TextDefine.ID_LABEL_MENPAI_DONATE_TIMESLEFT) + Data.GetXiuLianLeftCnt();
        m_cost.ShowCosts(Fee);
        m_itemSelfRed.SetActive(MenPaiSys.Instance.CheckXiuLianSelfBtnRedPoint());
        m_goLiangongfang.Skin = IsTaught ? "gaojimuzhuang" : "jichumuzhuang";
        RefreshState();
    }

    private void RefreshState()
    {
        // True only until the time is up. Then the bar gives way to the collect button, while the
        // start buttons stay hidden as long as IsInXiuLian holds.
        var isTraining = Data.IsInXiuLian() && !Data.IsXiuLianComplete();
        m_goStart.SetActive(!Data.IsInXiuLian());
        m_btnGet.SceneObject.SetActive(Data.IsXiuLianComplete());
        m_progress.Show(isTraining);
        if (isTraining)
            m_progress.ShowTime(Data.GetXiuLianData()!.StartXiuLianTime, Cfg.MenPaiParamCfg.XiuLianTime);

        var clip = isTraining ? "attack" : "idle";
        // Set only on a change, because the timer comes here again and again during the same
        // animation.
        if (clip != m_goLiangongfang.Clip)
            m_goLiangongfang.Clip = clip;
    }
}

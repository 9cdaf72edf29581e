/*
 * Shows how a battle ended and decides where the player goes next. InitUI fills the window from
 * the server's result and from the floor that ElementTowerDataMgr holds as the current battle.
 * Every way out runs through LeaveBattle, which records the destination before the battle is left.
 * The counts for today are refreshed separately, because they can change while the window is open.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Result of the battle on a floor. The player can leave, try again or go on to the next floor.</summary>
public sealed class ElementTowerResultUI : UIWindow
{
    private const string c_won = "zd_board_jiesuan_tittle_tzcg", c_lost = "zd_board_jiesuan_tittle_tzsb";

    [Child] private RewardRow m_rewards;
    private Image m_imgTitle;
    private SceneObject m_goWinView, m_goHistoryBest, m_goLastFloor;
    private ZorText m_textResult, m_textLevelName, m_textTime, m_textTodayCanAddFloorNum, m_textNoRewardTimes;
    private Button m_btnExit, m_btnGoNext, m_btnLoseReBattle, m_btnShtj, m_btnRewards;
    /// <summary>
    /// Kept from InitUI, because RefreshLeft also runs on later data changes, when the battle's
    /// result is no longer at hand.
    /// </summary>
    private bool m_hasRewards;

    private static ElementTowerDataMgr Towers => ElementTowerDataMgr.Instance;

    public override bool IsFixedUI() => true;

    /// <summary>
    /// Dismissing has to leave the battle too, so it takes the same path as the exit button.
    /// </summary>
    public override void Dismiss() => LeaveBattle(ElementTowerDataMgr.ExitJumpType.EXIT);

    public override bool IsSpecialAlphaUI() => true;

    public void InitUI(CSFinLevelRes resData)
    {
        // Without a battle floor nothing is filled in.
        if (Towers.BattleFloor is not { } floor)
            return;

        var isWin = resData.IsWin != 0;
        var isTop = Towers.GetNextFloor() is null;
        UICommonCfg.SetSprite(m_imgTitle, isWin ? c_won : c_lost);
        m_textResult.Text = G.R(isWin ? TextDefine.ID_TOWER_WON : TextDefine.ID_TOWER_LOST);
        m_textLevelName.Text = ElementTowerConfigMgr.Instance.GetFloorName(floor);
        m_textTime.Text = $"{G.R(TextDefine.ID_LABEL_TOWER_TIME)} {TimeUtil.GetFormatTimeAuto(resData.BattleDurationTime, " : ")}";
        m_goWinView.SetActive(isWin);
        m_goHistoryBest.SetActive(isWin);
        m_goLastFloor.SetActive(isWin && isTop);
        // A win offers the next floor unless there is none above, when the mark for the last floor
        // appears instead. A loss offers only the retry of these two buttons.
        m_btnGoNext.SceneObject.SetActive(isWin && !isTop);
        m_btnLoseReBattle.SceneObject.SetActive(!isWin);
        var rewards = ProtoUtil.Copy(resData.BootyList).AwardsOfBattle();
        m_hasRewards = rewards.Length > 0;
        m_rewards.ShowRewards(rewards);
        RefreshLeft();
    }

    protected override void BindMemberProperty()
    {
        m_btnExit.Clicked.Add(() => LeaveBattle(ElementTowerDataMgr.ExitJumpType.EXIT));
        m_btnRewards.AddTap(() => LeaveBattle(ElementTowerDataMgr.ExitJumpType.EXIT));
        m_btnLoseReBattle.Clicked.Add(() => LeaveBattle(ElementTowerDataMgr.ExitJumpType.RECHALLENGE));
        m_btnShtj.Clicked.Add(static () => GameEvent.Get<IBattleUI>().ShowInjuryStatisticsUI());
        m_btnGoNext.Clicked.Add(() =>
        {
            // The limit is checked at the click, with the current count. With no floors left today
            // the window stays open, so the player can still leave normally.
            if (Towers.GetTodayFloorsLeft(Towers.BattleFloor?.ElementType ?? 0) > 0)
                LeaveBattle(ElementTowerDataMgr.ExitJumpType.NEXTFLOOR);
            else
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_TOWER_NOT_HIGHER_TODAY);
        });
    }

    protected override void RegisterEvent() => AddUIEvent(IElementTowerUI_Event.ElementTowerDataChange, RefreshLeft);

    protected override void OnCreate() => HoldPause();

    /// <summary>
    /// The window holds a pause from its creation, so its objects are advanced by unscaled time.
    /// </summary>
    protected override void OnUpdate() => DEngineUtil.UnscaleUpdate(gameObject, Clock.UnscaledDeltaTime);

    private void RefreshLeft()
    {
        // The notice needs both conditions: a battle that used up the last reward but brought
        // something doesn't show it.
        m_textNoRewardTimes.SetActive(!m_hasRewards && Towers.GetTodayRewardLeftTimes() < 1);
        var left = Towers.GetTodayFloorsLeft(Towers.BattleFloor?.ElementType ?? 0);
        m_textTodayCanAddFloorNum.Text = G.R(
            TextDefine.ID_LABEL_TOWER_LEFT_TODAY, left, ElementTowerConfigMgr.Instance.GetIntParam(ElementTowerFuncID.MaxUpFloors));
    }

    private void LeaveBattle(ElementTowerDataMgr.ExitJumpType jump)
    {
        // Set before the battle is left, so that the destination is already in place for whatever
        // reads it on the way out.
        Towers.ExitJump = jump;
        Close();
        BattleSys.Instance.LeaveBattle(jumpMain: true);
    }
}

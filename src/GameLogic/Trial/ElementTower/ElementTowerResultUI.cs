/*
 * Shows the outcome of a floor battle and leads the player out of it. InitUI fills the window from
 * the result message and from the BattleFloor kept in ElementTowerDataMgr. The buttons for
 * leaving, fighting again and going on, as well as Dismiss, end in Leave, which stores the choice
 * in ExitJump before the battle is left. ElementTowerController reads that choice when the towers
 * open again.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>How a floor went, and where to go from it.</summary>
public sealed class ElementTowerResultUI : UIWindow
{
    [Child] private RewardRow m_rewards;
    private SceneObject m_goWinView, m_goLoseView, m_goHistoryBest, m_goLastFloor, m_textNoRewardTimes;
    private ZorText m_textResult, m_textLevelName, m_textTime, m_textTodayCanAddFloorNum;
    private Button m_btnExit, m_btnGoNext, m_btnLoseReBattle, m_btnShtj;

    private static ElementTowerDataMgr Towers => ElementTowerDataMgr.Instance;

    public override bool IsFixedUI() => true;

    /// <summary>
    /// Dismissing must leave the battle as well, not just close the window, so it counts as a plain
    /// exit.
    /// </summary>
    public override void Dismiss() => Leave(ElementTowerDataMgr.ExitJumpType.EXIT);

    public override bool IsSpecialAlphaUI() => true;

    public void InitUI(CSFinLevelRes resData)
    {
        // The floor's name and the test for the top both need the battle floor; without one
        // nothing is filled in.
        if (Towers.BattleFloor is not { } floor) return;
        // No next floor means the top of the tower: the button to go on and the count of floors
        // left are hidden, and a win shows m_goLastFloor instead.
        var (isWin, isTop) = (resData.IsWin != 0, Towers.GetNextFloor() is null);
        m_textResult.Text = G.R(isWin ? TextDefine.ID_TOWER_WON : TextDefine.ID_TOWER_LOST);
        m_textLevelName.Text = ElementTowerConfigMgr.Instance.GetFloorName(floor);
        m_textTime.Text = $"{G.R(TextDefine.LabelId21180707)} {TimeUtil.GetFormatTimeAuto(resData.BattleDurationTime, " : ")}";
        m_goWinView.SetActive(isWin);
        m_goLoseView.SetActive(!isWin);
        m_goHistoryBest.SetActive(isWin);
        m_textTodayCanAddFloorNum.SetActive(!isTop);
        m_goLastFloor.SetActive(isWin && isTop);
        m_btnGoNext.SceneObject.SetActive(isWin && !isTop);
        m_btnLoseReBattle.SceneObject.SetActive(!isWin);
        m_rewards.ShowRewards(resData.BootyList);
        m_textNoRewardTimes.SetActive(resData.BootyList.AwardItemCnt == 0);
        RefreshLeftTimes();
    }

    protected override void BindMemberProperty()
    {
        m_btnExit.Clicked.Add(() => Leave(ElementTowerDataMgr.ExitJumpType.EXIT));
        m_btnLoseReBattle.Clicked.Add(() => Leave(ElementTowerDataMgr.ExitJumpType.RECHALLENGE));
        m_btnShtj.Clicked.Add(static () => GameEvent.Get<IBattleUI>().ShowInjuryStatisticsUI());
        m_btnGoNext.Clicked.Add(() =>
        {
            // Today's allowance is checked at the click, not when the window is filled, so a
            // change in between counts. With none left the window stays open and a tip appears.
            if (Towers.GetTodayFloorsLeft(Towers.BattleFloor?.ElementType ?? 0) > 0) Leave(ElementTowerDataMgr.ExitJumpType.NEXTFLOOR);
            else UISys.Mgr.ShowTipMsg(TextDefine.LabelId21180704);
        });
    }

    /// <summary>
    /// The tower data can change while the window is open, and the count of floors left must follow
    /// it.
    /// </summary>
    protected override void RegisterEvent() => AddUIEvent(IElementTowerUI_Event.ElementTowerDataChange, RefreshLeftTimes);

    protected override void OnCreate() => HoldPause();

    private void RefreshLeftTimes() => m_textTodayCanAddFloorNum.Text = G.R(
        TextDefine.LabelId21180698, Towers.GetTodayFloorsLeft(Towers.BattleFloor?.ElementType ?? 0), ElementTowerConfigMgr.Instance.GetIntParam(ElementTowerFuncID.MaxUpFloors));

    private void Leave(ElementTowerDataMgr.ExitJumpType jump)
    {
        // Set before the battle is left, because the opening of the towers reads and clears it. It
        // replaces the EXIT that SetCurBattleFloorId stored for the battle.
        Towers.ExitJump = jump;
        Close();
        BattleSys.Instance.LeaveBattle(true);
    }
}

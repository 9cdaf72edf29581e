/*
 * Shows the player's level, progress and remaining time in the round above a list of levels.
 * RefreshUI redraws everything on each data change, while a timer calls only RefreshTime. The
 * state is read from XiaKeXingDataMgr, and claims go to XiaKeXingNetMgr, so the window itself
 * keeps no progress.
 */
using Engine;

namespace Q9Game;

/// <summary>Lists the levels of the hero pass, each with a free award and one for owners of the token.</summary>
public sealed class XiaKeXingMainUI : FullScreenUI
{
    [Child] private UILoopListViewWidget<XiaKeXingMainUIItemGroup> m_list;
    [Child("m_bar/text")] private ZorText m_textProgress;
    private Slider m_bar;
    private ZorText m_textLevel, m_textLeft;
    private Button m_btnRule, m_btnToken, m_btnGetAll, m_btnLevel, m_btnCloseTips;
    private SceneObject m_goLevelTips;
    private GameTimer? m_gameTimer;

    private static XiaKeXingDataMgr Data => XiaKeXingDataMgr.Instance;

    protected override void BindMemberProperty()
    {
        m_btnRule.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_XIAKEXING_TIME_RULE));
        m_btnLevel.Clicked.Add(() => m_goLevelTips.SetActive(true));
        m_btnCloseTips.Clicked.Add(() => m_goLevelTips.SetActive(false));
        m_btnToken.Clicked.Add(static () => GameEvent.Get<IXiaKeXingUI>().ShowBuyXiaKeLingUI());
        m_btnGetAll.Clicked.Add(XiaKeXingNetMgr.Instance.ReqGetAllAward);
    }

    protected override void RegisterEvent() => AddUIEvent(IXiaKeXingLogic_Event.OnXiaKeXingDataChange, RefreshUI);

    protected override void OnCreate()
    {
        GameTimerMgr.Instance.CreateUnscaleLoopTimer(ref m_gameTimer, nameof(XiaKeXingMainUI), 1, RefreshTime);
        RefreshUI();
        // Scrolls to the first level with an award to collect, otherwise to the player's own.
        // Level 1 maps to index 0, which relies on the levels being listed in order from 1.
        if (Data.Levels.Count > 0)
            m_list.LoopRectView.MoveTo(Data.HaveAward() ? Data.GetFristCanGet() : (int)Data.GetSelfXiaKeXingLv() - 1);
    }

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);

    private void RefreshTime()
    {
        // Widening to long before subtracting lets a passed end time go negative, and Max then
        // turns it into 0.
        var left = Math.Max(0, (long)Data.GetEndTime() - TimeUtil.GetServerSeconds());
        m_textLeft.Text = TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, "");
    }

    private void RefreshUI()
    {
        RefreshTime();
        var level = Data.GetSelfXiaKeXingLv();
        var levels = Data.Levels;
        // Null if the list has no entry for the level, for example before the levels arrive. Zero
        // marks the highest level.
        var need = levels.Find(entry => entry.XiaKeLevel == level)?.UpNeedStma;
        m_textLevel.Text = $"{level}";
        m_textProgress.Text = need == 0
            ? G.R(TextDefine.ID_LABEL_XIAKEXING_MAX_LV)
            : G.R(TextDefine.ID_LABEL_XIAKEXING_PROGRESS, Data.GetXiaKeStma(), need ?? 0);
        // 30 points of 120 fill a quarter. Zero or null fails the comparison, which avoids the
        // division and shows a full bar.
        m_bar.Value = need > 0 ? (float)Data.GetXiaKeStma() / need.Value : 1;
        m_list.SetItems(levels.Count, (row, index) => row.SetData(levels[index], levels.Count));
        m_btnGetAll.Enable(Data.HaveAward());
    }
}

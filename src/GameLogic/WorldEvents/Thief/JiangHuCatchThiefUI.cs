/*
 * Draws the prison as a row of cells and redraws it on each update of the thief data. RefreshData
 * fits the number of cells to the configured one, then gives each cell the prisoner at its index.
 * A cell derives its state from that entry and the server's time, and runs its own countdown. When
 * the countdown ends, it calls Init again with the same entry, so the reward appears without new
 * data from the server.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>The prison. Each thief in it gives a reward after a while.</summary>
public sealed class JiangHuCatchThiefUI : UIWindow
{
    private readonly List<JiangHuPrisonItem> m_cells = [];
    private Button m_btnTips;
    private Transform m_tfItemContent;
    private SceneObject m_itemThief;

    public override ModalType GetModalType() => ModalType.TransparentHaveClose;

    protected override void BindMemberProperty() => m_btnTips.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_JIANGHU_THIEF_RULE));

    protected override void RegisterEvent() => AddUIEvent(IJiangHuUI_Event.UpdateThiefData, RefreshData);

    protected override void OnCreate() => RefreshData();

    private void RefreshData()
    {
        AdjustIconNum(m_cells, JiangHuThiefDataMgr.Cells, m_tfItemContent, m_itemThief);
        var prisoners = JiangHuThiefDataMgr.Instance.GetPrisonList();
        // Indexes beyond the prisoners give null, which empties the cell: with 5 cells and 2
        // prisoners, cells 2 to 4 are empty.
        foreach (var (index, cell) in m_cells.Index())
            cell.Init(prisoners.ElementAtOrDefault(index));
    }
}

/// <summary>A prison cell: empty, with a thief and his time left, or with a reward to collect.</summary>
public sealed class JiangHuPrisonItem : UIWindowWidget
{
    [Child] private UIActorWidget m_model;
    [Child] private TimeLeftLabel m_textLeft;
    private ZorText m_textTitle;
    private Image m_imgGift;
    private Slider m_sliderGetTime;
    private Button m_btnModel, m_btnCanGet;
    private SceneObject m_goBars;
    private uint m_prisonID;

    public void Init(CSJiangHuPrisonEntry? prisoner)
    {
        var kind = JiangHuThiefConfigMgr.Instance.GetJiangHuThiefBaseCfgByID(prisoner?.ThiefID ?? 0);
        // True only if the thief has a config row, as the check needs one too. A prisoner without
        // a row is therefore neither serving nor over, and his cell looks empty.
        var isOver = prisoner is not null && JiangHuThiefDataMgr.CheckIsCanGetReward(prisoner);
        var isServing = kind is not null && !isOver;
        m_textTitle.Text = kind?.Name ?? G.R(TextDefine.ID_LABEL_JIANGHU_THIEF_EMPTYPRISON);
        m_model.Show(isServing);
        m_sliderGetTime.SceneObject.SetActive(isServing);
        m_btnModel.SceneObject.SetActive(isServing);
        m_goBars.SetActive(isServing);
        m_imgGift.SceneObject.SetActive(isOver);
        m_btnCanGet.SceneObject.SetActive(isOver);
        // Must come before the returns below, or a cell that is now empty would go on counting for
        // its former prisoner.
        m_textLeft.Stop();
        if (prisoner is null || kind is null)
            return;

        m_prisonID = prisoner.PrisonID;
        UICommonCfg.SetSprite(m_imgGift, kind.BoxIcon);
        if (isOver)
            return;

        m_model.UpdateMonsterModel(kind.ModelID, showIdle1: false);
        m_model.ChangeScale(kind.Scale);
        // Ends at the second from which CheckIsCanGetReward is true, so the repeated Init takes
        // the reward branch.
        m_textLeft.CountTo(prisoner.StartTime + kind.IdleTime, left => ShowTime(left, kind.IdleTime), () => Init(prisoner));
    }

    protected override void BindMemberProperty()
    {
        m_btnModel.Clicked.Add(static () => UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_JIANGHU_THIEF_PRISONING));
        m_btnCanGet.Clicked.Add(() => JiangHuThiefNetMgr.Instance.JiangHuThiefAwardReq(m_prisonID));
    }

    private string ShowTime(int left, float total)
    {
        // The total is a float, so this isn't an integer division: 150 of 600 seconds left gives
        // 0.75.
        m_sliderGetTime.Value = 1 - (left / total);
        return TimeUtil.GetFormatTime(left, FormatTimeType.HourMinSecType, " : ");
    }
}

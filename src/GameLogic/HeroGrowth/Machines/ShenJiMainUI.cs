/*
 * Shows the strip of machines and the model of the selected one, and hosts the upgrade pages,
 * which read the selection through Chosen. The selection is kept as an ID because each push from
 * the server replaces the machine objects. A click goes through SelectMachine, which refreshes the
 * current page and then the window, while a push runs RefreshUI. The refit page can put another
 * model on show by an event, and the next RefreshUI brings back the machine's own.
 */
using Engine;

namespace Q9Game;

/// <summary>Window of divine machines: the list, the selected one's model, and the pages to upgrade it.</summary>
public sealed class ShenJiMainUI : FullScreenUI
{
    /// <summary>Number of machines that are visible in the list.</summary>
    private const int c_inView = 4;

    private readonly List<ShenJiItem> m_shenJiItems = [];
    [Child] private ShenJiFigure m_tfShow;
    [Child("m_btnYuanFen/m_goRedPoint")] private SceneObject m_tfRedNode;
    private RectTransform m_tfContent;
    private SceneObject m_itemShenJi;
    private ZorText m_textPower;
    private Button m_btnYuanFen, m_btnTips, m_btnLeft, m_btnRight;
    private uint m_chosenId;

    /// <summary>
    /// Falls back to the first unlocked machine until the player has selected one; null if none is
    /// unlocked.
    /// </summary>
    public ShenJiData? Chosen => Data.GetShenJiData(m_chosenId) ?? Data.GetUnLockShenJiDataByIndex(0);

    private static ShenJiDataMgr Data => ShenJiDataMgr.Instance;

    protected override void BindMemberProperty()
    {
        m_btnYuanFen.Clicked.Add(static () => GameEvent.Get<IShenJiUI>().ShowShenJiJiBanUI());
        m_btnLeft.Clicked.Add(() => SelectNeighbour(-1));
        m_btnRight.Clicked.Add(() => SelectNeighbour(1));
        m_btnTips.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_HELP_SHENJI_CONTENT));
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IShenJiUI_Event.UpdateShenJiData, RefreshUI);
        AddUIEvent<uint>(IShenJiUI_Event.HandelSelectRefitItemShowModel, id => m_tfShow.ShowModel(id));
        // Belongings affect the red dots but not the model. Redrawing just the strip leaves a
        // refit's preview in place.
        this.OnBelongingsChange(RefreshStrip);
    }

    protected override void OnCreate()
    {
        AddPage<ShenJiBasePage>((int)ShenJiTabType.Base, TextDefine.ID_BTN_SHENJI_LEVEL_UP, "sj_gear", () => Chosen?.CanStrongUp ?? false);
        AddPage<ShenJiStagePage>((int)ShenJiTabType.Stage, TextDefine.ID_BTN_SHENJI_ADVANCE, "sj_spring", () => Chosen?.CanStageUp ?? false);
        AddPage<ShenJiRefitPage>((int)ShenJiTabType.Refit, TextDefine.ID_BTN_SHENJI_REFIT, "sj_plan", Data.CheckWhichRefitHaveRedPoint);
        // Switching pages also restores the machine's own model after a preview on the refit page.
        Pages.AddSwitchAction((_, _) => RefreshUI());
        CreateTabs((int)ShenJiTabType.Base);
    }

    private void RefreshUI()
    {
        m_textPower.Text = $"{Data.TotalFightVal}";
        m_tfShow.ShowModel(Chosen?.ModelID ?? 0);
        RefreshStrip();
        CheckRedNode();
    }

    private void RefreshStrip()
    {
        var machines = Data.GetAllShenJiData();
        // The cells have to match the machines in number before the loop, as Zip stops at the
        // shorter list and would leave machines out.
        AdjustIconNum(m_shenJiItems, machines.Count, m_tfContent, m_itemShenJi);
        foreach (var (item, machine) in m_shenJiItems.Zip(machines))
        {
            // Compares references, which works because Chosen comes from the same manager and its
            // current objects.
            item.RefreshUI(machine, machine == Chosen);
            // Bound at each redraw, since an older handler would hold a machine object that a push
            // has replaced.
            item.BindClickEvent(_ => SelectMachine(machine));
        }

        m_btnLeft.SceneObject.SetActive(machines.Count > c_inView);
        m_btnRight.SceneObject.SetActive(machines.Count > c_inView);
        m_tfRedNode.SetActive(Data.CheckJiBanRedPoint());
    }

    /// <summary>Selects the next or previous machine, unless it is locked, and scrolls to it.</summary>
    private void SelectNeighbour(int step)
    {
        var machines = Data.GetAllShenJiData();
        // Without a chosen machine IndexOf gives -1. The list doesn't wrap: an index outside it
        // yields null below, and the selection stays.
        var index = machines.IndexOf(Chosen!) + step;
        if (machines.ElementAtOrDefault(index) is not { IsLock: false } neighbour)
            return;

        SelectMachine(neighbour);
        // Moves the content by whole cells until the selected one is the last in view. With 6
        // machines and a width of 1200, index 4 gives -(4 + 1 - 4) * 1200 / 6 = -200; indices 0 to
        // 3 give 0.
        m_tfContent.AnchoredPosition = new(-Math.Max(0, index + 1 - c_inView) * m_tfContent.Rect.Width / machines.Count, 0);
    }

    private void SelectMachine(ShenJiData machine)
    {
        if (machine.IsLock)
            return;

        m_chosenId = machine.ID;
        // Has to come after the new ID is stored, because the page reads Chosen from this window.
        Pages.RefreshCurrentChildPage();
        RefreshUI();
    }
}

/// <summary>List cell of a machine.</summary>
public sealed class ShenJiItem : UIEventItem<ShenJiItem>
{
    private Image m_imgQuality, m_imgIcon;
    private SceneObject m_goLock, m_goSelect, m_tfRed;
    private ZorText m_textUnLockDesc;

    public void RefreshUI(ShenJiData data, bool isChosen)
    {
        UICommonCfg.SetSprite(m_imgQuality, UICommonCfg.GetItemQualityImgName(data.Quality));
        UICommonCfg.SetSprite(m_imgIcon, data.UiIcon);
        m_textUnLockDesc.Text = data.UnLockDesc;
        m_goLock.SetActive(data.IsLock);
        m_goSelect.SetActive(isChosen);
        // A locked machine gets no dot, as both checks require it to be unlocked.
        m_tfRed.SetActive(data.CanStrongUp || data.CanStageUp);
    }
}

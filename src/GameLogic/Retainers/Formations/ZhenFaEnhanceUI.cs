/*
 * Frames the enhance and the awakening page of one formation with its name, power, stars and
 * arrows. The formation is known by m_id alone: Init stores it, shares it with the pages and
 * repaints the frame. An arrow runs Init again with the neighbour's id. Events repaint the frame
 * through RefreshView, which does nothing while the formation has no data.
 */
using Engine;

namespace Q9Game;

/// <summary>Screen of an active formation, with arrows to the others.</summary>
public sealed class ZhenFaEnhanceUI : FullScreenUI
{
    [Child] private FashionStarNode m_starRow;
    private ZorText m_textZhenFa, m_textPower;
    private Button m_btnLeft, m_btnRight, m_btnPower, m_btnDetail;
    private SceneObject m_goLeftRed, m_goRightRed;
    private uint m_id;

    /// <summary>
    /// Looked up at each use, because a push from the server replaces the object.
    /// </summary>
    private ZhenFaInfo? Info => ZhenFaDataMgr.Instance.GetZhenFaData(m_id);

    public void Init(uint zhenFaId, ZhenFaPageType type)
    {
        m_id = zhenFaId;
        // The id has to be shared before the pages are switched and refreshed, or they could show
        // the previous formation.
        Pages.SetShareParam(0, zhenFaId);
        SwichPage((int)type);
        Pages.RefreshCurrentChildPage();
        RefreshView();
    }

    protected override void BindMemberProperty()
    {
        m_btnLeft.Clicked.Add(() => SwitchFormation(-1));
        m_btnRight.Clicked.Add(() => SwitchFormation(1));
        m_btnDetail.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_ZHENFA_RULE_ENHANCE_PAGE));
        m_btnPower.Clicked.Add(() => GameEvent.Get<IZhenFaUI>().ShowZhenFaPropertyDetailUI(m_id));
        AddPage<ZhenFaEnhancePanelUI>((int)ZhenFaPageType.Enhance, TextDefine.ID_LABEL_ZHENFA_ENHANCE_PAGE_TITLE, "icon_scroll", IsEnhanceRed);
        AddPage<ZhenFaWakeUpPanelUI>((int)ZhenFaPageType.WakeUp, TextDefine.ID_LABEL_ZHENFA_WAKEUP_PAGE_TITLE, "icon_flame", IsWakeUpRed);
        CreateTabs((int)ZhenFaPageType.Enhance);

        // A tab has a dot only while its page isn't the open one. Info is null before Init, hence
        // the comparison with true.
        bool IsEnhanceRed() => IsOtherPage(ZhenFaPageType.Enhance) && Info?.IsShowRedOnEnhancePage == true;

        bool IsWakeUpRed() => IsOtherPage(ZhenFaPageType.WakeUp) && Info?.CanWakeUp == true;
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IZhenFaUI_Event.ZhenFaDataChange, RefreshView);
        this.OnBelongingsChange(RefreshView);
    }

    private bool IsOtherPage(ZhenFaPageType page) => Pages.GetCurShowType() != (int)page;

    private void SwitchFormation(int step)
    {
        var all = ZhenFaDataMgr.Instance.ZhenFaShowList;
        // An index before the first or after the last formation gives null, so the tap does
        // nothing.
        if (all.ElementAtOrDefault(all.IndexOf(Info!) + step) is not { } neighbour)
            return;

        Init(neighbour.Id, ZhenFaPageType.Enhance);
        // Init has just switched to this page, so it is expected to exist.
        Pages.GetChildPage<ZhenFaEnhancePanelUI>()!.PlayEntry();
    }

    private void RefreshView()
    {
        if (Info is not { } info)
            return;

        m_textZhenFa.Text = info.Config.Name;
        m_textPower.Text = $"{info.Entry.FightVal}";
        m_starRow.SetStar((int)info.Entry.StarLevel, ZhenFaConfigMgr.Instance.GetMaxStar(m_id));
        var all = ZhenFaDataMgr.Instance.ZhenFaShowList;
        // The left arrow covers the formations before this one, the right arrow those after it:
        // for the second of four, 1 and 2. A dot appears if any on that side has one.
        ShowArrow(m_btnLeft, m_goLeftRed, all.TakeWhile(other => other != info));
        ShowArrow(m_btnRight, m_goRightRed, all.Skip(all.IndexOf(info) + 1));
        CheckRedNode();

        static void ShowArrow(Button arrow, SceneObject dot, IEnumerable<ZhenFaInfo> beyond)
        {
            arrow.SceneObject.SetActive(beyond.Any());
            dot.SetActive(beyond.Any(static other => other.HasRedDot));
        }
    }
}

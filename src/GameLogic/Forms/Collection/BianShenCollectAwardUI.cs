/*
 * Shows one collection as a scrolling road of rewards with the stars reached so far. OnCreate
 * picks the first collection and OnClickTab another one; both end in Refresh, as do the data
 * events. Refresh lays out the items, sizes the road, scrolls to the reward that matters now and
 * lets the figures in view appear. Scrolling calls ShowFigures again for those that come into view
 * later.
 */
using Engine;

namespace Q9Game;

/// <summary>The rewards of a collection along a path. They are earned by the total stars of its transformations.</summary>
public sealed class BianShenCollectAwardUI : ChildPageBase
{
    /// <summary>Space below the last reward.</summary>
    private const float c_roomBelow = 170;

    private readonly List<BianShenCollectAwardItem> m_itemList = [];
    private RectTransform m_rectView, m_tfRoad;
    private SceneObject m_itemReward;
    private Image m_imgBg, m_imgBottomBg, m_imgScrollMask;
    private ZorText m_textAllstarCount;
    private Button m_btnRuleTip, m_btnCollectPreview;
    [Child] private BianShenRealmTabs m_tabs;
    private uint m_curCollectype;

    private static BianShenData Data => BianShenData.Current;

    protected override void BindMemberProperty()
    {
        m_rectView.Get<ScrollView>()!.Moved.Add(_ => ShowFigures());
        m_btnRuleTip.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_BIANSHEN_COLLECT_RULE));
        m_btnCollectPreview.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<BianShenCollectPreviewUI>());
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IBianShenUI_Event.UpdateBianShenCollectAward, Refresh);
        AddUIEvent(IBianShenUI_Event.UpdateBianShenData, Refresh);
    }

    protected override void OnCreate()
    {
        // A negative index is raised to 0 before the cast, which would otherwise turn it into a
        // huge type.
        m_curCollectype = (uint)Math.Max(0, Data.GetTabUnlockFirstIndex());
        Refresh();
    }

    private void OnClickTab(uint type)
    {
        // A locked collection only shows its unlock condition; the current one stays selected.
        if (!Data.IsCollectOpen(type))
        {
            UISys.Mgr.ShowTipMsg(BianShenRealm.Of(type).LockedTip, BianShenConfigMgr.Instance.GetBianShenCollectUnlockCfgByType(type)?.UnlockNeedNum ?? 0);
            return;
        }

        m_curCollectype = type;
        // The items are reused for the next collection, so the old models have to go first.
        m_itemList.ForEach(static item => item.ResetFigure());
        Refresh();
    }

    private void Refresh()
    {
        var stars = Data.GetCollectStarLevel(m_curCollectype);
        var steps = BianShenConfigMgr.Instance.GetBianShenCollectConfigList(m_curCollectype);
        m_tabs.ShowTabs(m_curCollectype, OnClickTab, Data.CheckCollectTabRedPoint);
        m_textAllstarCount.Text = $"{stars}";
        var realm = BianShenRealm.Of(m_curCollectype);
        UICommonCfg.SetSprite(m_imgBg, realm.Land);
        m_imgBottomBg.Color = m_imgScrollMask.Color = UICommonCfg.ParseColor(realm.Mist);
        // The code below reads the last step, which would throw on an empty list.
        if (steps.Count == 0)
            return;

        AdjustIconNum(m_itemList, steps.Count, m_tfRoad, m_itemReward);
        foreach (var (item, step) in m_itemList.Zip(steps))
            item.Refresh(step, stars);

        // The road reaches down to the last step, which has to be the lowest. With the last step
        // at Y -1000, it is 1170 long.
        m_tfRoad.SizeDelta = m_tfRoad.SizeDelta with { Y = Math.Abs(steps[^1].Coordinate.Y) + c_roomBelow };
        // The first claimable reward has priority, then the last received one. With neither, the
        // road starts at the top.
        var reached = m_itemList.Find(static item => item.CouldGet) ?? m_itemList.FindLast(static item => item.IsReceived);
        // Puts that reward in the middle of the view, within the ends of the road. At Y -900 in a
        // view 600 high, the depth is 900 - 300 = 600; a road of 1170 allows 570 at most, so 570
        // is used.
        var depth = -(reached?.transform.AnchoredPosition.Y ?? 0) - (m_rectView.Height / 2);
        m_tfRoad.AnchoredPosition = new(0, Math.Clamp(depth, 0, Math.Max(0, m_tfRoad.SizeDelta.Y - m_rectView.Height)));
        ShowFigures();
    }

    private void ShowFigures() => m_itemList.ForEach(item => item.PlayAppear(m_rectView));
}

using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>The pages of the home screen, changed by a swipe or a tap on a tab.</summary>
public sealed partial class GameMainUI
{
    /// <summary>Length of a drag that turns the page.</summary>
    private const float c_turnThreshold = 100;

    /// <summary>Distance in units of the canvas at which a moving page counts as arrived.</summary>
    private const float c_arrived = 3;

    private readonly UICenterOnChild m_centerOnChild = new();

    /// <summary>The tabs that have a page, from left to right.</summary>
    private readonly List<HomeTab> m_pageTabs = [];

    /// <summary>The created pages. Each is created when it first becomes visible.</summary>
    private readonly Dictionary<GameMainButton, HomeChildPage> m_dictHomeChilds = [];

    private ScrollView m_scrollPageView;
    private RectTransform m_rectContent, m_imgCheck;
    private SceneObject m_goMask, m_itemSlot;
    private HomeTab? m_current;
    private bool m_isSwiping;

    /// <summary>The tab whose page is shown; null until the first has opened.</summary>
    public GameMainButton? CurrentTab => m_current?.Type;

    private float PageWidth => m_scrollPageView.Rect.Rect.Width;

    /// <summary>As <see cref="CurrentTab"/>, but the story's tab until the first has opened.</summary>
    public GameMainButton GetCurPageIndex() => m_current?.Type ?? GameMainButton.BtnChallenge;

    public HomeChildPage? GetChildPage(GameMainButton btnType) => m_dictHomeChilds.GetValueOrDefault(btnType);

    private void BindPager()
    {
        m_centerOnChild.Init(m_scrollPageView, c_turnThreshold);
        m_centerOnChild.SetOnStartDragCallback(OnStartDrag);
        m_centerOnChild.SetOnDragCallBack(OnMove);
        m_centerOnChild.SetCallback(OnPageChanged);
        m_centerOnChild.SetOnEndMovingCallback(_ => OnArrived());
    }

    /// <summary>Adds the pages of newly unlocked tabs. The current page stays in view.</summary>
    private void LayOutPages()
    {
        List<HomeTab> opened = [.. HomeTab.All.Where(tab => tab.HasPage && !m_pageTabs.Contains(tab))];
        if (opened.Count == 0)
            return;

        foreach (var tab in opened)
        {
            var index = m_pageTabs.Count(other => other.Type < tab.Type);
            m_pageTabs.Insert(index, tab);
            var slot = (RectTransform)m_itemSlot.Copy(m_rectContent).Transform;
            slot.SceneObject.SetActive(true);
            slot.SiblingIndex = index;
        }

        for (var i = 0; i < m_pageTabs.Count; i++)
        {
            var slot = (RectTransform)m_rectContent.Children[i];
            slot.SizeDelta = new(PageWidth, 0);
            slot.AnchoredPosition = new(i * PageWidth, 0);
            if (GetChildPage(m_pageTabs[i].Type) is { } page)
                page.m_idx = i;
        }

        var current = Math.Max(0, m_pageTabs.FindIndex(tab => tab.Type == GetCurPageIndex()));
        Layout.RebuildNow((RectTransform)m_tfTabs);
        m_centerOnChild.CenterOnChild(current, isImmediately: true);
        OnMove(current);
    }

    /// <summary>
    /// Scrolls to the page of a tab, if it has one. Any page but the hero's ends the marks of new gear, and that of the martial arts ends their red
    /// dot for new levels.
    /// </summary>
    private void OpenPage(HomeTab tab, int tabIndex)
    {
        var index = m_pageTabs.IndexOf(tab);
        if (index < 0)
            return;

        m_isSwiping = false;
        if (tab == m_current)
            return;

        if (tab.Type != GameMainButton.BtnRole)
            DataCenterSys.Instance.m_curPlayerData?.EquipData.RemoveAllNewEquipItemGid();

        if (tab.Type == GameMainButton.BtnWuXue)
            PlayerWuXueData.Own.SetCheckLevelUpRed(ResDef.WuXueConfigType.WuXueNone, state: false);

        m_goMask.SetActive(true);
        m_centerOnChild.CenterOnChild(index, tabIndex: tabIndex);
    }

    private void OnStartDrag()
    {
        if (m_current is null || !m_scrollPageView.Horizontal)
            return;

        m_isSwiping = true;
        ShowPage(m_pageTabs.IndexOf(m_current) - 1);
        ShowPage(m_pageTabs.IndexOf(m_current) + 1);
    }

    private void OnPageChanged(int index, int tabIndex)
    {
        if (m_pageTabs[index] == m_current)
            return;

        var left = m_current is null ? null : GetChildPage(m_current.Type);
        m_current = m_pageTabs[index];
        ShowSelectedTab(m_current.Type);

        // The world map handles drags itself, so the pages can't be swiped there.
        m_scrollPageView.Horizontal = m_current.Type != GameMainButton.BtnJiangHu;
        left?.OnCenterOn(isSelf: false);
        var page = ShowPage(index);
        page?.OnCenterOn(isSelf: true);
        page?.OnChangeViewTab(tabIndex);
        if (m_isSwiping)
            AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundSlideChapter);
    }

    /// <summary>Moves the highlight between the tabs along with the pages.</summary>
    private void OnMove(int target)
    {
        var place = Math.Clamp(-m_rectContent.AnchoredPosition.X / PageWidth, 0, m_pageTabs.Count - 1);
        var from = m_tabs[(int)m_pageTabs[(int)place].Type].transform;
        var to = m_tabs[(int)m_pageTabs[(int)MathF.Ceiling(place)].Type].transform;
        m_imgCheck.LocalPosition = m_imgCheck.LocalPosition with { X = float.Lerp(from.LocalPosition.X, to.LocalPosition.X, place % 1) };
        if (MathF.Abs(place - target) * PageWidth < c_arrived)
            m_goMask.SetActive(false);
    }

    private void OnArrived()
    {
        m_isSwiping = false;
        m_goMask.SetActive(false);
        foreach (var (type, page) in m_dictHomeChilds)
            page.Show(type == GetCurPageIndex());
    }

    private HomeChildPage? ShowPage(int index)
    {
        if (m_pageTabs.ElementAtOrDefault(index) is not { } tab)
            return null;

        if (GetChildPage(tab.Type) is null && CreateWidgetOfClass<HomeChildPage>(tab.PageClass, m_rectContent.Children[index]) is { } made)
        {
            made.m_type = tab.Type;
            made.m_idx = index;
            made.transform.AnchoredPosition = Vector2.Zero;
            m_dictHomeChilds[tab.Type] = made;
        }

        GetChildPage(tab.Type)?.Show(true);
        return GetChildPage(tab.Type);
    }
}

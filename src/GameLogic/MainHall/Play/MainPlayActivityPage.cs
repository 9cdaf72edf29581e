/*
 * Hosts two tabs that share one page class and differ only in the ChallengeTableType used as their
 * page id. Switching goes through m_pageMgr, whether it comes from OnChangeViewTab or from the
 * event that SelectMastersTab raises. Refresh redraws the current page and then both tab buttons.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The play hub: the modes besides the story, on two tabs.</summary>
public sealed class MainPlayActivityPage : HomeChildPage
{
    /// <summary>
    /// The order matters: the first entry is the tab selected initially, and BindMemberProperty
    /// pairs each index with its own labels.
    /// </summary>
    private static readonly ChallengeTableType[] s_tabs = [ChallengeTableType.ChuRuJiangHu, ChallengeTableType.WuLinBaZhu];

    private Transform m_tfPages, m_tfTable;
    private SwitchPageMgr m_pageMgr = null!;

    /// <summary>Selects the hub's second tab, so that the player finds it there after leaving one of its modes.</summary>
    public static void SelectMastersTab() => GameEvent.Get<IMainActivityUI>().SwitchMainPlayActivityPage((uint)ChallengeTableType.WuLinBaZhu);

    /// <param name="index">The tab to open; 0 keeps the current one.</param>
    public override void OnChangeViewTab(int index)
    {
        GameEvent.Get<IMainActivityUI>().ClosGameMainPopPlayTips();
        // Any index that isn't a tab's id leaves the selection alone; the refresh below runs
        // either way.
        if (s_tabs.Contains((ChallengeTableType)index))
            m_pageMgr.SwichPage(index);

        Refresh();
    }

    protected override void BindMemberProperty()
    {
        m_pageMgr = new(m_tfTable, m_tfPages, this);
        m_pageMgr.BindChildPage<MainPlayTablePage>((int)s_tabs[0], TextDefine.ID_LABEL_PLAY_CRJH_SMALL);
        m_pageMgr.BindChildPage<MainPlayTablePage>((int)s_tabs[1], TextDefine.ID_LABEL_PLAY_WLBZ_SMALL);
        m_pageMgr.CreatTabByType<MainPlayitemTable>(initChildID: (int)s_tabs[0], setSizeDelta: false);
        m_pageMgr.SetTabSeletText((int)s_tabs[0], TextDefine.ID_LABEL_PLAY_CRJH_BIG);
        m_pageMgr.SetTabSeletText((int)s_tabs[1], TextDefine.ID_LABEL_PLAY_WLBZ_BIG);
    }

    protected override void RegisterEvent()
    {
        // A changed red dot only touches the tab buttons, as the items listen for it themselves.
        // Changed opening data can alter the list of modes, so that needs the full Refresh.
        AddUIEvent(IMainActivityUI_Event.RefreshMainActivityRed, RefreshTabs);
        AddUIEvent<uint>(IMainActivityUI_Event.SwitchMainPlayActivityPage, tab => m_pageMgr.SwichPage((int)tab));
        WatchUIEvents(Refresh, ICommUI_Event.OnActivityOpenChg, IFuncOpenLogic_Event.OnFuncOpenDataChange);
    }

    private void Refresh()
    {
        m_pageMgr.RefreshCurrentChildPage();
        RefreshTabs();
    }

    private void RefreshTabs()
    {
        foreach (var tab in s_tabs)
        {
            m_pageMgr.SetTabRedNode((int)tab, MainActivityDataMgr.Instance.IsAllActRed(tab));
            (m_pageMgr.GetSwitchTabItem((int)tab) as MainPlayitemTable)?.RefreshOpen(MainActivityConfigMgr.Instance.GetChallengActivityCfgsList(tab).Count > 0);
        }
    }
}

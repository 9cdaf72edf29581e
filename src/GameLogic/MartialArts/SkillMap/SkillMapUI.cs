/*
 * Hosts the two tabs of the skill map and bars the custom one while its function is closed.
 * BindMemberProperty builds pages and tabs first, then the lock and the red dot, which both need
 * m_pages. After that, each RefreshCutomShow updates the dot.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Window of the skill map: the skills that battles offer, by group.</summary>
public sealed class SkillMapUI : UIWindow
{
    private const int c_map = 0, c_custom = 1;

    private Transform m_tfTabNode, m_tfPages;
    private SceneObject m_itemTab;
    private Button m_btnTips;
    private SwitchPageMgr m_pages;

    public override bool AvoidsNotch => true;

    /// <summary>No backdrop: the template has its own background, which blocks touches beside the frame.</summary>
    public override ModalType GetModalType() => ModalType.NoneType;

    public override bool NeedBlur() => true;

    protected override void BindMemberProperty()
    {
        m_btnTips.Clicked.Add(static () => GameEvent.Get<ISkillMapUI>().ShowSkillMapTipUI());
        m_pages = new(m_tfTabNode, m_tfPages, this);
        m_pages.BindChildPage<SkillMapPage>(c_map, TextDefine.ID_SkillMap_SkillMap);
        m_pages.BindChildPage<SkillCustomPage>(c_custom, TextDefine.ID_SkillMap_CustomGroup);
        m_pages.CreatTabByPrefab<CommonFullUITabItem>(c_map, m_itemTab, setSizeDelta: false);
        // A switch to the custom page while the function is closed shows a tip and returns to the
        // map. The function is checked at each switch, whatever the lock below was set to.
        m_pages.AddSwitchAction((_, page) =>
        {
            if (page == c_custom && !FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_PET_GROUPCUSTOM, showTips: true))
                m_pages.SwichPage(c_map);
        });
        m_pages.GetSwitchTabItem(c_custom)?.SetLocked(!FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_PET_GROUPCUSTOM));
        RefreshRed();
    }

    protected override void RegisterEvent() => AddUIEvent(ISkillMapUI_Event.RefreshCutomShow, RefreshRed);

    /// <summary>
    /// HasRedPoint is false while the function is closed, so a locked tab shows no dot.
    /// </summary>
    private void RefreshRed() => m_pages.SetTabRedNode(c_custom, SkillMapDataMgr.Instance.HasRedPoint());
}

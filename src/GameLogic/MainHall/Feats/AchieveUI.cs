/*
 * Binds a page and a tab for each type of feat, and keeps the button for all rewards, the red dots
 * and the current page in step with AchieveInfoMgr. A claim only sends a request. The window
 * changes when new progress arrives and raises OnAchieveChanged, upon which Refresh reads
 * everything again.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The feats' window, with a tab for each type.</summary>
public sealed class AchieveUI : UIWindow
{
    private static readonly (ResAchieveClassType Type, TextDefine Name)[] s_tabs =
    [
        (ResAchieveClassType.ACHIEVE_CLASS_LEVEL, TextDefine.ID_LABEL_ACHIEVE_LEVEL),
        (ResAchieveClassType.ACHIEVE_CLASS_PERSONAL, TextDefine.ID_LABEL_ACHIEVE_PERSON),
        (ResAchieveClassType.ACHIEVE_CLASS_PVP, TextDefine.ID_LABEL_ACHIEVE_COMPET),
        (ResAchieveClassType.ACHIEVE_CLASS_SOCIAL, TextDefine.ID_LABEL_ACHIEVE_SOCIAL),
    ];

    private Transform m_tfScrollViewRoot, m_tfTabNode;
    private Button m_btnQuickGet;
    private SwitchPageMgr m_switchPageMgr = null!;

    public override bool NeedBlur() => true;

    protected override void BindMemberProperty()
    {
        m_btnQuickGet.Clicked.Add(AchieveNetMgr.Instance.RequestAchieveAllAward);
        m_switchPageMgr = new(m_tfTabNode, m_tfScrollViewRoot, this);
        // The type's number is the page's ID, which AchievePageUI casts back to the type when it
        // is shown.
        foreach (var (type, caption) in s_tabs)
            m_switchPageMgr.BindChildPage<AchievePageUI>((int)type, caption);

        m_switchPageMgr.CreatTabByType<AchieveTabItem>(initChildID: (int)s_tabs[0].Type, setSizeDelta: false);
    }

    protected override void RegisterEvent() => AddUIEvent(IAchieveUI_Event.OnAchieveChanged, Refresh);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        // Enabled if any shown feat can be claimed, whichever tab is open.
        m_btnQuickGet.Enable(AchieveInfoMgr.Instance.IsQuickGetAward());
        foreach (var (type, _) in s_tabs)
            m_switchPageMgr.SetTabRedNode((int)type, AchieveInfoMgr.Instance.IsCanGetAward(type));

        m_switchPageMgr.RefreshCurrentChildPage();
    }
}

/*
 * Hosts the official welfare pages behind tabs. The controller opens the window and hands the
 * wanted type to Init, which binds the pages before it creates the tabs.
 */
using Engine;

namespace Q9Game;

/// <summary>What the game's makers offer themselves, a tab for each.</summary>
public sealed class OfficialWelfareUI : UIWindow
{
    private Transform m_tfTabs, m_tfPages;
    private Button m_btnClose;
    private SwitchPageMgr? m_switchPageMgr;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public void Init(OfficialWelfareType type)
    {
        // The tabs are built once per window: a later call returns here, even with another type,
        // and SVIP opening afterwards adds no tab.
        if (m_switchPageMgr is not null) return;
        m_switchPageMgr = new(m_tfTabs, m_tfPages, this);
        if (SVIPDataMgr.Instance.IsOpen()) m_switchPageMgr.BindChildPage<SVIPUI>((int)OfficialWelfareType.Welfare_SVIP, TextDefine.ID_LABEL_OFFICIAL_WELFARE_SVIP);
        m_switchPageMgr.CreatTabByType<CommonFullUITabItem>((int)type, setSizeDelta: false);
        m_tfTabs.SceneObject.SetActive(m_switchPageMgr.TabCount > 1);
    }

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);
}

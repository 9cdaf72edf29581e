/*
 * Fills a page from the configuration that SVIPDataMgr holds. It may arrive before or after the
 * page opens, so OnCreate draws what is there and the UpdateSVIPBaseConfig event draws it again.
 * Images load asynchronously, and m_loads keeps their handles until the next redraw or the page's
 * end.
 */
using Engine;

namespace Q9Game;

/// <summary>Describes the personal customer service, and shows its contact.</summary>
public sealed class SVIPUI : ChildPageBase
{
    private readonly List<ImageLoaderCallbackShell> m_loads = [];
    private ZorText m_textIntroTitle, m_textIntro, m_textContactTitle, m_textContact, m_textFollow;
    private Image m_imgHead, m_imgCode;
    private SceneObject m_goContact, m_goCode;
    private Button m_btnCopy;
    private Toggle m_toggleBlock;

    protected override void BindMemberProperty()
    {
        // Set before the handler is attached, so showing the saved state does not save it again or
        // raise the event.
        m_toggleBlock.IsOn = SVIPDataMgr.Save.m_isBlock == 1;
        m_toggleBlock.Changed.Add(static isOn =>
        {
            SVIPDataMgr.Save.m_isSet = 1;
            SVIPDataMgr.Save.m_isBlock = isOn ? 1 : 0;
            SVIPDataMgr.Save.Save();
            // Raised after the change, because the home button reads m_isBlock to decide whether
            // it is shown.
            GameEvent.Get<IOfficialWelfareUI>().UpdateSVIPBtnOpenState();
        });
        m_btnCopy.Clicked.Add(() =>
        {
            Clipboard.Write(m_textContact.Text);
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_OFFICIALWELFARE_COPY_SUCCESS);
        });
    }

    protected override void RegisterEvent() => AddUIEvent(IOfficialWelfareUI_Event.UpdateSVIPBaseConfig, RefreshContent);

    protected override void OnCreate()
    {
        RefreshContent();
        // Must come before the event below: CheckSVIPRedPoint asks whether the page was viewed
        // today.
        ActivitySeen.MarkViewed(SVIPDataMgr.Activity);
        GameEvent.Get<IOfficialWelfareUI>().RefreshSVIPRed();
    }

    protected override void OnDestroy() => DisposeLoads();

    private void RefreshContent()
    {
        if (SVIPDataMgr.Instance.GetVIPBaseConfig() is not { } cfg)
            return;

        m_textIntroTitle.Text = cfg.ServiceTitleIntroduction;
        m_textIntro.Text = cfg.ServiceIntroduction;
        m_textFollow.Text = cfg.FollowDescription;
        m_textContactTitle.Text = cfg.ContactDescription;
        m_textContact.Text = cfg.ContactInformation;

        // Once hidden, the contact stays hidden until the page is opened again.
        if (cfg.ContactDescription.Length == 0 || cfg.ContactInformation.Length == 0)
            m_goContact.SetActive(false);

        // Releases the handles of the previous configuration first, so the list holds only loads
        // of the current one.
        DisposeLoads();
        LoadImage(cfg.ServiceHeadResource, m_imgHead, m_imgHead.SceneObject);
        LoadImage(cfg.QRCodeResource, m_imgCode, m_goCode);
    }

    private void LoadImage(string url, Image image, SceneObject group)
    {
        // An empty address leaves the image and its group as they are.
        if (url.Length == 0)
            return;

        m_loads.Add(ImageLoaderMgr.Instance.AddImagePath(url, (sprite, _) =>
        {
            image.Sprite = sprite;
            // The group appears only once its picture is there. For the code it is m_goCode, not
            // the image's own object.
            group.SetActive(true);
        }, fullPath: true));
    }

    private void DisposeLoads()
    {
        m_loads.ForEach(static load => load.Dispose());
        m_loads.Clear();
    }
}

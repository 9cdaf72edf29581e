/*
 * Shows the regions of GlobalRegionSys as rows and keeps the tapped one as a mere candidate until
 * the player confirms it. Opening the window requests the list again, and the event for a loaded
 * list rebuilds the rows. Confirming passes the candidate's id to GlobalRegionSys, which saves it
 * and raises the same event.
 */
using Engine;

namespace Q9Game;

/// <summary>Lets the player choose a region of the world.</summary>
public sealed class GlobalRegionUI : UIWindow
{
    private readonly List<RegionSelectItem> m_regionItems = [];
    private Button m_btnSure;
    private RectTransform m_rectRegionList;
    private SceneObject m_itemRegion;
    [Child("Bg/title")] private SceneObject m_goTitle;
    private GlobalRegionInfo? m_curSelectRegion;

    public override ModalType GetModalType() => ModalType.NormalType;

    public override bool NeedBlur() => true;

    protected override void BindMemberProperty()
    {
        m_btnSure.Clicked.Add(ConfirmRegion);
        m_goTitle.SetActive(GlobalRegionSys.ShowsTitles);
    }

    protected override void RegisterEvent() => AddUIEvent(ILoginUI_Event.LoadGlobalRegionSuc, Refresh);

    protected override void OnCreate()
    {
        GlobalRegionSys.Instance.LoadGlobalRegion();
        // Shows the regions that are already known; the answer to the request refreshes the rows
        // through the event.
        Refresh();
    }

    private void Refresh()
    {
        var regions = GlobalRegionSys.Instance.RegionInfos;
        AdjustIconNum(m_regionItems, regions.Count, m_rectRegionList, m_itemRegion);
        for (var i = 0; i < regions.Count; i++)
        {
            m_regionItems[i].Init(regions[i]);
            m_regionItems[i].BindClickEvent(item => SelectRegion(item.Region));
        }

        // Goes back to the current region, so a choice that wasn't confirmed is lost on each
        // refresh.
        SelectRegion(GlobalRegionSys.Instance.CurRegion);
    }

    private void SelectRegion(GlobalRegionInfo? region)
    {
        m_curSelectRegion = region;
        // Compares references, which works because the rows hold the same objects as RegionInfos.
        // With null no row is marked.
        foreach (var item in m_regionItems)
            item.SetState(item.Region == region);
    }

    private void ConfirmRegion()
    {
        var regions = GlobalRegionSys.Instance;
        if (m_curSelectRegion is null)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_LOGIN_PLEASE_SELECT_A_REGION);
        }
        else if (m_curSelectRegion == regions.CurRegion)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_LOGIN_ALREADY_IN_THE_CURRENT_REGION);
        }
        else if (regions.SaveRegionID(m_curSelectRegion.RegionID))
        {
            // SaveRegionID returns false only if the id is no longer in the list; the window then
            // stays open.
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_LOGIN_SWITCHING_SUCCESSFUL);
            Close();
        }
        else
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_LOGIN_SWITCHING_FAILED);
        }
    }
}

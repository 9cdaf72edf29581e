/*
 * Shows the button while the base class allows it, the server has opened the service and the saved
 * m_isBlock is not 1; SVIPDataMgr and SVIPUI raise the events it names when these or the red dot
 * may have changed.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the personal customer service, unless the player has hidden it.</summary>
public sealed class MainLvPageSVIPBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_SUPER_VIP, SVIPDataMgr.Activity)
{
    protected override bool StaysAfterEnd => true;

    protected override bool IsShown => base.IsShown && SVIPDataMgr.Instance.IsOpen() && SVIPDataMgr.Save.m_isBlock != 1;

    protected override bool IsRed => SVIPDataMgr.Instance.CheckSVIPRedPoint();

    protected override int[] Events => [IOfficialWelfareUI_Event.UpdateSVIPBtnOpenState, IOfficialWelfareUI_Event.RefreshSVIPRed];

    protected override void Open()
    {
        // Stored and saved before the page is requested.
        SVIPDataMgr.Save.m_lastClickTime = TimeUtil.GetServerSeconds();
        SVIPDataMgr.Save.Save();
        GameEvent.Get<IOfficialWelfareUI>().ShowOfficialWelfareUI(OfficialWelfareType.Welfare_SVIP);
    }
}

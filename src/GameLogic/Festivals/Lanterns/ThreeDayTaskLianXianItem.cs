/*
 * Draws a board cell in one of two roles: ShowGrid for a lantern, ShowLine for a line's reward.
 * Each hides the main part of the other role, so a cell can switch between them, and null leaves
 * it empty. State comes from ThreeDayDataMgr at the time of the call and clicks go to
 * ThreeDayNetMgr, so a cell has to be shown again after new data.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>A cell of the board: a lantern to light, or the reward at the end of a line.</summary>
public sealed class ThreeDayTaskLianXianItem : UIEventItem<ThreeDayTaskLianXianItem>
{
    [Child] private RewardSlot m_reward;
    private Image m_imgLantern;
    private SceneObject m_goGrid, m_goGlow, m_goRed, m_goCorner;

    private static ThreeDayDataMgr Data => ThreeDayDataMgr.Instance;

    public void ShowGrid(CSThreeDayActJigsawConfigEntry? grid)
    {
        m_reward.Show(false);
        m_goGrid.SetActive(grid is not null);
        if (grid is null)
            return;

        // Read once, so that the red dot and the click action agree.
        var (isLit, canLight) = (Data.IsConnectGridLight(grid.GridID), Data.CanLight(grid));
        UICommonCfg.SetSprite(m_imgLantern, ItemConfigDataMgr.Instance.GetItemConfig((uint)grid.NeedItemID)?.IconName);
        UISpriteHelper.Instance.SetGray(m_imgLantern, !isLit);
        m_goGlow.SetActive(isLit);
        m_goRed.SetActive(canLight);
        // The action is fixed while drawing: a lantern that can be lit sends the request, and any
        // other passes the needed item and its count to EquipItem.
        BindClickEvent(canLight
            ? _ => ThreeDayNetMgr.Instance.ThreeDayActLightGridReq(grid.GridID)
            : _ => EquipItem.SimpleClickFunc((uint)grid.NeedItemID, count: (uint)grid.NeedItemCnt));
    }

    public void ShowLine(CSThreeDayActConnectConfigEntry? line, bool isCorner)
    {
        // The corner mark needs a line as well, so an empty corner cell shows nothing.
        m_goCorner.SetActive(isCorner && line is not null);
        m_goGrid.SetActive(false);
        if (line is null)
            m_reward.Show(false);
        else
            m_reward.ShowAward(line.BootyAwardList.FirstAward(), Data.HasGetConnectAward(line.DisplayID), claim: Data.CanClaim(line) ? Claim : null);

        // The null-forgiving operator holds because Claim is handed out only in the branch where
        // line isn't null.
        void Claim() => ThreeDayNetMgr.Instance.ThreeDayActConnectAwardReq(line!.DisplayID);
    }
}

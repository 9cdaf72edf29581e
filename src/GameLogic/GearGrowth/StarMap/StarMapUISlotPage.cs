/*
 * Lists the loose beads for the map chosen in the owning StarMapUI, and redraws when star map data
 * changes. A bead that fits the map opens its tips on a touch. With no beads left, the page offers
 * to open pouches if the player holds some.
 */
using Engine;

namespace Q9Game;

/// <summary>The player's loose beads, those of the shown map first.</summary>
public sealed class StarMapUISlotPage : GrowthPage
{
    private const uint c_pouch = 20203;

    [Child] private UILoopListViewWidget<StarMapEmbedUIGroupItem> m_scrollStar;
    private SceneObject m_goNoHaveBg;
    private Button m_btnOpen;
    private ZorText m_textOpen;

    protected override int[] Changes => [IStarMapUI_Event.StarMapDataChange];

    protected override void BindMemberProperty() => m_btnOpen.Clicked.Add(static () =>
    {
        // Uses only the first bag entry; without player data or pouches the pattern fails and
        // nothing happens.
        if (DataCenterSys.Instance.m_curPlayerData?.EquipData.GetBagItemByItemID(c_pouch) is [var pouches, ..]) GoodsUse.Use(pouches);
    });

    protected override void RefreshUI()
    {
        var map = (OwnerWindow as StarMapUI)?.StarMapId ?? 0;
        // False sorts before true: with map 3 shown, beads of maps 1, 3 and 5 come as 3, 1, 5.
        // ThenBest settles ties.
        var beads = StarMapDataMgr.Instance.LooseBeads.OrderBy(bead => (bead.Kind()?.StarMapID != map, bead.Kind()?.StarMapID)).ThenBest().ToArray();
        var pouches = ActorHelper.GetItemNum(c_pouch);
        m_goNoHaveBg.SetActive(beads.Length == 0);
        m_btnOpen.SceneObject.SetActive(beads.Length == 0 && pouches > 0);
        m_textOpen.Text = G.R(TextDefine.ID_BTN_OPEN_POUCHES, pouches);
        StarMapEmbedUIGroupItem.Fill(m_scrollStar, beads, (cell, bead) =>
        {
            var fits = StarMapConfigMgr.Instance.BeadIsCanInlay(bead.ID, map);
            cell.Mark(isLocked: !fits);
            cell.BindClickEvent(_ =>
            {
                if (fits) StarMapBeadTipsUI.Open(bead.GID, map, StarMapBeadTipsUI.NoSlot);
            });
        });
    }
}

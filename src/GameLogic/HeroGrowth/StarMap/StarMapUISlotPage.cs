/*
 * Lists loose beads for the map of the owner window and marks those that can't be inlaid there.
 * Such beads stay visible, but a click on them does nothing.
 */
using Engine;

namespace Q9Game;

/// <summary>Page with the beads that aren't inlaid, those for the shown star map first.</summary>
public sealed class StarMapUISlotPage : GrowthPage
{
    [Child] private UILoopListViewWidget<StarMapEmbedUIGroupItem> m_scrollStar;
    private SceneObject m_goNoHaveBg;

    protected override int[] Events => [IStarMapUI_Event.StarMapDataChange];

    protected override void RefreshUI()
    {
        var map = (OwnerWindow as StarMapUI)?.StarMapId ?? 0;
        // False sorts before true, so this map's beads lead and the rest follow by map ID: with
        // map 2 shown, the order is 2, 1, 3. Beads without a config have a null ID and come right
        // after this map's own.
        var beads = StarMapDataMgr.Instance.LooseBeads
            .OrderBy(bead => (bead.GetConfig()?.StarMapID != map, bead.GetConfig()?.StarMapID)).ThenByBest(byPower: true).ToArray();
        m_goNoHaveBg.SetActive(beads.Length == 0);
        StarMapEmbedUIGroupItem.Fill(m_scrollStar, beads, (cell, bead) =>
        {
            var fits = StarMapConfigMgr.Instance.BeadIsCanInlay(bead.ID, map);
            cell.ShowMarks(isLocked: !fits);
            cell.BindClickEvent(_ =>
            {
                if (fits)
                    StarMapBeadTipsUI.Open(bead.GID, map, StarMapBeadTipsUI.NoSlot);
            });
        });
    }
}

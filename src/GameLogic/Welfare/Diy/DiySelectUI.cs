/*
 * Keeps the player's picks in m_pending, laid over the choices already stored in DiyGifts, so that
 * browsing sends nothing. Init has to come first, since it sets the pack and the gifts that the
 * rest reads. Each touch on a box or an offer runs TurnTo, which redraws both rows. Confirm then
 * hands the picks to DiyGifts.Choose and closes.
 */
using Engine;

namespace Q9Game;

/// <summary>Lets the player fill the boxes of a pack. Nothing counts until he confirms, which first leads to a box that is still empty.</summary>
public sealed class DiySelectUI : UIWindow
{
    /// <summary>
    /// Emptied by Init, so picks left from an earlier pack can't reach the next one.
    /// </summary>
    private readonly Dictionary<DiyBox, PropSelectData> m_pending = [];
    [Child] private RowList<RewardTile> m_boxes;
    [Child] private RowList<PropSelectItem> m_pool;
    private Button m_btnSure;
    private DiyGifts? m_gifts;
    private DiyPack m_pack = null!;

    private IEnumerable<DiyBox> Boxes => m_pack.Boxes.Where(static box => box.IsOptional);

    private DiyBox? EmptyBox => Boxes.FirstOrDefault(box => ContentOf(box) is null);

    public void Init(DiyGifts gifts, DiyPack pack, DiyBox first)
    {
        (m_gifts, m_pack) = (gifts, pack);
        m_pending.Clear();
        TurnTo(first);
    }

    protected override void BindMemberProperty() => m_btnSure.Clicked.Add(Confirm);

    /// <summary>
    /// A pending pick wins over the stored choice; null means that the box has neither.
    /// </summary>
    private PropSelectData? ContentOf(DiyBox box) => m_pending.GetValueOrDefault(box) ?? m_gifts!.ContentOf(m_pack, box);

    /// <param name="picked">Just now, which alone is marked.</param>
    private void TurnTo(DiyBox current, PropSelectData? picked = null)
    {
        m_boxes.SetItems(Boxes, (tile, box) =>
        {
            tile.ShowReward("", ContentOf(box)?.BootyList, onTouch: () => TurnTo(box));
            tile.IsLit = box == current;
        });
        m_pool.SetItems(current.Pool, (item, offer) => item.RefreshItem(offer, offer == picked, () =>
        {
            m_pending[current] = offer;
            TurnTo(current, offer);
        }));
    }

    private void Confirm()
    {
        if (m_gifts is null) return;
        if (EmptyBox is { } empty)
        {
            TurnTo(empty);
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_PERSONAIL_GIFT_NOT_ALL);
            return;
        }

        // Sends one choice for each box picked here; boxes that were not touched keep their stored
        // choice and send nothing.
        foreach (var (box, offer) in m_pending) m_gifts.Choose(m_pack, box, offer.BootyID);
        Close();
    }
}

using Engine;

namespace Q9Game;

/// <summary>Lets the player choose the rewards of a custom pack. Choices are sent when he confirms; while a box is empty, that selects it instead.</summary>
public sealed class DiySelectUI : UIWindow
{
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
        m_gifts = gifts;
        m_pack = pack;
        m_pending.Clear();
        ShowBox(first);
    }

    protected override void BindMemberProperty() => m_btnSure.Clicked.Add(Confirm);

    private PropSelectData? ContentOf(DiyBox box) => m_pending.GetValueOrDefault(box) ?? m_gifts!.ContentOf(m_pack, box);

    /// <param name="picked">The reward that was tapped just now. Only this one is marked.</param>
    private void ShowBox(DiyBox current, PropSelectData? picked = null)
    {
        m_boxes.SetItems(Boxes, (tile, box) =>
        {
            tile.ShowReward("", ContentOf(box)?.BootyList, onTouch: () => ShowBox(box));
            tile.IsLit = box == current;
        });
        m_pool.SetItems(current.Pool, (item, offer) => item.RefreshItem(offer, offer == picked, () =>
        {
            m_pending[current] = offer;
            ShowBox(current, offer);
        }));
    }

    private void Confirm()
    {
        if (m_gifts is null)
            return;

        if (EmptyBox is { } empty)
        {
            ShowBox(empty);
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_PERSONAIL_GIFT_NOT_ALL);
            return;
        }

        foreach (var (box, offer) in m_pending)
            m_gifts.ChooseReward(m_pack, box, offer.BootyID);

        Close();
    }
}

using Engine;
using net;

namespace Q9Game;

/// <summary>Lets the player pick a reward for each open place of the weekend's pack.</summary>
public sealed class ZMLBDiySelectUI : UIWindow
{
    [Child] private RowList<RewardTile> m_contents;
    [Child] private RowList<RewardOption> m_pool;
    private Button m_btnSure;
    private CSWeekendGiftContentCfgEntry[] m_choosable = [];
    private Dictionary<int, int> m_choices = [];

    public void Init(int giftId)
    {
        var data = ZMLBDataMgr.Instance;
        m_choosable = [.. data.ContenCfgList.Where(static content => content.GiftType == ZMLBDataMgr.Choosable)];
        m_choices = m_choosable
            .Select(content => data.GetCurSelectData(content.GiftID))
            .OfType<CSWeekendGiftContentEntry>()
            .ToDictionary(static saved => saved.GiftID, static saved => saved.BootyID);
        TurnTo(giftId);
    }

    protected override void BindMemberProperty() => m_btnSure.Clicked.Add(Confirm);

    private static IEnumerable<CSWeekendGiftBootyCfgEntry> PoolOf(CSWeekendGiftContentCfgEntry content) =>
        content.BootyAwardList.Take(content.BootyAwardNum).Where(static offer => offer.BootyAwardList.AwardItemCnt > 0);

    /// <param name="picked">Just now. Without it the reward that the server has saved is marked.</param>
    private void TurnTo(int giftId, int? picked = null)
    {
        if (Array.Find(m_choosable, content => content.GiftID == giftId) is not { } current) return;
        m_contents.SetItems(m_choosable, (tile, content) =>
        {
            var choice = PoolOf(content).FirstOrDefault(offer => offer.BootyID == m_choices.GetValueOrDefault(content.GiftID, -1));
            tile.ShowReward("", choice?.BootyAwardList, onTouch: () => TurnTo(content.GiftID));
            tile.IsLit = content == current;
        });
        var marked = picked ?? ZMLBDataMgr.Instance.GetCurSelectData(giftId)?.BootyID;
        m_pool.SetItems(PoolOf(current),
            (option, offer) => option.Init(offer.BootyAwardList.AwardItem[0], offer.BootyID == marked, () => Pick(giftId, offer.BootyID)));
    }

    private void Pick(int giftId, int bootyId)
    {
        m_choices[giftId] = bootyId;
        TurnTo(giftId, bootyId);
    }

    private void Confirm()
    {
        if (Array.Find(m_choosable, content => !m_choices.ContainsKey(content.GiftID)) is { } open)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_PERSONAIL_GIFT_NOT_ALL);
            TurnTo(open.GiftID);
            return;
        }

        ZMLBNetMgr.Instance.WeekendGiftSetGiftReq(m_choices);
        Close();
    }
}

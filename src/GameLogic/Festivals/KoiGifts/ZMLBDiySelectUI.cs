/*
 * Works on a draft of the player's choices, one BootyID per GiftID, and sends it as a whole only
 * on confirmation. Init must be called after the window opens: it loads the draft from the choices
 * saved by the server and shows the given content. Touching a content or picking a reward comes
 * back to ShowContent, which redraws both lists. Confirm either leads the player to a content that
 * still lacks a choice, or sends the draft and closes.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Lets the player choose rewards of the koi pack.</summary>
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
        // Saved entries for contents outside m_choosable are dropped, so Confirm does not send
        // them back. DistinctBy keeps the first entry of a GiftID, because ToDictionary throws on
        // a duplicate key.
        m_choices = data.WeekendGiftData.GiftContentList
            .Where(saved => Array.Exists(m_choosable, content => content.GiftID == saved.GiftID))
            .DistinctBy(static saved => saved.GiftID)
            .ToDictionary(static saved => saved.GiftID, static saved => saved.BootyID);
        ShowContent(giftId);
    }

    protected override void BindMemberProperty() => m_btnSure.Clicked.Add(Confirm);

    private static IEnumerable<CSWeekendGiftBootyCfgEntry> PoolOf(CSWeekendGiftContentCfgEntry content) =>
        content.BootyAwardList.Where(static offer => offer.BootyAwardList.AwardItemCnt > 0);

    /// <param name="picked">The reward that was chosen just now; null marks the one that the server has saved.</param>
    private void ShowContent(int giftId, int? picked = null)
    {
        if (Array.Find(m_choosable, content => content.GiftID == giftId) is not { } current)
            return;

        m_contents.SetItems(m_choosable, (tile, content) =>
        {
            // A content without a choice looks for BootyID -1. If no offer in the pool matches,
            // choice is null and the tile gets no reward.
            var choice = PoolOf(content).FirstOrDefault(offer => offer.BootyID == m_choices.GetValueOrDefault(content.GiftID, -1));
            tile.ShowReward("", choice?.BootyAwardList, onTouch: () => ShowContent(content.GiftID));
            tile.IsLit = content == current;
        });
        var marked = picked ?? ZMLBDataMgr.Instance.GetCurSelectData(giftId)?.BootyID;
        m_pool.SetItems(PoolOf(current),
            (option, offer) => option.Init(offer.BootyAwardList.AwardItem[0], offer.BootyID == marked, () => ChooseReward(giftId, offer.BootyID)));
    }

    private void ChooseReward(int giftId, int bootyId)
    {
        m_choices[giftId] = bootyId;
        ShowContent(giftId, bootyId);
    }

    private void Confirm()
    {
        // With contents 1, 2 and 3 and choices for 1 and 3, content 2 is shown and nothing is
        // sent.
        if (Array.Find(m_choosable, content => !m_choices.ContainsKey(content.GiftID)) is { } open)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_PERSONAIL_GIFT_NOT_ALL);
            ShowContent(open.GiftID);
            return;
        }

        ZMLBNetMgr.Instance.WeekendGiftSetGiftReq(m_choices);
        Close();
    }
}

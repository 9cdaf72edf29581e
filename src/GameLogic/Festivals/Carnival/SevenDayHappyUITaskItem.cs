/*
 * Shows one subtask through one of two child rows: the gift pack if the entry has gift rewards,
 * the task tier otherwise. The page sorts the entries by their state and then has each row filled,
 * and the buttons send their claim or purchase through the network manager.
 */
using net;

namespace Q9Game;

/// <summary>A row of a carnival day: a task, or a gift on sale.</summary>
public sealed class SevenDayHappyUITaskItem : UIWindowWidget
{
    [Child] private TierRow m_task;
    [Child] private GiftPackRow m_gift;

    private static SevenDayHappyDataMgr Data => SevenDayHappyDataMgr.Instance;

    /// <summary>
    /// Without a progress entry neither pattern matches, so the task counts as neither claimed nor
    /// completed. The page sorts gifts by this state too.
    /// </summary>
    public static TierState StateOf(CSCarnivalSubTaskCfgEntry sub)
    {
        var state = Data.GetTaskDataEntry(sub.TaskID, sub.TaskSubID);
        return Tier.StateOf(state is { HaveDrawn: not 0 }, state is { CompleteTime: not 0 });
    }

    public void Init(CSCarnivalSubTaskCfgEntry sub)
    {
        m_gift.Show(SevenDayHappyDataMgr.IsGift(sub));
        // Both children are set at each call, so a row that is filled again with the other kind of
        // entry switches over completely.
        m_task.Show(!m_gift.Visible);
        if (m_gift.Visible)
            m_gift.ShowPack(PackOf(sub));
        else
            m_task.ShowTier(TierOf(sub));

        // The row takes the height of the child in use, so the hidden one leaves no gap in the
        // list.
        transform.Height = (m_gift.Visible ? m_gift.transform : m_task.transform).Height;
    }

    private static Tier TierOf(CSCarnivalSubTaskCfgEntry sub) =>
        new(sub.TaskDesc, sub.TaskBootyList, StateOf(sub), () => WelfareNetMgr.Instance.ReqDrawnCarnivalTaskAward(sub.TaskID, sub.TaskSubID))
        {
            Progress = (Data.GetTaskDataEntry(sub.TaskID, sub.TaskSubID)?.Progress ?? 0, sub.MaxProgress),
            ShortensNeed = true,
        };

    private static GiftPack PackOf(CSCarnivalSubTaskCfgEntry sub)
    {
        var price = Cost.Money(sub.MoneyType, sub.SalePrice);
        var bought = Data.GetGiftBuyNum(sub.GiftID);
        // The pack gets what is left and the limit: with a limit of 3 and 1 bought, 2 remain,
        // while the note names 1 and 3.
        return new(sub.TaskDesc, sub.GiftBootyList, sub.LimitCnt - bought, sub.LimitCnt, price,
            () => Offers.Buy(goodsId: 0, price, () => WelfareNetMgr.Instance.ReqBuyCarnivalGift(sub.TaskID, sub.TaskSubID, (int)sub.GiftID)))
        {
            Note = G.R(TextDefine.ID_LABEL_WELFARE_LIMIT_COUNT, bought, sub.LimitCnt),
            SoldOutTip = null, // the button says so already
            FormerPrice = G.R(TextDefine.ID_LABEL_SEVEN_DAY_GIFT_ITEM_OLD_TEXT, sub.OriPrice),
        };
    }
}

using net;

namespace Q9Game;

/// <summary>The target gifts ("A bargain for you"): packs offered for a limited time after reaching a goal.</summary>
public sealed partial class WelfareDataMgr
{
    private CSTargetGiftEntry[] m_liveTargetGifts = [];

    /// <summary>The kinds with a new gift that hasn't popped up yet.</summary>
    public HashSet<TargetGiftType> NewTargetGifts { get; } = [];

    /// <summary>
    /// Replaces the gifts, and marks new ones to pop up. Those that were there before the login don't count as new, except the growth gift once a day.
    /// </summary>
    public void UpdateTargetGiftData(CSNotifyTargetGiftData data)
    {
        CSTargetGiftEntry[] live = [.. data.TargetGiftList.Where(static gift => gift is { ReachTime: not 0, BuyTime: 0 })];
        foreach (var gift in live)
        {
            var kind = (TargetGiftType)gift.Type;
            var isKnown = m_liveTargetGifts.Any(old => (old.Type, old.GoodID, old.GiftID) == (gift.Type, gift.GoodID, gift.GiftID));
            if (!isKnown && (data.IsLogIn == 0 || (kind == TargetGiftType.TARGET_GIFT_TYPE_GROWTH && data.IsTodayFirst == 1)))
                NewTargetGifts.Add(kind);
        }

        m_liveTargetGifts = live;
        Event.TargetGiftDataChange();
    }

    public CSTargetGiftEntry? GetTargetGiftEntry(TargetGiftType kind) => Array.Find(m_liveTargetGifts, gift => gift.Type == (uint)kind);

    public CSTargetGiftEntry? GetTargetGiftEntryById(uint goodsId) => Array.Find(m_liveTargetGifts, gift => gift.GoodID == goodsId);

    public int TargetGiftSecondsLeft(TargetGiftType kind) =>
        GetTargetGiftEntry(kind) is { } gift ? (int)Math.Max(0, gift.ReachTime + gift.DelayTime - TimeUtil.GetServerSeconds()) : 0;

    public bool CheckTargetGiftOpen(TargetGiftType kind) => TargetGiftKind.Of(kind) is { } known
        && FuncOpenMgr.Instance.CheckFuncOpen(known.Func)
        && TargetGiftSecondsLeft(kind) > 0;

    private void ClearTargetGifts()
    {
        m_liveTargetGifts = [];
        NewTargetGifts.Clear();
    }
}

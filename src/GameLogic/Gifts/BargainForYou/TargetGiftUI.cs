/*
 * Draws the live gift of the kind given to UpdateGift, and draws it again when gift or shop data
 * change. A purchase goes through Offers, whose callback sends the request. When the window is
 * destroyed it raises the close event of its kind, on which TargetGiftProgress relies to finish.
 */
using net;

namespace Q9Game;

/// <summary>Sells a target gift: a pack offered for a limited time after reaching a goal. Closes when it is bought.</summary>
public sealed class TargetGiftUI : GiftWindow
{
    private TargetGiftType m_curGiftType;

    protected override int[] Events => [IWelfareUI_Event.TargetGiftDataChange, IShopLogicEvent_Event.OnShopDataChange];

    public void UpdateGift(TargetGiftType giftType)
    {
        m_curGiftType = giftType;
        Refresh();
    }

    protected override void Refresh()
    {
        // Until UpdateGift has run the kind is 0, which has no settings, so an early event draws
        // nothing.
        if (TargetGiftKind.Of(m_curGiftType) is not { } kind)
            return;

        // UpdateTargetGiftData keeps only gifts not yet bought, so a bought one is missing here
        // after the next push.
        if (Data.GetTargetGiftEntry(m_curGiftType) is not { } gift)
        {
            Close();
            return;
        }

        m_banner.Picture = kind.Picture;
        m_banner.Head = gift.Name.Length > 0 ? gift.Name : HeadlineOf(kind, gift);
        // The shop's goods may arrive later, which refreshes the window.
        if (gift.GoodID != 0 && ShopDataMgr.Instance.GetTargetGiftBagDatas(gift.GoodID) is null)
        {
            HideGift();
            return;
        }

        // The end is a sum in server seconds: reached at 1000 with a delay of 600, the gift ends
        // at 1600.
        m_banner.CountTo(gift.ReachTime + gift.DelayTime, TextDefine.ID_LABEL_TARGET_GIFT_DISAPPEAR);
        // DiscountRate is by how many percent the pack is worth more than it costs.
        ShowOffer(gift.BootyList, gift.GoodID, PriceOf(gift), BargainTag.Gain(gift.DiscountRate));
    }

    protected override void OnClickBuyBtn()
    {
        if (Data.GetTargetGiftEntry(m_curGiftType) is not { } gift)
            return;

        // The window can still be open when the time is over, so the click checks again.
        if (!Offers.Check(Data.TargetGiftSecondsLeft(m_curGiftType) > 0, TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END))
            return;

        Offers.Buy(gift.GoodID, PriceOf(gift), () =>
        {
            Net.BuyTargetGiftReq(gift.GiftID);
            Close();
        });
    }

    protected override void OnDestroy() => TargetGiftKind.Of(m_curGiftType)?.RaiseClosed(GameEvent.Get<ILevelUI>());

    private static Cost PriceOf(CSTargetGiftEntry gift) => Cost.Money(gift.CurrencyType, gift.CurrencyCount);

    private string HeadlineOf(TargetGiftKind kind, CSTargetGiftEntry gift)
    {
        if (m_curGiftType == TargetGiftType.TARGET_GIFT_TYPE_ROLE_LEVEL)
            return G.R(kind.Headline, gift.TargetParam);

        if (m_curGiftType is not (TargetGiftType.TARGET_GIFT_TYPE_CHAPTER or TargetGiftType.TARGET_GIFT_TYPE_LOSE_CHAPTER))
            return G.R(kind.Headline);

        // For chapters TargetParam is an id to look up, not the number to show; an unknown chapter
        // leaves the headline empty.
        return LevelCfgMgr.Instance.GetChapterCfg((int)gift.TargetParam) is { } chapter ? G.R(kind.Headline, chapter.ChapterNum) : "";
    }
}

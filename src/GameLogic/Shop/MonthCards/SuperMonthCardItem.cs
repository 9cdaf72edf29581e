/*
 * Draws one month card with its two rows of reward slots, and passes on the player's taps.
 * InitItem reads the state from SuperMonthCardDataMgr, then gives each slot to a
 * SuperMonthCardAwardItem, which looks up the reward to display. Buying, claiming and choosing
 * only send requests, so the widgets keep their look until InitItem runs again with newer data.
 * The click handlers read m_card and m_slot at the time of the tap, so one binding serves whatever
 * card or slot was set last.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>A month card with its rewards.</summary>
public sealed class SuperMonthCardItem : UIWindowWidget
{
    private readonly List<SuperMonthCardAwardItem> m_firstAwardItems = [], m_dailyAwardItems = [];
    private Image m_imgFace, m_imgState;
    private ZorText m_textTitle, m_textState, m_textDescribe, m_textPrice;
    private Transform m_tfFirst, m_tfDaily;
    private SceneObject m_itemAward, m_goGot;
    private Button m_btnBuy, m_btnAward;
    private CSNotifySuperMonthCardEntry m_card = new();

    private static SuperMonthCardDataMgr Data => SuperMonthCardDataMgr.Instance;

    public void InitItem(CSNotifySuperMonthCardEntry card)
    {
        m_card = card;
        var (isBought, isClaimed) = (Data.CheckIsCardBuy(card.CardType), Data.CheckIsDailyCardGet(card.CardType));
        // Any type other than MoonCard gets the second picture and texts.
        var (picture, title, describe) = card.CardType == SuperMonthCardDataMgr.MoonCard
            ? ("yk_zise03", TextDefine.ID_LABEL_SHOP_MOON_CARD, TextDefine.ID_LABEL_SUPER_MONTH_CARD_CHAOZHI_DESCRIBE)
            : ("yk_chengse03", TextDefine.ID_LABEL_SHOP_SUN_CARD, TextDefine.ID_LABEL_SUPER_MONTH_CARD_HAOHUA_DESCRIBE);
        UICommonCfg.SetSprite(m_imgFace, picture);
        m_textTitle.Text = G.R(title);
        m_textDescribe.Text = card.PrivilegeType == 0 ? "" : G.R(describe);
        // CheckIsCardBuy is true only if GetCardData finds an entry, so the null-forgiving
        // operator holds on this branch.
        m_textState.Text = isBought
            ? G.R(TextDefine.ID_LABEL_SUPER_MONTH_CARD_REST_DAY, Data.GetCardData(card.CardType)!.LastDays)
            : G.R(TextDefine.ID_LABEL_SUPER_MONTH_CARD_UN_ACTIVE);
        ShowColours(isBought);
        m_textPrice.Text = Offers.PriceText(card.GoodsID);
        // The purchase rewards count as taken once the card is bought, the daily ones only while
        // the last claim falls on the current server day.
        ShowSlots(m_firstAwardItems, m_tfFirst, SuperMonthCardDataMgr.OnPurchase, isBought);
        ShowSlots(m_dailyAwardItems, m_tfDaily, SuperMonthCardDataMgr.Daily, isClaimed);
        // The two flags give three states: not bought shows the buy button, bought but unclaimed
        // the award button, bought and claimed the mark.
        m_btnBuy.SceneObject.SetActive(!isBought);
        m_btnAward.SceneObject.SetActive(isBought && !isClaimed);
        m_goGot.SetActive(isBought && isClaimed);
    }

    protected override void BindMemberProperty()
    {
        m_btnAward.Clicked.Add(() => SuperMonthCardNetMgr.Instance.RequestAwardSuperMonthCard(m_card.CardType));
        m_btnBuy.AddSingleClick(() =>
        {
            // One optional slot without a choice is enough to stop the purchase; a card with no
            // optional slots passes at once.
            if (Data.CheckCardIsSelectbyType(m_card.CardType))
                ShopNetMsgMgr.Instance.ChargeCheckReq((uint)m_card.GoodsID);
            else
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_SHOP_CHOOSE_REWARD_FIRST);
        });
    }

    private static void SetColours(ZorText text, (string Fill, string Edge) colours)
    {
        text.Color = UICommonCfg.ParseColor(colours.Fill);
        DUIUitl.SetOutLineColor(text.Transform, UICommonCfg.ParseColor(colours.Edge));
    }

    private void ShowColours(bool isBought)
    {
        UISpriteHelper.Instance.SetGray(m_imgState, !isBought);
        SetColours(m_textState, isBought ? ("FFF191", "a63b1e") : ("FFFFFF", "414141"));
        SetColours(m_textTitle, m_card.CardType == SuperMonthCardDataMgr.MoonCard ? ("F6D484", "3E2056") : ("FAE17E", "751E1F"));
    }

    private void ShowSlots(List<SuperMonthCardAwardItem> items, Transform row, uint bootyType, bool isTaken)
    {
        var slots = Data.GetSuperMonthCardBootyCfgById(m_card.CardType, bootyType);
        AdjustIconNum(items, slots.Count, row, m_itemAward);
        // Zip pairs by position and stops at the shorter list, so the items must match the slots
        // in number first.
        foreach (var (item, slot) in items.Zip(slots))
            item.InitAwardItem(slot, isTaken);
    }
}

/// <summary>A reward slot of a month card. Some can be chosen until the card is bought.</summary>
public sealed class SuperMonthCardAwardItem : UIWindowWidget
{
    private const float c_takenShade = 0.6f;
    [Child] private RewardItemEx m_reward;
    private Button m_btnChoose;
    private SceneObject m_goOptional;
    private CSSuperMonthCardBootyCfg m_slot = new();

    /// <summary>
    /// Looked up anew at each read, so it follows a choice that the server has since confirmed.
    /// </summary>
    private CSChooseBootyEntry? Reward => SuperMonthCardDataMgr.Instance.GetReward(m_slot);

    public void InitAwardItem(CSSuperMonthCardBootyCfg slot, bool isTaken)
    {
        m_slot = slot;
        var award = Reward?.BootyList.FirstAward();
        // Buying the card fixes the choice, even for an optional slot.
        var canChoose = slot.IsOptional != 0 && !SuperMonthCardDataMgr.Instance.CheckIsCardBuy((int)slot.CardType);
        m_reward.Show(award is not null);
        // Without an award only the choose button shows. With one, the optional mark tells that a
        // tap on the reward can still change it.
        m_btnChoose.SceneObject.SetActive(award is null);
        m_goOptional.SetActive(award is not null && canChoose);
        if (award is null)
            return;

        m_reward.InitItem(award);
        m_reward.SetShowHadGetState(isTaken, c_takenShade);
        // Set on each call, because a slot that could be chosen becomes fixed after the purchase
        // and must lose its old callback.
        if (canChoose)
            m_reward.SetCallBack(_ => OpenSelection());
        else
            m_reward.SetDefalutCB(award);
    }

    protected override void BindMemberProperty() => m_btnChoose.Clicked.Add(OpenSelection);

    /// <summary>
    /// Passes 0 as the current choice while there is none. The picked id goes to the server and
    /// isn't stored here.
    /// </summary>
    private void OpenSelection() => PropSelectUI.Open(
        Reward?.BootyID ?? 0, [.. m_slot.BootyIDList.Select(static offer => new PropSelectData(offer.BootyID, offer.BootyList))],
        bootyId => SuperMonthCardNetMgr.Instance.RequestSuperMonthCardChooseBooty(m_slot, bootyId), closesBeside: false);
}

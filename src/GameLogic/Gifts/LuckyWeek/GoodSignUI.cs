/*
 * Draws everything from the shared welfare data; claims, choices and the purchase only go out as
 * requests, and new data comes back through the manager. Refresh fills the banner, the price and a
 * tile for each day, and ShowDay decides by the day's state whether a tap claims or opens the
 * choice of rewards. Buy starts the payment only once no optional day lacks a reward.
 */
using System.Numerics;
using Engine;
using net;

namespace Q9Game;

/// <summary>Sells the lucky week's card, which gives a reward on each of seven days. On some days the player can choose the reward.</summary>
public sealed class GoodSignUI() : WelfareWindow(activity: null)
{
    private const float c_tileStartScale = 0.2f, c_firstTileDuration = 0.2f, c_durationStep = 0.07f;

    [Child] private RowList<RewardTile> m_days;
    [Child] private PriceTag m_price;
    private ZorText m_textRatio;
    private Button m_btnBuy;

    protected override int[] Events => [IWelfareUI_Event.OnLuckyWeekCardChange, IShopLogicEvent_Event.OnShopDataChange];

    public override bool IsSpecialAlphaUI() => true;

    public override bool NeedBlur() => true;

    protected override void BindMemberProperty() => m_btnBuy.AddSingleClick(Buy);

    protected override void OnFirstVisible()
    {
        if (!Data.LuckyWeekCardDailyClick)
            Net.ClickLuckyWeekReq();

        foreach (var (index, day) in m_days.Rows.Index())
        {
            day.transform.LocalScale = new(c_tileStartScale);
            // Later tiles grow more slowly, which gives a wave: the first takes 0.2 s, the seventh
            // (index 6) 0.2 + 6 * 0.07 = 0.62 s.
            Tweens.Scale(day.transform, Vector3.One, c_firstTileDuration + (index * c_durationStep)).Eased(Ease.OutCubic);
        }
    }

    protected override void Refresh()
    {
        // Configuration and card data come in separate messages, so nothing is drawn until both
        // are there.
        if (Data is not { LuckyWeekCardCfg: { } cfg, LuckyWeekCard: { } card })
            return;

        m_banner.CountTo(card.ActEndTime);
        m_days.SetItems(Data.LuckyWeekCardDays, ShowDay);
        m_textRatio.Text = G.R(TextDefine.ID_LABEL_WELFARE_PERCENT_BACK, cfg.RebateValue);
        m_price.ShowPrice(Data.LuckyWeekCardIsBuy ? G.R(TextDefine.ID_LABEL_TARGET_GIFT_HAS_BUY) : Offers.PriceText(cfg.GoodID));
        UISpriteHelper.Instance.SetGray(m_btnBuy.SceneObject, Data.LuckyWeekCardIsBuy || cfg.GoodID == 0);
    }

    private static void ShowDay(RewardTile tile, CSLuckyWeekCardCfgEntry day)
    {
        var reward = Data.GetLuckyWeekCardReward(day);
        var state = Tier.StateOf(Data.CheckLuckyWeekCardHasTaked(day.Day), Data.CheckLuckyWeekCardCanTakeAward(day.Day));
        // An optional day opens the choice only in the Waiting state; in other states its tap goes
        // to Claim, as for a fixed day.
        var canChoose = day.IsOptional != 0 && state == TierState.Waiting;
        tile.ShowReward(G.R(TextDefine.ID_LABEL_COMM_DAY_NO, day.Day), reward?.BootyList, state, canChoose ? Choose : Claim);
        tile.IsChangeable = canChoose && reward is not null;
        if (state != TierState.Claimable)
            tile.ShowTipsOnPicture();

        void Claim() => Net.LuckyWeekCardAwardReq(day.Day);

        void Choose() => PropSelectUI.Open(
            reward?.BootyID ?? 0, [.. day.BootyData.Select(static offer => new PropSelectData(offer.BootyID, offer.BootyList))],
            chosen => Net.ChangeLuckyWeekCardReq((uint)day.Day, chosen));
    }

    private static void Buy()
    {
        if (Data is not { LuckyWeekCardCfg: { } cfg, LuckyWeekCardIsBuy: false })
            return;

        // Fixed days pass at once. An optional day passes only if the chosen id matches one of its
        // offers, so a single open day stops the purchase.
        var isChosen = Data.LuckyWeekCardDays.All(static day => day.IsOptional == 0 || Data.GetLuckyWeekCardReward(day) is not null);
        if (Offers.Check(isChosen, TextDefine.ID_LABEL_TRIBAL_CARNIVAL_CHOOSE_GOOD))
            Offers.Charge(cfg.GoodID);
    }
}

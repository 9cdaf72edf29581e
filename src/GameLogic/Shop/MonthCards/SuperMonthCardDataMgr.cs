using net;
using ResDef;

namespace Q9Game;

/// <summary>The month cards: their rewards, which cards the player has, and which rewards he has chosen.</summary>
public sealed class SuperMonthCardDataMgr : BaseLogicSys<SuperMonthCardDataMgr>
{
    /// <summary>Types of cards.</summary>
    public const int MoonCard = 1, SunCard = 2;

    /// <summary>Types of reward slots: given once on purchase, or every day.</summary>
    public const uint OnPurchase = 1, Daily = 2;

    private CSNotifySuperMonthCardData? m_data;
    private uint m_svrYinYeziMoney;
    private bool m_isClick;

    public CSNotifySuperMonthCardCfg? SuperMonthCardCfg { get; private set; }

    public List<CSNotifySuperMonthCardEntry> Cards => SuperMonthCardCfg?.CardList ?? [];

    private IEnumerable<CSSuperMonthCardDataEntry> Bought =>
        m_data?.MonthCardList.Where(static card => card.BuyMonthCardTime != 0) ?? [];

    private bool IsKnown => m_data is not null && SuperMonthCardCfg is not null;

    public override void OnRoleLogout()
    {
        SuperMonthCardCfg = null;
        m_data = null;
        m_svrYinYeziMoney = 0;
        m_isClick = false;
    }

    /// <summary>Points that the cards bring, a currency of their own.</summary>
    public uint GetCurYinYeziMoney() => m_svrYinYeziMoney;

    public void OnNotifyYinYeziMoney(CSSuperMonthCardScoreNotify notify)
    {
        var old = m_svrYinYeziMoney;
        m_svrYinYeziMoney = notify.ScoreValue;
        GameEvent.Get<IActorLogicEvent>().OnMainPlayerCurrencyChange(CurrencyType.CURRENCY_SUPERMONTHCARD_SCORE, old, m_svrYinYeziMoney);
    }

    public void UpdateSuperCardCfg(CSNotifySuperMonthCardCfg cfg) => SuperMonthCardCfg = cfg;

    public void UpdateSuperCardData(CSNotifySuperMonthCardData data)
    {
        m_data = data;
        m_isClick = data.IsClick == 1;
        GameEvent.Get<ISuperMonthCardUI>().UpdateSuperMonthCardData();
    }

    public CSSuperMonthCardDataEntry? GetCardData(int cardType) =>
        m_data?.MonthCardList.FirstOrDefault(card => card.MonthCardType == cardType);

    /// <summary>The card type of these goods; 0 if they aren't a month card.</summary>
    public int GetCardTypeById(uint goodsId) => Cards.Find(card => card.GoodsID == goodsId)?.CardType ?? 0;

    public bool CheckIsCardBuy(int cardType) => GetCardData(cardType) is { BuyMonthCardTime: not 0 };

    public bool CheckIsDailyCardGet(int cardType) =>
        GetCardData(cardType) is { RecvDailyAwardTimestamp: not 0 and var time }
        && TimeUtil.CalcDiffDay(time, (uint)TimeUtil.GetServerSeconds(), (uint)CSSuperMonthCardDataEntry.DayStart) == 0;

    /// <param name="bootyType">0 for all slots.</param>
    public List<CSSuperMonthCardBootyCfg> GetSuperMonthCardBootyCfgById(int cardType, uint bootyType) =>
        SuperMonthCardCfg?.CardBootyList.FindAll(slot => slot.CardType == cardType && (bootyType == 0 || slot.BootyType == bootyType)) ?? [];

    /// <summary>The slot's fixed or chosen reward; null while the player hasn't chosen.</summary>
    public CSChooseBootyEntry? GetReward(CSSuperMonthCardBootyCfg slot)
    {
        var rewards = slot.BootyIDList;
        if (slot.IsOptional == 0)
            return rewards.FirstOrDefault();

        if (GetCardData((int)slot.CardType) is not { } card)
            return null;

        var choices = slot.BootyType == OnPurchase ? card.BuyBootyFieldList : card.DailyBootyFieldList;
        var chosen = choices.FirstOrDefault(choice => choice.Field == slot.Field)?.BootyID;
        return rewards.FirstOrDefault(reward => reward.BootyID == chosen);
    }

    /// <summary>Whether the player has chosen a reward for every slot of the card that lets him choose.</summary>
    public bool CheckCardIsSelectbyType(int cardType) =>
        GetSuperMonthCardBootyCfgById(cardType, bootyType: 0).TrueForAll(slot => slot.IsOptional == 0 || GetReward(slot) is not null);

    public bool CheckRedPoint() => IsKnown && (!m_isClick || Bought.Any(card => !CheckIsDailyCardGet((int)card.MonthCardType)));

    public bool CheckEntranceOpen()
    {
        if (!IsKnown)
            return false;

        if (Bought.Any())
            return m_data!.ActEndTime >= TimeUtil.GetServerSeconds();

        return FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_MONTH_CARD_ACT)
            && ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_MONTH_CARD_ACT);
    }

    /// <summary>Marks the month cards as seen, here and on the server, which removes their red dot.</summary>
    public void CheckRedPointRefreshCondition()
    {
        if (m_isClick)
            return;

        m_isClick = true;
        SuperMonthCardNetMgr.Instance.RequestClickSuperMonthCard();
        GameEvent.Get<ISuperMonthCardUI>().UpdateSuperMonthCardRedPoint();
    }
}

/*
 * Links the month cards to the server in both directions. Init routes notifications into
 * SuperMonthCardDataMgr, and the request methods send the player's actions without touching the
 * local data themselves.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Talks with the server about the month cards.</summary>
public sealed class SuperMonthCardNetMgr : DataCenterModule<SuperMonthCardNetMgr>
{
    public override void Init()
    {
        var (client, data) = (GameClient.Instance, SuperMonthCardDataMgr.Instance);
        // The data manager keeps these two message objects as its state; from the score message it
        // takes just a number.
        client.ListenWithCopy<CSNotifySuperMonthCardCfg>(data.UpdateSuperCardCfg);
        client.ListenWithCopy<CSNotifySuperMonthCardData>(data.UpdateSuperCardData);
        client.Listen<CSSuperMonthCardScoreNotify>(data.OnNotifyYinYeziMoney);
        // Registers the method, not its result, so the balance is read when it is asked for.
        FeatureMoney.Instance.Register(CurrencyType.CURRENCY_SUPERMONTHCARD_SCORE, data.GetCurYinYeziMoney);
    }

    public void RequestAwardSuperMonthCard(int cardType) =>
        GameClient.Instance.Claim<CSRecvSuperMonthCardAwardReq, CSRecvSuperMonthCardAwardRes>(req => req.MonthCardType = cardType);

    /// <summary>Reports that the player has opened the window, which clears its red dot.</summary>
    public void RequestClickSuperMonthCard() => GameClient.Instance.SendRequest<CSSuperMonthCardClickReq, CSSuperMonthCardClickRes>();

    /// <summary>
    /// Card type, booty type and field together name the slot; GetReward finds the choice by the
    /// same three.
    /// </summary>
    public void RequestSuperMonthCardChooseBooty(CSSuperMonthCardBootyCfg slot, uint bootyId) =>
        GameClient.Instance.SendRequest<CSSuperMonthCardChooseBootyReq, CSSuperMonthCardChooseBootyRes>(
            req =>
            {
                req.MonthCardType = slot.CardType;
                req.BootyType = slot.BootyType;
                req.Field = slot.Field;
                req.BootyID = bootyId;
            });
}

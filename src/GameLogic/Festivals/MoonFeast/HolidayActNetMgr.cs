/*
 * Carries the holiday's messages between the server and HolidayActDataMgr. Init registers a
 * handler for each push and reply that changes the stored data, and those handlers raise the
 * events that redraw the pages. The remaining methods send requests: claims name a tier or level,
 * purchases and exchanges name a DangWei. None of them edits the stored data, so the pages change
 * only once the server's answer or push is handled.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the holiday (Moon Feast).</summary>
public sealed class HolidayActNetMgr : DataCenterModule<HolidayActNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    public override void Init()
    {
        var data = HolidayActDataMgr.Instance;
        // Messages are reused. The handlers that get no copy only store copies of entries.
        Client.ListenWithCopy<CSNotifyFestActCfg>(data.UpdateFestActCfg);
        Client.Listen<CSGetFestCumuConsumeConfRes>(data.UpdateLimitChargeData);
        // Unlike the tiers above, the progress is passed on as queries over the message without
        // copying its entries, so the message itself has to be a copy.
        Client.ListenWithCopy<CSGetFestCumuConsumeDataRes>(data.UpdateCumuConsumeData);
        Client.Listen<CSGetFestCumuChargeConfRes>(data.UpdataCumuChargeActEntry);
        Client.ListenWithCopy<CSGetFestCumuChargeDataRes>(data.UpdataCumuChargeActData);
        Client.Listen<CSNotifyFestLianXuChargeCfg>(data.UpdataLianXuChargeCfg);
        Client.ListenWithCopy<CSNotifyFestLianXuChargeData>(data.UpdataLianXuChargeData);
        Client.ListenWithCopy<CSNfFestLianXuChargeAwardData>(data.UpdataLianXuChargeAwardData);
        Client.Listen<CSNotifyFestLevelLimitGiftCfg>(data.UpdataLevelLimitGiftRes);
        Client.ListenWithCopy<CSNotifyFestLevelLimitGiftData>(data.HandLevelLimitGiftData);
        // Shows the rewards of a bought or free pack. SendLevelLimitGiftBuyReq sends for
        // listeners, so its reply is handled here and not at the call.
        Client.Listen<CSFestLevelLimitGiftBuyRes>(static res => GameClient.ShowRewards(res.BootyAwardList));
        Client.Listen<CSNotifyFestivalJiziCfg>(data.UpdataFestivalExchangeCfg);
        Client.ListenWithCopy<CSNotifyFestivalJiziData>(data.UpdataFestivalExchangeData);
        Client.Listen<CSFestivalZLLevelConfig>(data.NotifyFestivalZlLevelConfig);
        Client.ListenWithCopy<CSFestivalZhanLingData>(data.NotifyFestivalZlData);
    }

    /// <summary>Requests the tiers for topping up, which the server doesn't send by itself.</summary>
    public void RequestChargeTiers()
    {
        // Does nothing until the client has entered.
        if (!Client.IsEntered)
            return;

        // Tiers and progress are two requests. Their replies reach the listeners set up in Init,
        // so nothing is returned or awaited here.
        Client.SendOneWay<CSGetFestCumuChargeConfReq>();
        Client.SendOneWay<CSGetFestCumuChargeDataReq>();
    }

    /// <summary>
    /// The tier is named by the amount it needs, not by its position: the tier for 100 is claimed
    /// with 100.
    /// </summary>
    public void SendGetCumuChargeAwardReq(int money) => Client.Claim<CSGetFestCumuChargeAwardReq, CSGetFestCumuChargeAwardRes>(req => req.CumuMoney = money);

    /// <summary>
    /// Sends only the level of the spending goal, without its currency or amount.
    /// </summary>
    public void CumuConsumeAwardReq(int costLevel) =>
        Client.Claim<CSGetFestCumuConsumeAwardReq, CSGetFestCumuConsumeAwardRes>(req => req.CumuMoneyLevel = costLevel);

    /// <summary>
    /// Used both for free packs and for packs that cost a currency; those sold for money go through
    /// Offers.Charge instead.
    /// </summary>
    public void SendLevelLimitGiftBuyReq(uint dangwei) =>
        Client.SendForListeners<CSFestLevelLimitGiftBuyReq, CSFestLevelLimitGiftBuyRes>(req => req.DangWei = dangwei);

    public void SendFestivalExchangeExchangeReq(uint dangwei, uint exchangeCnt) =>
        Client.Claim<CSFestivalJiziExchangeReq, CSFestivalJiziExchangeRes>(req => (req.DangWei, req.ExchangeCnt) = (dangwei, exchangeCnt));

    /// <summary>
    /// With isGetAll set to 1 no single level is meant, so level and type are sent as 0.
    /// </summary>
    public void ReqZlGetAllAward() => ReqFestivalZlGetAward(isGetAll: 1, level: 0, awardType: 0);

    /// <summary>
    /// Claims one reward: a level needs the award type as well to say which of its rewards is
    /// meant.
    /// </summary>
    public void ReqZlGetAward(int level, FestivalZhanLingLevelAwardType awardType) => ReqFestivalZlGetAward(isGetAll: 0, level, (int)awardType);

    /// <summary>
    /// The window closes from the reply's callback, not on sending, so it stays open while the
    /// request is under way.
    /// </summary>
    public void FestivalZhanLingBuyLevelReq(int targetLevel) => Client.SendRequest<CSFestivalZhanLingBuyLevelReq, CSFestivalZhanLingBuyLevelRes>(
        req => req.TargetLevel = targetLevel, static _ => GameEvent.Get<IHolidayActUI>().CloseFestivalZlBuyLvUI());

    /// <summary>Claims rewards of the pass. A refusal shows no message: the rewards stay claimable.</summary>
    private static void ReqFestivalZlGetAward(byte isGetAll, int level, int awardType) =>
        Client.SendRequest<CSFestivalZhanLingGetAwardReq, CSFestivalZhanLingGetAwardRes>(
            req =>
            {
                req.IsGetAll = isGetAll;
                req.Level = level;
                req.AwardTpye = awardType;
            },
            static res => GameClient.ShowRewards(res.BootyList, withExp: true),
            onRefused: static _ => { });
}

/*
 * Feeds the server's messages about the dice adventure to its data and config managers, and sends
 * the player's requests. Init must run first, because state, config tables and the rewards of
 * bought packs all arrive through the handlers registered there. Most requests show their rewards
 * from their own reply; a dice roll goes to the data manager instead.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Talks with the server about the adventure on a dice board.</summary>
public sealed class GreatAdventureNetMgr : DataCenterModule<GreatAdventureNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    public override void Init()
    {
        var (data, config) = (GreatAdventureDataMgr.Instance, GreatAdventureConfigMgr.Instance);
        Client.Keep<CSJiangHuChessboardData>(data.UpadateGreatAdventureData);
        Client.Keep<CSJiangHuExchangeShopData>(data.UpadateGreatAdventureShopData);
        Client.Keep<CSJiangHuTaskData>(data.UpadateGreatAdventureTaskData);
        Client.Listen<CSJiangHuActivityGiftData>(data.UpadateGreatAdventureGiftData);
        Client.Listen<CSNotifyEachAwardData>(data.UpadateGreatAdventureRoundAwardData);
        Client.Listen<CSNotifyCurrencyChange>(data.UpdateReels);
        // Also comes unasked, for a pack that was bought with money.
        Client.Listen<CSUseCurrencyBuyGiftRes>(static res => GameClient.ShowRewards(res.BootyList));
        // The tables of the shop, rounds, gifts and tasks come from the server too, so the config
        // manager has them only after these messages.
        Client.Keep<CSSendJHExchangeShopCfg>(config.UpdateSendJHExchangeShopCfg);
        Client.Keep<CSSendJHEachBootyCfg>(config.UpdateSendJHEachBootyCfg);
        Client.Keep<CSSendJHExchangeShopUnlockCfg>(config.UpdateSendJHExchangeShopUnlockCfg);
        Client.Keep<CSSendJHActivityGiftCfg>(config.UpdateSendJHActivityGiftCfg);
        Client.Keep<CSSendJHActivityTaskCfg>(config.UpdateSendJHActivityTaskCfg);
        Client.Listen<CSSendJiangHuAdventureParamCfg>(config.UpdateSendJHParamCfg);
        // The lambda reads Reels at each call, so the amount follows UpdateReels without a new
        // registration.
        FeatureMoney.Instance.Add(CurrencyType.CURRENCY_GREAT_ADVENTURE_REEL, () => data.Reels);
    }

    /// <summary>
    /// The reply is copied before it is handed over, so the data manager can hold the result after
    /// the callback without depending on the message object.
    /// </summary>
    public void DiceRollReq(int count) =>
        Client.Ask<CSDiceRollReq, CSDiceRollRes>(req => req.Cnt = count, static res => GreatAdventureDataMgr.Instance.UpadateAwardData(ProtoUtil.Copy(res)!));

    public void GetRoundAwardReq(int round) =>
        Client.Ask<CSGetRoundAwardReq, CSGetRoundAwardRes>(req => req.Round = round, static res => GameClient.ShowRewards(res.BootyList));

    public void JhExchangeCommodityReq(int exchangeId, int count) => Client.Ask<CSJHExchangeCommodityReq, CSJHExchangeCommodityRes>(
        req => (req.ExchangeID, req.ExchangeCnt) = (exchangeId, count), static res => GameClient.ShowRewards(res.BootyList));

    /// <summary>
    /// The tier travels in the request's field Floos.
    /// </summary>
    public void JhExchangeExtarCommodityReq(int tier) =>
        Client.Ask<CSGetJHShopExtraAwardReq, CSGetJHShopExtraAwardRes>(req => req.Floos = tier, static res => GameClient.ShowRewards(res.BootyList));

    public void GreatAdventureGetTaskAwardReq(uint taskId) =>
        Client.Ask<CSGetJHTaskAwardReq, CSGetJHTaskAwardRes>(req => req.TaskID = taskId, static res => GameClient.ShowRewards(res.BootyList));

    /// <summary>
    /// No callback is given here, because the listener in Init already shows the rewards of this
    /// reply. Showing them here as well, as the other requests do, would show them twice.
    /// </summary>
    public void GreatAdventureGetGiftAwardReq(int giftId) => Client.Await<CSUseCurrencyBuyGiftReq, CSUseCurrencyBuyGiftRes>(req => req.GiftID = giftId);
}

/*
 * Connects the adventure to the server in both directions. Init routes server messages to the data
 * and config managers, which store them, and the other methods send the player's requests. The
 * requests change no local state themselves: what was bought or collected arrives in separate
 * messages. Rewards are shown as soon as the answer comes, except those of a dice throw, which the
 * data manager holds back until the piece has arrived.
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
        var data = GreatAdventureDataMgr.Instance;
        var config = GreatAdventureConfigMgr.Instance;
        // The data manager keeps the board and the task entries as objects, so their handlers take
        // a copy of the message. The handlers for gifts, laps and currency only read numbers out
        // of it and need none.
        Client.ListenWithCopy<CSJiangHuChessboardData>(data.UpadateGreatAdventureData);
        Client.ListenWithCopy<CSJiangHuExchangeShopData>(data.UpadateGreatAdventureShopData);
        Client.ListenWithCopy<CSJiangHuTaskData>(data.UpadateGreatAdventureTaskData);
        Client.Listen<CSJiangHuActivityGiftData>(data.UpadateGreatAdventureGiftData);
        Client.Listen<CSNotifyEachAwardData>(data.UpadateGreatAdventureRoundAwardData);
        Client.Listen<CSNotifyCurrencyChange>(data.UpdateReels);
        // Also comes unasked, for a pack that was bought with money.
        Client.Listen<CSUseCurrencyBuyGiftRes>(static res => GameClient.ShowRewards(res.BootyList));
        Client.ListenWithCopy<CSSendJHExchangeShopCfg>(config.UpdateSendJHExchangeShopCfg);
        Client.ListenWithCopy<CSSendJHEachBootyCfg>(config.UpdateSendJHEachBootyCfg);
        Client.ListenWithCopy<CSSendJHExchangeShopUnlockCfg>(config.UpdateSendJHExchangeShopUnlockCfg);
        Client.ListenWithCopy<CSSendJHActivityGiftCfg>(config.UpdateSendJHActivityGiftCfg);
        Client.ListenWithCopy<CSSendJHActivityTaskCfg>(config.UpdateSendJHActivityTaskCfg);
        Client.Listen<CSSendJiangHuAdventureParamCfg>(config.UpdateSendJHParamCfg);
        // Registers a function instead of a number, so each read gives the current Reels, even
        // after a logout has set them to 0.
        FeatureMoney.Instance.Register(CurrencyType.CURRENCY_GREAT_ADVENTURE_REEL, () => data.Reels);
    }

    /// <summary>
    /// The answer is copied because its BootyList outlives this callback: UpadateAwardData stores
    /// it, and ShowAward reads it only when the animation ends or is skipped.
    /// </summary>
    public void DiceRollReq(int count) =>
        Client.SendRequest<CSDiceRollReq, CSDiceRollRes>(
            req => req.Cnt = count, static res => GreatAdventureDataMgr.Instance.UpadateAwardData(ProtoUtil.Copy(res)!));

    /// <summary>
    /// The round is the number of laps that the milestone demands (its CompleteCnt), not its place
    /// in the list.
    /// </summary>
    public void GetRoundAwardReq(int round) =>
        Client.SendRequest<CSGetRoundAwardReq, CSGetRoundAwardRes>(req => req.Round = round, static res => GameClient.ShowRewards(res.BootyList));

    public void JhExchangeCommodityReq(int exchangeId, int count) => Client.SendRequest<CSJHExchangeCommodityReq, CSJHExchangeCommodityRes>(
        req =>
        {
            req.ExchangeID = exchangeId;
            req.ExchangeCnt = count;
        },
        static res => GameClient.ShowRewards(res.BootyList));

    public void JhExchangeExtarCommodityReq(int tier) =>
        Client.SendRequest<CSGetJHShopExtraAwardReq, CSGetJHShopExtraAwardRes>(req => req.Floos = tier, static res => GameClient.ShowRewards(res.BootyList));

    public void GreatAdventureGetTaskAwardReq(uint taskId) =>
        Client.SendRequest<CSGetJHTaskAwardReq, CSGetJHTaskAwardRes>(req => req.TaskID = taskId, static res => GameClient.ShowRewards(res.BootyList));

    /// <summary>
    /// Takes no callback for the answer. The listener that Init registers for
    /// CSUseCurrencyBuyGiftRes shows the rewards, just as for packs bought with money.
    /// </summary>
    public void GreatAdventureGetGiftAwardReq(int giftId) =>
        Client.SendForListeners<CSUseCurrencyBuyGiftReq, CSUseCurrencyBuyGiftRes>(req => req.GiftID = giftId);
}

/*
 * Sends the festival's requests and passes the server's messages to SpringActivityDataMgr. An
 * incoming message is stored first and then announced with SpringActivityDataChange, on which the
 * home button, the window and its pages refresh. Init must register the handlers before the
 * messages come, as the one-way requests get their answers through them.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the New Year's festival.</summary>
public sealed class SpringActivityNetMgr : DataCenterModule<SpringActivityNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static SpringActivityDataMgr Data => SpringActivityDataMgr.Instance;

    public override void Init()
    {
        // Messages are reused. The handlers that get no copy only store copies of entries.
        Client.Listen(ThenNotify<CSXinChunWishAwardCfg>(Data.UpdtaFestivalWishCfg));
        // WishData holds on to this message, so it needs a copy of its own.
        Client.ListenWithCopy(ThenNotify<CSXinChunWishAwardData>(Data.UpdtaFestivalWishData));
        Client.Listen(ThenNotify<CSNotifyXinChunWeekCardCfg>(Data.UpdtaFestivalSignActCfg));
        Client.ListenWithCopy(ThenNotify<CSNotifyXinChunWeekCardData>(Data.UpdtaFestivalSignActData));
        Client.Listen(ThenNotify<CSNotifyXinChunJiziCfg>(Data.UpdataFestivalExchangeCfg));
        // The data manager passes on a query over this message that is evaluated when read. The
        // copy keeps it valid however late that is.
        Client.ListenWithCopy(ThenNotify<CSNotifyXinChunJiziData>(Data.UpdateFestivalExchangeData));
        Client.Listen(ThenNotify<CSNotifyXinChunLimitGiftCfg>(Data.HandChaoZhiGifts));
        // Shows the rewards and stores nothing, so there is no change to announce.
        Client.Listen<CSNotifyXinChunGiftBuySuccAward>(static push => GameClient.ShowRewards(push.BootyAwardList));
    }

    /// <summary>Requests the wishes and their gifts. Only the gifts come as a reply; the server sends the rest as other messages.</summary>
    public void XinChunWishAwardCfgReq()
    {
        // Nothing is sent before the client has entered, and nothing is queued for later.
        if (!Client.IsEntered)
            return;

        Client.SendRequest<CSXinChunWishCumuGiftCfgReq, CSXinChunWishCumuGiftCfgRes>(
            onReply: ThenNotify<CSXinChunWishCumuGiftCfgRes>(Data.UpdtaFestivalWishGiftCfg));
        Client.SendOneWay<CSXinChunWishAwardCfgReq>();
    }

    public void XinChunFestivalSignActCfgReq() => Client.SendOneWay<CSXinChunWeekCardCfgReq>();

    public void XinChunLimitGiftCfgReq() => Client.SendOneWay<CSXinChunLimitGiftCfgReq>();

    public void XinChunJiziCfgReq() => Client.SendOneWay<CSXinChunJiziCfgReq>();

    /// <summary>
    /// Sends the whole choice for a day in one request. The ids are cast to unsigned, so they
    /// mustn't be negative.
    /// </summary>
    public void SpringWishChangeReq(IEnumerable<int> bootyIds, int day) => Client.SendRequest<CSChangeWishAwardReq, CSChangeWishAwardRes>(req =>
    {
        req.Day = day;
        foreach (var id in bootyIds)
            req.BootyList.Add(new() { BootyID = (uint)id });
    });

    public void SpringWishRecRewardReq() => Client.Claim<CSReceiveWishAwardReq, CSReceiveWishAwardRes>();

    /// <summary>
    /// The day is the one that identifies the gift, a number of login days, and not today's date.
    /// </summary>
    public void SpringWisGiftBuyReq(int day) => Client.Claim<CSBuyXinChunWishCumuGiftReq, CSBuyXinChunWishCumuGiftRes>(req => req.Day = day);

    public void SendFestivalSignActSignReq(uint day) => Client.Claim<CSXinChunWeekCardAwardReq, CSXinChunWeekCardAwardRes>(req => req.SignDay = (int)day);

    public void SendFestivalExchangeExchangeReq(uint dangwei) => Client.Claim<CSXinChunJiziExchangeReq, CSXinChunJiziExchangeRes>(req => req.DangWei = dangwei);

    /// <summary>Returns a handler that stores the message, and then raises SpringActivityDataChange.</summary>
    private static Action<T> ThenNotify<T>(Action<T> update) => message =>
    {
        // The listeners read the data manager during the event, so raising it before the update
        // would make them draw the old state.
        update(message);
        GameEvent.Get<ISpringActivityUI>().SpringActivityDataChange();
    };
}

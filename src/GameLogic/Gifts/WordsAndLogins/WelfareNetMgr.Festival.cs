/*
 * Sends claims for login days and word trades, and forwards the four festival messages to
 * WelfareDataMgr. New states come with those messages, not from the claims.
 */
using net;

namespace Q9Game;

/// <summary>Messages of the festival's login rewards, and of the words that are exchanged.</summary>
public sealed partial class WelfareNetMgr
{
    public void SendFestivalSignActSignReq(uint day) => Client.Claim<CSFestivalSignActSignReq, CSFestivalSignActSignRes>(req => req.SignDay = (int)day);

    /// <summary>
    /// Takes the key of a Trade, which OfferOf sets from the offer's DangWei.
    /// </summary>
    public void SendFestivalExchangeExchangeReq(uint dangwei) =>
        Client.Claim<CSFestivalExchangeExchangeReq, CSFestivalExchangeExchangeRes>(req => req.DangWei = dangwei);

    private static void ListenToFestival()
    {
        Client.ListenWithCopy<CSNotifyFestivalSignActCfg>(Data.UpdtaFestivalSignActCfg);
        Client.ListenWithCopy<CSNotifyFestivalSignActData>(Data.UpdtaFestivalSignActData);
        Client.ListenWithCopy<CSNotifyFestivalExchangeCfg>(Data.UpdataFestivalExchangeCfg);
        Client.ListenWithCopy<CSNotifyFestivalExchangeData>(Data.UpdataFestivalExchangeData);
    }
}

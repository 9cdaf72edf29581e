using net;

namespace Q9Game;

/// <summary>Talks with the server about the New Year's festival.</summary>
public sealed class SpringActivityNetMgr : DataCenterModule<SpringActivityNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static SpringActivityDataMgr Data => SpringActivityDataMgr.Instance;

    public override void Init()
    {
        Client.Listen(Told<CSXinChunWishAwardCfg>(Data.UpdtaFestivalWishCfg));
        Client.Keep(Told<CSXinChunWishAwardData>(Data.UpdtaFestivalWishData));
        Client.Listen(Told<CSNotifyXinChunWeekCardCfg>(Data.UpdtaFestivalSignActCfg));
        Client.Keep(Told<CSNotifyXinChunWeekCardData>(Data.UpdtaFestivalSignActData));
        Client.Listen(Told<CSNotifyXinChunJiziCfg>(Data.UpdataFestivalExchangeCfg));
        Client.Keep(Told<CSNotifyXinChunJiziData>(Data.UpdateFestivalExchangeData));
        Client.Listen(Told<CSNotifyXinChunLimitGiftCfg>(Data.HandChaoZhiGifts));
        Client.Listen<CSNotifyXinChunGiftBuySuccAward>(static push => GameClient.ShowRewards(push.BootyAwardList));
    }

    /// <summary>All but the gifts of the wishes comes as pushes.</summary>
    public void XinChunWishAwardCfgReq()
    {
        if (!Client.IsEntered) return;
        Client.Ask<CSXinChunWishCumuGiftCfgReq, CSXinChunWishCumuGiftCfgRes>(null, Told<CSXinChunWishCumuGiftCfgRes>(Data.UpdtaFestivalWishGiftCfg));
        Client.Tell<CSXinChunWishAwardCfgReq>();
    }

    public void XinChunFestivalSignActCfgReq() => Client.Tell<CSXinChunWeekCardCfgReq>();

    public void XinChunLimitGiftCfgReq() => Client.Tell<CSXinChunLimitGiftCfgReq>();

    public void XinChunJiziCfgReq() => Client.Tell<CSXinChunJiziCfgReq>();

    public void SpringWishChangeReq(IEnumerable<int> bootyIds, int day) => Client.Ask<CSChangeWishAwardReq, CSChangeWishAwardRes>(req =>
    {
        (req.Day, req.BootyCnt) = (day, 0);
        foreach (var id in bootyIds) req.BootyList[req.BootyCnt++].BootyID = (uint)id;
    });

    public void SpringWishRecRewardReq() => Client.Claim<CSReceiveWishAwardReq, CSReceiveWishAwardRes>();

    public void SpringWisGiftBuyReq(int day) => Client.Claim<CSBuyXinChunWishCumuGiftReq, CSBuyXinChunWishCumuGiftRes>(req => req.Day = day);

    public void SendFestivalSignActSignReq(uint day) => Client.Claim<CSXinChunWeekCardAwardReq, CSXinChunWeekCardAwardRes>(req => req.SignDay = (int)day);

    public void SendFestivalExchangeExchangeReq(uint dangwei) => Client.Claim<CSXinChunJiziExchangeReq, CSXinChunJiziExchangeRes>(req => req.DangWei = dangwei);

    private static Action<T> Told<T>(Action<T> update) => message =>
    {
        update(message);
        GameEvent.Get<ISpringActivityUI>().SpringActivityDataChange();
    };
}

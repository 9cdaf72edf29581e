/*
 * Init ties the server's pushes to DaLiJiangHuDataMgr: configuration and player data are stored
 * there, and the player data also raises UpdateData so that open views redraw. A strike's reply
 * goes into the strike history and is then raised as UpdateFistScore, while the reply to a claim
 * only shows its rewards.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Receives the data of the iron fist event, and sends the strikes and the claims of rewards.</summary>
public sealed class DaLiJiangHuNetMgr : DataCenterModule<DaLiJiangHuNetMgr>
{
    private static DaLiJiangHuDataMgr Data => DaLiJiangHuDataMgr.Instance;

    public override void Init()
    {
        // The balance is read at each query, and is 0 as long as no player data has arrived.
        FeatureMoney.Instance.Register(CurrencyType.CURRENCY_POWER_COIN, static () => Data.PlayerData?.PowerCoin ?? 0);
        GameClient.Instance.ListenWithCopy<CSNotifyPowerJiangHuConfig>(static push => Data.Config = push);
        GameClient.Instance.ListenWithCopy<CSNotifyPowerJiangHuData>(static push =>
        {
            Data.PlayerData = push;
            GameEvent.Get<IDaLiJiangHuUI>().UpdateData();
        });
    }

    public void PowerJiangHuFistReq(bool needShowWaitUI) => GameClient.Instance.SendRequest<CSPowerJiangHuFistReq, CSPowerJiangHuFistRes>(
        onReply: static res =>
        {
            Data.Strikes.Add((res.Type, res.AddScore));
            GameEvent.Get<IDaLiJiangHuUI>().UpdateFistScore(res.AddScore, res.Type);
        },
        needShowWaitUI: needShowWaitUI);

    public void PowerJiangHuAwardReq(uint dangWei) => GameClient.Instance.SendRequest<CSPowerJiangHuAwardReq, CSPowerJiangHuAwardRes>(
        req => req.DangWei = (byte)dangWei,
        static res => GameClient.ShowRewards(res.BootyList));
}

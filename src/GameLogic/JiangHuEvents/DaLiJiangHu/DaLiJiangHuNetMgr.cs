/*
 * Carries the dummy's messages between the server, DaLiJiangHuDataMgr and the UI. Init keeps the
 * latest config and player data and makes the power coin known as a currency; the two requests
 * strike the dummy and claim a tier.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Talks with the server about the training dummy.</summary>
public sealed class DaLiJiangHuNetMgr : DataCenterModule<DaLiJiangHuNetMgr>
{
    private static DaLiJiangHuDataMgr Data => DaLiJiangHuDataMgr.Instance;

    public override void Init()
    {
        FeatureMoney.Instance.Add(CurrencyType.CURRENCY_POWER_COIN, static () => Data.PlayerData.PowerCoin);
        GameClient.Instance.Keep<CSNotifyPowerJiangHuConfig>(static push => Data.Config = push);
        GameClient.Instance.Keep<CSNotifyPowerJiangHuData>(static push =>
        {
            // Stored before the event is raised, because listeners read the new values from Data.
            Data.PlayerData = push;
            GameEvent.Get<IDaLiJiangHuUI>().UpdateData();
        });
    }

    public void PowerJiangHuFistReq() => GameClient.Instance.Ask<CSPowerJiangHuFistReq, CSPowerJiangHuFistRes>(
        onReply: static res =>
        {
            // Only the log grows here; the total score and the coins change with the next push of
            // player data.
            Data.Strikes.Add((res.Type, res.AddScore));
            GameEvent.Get<IDaLiJiangHuUI>().UpdateFistScore(res.AddScore, res.Type);
        },
        needShowWaitUI: false);

    public void PowerJiangHuAwardReq(uint dangWei) =>
        GameClient.Instance.Ask<CSPowerJiangHuAwardReq, CSPowerJiangHuAwardRes>(req => req.DangWei = (byte)dangWei, static res => GameClient.ShowRewards(res.BootyList));
}

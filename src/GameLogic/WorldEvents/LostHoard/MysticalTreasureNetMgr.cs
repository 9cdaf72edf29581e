/*
 * Passes the server's pushes for the lost hoard to MysticalTreasureDataMgr and the replies to
 * finds to their caller. Each push is stored before OnTreasureDataChanged is raised, because the
 * listeners read the data manager and get nothing with the event.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Receives the data of the lost hoard, requests the finds, and registers its currency.</summary>
public sealed class MysticalTreasureNetMgr : DataCenterModule<MysticalTreasureNetMgr>
{
    private static MysticalTreasureDataMgr Data => MysticalTreasureDataMgr.Instance;

    public override void Init()
    {
        FeatureMoney.Instance.Register(CurrencyType.CURRENCY_TREASURE_SCORE, static () => Data.State.TreasureScore);
        GameClient.Instance.ListenWithCopy<CSNotifyJiangHuActCfg>(static push =>
        {
            Data.Config = push;
            GameEvent.Get<IMysticalTreasureUI>().OnTreasureDataChanged();
        });
        GameClient.Instance.ListenWithCopy<CSNotifyJiangHuActData>(static push =>
        {
            Data.UpdateTreasureData(push);
            GameEvent.Get<IMysticalTreasureUI>().OnTreasureDataChanged();
        });

        // No window requests an exchange yet.
        GameClient.Instance.Listen<CSJiangHuActExchangeRes>(static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_MYSTICAL_TREASURE_EXCHANGE_SUCCESS));
    }

    /// <summary>
    /// The caller holds the awards until its light has stopped, long after the reply was handled,
    /// so it is given a copy.
    /// </summary>
    public void HandleTreasureFindReq(Action<CSBootyAwardList> onFound) =>
        GameClient.Instance.SendRequest<CSJiangHuActFindReq, CSJiangHuActFindRes>(onReply: res => onFound(ProtoUtil.Copy(res.BootyAwardList)!));
}

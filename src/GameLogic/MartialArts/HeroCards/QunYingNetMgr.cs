/*
 * Carries messages about hero cards between the server and QunYingDataMgr. Init registers the
 * listeners that store pushed data, and the Send methods make the requests. The replies to
 * activating and salvaging only show a tip, so changed cards and bonds reach the data through the
 * listeners.
 */
using net;

namespace Q9Game;

/// <summary>Requests to draw and salvage hero cards and to activate bonds.</summary>
public sealed class QunYingNetMgr : DataCenterModule<QunYingNetMgr>
{
    private static QunYingDataMgr Data => QunYingDataMgr.Instance;

    private static GameClient Client => GameClient.Instance;

    public override void Init()
    {
        Client.Listen<CSNotifyCardBagCardData>(Data.UpdataCard);
        Client.Listen<CSNotifyCardActivatedData>(Data.UpdataActivedYuanfen);
        Client.Listen<CSNotifyCardChip>(static push => Data.UpdatateCardChipNum(push.CardChipNum));
        // Answers SendCardDataReq, which is sent one way and so has no callback of its own.
        Client.Listen<CSTakeCardDataRes>(static res =>
        {
            Data.UpdateTakeCardData(res.TakeCardDataList);
            GameEvent.Get<IQunYingLuUI>().UpdateTakeCardData(res);
        });
    }

    public void SendCardDataReq() => Client.SendOneWay<CSTakeCardDataReq>(static _ => { });

    public void SendCardTakeReq(int takeCardType, uint count) =>
        Client.SendRequest<CSTakeCardTakeReq, CSTakeCardTakeRes>(req => (req.TakeCardType, req.TakeCnt) = ((byte)takeCardType, count), static res =>
        {
            // Stored before the events are sent, so that their handlers read the new state. The
            // award event gets a copy because its window opens asynchronously and may still need
            // the message after this callback has ended.
            Data.UpdateTakeCardData(res.TakeCardBaseData);
            GameEvent.Get<IQunYingLuUI>().ShowQunYingWineAwardUI(ProtoUtil.Copy(res)!);
            GameEvent.Get<IQunYingLuUI>().UpdateTakeCardDataByType(res.TakeCardBaseData);
        });

    public void SendCardActivateReq(uint yuanfenId) => Client.SendRequest<CSCardActivateReq, CSCardActivateRes>(
        req => req.YuanfenId = yuanfenId,
        static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_QYL_ACTIVED_SUC));

    public void SendCardResolveReq(uint cardId, short count) => Client.SendRequest<CSCardResolveReq, CSCardResolveRes>(
        req => req.ResolveCardData.CardData.Add(new() { CardId = cardId, CardNum = count }),
        static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_QYL_RESOLVE_SUC));
}

using net;

namespace Q9Game;

/// <summary>Talks with the server about the Peach Feast.</summary>
public sealed class ImmortalCelebrationNetMgr : DataCenterModule<ImmortalCelebrationNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static ImmortalCelebrationDataMgr Data => ImmortalCelebrationDataMgr.Instance;

    public override void Init()
    {
        // Messages are reused. The handlers that get no copy only store copies of entries.
        Client.Listen<CSNotifyXianJieActSignCfg>(Data.UpdateImmortalCelebrationSignCfg);
        Client.ListenWithCopy<CSNotifyXianJieActSignData>(Data.UpdateImmortalCelebrationSignData);
        Client.Listen<CSNotifyXianJieActTaskCfg>(Data.UpdateImmortalCelebrationTaskCfg);
        Client.ListenWithCopy<CSNotifyXianJieActTaskData>(Data.UpdateImmortalCelebrationTaskData);
        Client.Listen<CSNotifyXianJieActArcheryCfg>(Data.NotifyShotArrowCfg);
        Client.ListenWithCopy<CSNotifyXianJieActArcheryData>(Data.NotifyShotArrowData);
        Client.Listen<CSNotifyXianJieActGiftCfg>(Data.UpdateGiftCfg);
        Client.ListenWithCopy<CSNotifyXianJieActGiftData>(Data.UpdateGiftData);
        Client.Listen<CSXianJieActGiftAwardRes>(static res => GameClient.ShowRewards(res.BootyAwardList));
        // The handler above only gets successful replies. A refused purchase opens the sale of diamonds.
        Client.RegCmdHandle(Command<CSXianJieActGiftAwardRes>.Id, static (_, pkg) =>
        {
            if (pkg?.Body.Find(Command<CSXianJieActGiftAwardRes>.Id) is CSXianJieActGiftAwardRes { Result.Ret: not 0 })
                GameEvent.Get<IShopUI>().ShowQuickBuyUI();
        });
    }

    public void SendImmortalCelebrationSignReq(uint day) => Client.Claim<CSXianJieActSignAwardReq, CSXianJieActSignAwardRes>(req => req.SignDay = day);

    public void SendImmortalCelebrationTaskReq(uint taskId, uint stage) =>
        Client.Claim<CSXianJieActTaskAwardReq, CSXianJieActTaskAwardRes>(req => (req.TaskID, req.Stage) = (taskId, stage));

    public void SendActArcheryReq() => Client.SendRequest<CSXianJieActArcheryReq, CSXianJieActArcheryRes>(
        onReply: static res => Data.UpdateArcheryOneShot(res.BootyAwardList, res.Score));

    public void SendActArcheryAwardReq(uint score) => Client.Claim<CSXianJieActArcheryAwardReq, CSXianJieActArcheryAwardRes>(req => req.ScoreCnt = score);

    /// <summary>Buys a gift for diamonds, or takes a free one.</summary>
    public void SendImmortalCelebrationBuyGiftReq(uint giftRank) =>
        Client.SendForListeners<CSXianJieActGiftAwardReq, CSXianJieActGiftAwardRes>(req => req.GiftRank = giftRank);

    /// <summary>Starts the purchase of a gift for real money.</summary>
    public void XianJieActGiftAwardPreReq(uint giftRank) => Client.SendRequest<CSXianJieActGiftAwardPreReq, CSXianJieActGiftAwardPreRes>(
        req => req.GiftRank = giftRank, static res => ShopNetMsgMgr.Instance.ChargeCheckReq(res.GiftID));
}

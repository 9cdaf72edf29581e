/*
 * Links the feast's server messages with FruitsFeastDataMgr, which keeps the state. Init registers
 * the handlers for the three pushes (player data, achievements and configuration), so pushed
 * changes reach the data only after it has run. The Req methods send what the windows and the
 * board ask for. Some also handle the reply, while the others send their request without a handler
 * here.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the fruit feast.</summary>
public sealed class FruitsFeastNetMgr : DataCenterModule<FruitsFeastNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static FruitsFeastDataMgr Data => FruitsFeastDataMgr.Instance;

    public override void Init()
    {
        Client.ListenWithCopy<CSNotifyXianGuoPlayerData>(static push => Data.UpdateNotifyXianGuoPlayerData(push));
        Client.ListenWithCopy<CSNotifyXianGuoAchieveData>(static push => Data.UpdateNotifyXianGuoaAchieveData(push));
        Client.ListenWithCopy<CSNotifyXianGuoConfigData>(static push => Data.UpdateXianGuoConfigData(push));
    }

    public void ReqXianGuoSaveScene(CSXianGuoFruitSceneData scene) =>
        Client.SendRequest<CSXianGuoSaveSceneReq, CSXianGuoSaveSceneRes>(req => req.FruitSceneData = scene);

    /// <summary>
    /// The reply first shows the score and grade through FruitsShowEvaluate, and only then does
    /// EndLineUpdateData apply the end of the chain to the data.
    /// </summary>
    public void ReqXianGuoFinStep(CSXianGuoFruitSceneData removed, FinStepType type) => Client.SendRequest<CSXianGuoFinStepReq, CSXianGuoFinStepRes>(
        req => (req.FinStepType, req.FruitData) = ((byte)type, removed),
        static res =>
        {
            GameEvent.Get<IFruitsFeastUI>().FruitsShowEvaluate((uint)res.Score, res.ShowType);
            Data.EndLineUpdateData();
        });

    public void ReqXianGuoItemUse(uint itemId) => Client.SendRequest<CSXianGuoItemUseReq, CSXianGuoItemUseRes>(
        req => req.ItemID = itemId,
        static res => Data.UseFruitsFeastItem(res.ItemID));

    public void ReqXianGuoItemBuy(uint itemId) => Client.SendRequest<CSXianGuoItemBuyReq, CSXianGuoItemBuyRes>(req => req.ItemID = itemId);

    /// <summary>
    /// The callback runs only when the reply arrives, and may be null if the caller has nothing to
    /// do then.
    /// </summary>
    public void ReqXianGuoBuySteps(int count, Action? onBought) => Client.SendRequest<CSXianGuoBuyStepsReq, CSXianGuoBuyStepsRes>(
        req => req.Count = count,
        _ => onBought?.Invoke());

    public void ReqXianGuoStepsAward(int steps) => Client.SendRequest<CSXianGuoStepsAwardReq, CSXianGuoStepsAwardRes>(req => req.Steps = steps, static res =>
    {
        // Stamps the box with the server's time, which makes GetStepAwardEntryTime positive, so
        // the box counts as claimed before the next player data push.
        Data.UpdateStepAward(res.Steps);
        GameClient.ShowRewards(res.BootyList);
    });

    public void GetXianGuoAcheveAwardReq(uint achieveId) =>
        Client.Claim<CSGetXianGuoAcheveAwardReq, CSGetXianGuoAcheveAwardRes>(req => req.AchieveID = achieveId);

    public void XianGuoBuyGiftReq(int giftId) => Client.Claim<CSXianGuoBuyGiftReq, CSXianGuoBuyGiftRes>(req => req.GiftID = giftId);
}

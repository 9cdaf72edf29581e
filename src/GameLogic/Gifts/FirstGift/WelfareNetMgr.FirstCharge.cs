/*
 * Sends the claims of both gifts, and passes the server's messages to WelfareDataMgr, which stores
 * them and raises the refresh events. The first gift's reply shows and reports the rewards; the
 * gift counts as claimed once a data message brings its AwardTime.
 */
using net;

namespace Q9Game;

/// <summary>Messages of the first and the second gift for topping up.</summary>
public sealed partial class WelfareNetMgr
{
    public void SendFirstChargeGiftAwardReq() => Client.SendRequest<CSFirstChargeGiftAwardReq, CSFirstChargeGiftAwardRes>(onReply: static res =>
    {
        GameClient.ShowRewards(res.BootyAwardList);
        DZorLib.DealMessage(SdkMessage.FirstChargeTaken, "");
        DealMessageUtil.Instance.DealMessageVnFunc("cs8hwa", "Day1_First_charge", isFirstDay: true);
    });

    public void SendSecondChargeGiftAwardReq() => Client.Claim<CSSecondChargeGiftAwardReq, CSSecondChargeGiftAwardRes>();

    private static void ListenToFirstCharge()
    {
        // These four handlers store the message object itself, so it must outlive the call.
        Client.ListenWithCopy<CSNotifyFirstChargeActCfg>(Data.UpdataFirstChargeCfg);
        Client.ListenWithCopy<CSNotifyFirstChargeActData>(Data.UpdataFirstChargeData);
        Client.ListenWithCopy<CSNotifySecondChargeActCfg>(Data.UpdateSecondChargeCfg);
        Client.ListenWithCopy<CSNotifySecondChargeActData>(Data.UpdateSecondChargeData);
    }
}

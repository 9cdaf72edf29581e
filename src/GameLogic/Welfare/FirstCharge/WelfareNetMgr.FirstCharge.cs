/*
 * Claims the gifts for the first and second top-up, and routes their configuration and progress to
 * the welfare data. The first claim has its own reply handler because it also reports the claim
 * outside the game.
 */
using net;

namespace Q9Game;

public sealed partial class WelfareNetMgr
{
    public void SendFirstChargeGiftAwardReq() => Client.Ask<CSFirstChargeGiftAwardReq, CSFirstChargeGiftAwardRes>(onReply: static res =>
    {
        GameClient.ShowRewards(res.BootyAwardList);
        // Both reports wait for the reply, so a click alone reports nothing.
        DZorLib.DealMessage(SdkMessage.FirstChargeTaken, "");
        DealMessageUtil.Instance.DealMessageVnFunc("cs8hwa", "Day1_First_charge", true);
    });

    public void SendSecondChargeGiftAwardReq() => Client.Claim<CSSecondChargeGiftAwardReq, CSSecondChargeGiftAwardRes>();

    private static void ListenToFirstCharge()
    {
        Client.Keep<CSNotifyFirstChargeActCfg>(Data.UpdataFirstChargeCfg);
        Client.Keep<CSNotifyFirstChargeActData>(Data.UpdataFirstChargeData);
        Client.Keep<CSNotifySecondChargeActCfg>(Data.UpdateSecondChargeCfg);
        Client.Keep<CSNotifySecondChargeActData>(Data.UpdateSecondChargeData);
    }
}

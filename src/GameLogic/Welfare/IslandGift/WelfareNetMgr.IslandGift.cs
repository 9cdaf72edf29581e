using net;

namespace Q9Game;

public sealed partial class WelfareNetMgr
{
    /// <summary>The screen waits for the reply, so that a second touch can't pay for a second draw.</summary>
    public void IslandGiftDrawReq() =>
        Client.Ask<CSIslandGiftDrawReq, CSIslandGiftDrawRes>(onReply: static res => Event.SendTruningGiftData(ProtoUtil.Copy(res)!));

    private static void ListenToIslandGift()
    {
        Client.Keep<CSNotifyIslandGiftCfg>(Data.UpdataIslandGiftCfg);
        Client.Listen<CSNotifyIslandGiftData>(Data.UpdataIslandGiftData);
    }
}

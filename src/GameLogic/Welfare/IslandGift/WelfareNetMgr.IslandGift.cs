using net;

namespace Q9Game;

public sealed partial class WelfareNetMgr
{
    /// <summary>Locks the screen until the reply, so that a double tap doesn't pay for two draws.</summary>
    public void IslandGiftDrawReq() =>
        Client.SendRequest<CSIslandGiftDrawReq, CSIslandGiftDrawRes>(onReply: static res => Event.SendTruningGiftData(ProtoUtil.Copy(res)!));

    private static void ListenToIslandGift()
    {
        Client.ListenWithCopy<CSNotifyIslandGiftCfg>(Data.UpdataIslandGiftCfg);
        Client.Listen<CSNotifyIslandGiftData>(Data.UpdataIslandGiftData);
    }
}

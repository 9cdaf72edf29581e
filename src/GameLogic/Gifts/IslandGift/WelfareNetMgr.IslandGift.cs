using net;

namespace Q9Game;

/// <summary>Messages of the gift island, a draw.</summary>
public sealed partial class WelfareNetMgr
{
    /// <summary>Locks the screen until the reply, so that a double tap doesn't pay for two draws.</summary>
    public void IslandGiftDrawReq() => Client.SendForListeners<CSIslandGiftDrawReq, CSIslandGiftDrawRes>(static _ => { });

    private static void ListenToIslandGift()
    {
        Client.ListenWithCopy<CSNotifyIslandGiftCfg>(Data.UpdataIslandGiftCfg);
        Client.Listen<CSNotifyIslandGiftData>(Data.UpdataIslandGiftData);
        Client.ListenWithCopy<CSIslandGiftDrawRes>(static res => Event.SendTruningGiftData(res));
    }
}

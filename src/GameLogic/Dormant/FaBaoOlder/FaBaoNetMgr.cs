/*
 * Routes two server pushes: one only raises a UI event, the other updates the current player.
 */
using net;

namespace Q9Game;

/// <summary>Hears what the server still says about the older treasures.</summary>
public sealed class FaBaoNetMgr : DataCenterModule<FaBaoNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.Listen<CSNotifyFaBaoData>(static _ => GameEvent.Get<IFaBaoUI>().UpdateFaBaoData());
        GameClient.Instance.Listen<CSNotifyFaBaoSpiritBagData>(static push =>
        {
            // Without a current player the push is dropped.
            if (DataCenterSys.Instance.m_curPlayerData is not { } player) return;
            // Set before the bag, whose update raises the UI event, so listeners already find the
            // new amount.
            player.UpdateHunLingJieJing((uint)push.SpiritCrystal);
            player.FaBaoData.UpdateFaBaoHunLingBagData(push);
        });
    }
}

/*
 * Passes the treasure pushes on, either as a bare UI event or into the current player's data.
 */
using net;

namespace Q9Game;

/// <summary>Handles the pushes of the old treasure system.</summary>
public sealed class FaBaoNetMgr : DataCenterModule<FaBaoNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.Listen<CSNotifyFaBaoData>(static _ => GameEvent.Get<IFaBaoUI>().UpdateFaBaoData());
        GameClient.Instance.Listen<CSNotifyFaBaoSpiritBagData>(static push =>
        {
            // Until there is player data, the push is ignored entirely.
            if (DataCenterSys.Instance.m_curPlayerData is not { } player)
                return;

            // The crystals come first because the bag update ends by raising the event on which
            // listeners read.
            player.UpdateHunLingJieJing((uint)push.SpiritCrystal);
            player.FaBaoData.UpdateFaBaoHunLingBagData(push);
        });
    }
}

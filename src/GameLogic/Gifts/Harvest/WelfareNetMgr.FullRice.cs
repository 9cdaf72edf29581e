/*
 * Sends the claims for cells and boxes, and passes the server's config and progress on to
 * FullRiceActData, which raises the UI events.
 */
using net;

namespace Q9Game;

/// <summary>Messages of the harvest board.</summary>
public sealed partial class WelfareNetMgr
{
    public void RiceFullActCellReq(uint cellId) => Client.Claim<CSRiceFullActCellReq, CSRiceFullActCellRes>(req => req.CellID = cellId);

    public void RiceFullActCumuBoxReq(uint noid) => Client.Claim<CSRiceFullActCumuBoxReq, CSRiceFullActCumuBoxRes>(req => req.NOID = noid);

    private static void ListenToFullRice()
    {
        // FullRiceActData holds on to message objects after the callback, hence the listener that
        // copies.
        Client.ListenWithCopy<CSNotifyRiceFullActCfg>(Data.FullRiceActData.UpdateActCfg);
        Client.ListenWithCopy<CSNotifyRiceFullActData>(Data.FullRiceActData.UpdateActData);
    }
}

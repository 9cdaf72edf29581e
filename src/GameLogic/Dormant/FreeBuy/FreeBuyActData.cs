/*
 * Holds the latest offers, purchases and end time from two separate pushes, each of which replaces
 * its part whole and raises the same UI event.
 */
using net;

namespace Q9Game;

/// <summary>Data of the activity whose goods are paid back after some days.</summary>
public sealed class FreeBuyActData
{
    public CSFreeBuyActCfgEntry[] Offers { get; private set; } = [];

    public CSFreeBuyActDataEntry[] Purchases { get; private set; } = [];

    public uint EndTime { get; private set; }

    /// <summary>
    /// The pushes are independent, so a listener may be told of offers while Purchases is still
    /// empty, or the reverse.
    /// </summary>
    public void RegisterHandlers()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyFreeBuyActCfg>(cfg =>
        {
            Offers = [.. cfg.AwardList];
            EndTime = cfg.EndTime;
            GameEvent.Get<IWelfareUI>().UpdateFreeBuyData();
        });
        GameClient.Instance.ListenWithCopy<CSNotifyFreeBuyActData>(data =>
        {
            Purchases = [.. data.AwardList];
            GameEvent.Get<IWelfareUI>().UpdateFreeBuyData();
        });
    }

    /// <summary>
    /// Raises no event, so a view that is open isn't told.
    /// </summary>
    public void Clear()
    {
        Offers = [];
        Purchases = [];
        EndTime = 0;
    }
}

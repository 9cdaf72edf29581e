/*
 * Links the event's data to the server. Init routes the two pushes into ThreeDayDataMgr, and the
 * other methods each send one request that names its target by id. None of them touches the stored
 * data, so a lit lantern or a taken reward shows only after the server pushes new state.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the Lanterns event.</summary>
public sealed class ThreeDayNetMgr : DataCenterModule<ThreeDayNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    public override void Init()
    {
        // The data manager keeps the message itself, and messages are reused, so it needs a copy
        // of its own. The same holds for the state below.
        Client.ListenWithCopy<CSNotifyThreeDayActConfig>(ThreeDayDataMgr.Instance.UpdateThreeDayConfig);
        Client.ListenWithCopy<CSNotifyThreeDayActData>(ThreeDayDataMgr.Instance.UpdateThreeDayData);
    }

    public void ThreeDayActLightGridReq(int gridID) => Client.Claim<CSThreeDayActLightGridReq, CSThreeDayActLightGridRes>(req => req.GridID = gridID);

    public void ThreeDayActConnectAwardReq(int displayID) =>
        Client.Claim<CSThreeDayActConnectAwardReq, CSThreeDayActConnectAwardRes>(req => req.DisplayID = displayID);

    public void ThreeDayActTaskAwardReq(int taskID) => Client.Claim<CSThreeDayActTaskAwardReq, CSThreeDayActTaskAwardRes>(req => req.TaskID = taskID);

    public void ThreeDayActQuickCompleteReq(int taskID) =>
        Client.Claim<CSThreeDayActQuickCompleteReq, CSThreeDayActQuickCompleteRes>(req => req.TaskID = taskID);

    public void ThreeDayActChargeAwardReq(int dangWei) => Client.Claim<CSThreeDayActChargeAwardReq, CSThreeDayActChargeAwardRes>(req => req.DangWei = dangWei);

    /// <summary>
    /// Picks the reward of a choice box within a tier. It goes through SendRequest, not Claim, and
    /// GetDiyBootyID reports the choice once the new state has arrived.
    /// </summary>
    public void ThreeDayActChangeBootyReq(int dangWei, int itemBoxId, int bootyId) =>
        Client.SendRequest<CSThreeDayActChangeBootyReq, CSThreeDayActChangeBootyRes>(req =>
        {
            req.DangWei = dangWei;
            req.ItemBoxID = itemBoxId;
            req.BootyID = bootyId;
        });

    /// <summary>
    /// The tuple assignment sets both fields in one expression.
    /// </summary>
    public void ThreeDayActExchangeReq(int dangWei, int count) =>
        Client.Claim<CSThreeDayActExchangeReq, CSThreeDayActExchangeRes>(req => (req.DangWei, req.Count) = (dangWei, count));

    public void ThreeDayActGetConsumeAwardReq(int dangWei) =>
        Client.Claim<CSThreeDayActGetConsumeAwardReq, CSThreeDayActGetConsumeAwardRes>(req => req.DangWei = dangWei);
}

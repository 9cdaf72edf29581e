/*
 * Wraps each retainer request in a method that fills in the message and sends it. Only recruiting
 * handles the reply; for the rest, the pages refresh when MenKeDataMgr receives the changed data.
 */
using net;

namespace Q9Game;

/// <summary>Sends the requests to recruit, deploy and upgrade retainers. The changed data comes by push.</summary>
public sealed class MenKeNetMgr : Singleton<MenKeNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    /// <summary>
    /// The window opens from the reply's callback, not at the tap, so it waits for the server's
    /// answer.
    /// </summary>
    public void MenKeActivateReq(int id) =>
        Client.SendRequest<CSMenKeActivateReq, CSMenKeActivateRes>(req => req.MenKeID = id, _ => GameEvent.Get<IMenKe>().ShowMenKeActiveUI(id));

    public void MenKeSetStationReq(int id, int stationId) =>
        Client.SendRequest<CSMenKeSetStationReq, CSMenKeSetStationRes>(req => (req.MenKeID, req.TargetStationID) = (id, stationId));

    public void MenKeUpgradeReq(int id) => Client.SendRequest<CSMenKeUpgradeReq, CSMenKeUpgradeRes>(req => req.MenKeID = id);

    public void MenKeStationUpgradeReq(int stationId) =>
        Client.SendRequest<CSMenKeStationUpgradeReq, CSMenKeStationUpgradeRes>(req => req.StationID = stationId);

    /// <summary>
    /// Names no station, so the choice is left to the server, whereas the automatic gear upgrade is
    /// bound to one station.
    /// </summary>
    public void MenKeStationAutoUpgradeReq() => Client.SendRequest<CSMenKeStationAutoUpgradeReq, CSMenKeStationAutoUpgradeRes>();

    public void MenKeEquipUpgradeReq(int stationId, int slot) =>
        Client.SendRequest<CSMenKeEquipUpgradeReq, CSMenKeEquipUpgradeRes>(req => (req.StationID, req.Slot) = (stationId, slot));

    public void MenKeEquipAutoUpgradeReq(int stationId) =>
        Client.SendRequest<CSMenKeEquipAutoUpgradeReq, CSMenKeEquipAutoUpgradeRes>(req => req.StationID = stationId);
}

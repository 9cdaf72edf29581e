/*
 * Keeps the stations of the latest push, sorted by id, until the next push or logout.
 */
using net;

namespace Q9Game;

/// <summary>The stations at which the player's retainers serve.</summary>
public sealed class MenKeDataMgr : DataCenterModule<MenKeDataMgr>
{
    private readonly SortedDictionary<uint, CSStationEntry> m_stations = [];

    public override void Init() => GameClient.Instance.Listen<CSNotifyMenKeStationData>(UpdateStations);

    public override void OnRoleLogout() => m_stations.Clear();

    public CSStationEntry? GetStationDataByStationId(uint stationId) => m_stations.GetValueOrDefault(stationId);

    public List<CSStationEntry> GetStationDataLists() => [.. m_stations.Values];

    private void UpdateStations(CSNotifyMenKeStationData push)
    {
        // A push replaces the whole list, so a station it leaves out is gone.
        m_stations.Clear();
        // Only the first StationCnt entries of the array are read, and a repeated id keeps the
        // last entry.
        foreach (var station in push.StationList.AsSpan(0, push.StationCnt)) m_stations[(uint)station.StationID] = station;
    }
}

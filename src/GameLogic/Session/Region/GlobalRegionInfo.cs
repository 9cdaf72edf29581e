/*
 * Reads one region of the JSON into read-only fields, with null texts turned into empty strings,
 * and defines the save record that keeps a region's id.
 */
namespace Q9Game;

/// <summary>A region of the world with its own services.</summary>
public sealed class GlobalRegionInfo(DJsonData json, int recommendId)
{
    public readonly int RegionID = json.GetIntDataByKey("RegionID");
    public readonly string RegionName = Text(json, "Name"), State = Text(json, "State");
    public readonly string DirPath = Text(json, "DirPath"), NoticePath = Text(json, "NoticePath"), UserPrivacyPath = Text(json, "UserPrivacyPath");
    public readonly string PayPath = Text(json, "PayPath"), CreateOrderPath = Text(json, "CreateOrderPath"), StopReasonPath = Text(json, "StopReasonPath");

    /// <summary>
    /// With a recommendId of 3, this is true just for a region whose RegionID is 3.
    /// </summary>
    public bool IsRecommend => RegionID == recommendId;

    private static string Text(DJsonData json, string key) => json.GetStringDataByKey(key) ?? "";
}

public sealed class GlobalRegionSaveData : BaseClientData
{
    /// <summary>
    /// Starts at 0, not at -1 like the server ids in LoginSaveData.
    /// </summary>
    [SaveKey("regionid")] public int m_regionId;
}

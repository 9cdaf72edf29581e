/*
 * Holds one entry of the downloaded region list, and the id under which the player's choice is
 * saved. GlobalRegionSys creates new objects from each usable answer and finds the chosen one
 * again by its id.
 */
namespace Q9Game;

/// <summary>A region of the world with its own services.</summary>
public sealed class GlobalRegionInfo(DJsonData json, int recommendId)
{
    public readonly int RegionID = json.GetIntDataByKey("RegionID");
    public readonly string RegionName = ReadText(json, "Name"), State = ReadText(json, "State");
    /// <summary>
    /// Where one of these is empty, PlatformConfigMgr uses the platform's address.
    /// </summary>
    public readonly string DirPath = ReadText(json, "DirPath"), NoticePath = ReadText(json, "NoticePath"), UserPrivacyPath = ReadText(json, "UserPrivacyPath");
    public readonly string PayPath = ReadText(json, "PayPath"), CreateOrderPath = ReadText(json, "CreateOrderPath");
    public readonly string StopReasonPath = ReadText(json, "StopReasonPath");

    public bool IsRecommend => RegionID == recommendId;

    private static string ReadText(DJsonData json, string key) => json.GetStringDataByKey(key) ?? "";
}

/// <summary>The region that the player has chosen.</summary>
public sealed class GlobalRegionSaveData : BaseClientData
{
    [SaveKey("regionid")] public int m_regionId;
}

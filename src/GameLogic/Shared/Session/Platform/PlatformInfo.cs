/*
 * Copies the addresses of one platform entry into read-only fields when it is constructed.
 * PlatformConfigMgr creates it for the entry whose name matches the current platform, and reads
 * the fields through its own properties.
 */
namespace Q9Game;

/// <summary>Service addresses of a channel. Missing ones are empty.</summary>
public sealed class PlatformInfo(DJsonData json)
{
    /// <summary>The channel's name for the services.</summary>
    public readonly string DirChannelName = ReadText(json, "DirChannelName");

    /// <summary>
    /// A GlobalPath that isn't empty makes GlobalRegionSys request the list of regions.
    /// </summary>
    public readonly string AuthPath = ReadText(json, "AuthPath"), DirPath = ReadText(json, "DirPath"), GlobalPath = ReadText(json, "GlobalPath");
    public readonly string NoticePath = ReadText(json, "NoticePath"), UserPrivacyPath = ReadText(json, "UserPrivacyPath");
    public readonly string StopReasonPath = ReadText(json, "StopReasonPath");
    public readonly string PayPath = ReadText(json, "PayPath"), CreateOrderPath = ReadText(json, "CreateOrderPath");
    public readonly string CheckCommentPath = ReadText(json, "CheckCommentPath");
    /// <summary>
    /// If the download address is empty, PlatformConfigMgr builds picture addresses from the upload
    /// address.
    /// </summary>
    public readonly string UploadImageUrlPath = ReadText(json, "UploadImageUrlPath"), DownloadImageUrlPath = ReadText(json, "DownloadImageUrlPath");
    public readonly string WXUploadImageUrlPath = ReadText(json, "WXUploadImageUrlPath"), WXDownloadImageUrlPath = ReadText(json, "WXDownloadImageUrlPath");
    public readonly string WXUploadGameClubDataPath = ReadText(json, "WXUploadGameClubDataPath");

    /// <summary>Base address for the simulated channel, mini-game host and voice service.</summary>
    public readonly string ChannelPath = ReadText(json, "ChannelPath");

    /// <summary>
    /// Turns null into an empty string, so the fields can be used without null checks. Static
    /// because field initializers can't call instance methods.
    /// </summary>
    private static string ReadText(DJsonData json, string key) => json.GetStringDataByKey(key) ?? "";
}

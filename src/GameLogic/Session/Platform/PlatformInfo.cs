namespace Q9Game;

/// <summary>Service addresses of a channel. Missing ones are empty.</summary>
public sealed class PlatformInfo(DJsonData json)
{
    /// <summary>The channel's name for the services.</summary>
    public readonly string DirChannelName = Text(json, "DirChannelName");

    public readonly string AuthPath = Text(json, "AuthPath"), DirPath = Text(json, "DirPath"), GlobalPath = Text(json, "GlobalPath");
    public readonly string NoticePath = Text(json, "NoticePath"), UserPrivacyPath = Text(json, "UserPrivacyPath");
    public readonly string StopReasonPath = Text(json, "StopReasonPath");
    public readonly string PayPath = Text(json, "PayPath"), CreateOrderPath = Text(json, "CreateOrderPath"), CheckCommentPath = Text(json, "CheckCommentPath");
    public readonly string UploadImageUrlPath = Text(json, "UploadImageUrlPath"), DownloadImageUrlPath = Text(json, "DownloadImageUrlPath");
    public readonly string WXUploadImageUrlPath = Text(json, "WXUploadImageUrlPath"), WXDownloadImageUrlPath = Text(json, "WXDownloadImageUrlPath");
    public readonly string WXUploadGameClubDataPath = Text(json, "WXUploadGameClubDataPath");

    /// <summary>Base address for the simulated channel, mini-game host and voice service.</summary>
    public readonly string ChannelPath = Text(json, "ChannelPath");

    private static string Text(DJsonData json, string key) => json.GetStringDataByKey(key) ?? "";
}

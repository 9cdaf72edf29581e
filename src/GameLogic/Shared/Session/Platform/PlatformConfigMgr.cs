using System.Globalization;
using BattleCore;

namespace Q9Game;

/// <summary>Addresses of all services. Those of the selected region come before those of the platform.</summary>
public sealed class PlatformConfigMgr : Singleton<PlatformConfigMgr>
{
    private const string c_file = "Config/PlatformInfo";

    private readonly PlatformInfo? m_currPlatInfo;

    /// <summary>The server's BattleVersion; 0 if its configuration names none.</summary>
    private readonly int m_serverVersion;

    /// <summary>Returns the service addresses of the local practice server for a channel name. Replaces the configuration file.</summary>
    public static Func<string, string?>? LocalServerConfig { get; set; }

    /// <summary>Whether the program contains the file with its service addresses. Works before any bundle is open.</summary>
    public static bool IsBuiltIn => Engine.Assets.Load<Engine.DataAsset>(c_file) is not null;

    public PlatformConfigMgr()
    {
        if ((LocalServerConfig?.Invoke(BaseConfigInfo.PlatformName) ?? DResources.LoadTextResource(c_file)) is not { } text)
        {
            DLogger.EditorFatal("load platform failed, read {0} asset failed!!", c_file);
            return;
        }

        if (DJson.Deserialize(text) is not { } config)
            return;

        EncryptKey = config.GetStringDataByKey("EncKey") ?? "";
        m_serverVersion = config.GetIntDataByKey("BattleVersion");
        var platforms = config.GetJsonDataByKey("Platform");
        for (var i = 0; i < (platforms?.ArrayCount ?? 0); i++)
        {
            var entry = platforms!.GetJsonDataByIndex(i)!;
            if (entry.GetStringDataByKey("Name") == BaseConfigInfo.PlatformName)
                m_currPlatInfo = new(entry);
        }

        if (m_currPlatInfo is null)
            DLogger.EditorFatal("read platform failed, find platform name[{0}] failed", BaseConfigInfo.PlatformName);
    }

    /// <summary>Encryption key of the connection to the game server.</summary>
    public string EncryptKey { get; } = "";

    /// <summary>Whether the server has told that it is older than the game. It wouldn't count the game's victories.</summary>
    public bool IsServerOutdated => m_serverVersion > 0 && m_serverVersion < BattleCoreMgr.GetBattleVersion();

    public string AuthUrl => m_currPlatInfo?.AuthPath ?? "";

    public string DirChannelName => m_currPlatInfo?.DirChannelName ?? "";

    /// <summary>Name of this build for the account and privacy services. The edition for Taiwan has its own names.</summary>
    public string PackageName => FirstNonEmpty(
        BaseConfigInfo.LocalAreaType == LocalAreaType.TW ? BaseConfigInfo.GetService(DPlatform.IsIosPlatform() ? "PkgNameTWIos" : "PkgNameTW")
            : DZorLib.GetSdkCfg("PkgName"),
        DirChannelName);

    public string GlobalPath => m_currPlatInfo?.GlobalPath ?? "";

    public string UploadImageUrlPath => m_currPlatInfo?.UploadImageUrlPath ?? "";

    /// <summary>Upload address for photos in mini-games; empty elsewhere.</summary>
    public string WXUploadImageUrlPath => MiniGameLib.IsMiniGame() ? m_currPlatInfo?.WXUploadImageUrlPath ?? "" : "";

    public string WXUploadGameClubDataPath => m_currPlatInfo?.WXUploadGameClubDataPath ?? "";

    /// <inheritdoc cref="PlatformInfo.ChannelPath"/>
    public string ChannelPath => m_currPlatInfo?.ChannelPath ?? "";

    public string CheckCommentPath => m_currPlatInfo?.CheckCommentPath ?? "";

    public string DirUrlPath => FirstNonEmpty(Region?.DirPath, m_currPlatInfo?.DirPath);

    public string NoticeUrl => FirstNonEmpty(Region?.NoticePath, m_currPlatInfo?.NoticePath);

    public string CreateOrderUrl => FirstNonEmpty(Region?.CreateOrderPath, m_currPlatInfo?.CreateOrderPath);

    public string PayUrl => FirstNonEmpty(Region?.PayPath, m_currPlatInfo?.PayPath);

    public string StopReasonPath => FirstNonEmpty(Region?.StopReasonPath, m_currPlatInfo?.StopReasonPath);

    public string UserPrivacyPath => FirstNonEmpty(Region?.UserPrivacyPath, m_currPlatInfo?.UserPrivacyPath);

    private static GlobalRegionInfo? Region => GlobalRegionSys.Instance.CurRegion;

    private string ImageBase => FirstNonEmpty(m_currPlatInfo?.DownloadImageUrlPath, m_currPlatInfo?.UploadImageUrlPath);

    /// <summary>Returns the address of a picture that a player has uploaded.</summary>
    /// <param name="md5FileName">File name, whose first digits determine the folders.</param>
    public string ConvertImagePath(string md5FileName)
    {
        const int digits = 3, perFolder = 4;
        var baseUrl = MiniGameLib.IsMiniGame() && !DPlatform.IsInstantGame() ? GetWXDownloadImagePath() : GetDownloadImagePath();
        if (baseUrl.Length == 0 || md5FileName.Length < 2 * digits)
            return "";

        // Both numbers must be parsed, so this isn't "&&".
        var isNumbered = int.TryParse(md5FileName.AsSpan(0, digits), NumberStyles.AllowHexSpecifier, null, out var first)
            & int.TryParse(md5FileName.AsSpan(digits, digits), NumberStyles.AllowHexSpecifier, null, out var second);
        return isNumbered ? $"{baseUrl}/{first / perFolder}/{second / perFolder}/{md5FileName}" : "";
    }

    public string GetDownloadImagePath() => GetImageFolder(ImageBase);

    public string GetWXDownloadImagePath() => GetImageFolder(FirstNonEmpty(m_currPlatInfo?.WXDownloadImageUrlPath, m_currPlatInfo?.WXUploadImageUrlPath));

    /// <summary>Returns the address of a sprite that contains text, in another language.</summary>
    public string GetDownloadImageUrl(string languageName, string spriteName) => $"{ImageBase}{languageName}/{spriteName}";

    /// <summary>Returns the address of the list of such sprites.</summary>
    /// <param name="version">0 for the list without a version.</param>
    public string GetDownloadImageConfigUrl(string languageName, int version) =>
        $"{ImageBase}{languageName}/LocalizationSpriteCfg{(version == 0 ? "" : $"_{version}")}.bytes";

    private static string GetImageFolder(string address) => address.Length == 0 ? "" : address[..Math.Max(0, address.LastIndexOf('/'))] + "/image";

    private static string FirstNonEmpty(string? first, string? second) => string.IsNullOrEmpty(first) ? second ?? "" : first;
}

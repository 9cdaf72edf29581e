using System.Collections;
using System.Text;
using Engine;

namespace Q9Game;

/// <summary>An image containing text that the image server has in the player's language.</summary>
public readonly record struct ServerImageConfig(string FileName, string ImageName, string Md5);

/// <summary>
/// The images containing text that the image server has in the player's language, and which of them are cached already.
/// Empty until the list has been downloaded.
/// </summary>
public sealed class ServerImageConfigMgr : Singleton<ServerImageConfigMgr>
{
    private const string c_version = "Config/SpriteConfig/ServerImageVer";

    private readonly Dictionary<string, ServerImageConfig> m_serverImageHashDic = [];

    /// <summary>Checksums of the cached images.</summary>
    private DJsonData m_localImageHashDic = new();

    private static string LocalHashDataFullPath => Path.Combine(App.SaveFolder, "ImageConfig", "LocalizationSpriteCfg.bytes");

    /// <summary>Starts to download the list, so that it is complete before the first windows open.</summary>
    public void Init()
    {
        if (!LocalizationManager.Instance.ImageNeedTranslate)
            return;

        if (DFileUtil.ReadFile(LocalHashDataFullPath) is { } local && DJson.Deserialize(Encoding.UTF8.GetString(local)) is { IsTableType: true } known)
            m_localImageHashDic = known;

        var version = (DResources.LoadTextResource(c_version) is { } text ? DJson.Deserialize(text) : null)?.GetIntDataByKey("imageVersion") ?? 0;
        var url = PlatformConfigMgr.Instance.GetDownloadImageConfigUrl(LocalizationManager.Instance.CurrentLanguageSign, version);
        if (Uri.IsWellFormedUriString(url, UriKind.Absolute))
            CoroutineMgr.Instance.StartGlobalCoroutine(nameof(ServerImageConfigMgr), DownloadConfig(url));
    }

    /// <summary>Whether the server has the image in the player's language.</summary>
    public bool IsMultiImage(string imageName) => m_serverImageHashDic.ContainsKey(imageName);

    /// <summary>Whether the server's image isn't cached, or has changed since.</summary>
    public bool IsNeedUpdate(string imageName) =>
        m_serverImageHashDic.TryGetValue(imageName, out var image) && m_localImageHashDic.GetStringDataByKey(imageName) != image.Md5;

    public string GetServerFileName(string imageName) => m_serverImageHashDic.TryGetValue(imageName, out var image) ? image.FileName : imageName;

    /// <summary>Saves the checksum of an image that has been cached.</summary>
    public void UpdateLocalImageHash(string imageName)
    {
        if (!IsNeedUpdate(imageName))
            return;

        m_localImageHashDic.AddDictData(imageName, m_serverImageHashDic[imageName].Md5);
        DFileUtil.WriteToFile(LocalHashDataFullPath, DJson.Serialize(m_localImageHashDic) ?? "");
    }

    private IEnumerator DownloadConfig(string url)
    {
        using var web = WebRequest.Get(url);
        while (!web.IsDone)
            yield return null;

        if (web.Error.Length > 0)
            DLogger.Warning("download LocalizationSpriteCfg failed : {0}", web.Error);

        if (web.Bytes.Length == 0 || DJson.Deserialize(web.Text) is not { } list)
            yield break;

        for (var i = 0; i < list.ArrayCount; i++)
        {
            if (list.GetJsonDataByIndex(i) is { IsTableType: true } entry)
                AddEntry(entry);
            else
                DLogger.Warning("get svrImageConfig[{0}] failed ", i);
        }
    }

    private void AddEntry(DJsonData entry)
    {
        if (entry.GetStringDataByKey("spritename") is { Length: > 0 } name)
            m_serverImageHashDic[name] = new(entry.GetStringDataByKey("filename") ?? name, name, entry.GetStringDataByKey("md5") ?? "");
    }
}

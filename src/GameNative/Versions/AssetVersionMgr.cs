using System.Text;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Manages the installed version of the game's files and updates it.</summary>
public sealed partial class AssetVersionMgr : BSingleton<AssetVersionMgr>
{
    private const string c_rootFile = "root.bytes";

    /// <summary>All installed files by path, including index files.</summary>
    private readonly Dictionary<string, AssetMd5FileInfo> m_localAssetMd5Dict = [];

    private readonly List<string> m_localIndexList = [];
    private bool m_loadedAllAssetMd5, m_inited;
    private AssetRootMetaInfo m_localRootMeta = new();

    /// <summary>Error of the last step, for the launcher; empty if it has succeeded.</summary>
    public string m_error { get; set; } = "";

    public bool haveErr => m_error.Length > 0;

    /// <summary>The version shown to players.</summary>
    public string assetVersion => $"{BaseConfigInfo.AppVer}.{m_localRootMeta.m_version}";

    public static string downTempDir => ReleaseUtil.GetDownTempDir();

    private static string InstallDir => AssetBundleUtil.m_externAssetBundleDir;

    public static string ConfigNameOf(string platformName) => platformName.Length > 0 ? $"Config_{platformName}.bytes" : "Config.bytes";

    /// <summary>Reads the configuration of the build. Does nothing if that was already done.</summary>
    public bool Init()
    {
        if (m_inited)
            return true;

        var platformName = ZorLibUtil.GetZorLib().GetPlatformName();
        var name = ConfigNameOf(platformName);
        var error = "";
        var config = ZorLibUtil.GetZorLib().LoadStreamAssetFile($"{App.StreamingPath}/{name}");
        m_inited = config is not null && BaseConfigInfo.Init(platformName, Encoding.UTF8.GetString(config), out error);
        m_error = m_inited ? "" : error.Length > 0 ? error : $"{name} is missing";
        return m_inited;
    }

    /// <summary>Reads the root index of the installed files.</summary>
    public bool ReadBaseInfo()
    {
        m_localAssetMd5Dict.Clear();
        m_localIndexList.Clear();
        m_loadedAllAssetMd5 = false;
        m_error = "";
        var path = InstallDir + c_rootFile;
        if (AssetBundleUtil.ReadTextFile(path) is not { } text)
            return Fail("Read file failed: " + path);

        if (!LoadRootBaseInfo(text) || ParseAssetMd5List(path, text) is not { } indexes)
            return false;

        foreach (var index in indexes)
        {
            if (!m_localAssetMd5Dict.TryAdd(index.m_md5FilePath, index))
                return Fail($"{path} lists {index.m_md5FilePath} twice");

            m_localIndexList.Add(index.m_md5FilePath);
        }

        return true;
    }

    /// <summary>Reads the installed version. False when the file contains none.</summary>
    public bool LoadRootBaseInfo(string content)
    {
        m_localRootMeta = AssetBundleUtil.ParseRootMeta(content);
        return string.IsNullOrEmpty(m_localRootMeta.m_version) ? Fail("read local version failed") : PublishVersion();
    }

    /// <summary>Sets a fixed version for web builds, which install nothing.</summary>
    public bool LoadWebGLRootBaseInfo()
    {
        m_localRootMeta = new AssetRootMetaInfo { m_version = "1.1" };
        return PublishVersion();
    }

    public List<AssetMd5FileInfo>? ParseAssetMd5List(string url, string? content)
    {
        var error = "";
        var list = AssetBundleUtil.ParseAssetMd5List(url, content, ref error);
        if (list is null)
            Fail(error);

        return list;
    }

    /// <summary>Makes the version known to the rest of the game. Returns true for the caller.</summary>
    private bool PublishVersion()
    {
        BaseConfigInfo.AbVersion = m_localRootMeta.m_version!;
        BaseConfigInfo.IsAssetScript = m_localRootMeta.m_isScript;
        return true;
    }

    /// <summary>Stores the error, and returns false for the caller.</summary>
    private bool Fail(string error)
    {
        m_error = error;
        return false;
    }
}

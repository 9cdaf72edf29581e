using System.Collections;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Determines which files an update must download.</summary>
public sealed partial class AssetVersionMgr
{
    /// <summary>Extensions of executable files, which updates must not contain: only code that came with the program is run.</summary>
    private static readonly string[] s_codeEndings = [".dll.bytes", ".dll", ".exe", ".so", ".dylib"];

    /// <summary>Files in the server's changed indexes.</summary>
    private readonly Dictionary<string, AssetMd5FileInfo> m_latestAssetMd5Dict = [];

    /// <summary>Index files downloaded by this update.</summary>
    private readonly List<string> m_downIndexList = [];

    private readonly OrderedDictionary<string, AssetMd5FileInfo> m_downAssetMd5Dict = [];

    private static StartupTextConfigMgr Texts => StartupTextConfigMgr.Instance;

    /// <summary>Reads the installed indexes. Files of a damaged index are treated as missing and downloaded again.</summary>
    /// <returns>False if an index is missing or lists a file again; the files after that count as missing, too.</returns>
    public bool LoadLocalAllAssetMd5()
    {
        if (m_loadedAllAssetMd5)
            return true;

        m_loadedAllAssetMd5 = true;
        foreach (var index in m_localIndexList)
        {
            if (AssetBundleUtil.ReadTextFile(InstallDir + index) is not { } text)
                return Fail($"Read file failed: {InstallDir}{index}");

            foreach (var file in ParseAssetMd5List(InstallDir + index, text) ?? [])
            {
                if (!m_localAssetMd5Dict.TryAdd(file.m_md5FilePath, file))
                    return false;
            }
        }

        return true;
    }

    public bool IsNeedUpdate(AssetMd5FileInfo newInfo)
    {
        if (!m_localAssetMd5Dict.TryGetValue(newInfo.m_md5FilePath, out var local) || local.m_compress != newInfo.m_compress)
            return true;

        return string.IsNullOrEmpty(local.m_md5ExContent) ? local.m_md5Content != newInfo.m_md5Content : local.m_md5ExContent != newInfo.m_md5ExContent;
    }

    /// <summary>Downloads the server's root index, and the indexes that differ from the installed ones.</summary>
    public IEnumerator DownloadLatestIndex(string urlPath)
    {
        m_downIndexList.Clear();
        m_downAssetMd5Dict.Clear();
        m_latestAssetMd5Dict.Clear();
        using var request = WebRequest.Get($"{urlPath}/{c_rootFile}");
        yield return request;
        m_error = "";
        if (request.Error.Length > 0)
        {
            BLogger.Warning("www request failed, Url:{0}, error:{1}", request.Address, request.Error);

            // The number in these two texts tells the developers which of the two steps has failed.
            m_error = Texts.GetText(StartupTextDefine.ID_STARTUP_UPDATE_READ_LOCAL_FAILED, 1, request.Error);
        }
        else if (ReadIndexes(request) is not { } indexes)
        {
            BLogger.Warning("ParseAssetMd5List, Url:{0}", request.Address);
            m_error = Texts.GetText(StartupTextDefine.ID_STARTUP_UPDATE_READ_LOCAL_FAILED_NO_ERRORCODE, 2);
        }
        else if (SaveIndex(c_rootFile, request.Bytes, 0))
        {
            foreach (var index in indexes.Where(IsNeedUpdate))
            {
                yield return DownloadIndex(urlPath, index);
                if (haveErr)
                    yield break;
            }
        }
    }

    /// <summary>Determines which files must be downloaded, and deletes other files left by an earlier attempt.</summary>
    public IEnumerator BeginUpdateIndex(string urlPath)
    {
        if (haveErr)
            yield break;

        foreach (var file in m_latestAssetMd5Dict.Values.Where(IsNeedUpdate))
        {
            if (s_codeEndings.Any(e => file.m_md5FilePath.EndsWith(e, StringComparison.OrdinalIgnoreCase)))
                BLogger.Warning("no code is taken from an update: {0}", file.m_md5FilePath);
            else
                m_downAssetMd5Dict.TryAdd(file.m_md5FilePath, file);
        }

        foreach (var path in Directory.GetFiles(downTempDir))
        {
            if (Path.GetFileName(path) is var name && name != c_rootFile && !m_downIndexList.Contains(name) && !m_downAssetMd5Dict.ContainsKey(name))
                XFileUtil.DeleteFile(path);
        }
    }

    public int GetUpdateFileCount() => m_downAssetMd5Dict.Count;

    /// <summary>Returns the size of the update in bytes.</summary>
    public long GetToUpdateSize() => m_downAssetMd5Dict.Values.Sum(static f => (long)f.m_contentSize);

    public static bool CheckFileCrc(Crc32 crc, string path, uint expectCrc) =>
        AssetBundleUtil.ReadFile(path) is { } bytes && crc.ComputeChecksum(bytes) == expectCrc;

    /// <returns>Null if the root index has no version or is invalid.</returns>
    private List<AssetMd5FileInfo>? ReadIndexes(WebRequest request)
    {
        if (AssetBundleUtil.ParseRootMeta(request.Text).m_version is not { Length: > 0 })
            return null;

        return ParseAssetMd5List(request.Address, request.Text);
    }

    private IEnumerator DownloadIndex(string urlPath, AssetMd5FileInfo index)
    {
        var path = index.m_md5FilePath;
        m_downIndexList.Add(path);
        using var request = WebRequest.Get($"{urlPath}/{path}");
        yield return request;
        if (request.Error.Length > 0)
        {
            BLogger.Warning("update [{0}] failed[{1}]", request.Address, request.Error);
            m_error = Texts.GetText(StartupTextDefine.ID_STARTUP_UPDATE_INDEX_FAILED, request.Error);
        }
        else if (SaveIndex(path, request.Bytes, index.m_crc) && ParseAssetMd5List(request.Address, request.Text) is { } files)
        {
            foreach (var file in files)
                m_latestAssetMd5Dict[file.m_md5FilePath] = file;
        }
    }

    /// <param name="crc">Expected checksum; 0: not checked.</param>
    private bool SaveIndex(string path, byte[] bytes, uint crc)
    {
        var file = downTempDir + path;
        if (!AssetBundleUtil.WriteToFile(downTempDir, path, bytes))
            return Fail(Texts.GetText(StartupTextDefine.ID_STARTUP_UPDATE_WRITE_FAILED, file));

        if (crc != 0 && !CheckFileCrc(new Crc32(), file, crc))
            return Fail(Texts.GetText(StartupTextDefine.ID_STARTUP_UPDATE_CRC_CHECK_FAILED, file));

        return true;
    }
}

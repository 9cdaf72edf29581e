using System.Collections;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Downloads and installs the files of an update.</summary>
public sealed partial class AssetVersionMgr
{
    /// <summary>Size in bytes of the largest downloaded file.</summary>
    public float m_fastestSpeed { get; private set; }

    /// <summary>Size in bytes of the smallest downloaded file.</summary>
    public float m_slowestSpeed { get; private set; } = float.MaxValue;

    /// <summary>Whether another process is installing an update, or an installation was interrupted.</summary>
    public static bool IsInstalling => InstallJournal.ReadPendingFiles().Count > 0;

    /// <summary>Folder for the downloaded archive that is being extracted.</summary>
    public static string GetDownloadCompressDir() => ReleaseUtil.GetDataDir() + "/cdowndir/";

    /// <summary>
    /// Downloads and checks all changed files, then replaces the installed ones. If the program is interrupted at any time, the next start
    /// has either the old or the new version.
    /// </summary>
    public IEnumerator BeginUpdateAsset(string urlPath, StartupUI ui)
    {
        yield return null;
        var total = Math.Max(1, GetToUpdateSize());
        ui.ShowProgressBar(true);
        ui.ShowDownInfo(0, total, true, 0, true);
        long done = 0;
        foreach (var file in m_downAssetMd5Dict.Values)
        {
            ui.ShowDownInfo(done, total, true, 0);
            if (IsDownloaded(file))
            {
                done += file.m_contentSize;
                ui.ShowDownInfo(done, total, true, 0);
            }
            else
            {
                ui.BeginDownload();
                using var request = WebRequest.Get($"{urlPath}/{file.m_md5FilePath}");
                yield return request;
                if (!SaveDownloadedFile(file, request))
                    yield break;

                done += request.Bytes.Length;
                ui.ShowDownInfo(done, total, true, request.Bytes.Length);
                m_fastestSpeed = Math.Max(m_fastestSpeed, request.Bytes.Length);
                m_slowestSpeed = Math.Min(m_slowestSpeed, request.Bytes.Length);
            }

            ui.SetProgress((uint)Math.Min(done, uint.MaxValue), (uint)Math.Min(total, uint.MaxValue));
        }

        ui.ShowDownInfo(0, 0, false, 0);
        if (InstallJournal.BeginInstall([.. m_downAssetMd5Dict.Keys, .. m_downIndexList, c_rootFile]))
            yield return InstallDownloaded(ui);
        else
            Fail(Texts.GetText(StartupTextDefine.ID_STARTUP_UPDATE_WRITE_FAILED, ReleaseUtil.GetDataDir()));
    }

    /// <summary>Replaces the installed files by the downloaded ones. Also completes an interrupted installation.</summary>
    public IEnumerator InstallDownloaded(StartupUI ui)
    {
        m_error = "";
        var files = InstallJournal.ReadPendingFiles();
        for (var i = 0; i < files.Count; i++)
        {
            var bytes = AssetBundleUtil.ReadFile(downTempDir + files[i]);

            // If a file is missing, the installation can't be completed. The next version check downloads it again.
            if (bytes is null)
                InstallJournal.EndInstall();

            if (bytes is null || !AssetBundleUtil.WriteToFile(InstallDir, files[i], bytes))
            {
                m_error = $"copy file failed: {InstallDir}{files[i]}";
                yield break;
            }

            ui.ShowText(Texts.GetText(StartupTextDefine.ID_STARTUP_UPDATE_ASSET_INSTALL_PROGRESS, i * 100 / files.Count));
            ui.SetProgress((uint)i + 1, (uint)files.Count);
            yield return null;
        }

        if (files.Count == 0)
            yield break;

        InstallJournal.EndInstall();
        ReleaseUtil.DeleteFolder(downTempDir);
        ui.ShowProgressBar(false);
        ui.ShowText(Texts.GetText(StartupTextDefine.ID_STARTUP_UPDATE_ASSET_SUCCESS));
    }

    /// <summary>Whether an earlier attempt has already downloaded the file.</summary>
    private static bool IsDownloaded(AssetMd5FileInfo file) => file.m_crc != 0 && CheckFileCrc(new Crc32(), downTempDir + file.m_md5FilePath, file.m_crc);

    /// <summary>Unpacks and checks a downloaded file. False, with an error for the player, when either fails.</summary>
    private bool SaveDownloadedFile(AssetMd5FileInfo file, WebRequest request)
    {
        var path = file.m_md5FilePath;
        if (request.Error.Length > 0)
        {
            BLogger.Warning("download file:{0} failed:{1}", path, request.Error);
            return Fail(Texts.GetText(StartupTextDefine.ID_STARTUP_UPDATE_ASSET_DOWNLOAD_FAILED, request.Error, path));
        }

        if (!ExtractAndWriteDownFile(GetDownloadCompressDir(), downTempDir, path, request.Bytes))
            return Fail(GetTextOrDefault(StartupTextDefine.ID_STARTUP_DECOMPRESS_FAILED, "解压文件{0}失败，请点击重试!", path));

        return file.m_crc == 0 || CheckFileCrc(new Crc32(), downTempDir + path, file.m_crc)
            || Fail(GetTextOrDefault(StartupTextDefine.ID_STARTUP_CHECKCRC_FAILED, "文件({0})校验错误，请点击重试!", path));
    }

    /// <summary>Extracts a file from its archive. Ignores other files in the archive, as they could replace already checked ones.</summary>
    private static bool ExtractAndWriteDownFile(string compressDir, string destDir, string fileName, byte[] data)
    {
        if (!AssetBundleUtil.WriteToFile(compressDir, fileName, data))
            return false;

        var folder = Path.GetDirectoryName(destDir + fileName)!;
        if (ZorLibUtil.GetZorLib().Decompress7zip(compressDir + fileName, folder, false, false, Path.GetFileName(fileName), null) != 1)
            return false;

        AssetBundleUtil.DeleteFile(compressDir + fileName);
        return true;
    }

    /// <summary>Returns a text about a file, or the default if the program's table of texts lacks it.</summary>
    private static string GetTextOrDefault(int textId, string otherwise, string path) =>
        Texts.GetText(textId, path) is { Length: > 0 } text ? text : string.Format(otherwise, path);
}

using System.Collections;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>
/// Copies the index files that came with the program to a folder where updates can replace them, at the first start and after another
/// build was installed. The bundles themselves aren't copied.
/// </summary>
public sealed class AssetBundlePrepare : BBehaviourSingleton<AssetBundlePrepare>
{
    /// <summary>File that identifies the build. It is copied last, so that an interrupted preparation is repeated.</summary>
    private const string c_marker = "asset_time.bytes";

    private const string c_root = "root.bytes", c_cabList = "cab_list.bytes";

    /// <summary>Error of the preparation; empty if it has succeeded.</summary>
    public string m_error { get; private set; } = "";

    /// <summary>Whether the preparation has failed because the folder can't be written.</summary>
    public bool IsWriteRefused { get; private set; }

    /// <summary>Whether index files must be copied, as <see cref="CheckNeedPrepare"/> has found out.</summary>
    public bool m_isNeedPrepare { get; private set; }

    /// <summary>URL of the folder with the program's own bundles.</summary>
    public static string systemAbDir =>
        DPlatform.IsPcOrEditorPlatform() || BaseConfigInfo.Host.Length > 0 ? $"file:///{App.DataPath}/../ab_enc/ab/"
        : DPlatform.IsAndroidPlatform() ? App.StreamingPath + "/ab/"
        : DPlatform.IsIosPlatform() ? $"file://{App.StreamingPath}/ab/"
        : "";

    public static string destAbDir => AssetBundleUtil.m_externAssetBundleDir;

    public bool IsHaveErr() => m_error.Length > 0;

    /// <summary>Compares the installed index files with those of the program, and sets <see cref="m_isNeedPrepare"/>.</summary>
    public IEnumerator CheckNeedPrepare()
    {
        m_error = "";
        IsWriteRefused = false;
        m_isNeedPrepare = true;
        if (AssetBundleUtil.ReadTextFile(destAbDir + c_marker) is not { } installed)
            yield break;

        using var packaged = WebRequest.Get(systemAbDir + c_marker);
        yield return packaged;
        m_error = packaged.Error;
        m_isNeedPrepare = packaged.Bytes.Length == 0 || packaged.Text != installed || ReadIndex(c_root) is null;
    }

    /// <summary>Copies the index files if necessary.</summary>
    public IEnumerator StartPrepareAb(StartupUI process)
    {
        if (IsHaveErr() || !m_isNeedPrepare)
            yield break;

        while (!InstallLock.TryAcquire())
            yield return null;

        // Another process may have prepared them while it held the lock.
        yield return CheckNeedPrepare();
        if (!IsHaveErr() && m_isNeedPrepare)
            yield return PrepareAll(process);

        InstallLock.Release();
    }

    /// <summary>
    /// Makes the next start install all index files again. Called when the game can't be entered, because a damaged installed file would
    /// otherwise keep replacing the program's own.
    /// </summary>
    public static void ReinstallOnNextStart() => AssetBundleUtil.DeleteFile(destAbDir + c_marker);

    private IEnumerator PrepareAll(StartupUI process)
    {
        // An update that was interrupted belongs to the build before.
        InstallJournal.EndInstall();
        ReleaseUtil.DeleteFolder(destAbDir);
        process.SetProgress(0, 1);
        process.ShowProgressBar(true);
        yield return null;
        yield return PrepareIndexFile();
        if (!IsHaveErr())
            yield return CopyFile(c_marker);
    }

    private IEnumerator PrepareIndexFile()
    {
        yield return CopyFile(c_root);
        if (!IsHaveErr())
            yield return CopyFile(c_cabList);

        if (IsHaveErr())
            yield break;

        if (ReadIndex(c_root) is not { } indexes)
        {
            m_error = $"ParseAssetMd5List {destAbDir}{c_root} failed";
            yield break;
        }

        foreach (var index in indexes)
        {
            yield return CopyFile(index.m_md5FilePath);
            if (IsHaveErr())
                yield break;

            if (ReadIndex(index.m_md5FilePath) is not null)
                continue;

            m_error = $"read index file failed:{destAbDir}{index.m_md5FilePath}";
            yield break;
        }
    }

    private IEnumerator CopyFile(string fileName)
    {
        using var source = WebRequest.Get(systemAbDir + fileName);
        yield return source;
        if (source.Error.Length > 0)
            BLogger.Warning("read {0} error: {1}", source.Address, source.Error);

        IsWriteRefused = source.Error.Length == 0 && !AssetBundleUtil.WriteToFile(destAbDir, fileName, source.Bytes);
        m_error = IsWriteRefused ? $"write {destAbDir}{fileName} error" : source.Error;
    }

    private static List<AssetMd5FileInfo>? ReadIndex(string fileName)
    {
        var ignored = "";
        return AssetBundleUtil.ParseAssetMd5List(fileName, AssetBundleUtil.ReadTextFile(destAbDir + fileName), ref ignored);
    }
}

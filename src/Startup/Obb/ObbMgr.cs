using System.Collections;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Checks whether the expansion file must be downloaded, and unpacks it.</summary>
public sealed class ObbMgr : BSingleton<ObbMgr>
{
    /// <summary>Seconds of unpacking before the next frame is drawn.</summary>
    private const float c_sliceTime = 1;

    private readonly IObbInterface m_obbImp = MakeStore?.Invoke() ?? (GameCoreConfig.DeveloperTools ? new EditorObbImp() : new EmptyObbImp());

    /// <summary>Creates the store's download; set on phones. On a desktop, developers have a simulated one and players none.</summary>
    public static Func<IObbInterface>? MakeStore { private get; set; }

    private string FilePath => m_obbImp.GetMainObbFilePath(BaseConfigInfo.obbVer);

    public IObbInterface GetObbInterface() => m_obbImp;

    /// <summary>Whether the expansion file is missing or has another size than this build's.</summary>
    public bool IsNeedDownloadObb() => m_obbImp switch
    {
        EmptyObbImp => false,
        EditorObbImp => m_obbImp.GetState() != ObbDownloadState.STATE_COMPLETED,
        _ => !AssetBundleUtil.IsFileExist(FilePath) || AssetBundleUtil.ReadFileLen(FilePath) != BaseConfigInfo.obbSize,
    };

    /// <summary>Unpacks the expansion file into the folder of downloaded bundles. Errors are logged and shown.</summary>
    public IEnumerator DecompressAllObb(StartupUI process)
    {
        using var archive = new XMiniZipFile(FilePath);
        if (archive.EntryCount == 0)
            ShowUnpackError(process, FilePath);

        var sliceBegin = Clock.RealTime;
        for (var i = 0; i < archive.EntryCount; i++)
        {
            if (!Unpack(archive, i))
            {
                ShowUnpackError(process, archive.GetEntryName(i));
                yield break;
            }

            if (Clock.RealTime - sliceBegin < c_sliceTime)
                continue;

            process.SetProgress((uint)i, (uint)archive.EntryCount);
            process.ShowText(StartupTextConfigMgr.Instance.GetText(StartupTextDefine.ID_STARTUP_UNCOMPRESS_RES, i + 1, archive.EntryCount));
            sliceBegin = Clock.RealTime;
            yield return null;
        }
    }

    /// <summary>Writes one file of the archive. False when it is damaged or can't be written.</summary>
    private static bool Unpack(XMiniZipFile archive, int index)
    {
        var name = archive.GetEntryName(index);
        if (name.EndsWith('/'))
            return true;

        var entry = archive.GetFileEntryByIdx(index)!;
        var bytes = entry.Read() ?? [];
        return !entry.IsDamaged && AssetBundleUtil.IsPlainPath(name) && AssetBundleUtil.WriteToFile(AssetBundleUtil.m_externAssetBundleDir, name, bytes);
    }

    private static void ShowUnpackError(StartupUI process, string what)
    {
        BLogger.Warning("unpack failed: {0}", what);
        process.ShowText(StartupTextConfigMgr.Instance.GetText(StartupTextDefine.ID_STARTUP_DECOMPRESS_FAILED, what));
    }
}

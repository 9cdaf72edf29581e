/*
 * Launches a web build in two stages. StartOnTheWeb waits for the preparation, shows pictures and
 * version, and hands over to WaitForSaveFile. DownloadFileList turns the server's file list into
 * the file set of a web file system driver, then enters the game's scene.
 */
using System.Collections;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>The launch of a web build. It installs and updates nothing: all files are on the server, and those for the start are preloaded.</summary>
public sealed partial class XGameStartup
{
    private const string c_fileList = "file_list.bytes", c_preload = "preload_webgl.bytes";

    private static string WebAddress => LocalPracticeServer.Address + "/web";

    private IEnumerator StartOnTheWeb()
    {
        ShowText(Texts.GetText(StartupTextDefine.ID_STARTUP_GAME_ETNERING));
        yield return WebGLPrepare.Instance.StartPrepare();
        if (WebGLPrepare.Instance.error is { Length: > 0 } error)
        {
            QuitAfter(StartupTextDefine.ID_STARTUP_PREPARE_FAILED, error);
            yield break;
        }

        ShowPictures();
        ShowVersion();
        yield return WaitForSaveFile();
    }

    private IEnumerator DownloadFileList()
    {
        using var list = WebRequest.Get($"{WebAddress}/{c_fileList}");
        yield return list;
        var error = list.Error;
        // The list is parsed only if the request succeeded; a parse failure writes its reason into
        // the same variable, so the dialog can show either error.
        if (error.Length > 0 || AssetBundleUtil.ParseAssetMd5List(list.Address, list.Text, ref error) is not { } files)
        {
            RetryAfter(StartupTextDefine.ID_STARTUP_CHECK_UPDATE_CONTENT_FAILED, error);
            yield break;
        }

        // The preload file gets an entry without hash and size; an entry of the same name in the
        // list would replace it.
        var set = new WebGLAssetFileSet { m_allFileSet = { [c_preload] = new() } };
        foreach (var file in files)
            set.m_allFileSet[file.m_md5FilePath] = new() { m_hash = file.m_crc, m_contentSize = file.m_contentSize };

        m_webViewDriver = new VfsWebGLFsDriver(WebAddress, set);
        StartEnterGameScene();
    }

    private void ShowPreload(int done, int total)
    {
        // Awake fills the title, so progress reported before that is dropped.
        if (m_title != null)
            SetProgress((uint)done, (uint)total);
    }
}

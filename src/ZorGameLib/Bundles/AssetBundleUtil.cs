using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace ZorGame;

/// <summary>Called with the path of each loaded resource or scene.</summary>
public delegate void RecordLoadFileFunc(string path);

/// <summary>Names of bundles, and the folder of downloaded ones.</summary>
public static partial class AssetBundleUtil
{
    private const string c_shaderBundle = "xgame_shader";

    /// <summary>Culture for names, so that they are the same on every machine.</summary>
    private static readonly CultureInfo s_info = CultureInfo.InvariantCulture;

    /// <summary>Whether names are MD5 digests instead of readable paths.</summary>
    public static bool m_abHashMd5 = true;

    /// <summary>Folder of the downloaded bundles and the installed index files, with "/" at the end.</summary>
    public static string m_externAssetBundleDir = "";

    public static string m_fileProtocol = "file://";

    /// <summary>Whether the duration of loads is logged.</summary>
    public static bool traceAssetBundleDebug;

    public static RecordLoadFileFunc? RecordLoadFileFunc;

    /// <summary>Converts a path to the bundle name that belongs to it, without folders.</summary>
    public static string GetPathHash(string path)
    {
        if (path.AsSpan().IndexOfAny('/', '\\') < 0)
            return path;

        return m_abHashMd5 ? Md5Sum(path) : path.Replace('/', '_').Replace('\\', '_').ToLower(s_info);
    }

    public static string Md5Sum(string text) => Md5Sum(Encoding.UTF8.GetBytes(text));

    public static string Md5Sum(byte[] bytes) => Convert.ToHexStringLower(MD5.HashData(bytes));

    public static string NormalScenePath(string sceneName) => $"Assets/Scenes/{sceneName}.scene";

    public static bool IsShaderFile(string path) =>
        path.EndsWith(".shader", StringComparison.OrdinalIgnoreCase) || path.EndsWith(".cginc", StringComparison.OrdinalIgnoreCase);

    public static string GetShaderBundlePath() => c_shaderBundle;

    public static string GetStartupPreloadWebGLGroupName() => "zor_start_webgl_key";

    public static string GetAssetBundleFileName(string abPath) => abPath + ".ab";

    public static bool IsLoadResourceFromAssetBundle(string resPath) => GameCoreConfig.UseAssetBundle;

    public static bool IsLoadSceneFromAssetBundle(string sceneName) => GameCoreConfig.UseAssetBundle;

    public static bool IsLoadShaderFromAssetBundle() => GameCoreConfig.UseAssetBundle;
}

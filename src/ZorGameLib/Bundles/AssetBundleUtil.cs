using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace ZorGame;

/// <summary>Told of each resource or scene that is loaded.</summary>
public delegate void RecordLoadFileFunc(string path);

/// <summary>How bundles and what they hold are named, and where the downloaded ones lie.</summary>
public static partial class AssetBundleUtil
{
    private const string c_shaderBundle = "xgame_shader";

    /// <summary>All names are made in this culture, on whatever machine.</summary>
    private static readonly CultureInfo _info = CultureInfo.InvariantCulture;

    /// <summary>Names are digests instead of readable paths.</summary>
    public static bool m_abHashMd5 = true;

    /// <summary>Where downloaded bundles and the installed index files lie. Ends with "/".</summary>
    public static string m_externAssetBundleDir = "";

    public static string m_fileProtocol = "file://";

    /// <summary>Logs how long loads take.</summary>
    public static bool traceAssetBundleDebug;

    public static RecordLoadFileFunc? RecordLoadFileFunc;

    /// <summary>The name under which everything of a path is looked up: one word, without folders.</summary>
    public static string GetPathHash(string path)
    {
        if (path.AsSpan().IndexOfAny('/', '\\') < 0) return path;
        return m_abHashMd5 ? Md5Sum(path) : path.Replace('/', '_').Replace('\\', '_').ToLower(_info);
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

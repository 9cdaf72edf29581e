namespace ZorGame;

/// <summary>Settings for loading resources.</summary>
public static class GameCoreConfig
{
    /// <summary>Whether resources, scenes and shaders are loaded from bundles.</summary>
    public static bool UseAssetBundle;

    /// <summary>Pool size for each template with a persistent path and no cache rule of its own.</summary>
    public static int PersistCachePoolCount = 30;

    /// <summary>Whether the frame-rate display shows the memory of scripts instead of the program's.</summary>
    public static bool RunScriptMode;

    /// <summary>Whether the game runs without installation, as an instant game.</summary>
    public static bool RunInstant;

    /// <summary>Timeout of bundle requests in web mode, in seconds.</summary>
    public static int WebGLAssetBundleLoadTimeout = 20;

    /// <summary>Further attempts after a failed bundle request in web mode.</summary>
    public static int WebGLAssetBundleRetryCount = 2;

    /// <summary>Seconds without an answer after which failed loads are cancelled.</summary>
    public static int WebGLAssetBundleFailConfirmTimeout = 20;

    /// <summary>Limit of <see cref="ResourceLoadingList"/>.</summary>
    public static int ResourceMaxAsyncLoadNum = 5;

    /// <summary>Whether the limit also applies to resources from bundles.</summary>
    public static bool EnableResourceAsyncLimit = true;

    /// <summary>Skips the compilation of all shaders at the start, also if <see cref="InitWarmupShader"/> is set.</summary>
    public static bool DisableWarmupShader;

    /// <summary>Whether all shaders are compiled at the start.</summary>
    public static bool InitWarmupShader = true;

    /// <summary>Whether developers' commands, panels and keys are available. The server checks the permission for its commands itself.</summary>
    public static bool DeveloperTools;

    public static bool RunWebGL { private get; set; }

    public static bool RunWebGLMode => RunWebGL || RunInstant;
}

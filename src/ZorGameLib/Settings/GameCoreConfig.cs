namespace ZorGame;

/// <summary>Switches and limits of the loading of resources. The launcher and the frame set them at the start.</summary>
public static class GameCoreConfig
{
    /// <summary>Resources, scenes and shaders come out of bundles.</summary>
    public static bool UseAssetBundle;

    /// <summary>Pool size for each template with a persistent path and no cache rule of its own.</summary>
    public static int PersistCachePoolCount = 30;

    /// <summary>The frame-rate display tells the memory of scripts in place of the program's own.</summary>
    public static bool RunScriptMode;

    /// <summary>Runs as an instant game, without having been installed.</summary>
    public static bool RunInstant;

    /// <summary>Seconds until a bundle request in web mode counts as failed.</summary>
    public static int WebGLAssetBundleLoadTimeout = 20;

    public static int WebGLAssetBundleRetryCount = 2;

    /// <summary>Seconds until a question about failed loads gives them up by itself.</summary>
    public static int WebGLAssetBundleFailConfirmTimeout = 20;

    public static int ResourceMaxAsyncLoadNum = 5;

    public static bool EnableResourceAsyncLimit = true;

    public static bool DisableWarmupShader;

    public static bool InitWarmupShader = true;

    /// <summary>Commands, panels and keys for who makes the game. The server checks by itself who may use them.</summary>
    public static bool DeveloperTools;

    public static bool RunWebGL { private get; set; }

    public static bool RunWebGLMode => RunWebGL || RunInstant;
}

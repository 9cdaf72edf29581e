using Engine;

namespace ZorGame;

/// <summary>Finds shaders by their names.</summary>
public sealed partial class AssetBundleLoader
{
    /// <summary>Shaders by name; null for missing ones.</summary>
    private readonly Dictionary<string, Shader?> m_abShaderMap = [];

    /// <summary>Whether the map contains all shaders.</summary>
    private bool m_allShaderMapWarmup;

    public Shader? FindShader(string shaderName)
    {
        if (m_abShaderMap.TryGetValue(shaderName, out var shader) || m_allShaderMapWarmup)
            return shader;

        if (Pool.TryGetAssetBundle(AssetBundleUtil.GetShaderBundlePath()) is not { } bundle)
            return null;

        if (Depend.GetShaderFileName(shaderName) is { Length: > 0 } assetName)
            shader = bundle.LoadAsset(assetName, typeof(Shader)) as Shader;

        return m_abShaderMap[shaderName] = shader;
    }

    /// <summary>Loads all shaders, so that <see cref="FindShader"/> doesn't load any during the game.</summary>
    public void WarmupAllShaders()
    {
        m_allShaderMapWarmup = true;
        if (Pool.TryGetAssetBundle(AssetBundleUtil.GetShaderBundlePath()) is not { } bundle)
            return;

        var watch = new BTickWatcher();
        var count = 0;
        foreach (var shader in bundle.LoadAllAssets(typeof(Shader)))
        {
            m_abShaderMap.TryAdd(shader.Name, (Shader)shader);
            count++;
        }

        BLogger.Info("Preload shader count:{0}, used time:{1}", count, watch.ElapseTime());
    }
}

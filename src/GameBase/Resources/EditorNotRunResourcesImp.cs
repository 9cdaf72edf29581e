/*
 * Gives tools access to content through the engine's asset library, without XResource and its
 * cache and pools. Plain files are read by an inner ResourcesImp. Members that aren't implemented
 * here keep the defaults of IResources, so cache settings have no effect and asynchronous asset
 * loads report null.
 */
using System.Numerics;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Resources for tools that read content without running the game: plain files without a cache.</summary>
public sealed class EditorNotRunResourcesImp : IResources
{
    /// <summary>
    /// Used just for reading plain files, which needs no cache setup.
    /// </summary>
    private readonly ResourcesImp m_files = new();

    public void UnloadUnusedAssets() => Assets.UnloadUnused();

    public void DestroyObject(EngineObject obj, float delayTime) => EngineObject.Destroy(obj, delayTime);

    public Shader? FindShader(string shaderName) => Shader.Find(shaderName);

    public EngineObject? LoadResourceAsset(string path, Type type, bool logNotFound) => Assets.Library.Load(path, type);

    /// <summary>
    /// A path without a template gives null.
    /// </summary>
    public SceneObject? AllocGameObject(string resPath, Transform? parent, bool initEnable) => Assets.Load<Template>(resPath)?.Make(parent);

    public SceneObject? AllocGameObject(string resPath, Transform? parent, Vector3 pos, Quaternion rot, bool initEnable) =>
        AllocGameObject(resPath, parent, initEnable);

    /// <summary>
    /// Creates nothing: the callback gets null before this method returns, so tools have to use the
    /// synchronous methods.
    /// </summary>
    public void AllocGameObjectAsync(string resPath, Action<SceneObject?>? onLoaded, Transform? parent, bool initEnable, BAsyncOper? oper) =>
        onLoaded?.Invoke(null);

    public void AllocGameObjectAsync(
        string resPath, Action<SceneObject?>? onLoaded, Transform? parent, Vector3 pos, Quaternion rot, bool initEnable, BAsyncOper? oper) =>
        onLoaded?.Invoke(null);

    public byte[]? LoadStreamAsset(string path) => m_files.LoadStreamAsset(path);

    public string? LoadStreamTextAsset(string path) => m_files.LoadStreamTextAsset(path);
}

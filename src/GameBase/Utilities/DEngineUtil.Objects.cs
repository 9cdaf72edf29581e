using System.Numerics;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Functions for scene objects: finding parts, copying, rendering.</summary>
public static partial class DEngineUtil
{
    /// <summary>Returns the existing component or adds a new one.</summary>
    public static T AddBehaviour<T>(SceneObject go) where T : Component => go.GetOrAdd<T>();

    public static T AddBehaviour<T>(Component comp) where T : Component => comp.SceneObject.GetOrAdd<T>();

    public static void RmvBehaviour<T>(SceneObject go) where T : Component => EngineObject.Destroy(go.Get<T>());

    /// <summary>Finds a child by its path, separated by "/".</summary>
    public static Transform? FindChild(Transform transform, string path) => transform.Find(path);

    public static SceneObject? FindChildGameObject(Transform trans, string path) => trans.Find(path)?.SceneObject;

    /// <summary>Finds a descendant by name, depth-first.</summary>
    public static Transform? FindChildByName(Transform? transform, string name) => transform.OrNull()?.FindDeep(name);

    public static T? FindChildComponent<T>(Transform transform, string path) where T : Component => transform.Find(path)?.Get<T>();

    /// <summary>Puts an object and all below it on a layer.</summary>
    /// <param name="ignorLayer">Objects on this layer aren't changed, but their children are; 0: none.</param>
    public static void SetLayer(SceneObject go, int layer, int ignorLayer = 0) => go.SetLayerDeep(layer, ignorLayer == 0 ? -1 : ignorLayer);

    public static void SetLayer(Transform transform, int layer, int ignorLayer = 0) => SetLayer(transform.SceneObject, layer, ignorLayer);

    public static void SetGameObjectActive(SceneObject? go, bool active) => go.OrNull()?.SetActive(active);

    public static SceneObject? Instantiate(SceneObject? go) => go.OrNull()?.Copy();

    /// <summary>Sets the drawing order of all renderers of an object and its children.</summary>
    /// <param name="rendererQueue">Render queue of the materials; 0: unchanged.</param>
    public static void SetRendererOrder(SceneObject? go, string sortingLayerName, int sortingOrder, int rendererQueue)
    {
        if (go == null)
            return;

        foreach (var renderer in go.GetAllInChildren<Renderer>(true))
        {
            if (rendererQueue != 0)
                renderer.Material.Queue = rendererQueue;

            renderer.SortingLayer = sortingLayerName;
            renderer.SortingOrder = sortingOrder;
        }
    }

    /// <summary>Tints all sprites of an object and its children.</summary>
    /// <param name="color">0xRRGGBB.</param>
    public static void SetSpriteRendererColor(SceneObject goRoot, uint color)
    {
        var tint = new Color32((byte)(color >> 16), (byte)(color >> 8), (byte)color, 255);
        foreach (var sprite in goRoot.GetAllInChildren<SpriteRenderer>(true))
            sprite.Color = tint;
    }

    /// <summary>
    /// Sets the controller of the first animator of an object or its children. Inactive ones are only used if there is no
    /// active one.
    /// </summary>
    public static void SetAnimatorController(SceneObject go, AnimatorController controller)
    {
        if ((go.GetInChildren<Animator>() ?? go.GetInChildren<Animator>(true)) is { } animator)
            animator.Controller = controller;
    }

    /// <summary>Loads a controller, and sets it as above.</summary>
    /// <returns>The controller if it was loaded synchronously; otherwise null.</returns>
    /// <param name="loadSuccess">Called with the controller if it was loaded asynchronously.</param>
    public static AnimatorController? SetAnimatorController(
        SceneObject go, string resPath, BAsyncOper? oper, bool asynLoadAnim, Action<AnimatorController>? loadSuccess = null)
    {
        if (!asynLoadAnim)
            return Install(DResources.LoadResourceAsset<AnimatorController>(resPath));

        DResources.LoadResourceAssetAsync<AnimatorController>(
            resPath,
            loaded =>
            {
                if (Install(loaded) is { } controller)
                    loadSuccess?.Invoke(controller);
            },
            oper);
        return null;

        AnimatorController? Install(AnimatorController? controller)
        {
            if (controller is null)
                BLogger.Warning("GetAnimator failed path:{0}", resPath);
            else if (!go.IsDestroyed)
                SetAnimatorController(go, controller);

            return controller;
        }
    }

    /// <summary>Adds pointer handlers to the existing ones.</summary>
    /// <param name="upAction">Called on press.</param>
    /// <param name="downAction">Called on release.</param>
    public static void SetPressAction(SceneObject obj, Action? upAction, Action? downAction, Action? clickAction)
    {
        var trigger = obj.GetOrAdd<EventTrigger>();
        trigger.Add(PointerKind.Down, _ => upAction?.Invoke());
        trigger.Add(PointerKind.Up, _ => downAction?.Invoke());
        trigger.Add(PointerKind.Click, _ => clickAction?.Invoke());
    }

    /// <summary>Advances animators and particles while game time is paused.</summary>
    public static void UnscaleUpdate(SceneObject go, float delataTime)
    {
        UnscaleUpdateAnimator(go, delataTime);
        UnscaleUpdateParticle(go, delataTime);
    }

    public static void UnscaleUpdateAnimator(SceneObject go, float deltaTime)
    {
        foreach (var animator in go.GetAllInChildren<Animator>())
        {
            if (animator.IsLive)
                animator.Advance(deltaTime);
        }
    }

    /// <summary>Advances particle systems individually, because the step of a parent would also advance its children.</summary>
    public static void UnscaleUpdateParticle(SceneObject go, float deltaTime)
    {
        foreach (var particles in go.GetAllInChildren<ParticleSystem>())
            particles.Simulate(deltaTime, false);
    }

    /// <returns>Null if no group or several groups match the path.</returns>
    public static AudioGroup? AudioMixerFindMatchingGroups(AudioMixer mixer, string path)
    {
        var groups = mixer.Find(path).ToArray();
        if (groups.Length == 1)
            return groups[0];

        BLogger.Warning(groups.Length == 0 ? "get audio mix failed, found no group: {0}" : "get audio mix failed, found many group: {0}", path);
        return null;
    }

    public static void SetMaterialVector3(Material material, string name, Vector3 vector) => material.Values.Set(name, new Vector4(vector, 0));

    public static void SetMaterialVector4(Material material, string name, Vector4 vector) => material.Values.Set(name, vector);
}

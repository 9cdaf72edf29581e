/*
 * Creates effects from a table id, a path or an existing object, and returns the wrapper at once
 * even if its object is still loading. The wrapper queues changes made until then, so callers
 * needn't wait.
 */
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Creates the effects of windows.</summary>
public static class UIEffectHelper
{
    /// <returns>Null if the effect isn't in the table.</returns>
    public static UIEffectGo? CreateUIEffectGoById(uint effectId, Transform parent, UIEffectSortingLayer? bindSortingLayer = null, bool forceSync = false)
    {
        if (CommonEffectConfigMgr.Instance.GetCommonEffectConfig(effectId) is not { } config)
            return null;

        // A sorting layer on the parent itself takes precedence over the one passed in.
        var effect = CreateUIEffectGo(config.EffectPath, parent, parent.Get<UIEffectSortingLayer>() ?? bindSortingLayer, forceSync);
        effect.localScale = new Vector3(config.Scale);
        return effect;
    }

    /// <param name="forceSync">Loads the effect within this call, even where effects are downloaded.</param>
    public static UIEffectGo CreateUIEffectGo(
        string path, Transform parent, UIEffectSortingLayer? bindSortingLayer = null, bool forceSync = false, Action<SceneObject>? onCreateSuccess = null)
    {
        var effect = new UIEffectGo();
        if (forceSync || !DPlatform.IsWebGLMode())
            OnCreated(DResources.AllocGameObject(path, parent, Vector3.Zero, Quaternion.Identity));
        else
            DResources.AllocGameObjectAsync(path, OnCreated, parent, Vector3.Zero, Quaternion.Identity, effect.AyncOper);

        // After a synchronous load this sorts the effect at once. During an asynchronous one it
        // only stores the layer, and OnGameObjectCreated sorts by it later.
        effect.BindSortingLayer(bindSortingLayer);
        return effect;

        void OnCreated(SceneObject? go)
        {
            // Runs first, so that queued changes such as the scale are already applied when the
            // callback gets the object.
            effect.OnGameObjectCreated(go);
            if (go is not null)
                onCreateSuccess?.Invoke(go);
        }
    }

    /// <summary>Wraps an existing object as an effect.</summary>
    public static UIEffectGo CreateUIEffectGo(SceneObject effectGo, UIEffectSortingLayer? bindSortingLayer = null)
    {
        var effect = new UIEffectGo(effectGo);
        effect.BindSortingLayer(bindSortingLayer);
        return effect;
    }

    public static void DestroyGoUiEffect(UIEffectGo? go)
    {
        // The overloaded operator treats a destroyed effect as null, so a repeated call does
        // nothing.
        if (go != null)
            go.Destroy();
    }
}

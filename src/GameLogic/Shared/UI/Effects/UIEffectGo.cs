using System.Numerics;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>
/// An effect in a window. Changes made while it is loading are applied afterwards. Once destroyed it equals null, like the
/// engine's own objects.
/// </summary>
public sealed class UIEffectGo
{
    /// <summary>Changes that are applied once the effect has loaded.</summary>
    private Action<SceneObject>? m_pending;

    private SceneObject? m_go;
    private UIEffectSortingLayer? m_sortingLayer;

    /// <summary>The object belongs to somebody else, and isn't destroyed with the effect.</summary>
    private readonly bool m_isBindOuterGo;

    private bool m_active = true, m_destroy;

    public UIEffectGo()
    {
    }

    internal UIEffectGo(SceneObject go)
    {
        m_go = go;
        m_isBindOuterGo = true;
        IsLoading = false;
    }

    public BAsyncOper AyncOper { get; } = new();

    public bool IsLoading { get; private set; } = true;

    /// <summary>Null while the effect is loading, or if it doesn't exist.</summary>
    public SceneObject? gameObject => m_go.OrNull();

    public Vector3 localPosition
    {
        set => Apply(go => go.Transform.LocalPosition = value);
    }

    public Vector3 localScale
    {
        set => Apply(go => go.Transform.LocalScale = value);
    }

    public Quaternion localRotation
    {
        set => Apply(go => go.Transform.LocalRotation = value);
    }

    public Quaternion rotation
    {
        set => Apply(go => go.Transform.Rotation = value);
    }

    public Vector3 eulerAngles
    {
        set => localRotation = Angles.FromEuler(value);
    }

    public Vector2 anchoredPosition
    {
        set => Apply(go => (go.Transform as RectTransform)?.AnchoredPosition = value);
    }

    public static bool operator ==(UIEffectGo? a, UIEffectGo? b) => ReferenceEquals(NullIfDestroyed(a), NullIfDestroyed(b));

    public static bool operator !=(UIEffectGo? a, UIEffectGo? b) => !(a == b);

    public override bool Equals(object? obj) => obj is UIEffectGo other ? this == other : obj is null && m_destroy;

    public override int GetHashCode() => AyncOper.GetHashCode();

    /// <summary>Runs the change on the effect's object, now or as soon as it has loaded.</summary>
    public void Apply(Action<SceneObject> change)
    {
        if (m_destroy)
            return;

        if (gameObject is { } go)
            change(go);
        else
            m_pending += change;
    }

    public void SetActive(bool val)
    {
        m_active = val;
        gameObject?.SetActive(val);
    }

    /// <param name="ignorLayer">Objects on this layer keep it; 0 changes all.</param>
    public void SetLayer(int layer, int ignorLayer = 0) => Apply(go => go.SetLayerDeep(layer, ignorLayer > 0 ? ignorLayer : -1));

    /// <summary>Advances the effect while the game time is paused.</summary>
    public void UnscaleUpdate(float delta)
    {
        if (gameObject is { } go)
            DEngineUtil.UnscaleUpdate(go, delta);
    }

    /// <summary>Switches its particles to shader variants that masks can clip.</summary>
    public void AddUIParticleMaskBehaviour() => Apply(static go => go.GetOrAdd<UIParticleMaskBehaviour>());

    /// <summary>Clips the effect to the scroll view around it.</summary>
    public void CheckClipEffect() => Apply(static go => UIClipEffectMgr.Instance.CheckClipEffect(go));

    /// <summary>Gives the whole effect an absolute sorting order.</summary>
    public void AddEffectSortingLayer(int sortLayer) => Apply(go => go.GetOrAdd<EffectSortingLayer>().ResetLayer(sortLayer));

    /// <summary>Sorts the effect by the sorting layer in its own template, if there is one.</summary>
    public void RefreshSelfSortingLayer() => Apply(go => BindSortingLayer(go.Get<UIEffectSortingLayer>() ?? m_sortingLayer));

    /// <summary>Sorts the effect relative to the window that contains the layer.</summary>
    public void BindSortingLayer(UIEffectSortingLayer? layer)
    {
        m_sortingLayer = layer;
        ResetSortLayer();
    }

    public void ResetSortLayer()
    {
        if (gameObject is not null)
            m_sortingLayer.OrNull()?.ResetLayer();
    }

    public void Destroy()
    {
        AyncOper.Cancel();
        if (m_destroy)
            return;

        m_destroy = true;
        m_pending = null;
        UIClipEffectMgr.Instance.RmvScrollRect(gameObject);
        EngineObject.Destroy(gameObject?.Get<EffectSortingLayer>());
        if (!m_isBindOuterGo)
        {
            // The engine destroys it at the end of the frame.
            gameObject?.SetActive(false);
            DResources.DestroyObject(gameObject);
        }

        m_go = null;
    }

    /// <param name="go">Null if the effect doesn't exist; then this stays empty.</param>
    internal void OnGameObjectCreated(SceneObject? go)
    {
        m_go = go;
        IsLoading = false;
        if (go is null || m_destroy)
            return;

        // It may come from a pool, and may have been grayed with its former parent.
        UISpriteHelper.Instance.SetGray(go, false);
        m_pending?.Invoke(go);
        m_pending = null;
        go.SetActive(m_active);
        ResetSortLayer();
    }

    private static UIEffectGo? NullIfDestroyed(UIEffectGo? effect) => effect is null || effect.m_destroy ? null : effect;
}

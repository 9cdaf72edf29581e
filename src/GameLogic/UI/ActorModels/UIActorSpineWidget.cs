using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A figure of bones in a window: a magic treasure, a retainer. It stands on the node "UIModelRoot".</summary>
public sealed class UIActorSpineWidget : UIEffectWidget
{
    /// <summary>Window units to a unit of the figures.</summary>
    private const float c_scale = 100;

    private readonly List<UIEffectGo> m_goEffList = [];
    [Child("UIModelRoot")] private Transform m_modelRootTrans;
    private SortingGroup? m_sortingGroup;
    private int m_sortOrder = 1;

    public ActorSpineWidget ActorSpineWidget { get; } = new();

    /// <param name="onCreate">Called when the figure has come. There is none for a model that isn't in the table.</param>
    public void UpdateDisPlayInfoAsync(uint modelId, Action? onCreate = null)
    {
        if (ModelConfigMgr.Instance.GetSkeloModelCfg(modelId) is { } config) ActorSpineWidget.AsyncCreateModel(config, model => OnModelCreated(model, config, onCreate));
    }

    /// <summary>Lies so far above the window.</summary>
    public void SetSortingOrder(int sortingOrder)
    {
        m_sortOrder = sortingOrder;
        RefreshSpineSorting();
    }

    protected override void OnCreate()
    {
        m_modelRootTrans.LocalScale *= c_scale;
        m_modelRootTrans.LocalRotation = Quaternion.Identity;
        ActorSpineWidget.m_root = m_modelRootTrans;
        m_sortingGroup = gameObject.GetOrAdd<SortingGroup>();
        RefreshSpineSorting();
    }

    protected override void OnDestroy()
    {
        DestroyEffects();
        ActorSpineWidget.OnDestroy();
    }

    protected override void OnSortingOrderChg()
    {
        base.OnSortingOrderChg();
        RefreshSpineSorting();
    }

    private void OnModelCreated(SceneObject model, SkeloModelConfig config, Action? onCreate)
    {
        model.SetLayerDeep(gameObject.Layer);
        model.Transform.LocalPosition = new(config.UIOffsetX, config.UIOffsetY, 0);
        model.Transform.LocalScale = new Vector3(config.UIScale);
        RefreshSpineSorting();
        onCreate?.Invoke();
        DestroyEffects();
        if (config.SelfEffectID == 0) return;
        foreach (var effect in ModelConfigMgr.Instance.GetFashionKindEffectCfg(config.SelfEffectID, false) ?? []) m_goEffList.Add(CreateUIEffect(effect.Path, model.Transform));
    }

    private void DestroyEffects()
    {
        foreach (var effect in m_goEffList) DestroyUIEffect(effect);
        m_goEffList.Clear();
    }

    private void RefreshSpineSorting() => m_sortingGroup.OrNull()?.SortingOrder = (OwnerWindow?.SortingOrder ?? 0) + m_sortOrder;
}

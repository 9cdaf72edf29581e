using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A figure of bones in a window: a magic treasure, a retainer.</summary>
public sealed class UIActorSpineWidget : UIModelWidget
{
    /// <summary>Window units to a unit of the figures.</summary>
    private const float c_scale = 100;

    private readonly List<UIEffectGo> m_goEffList = [];

    public ActorSpineWidget ActorSpineWidget { get; } = new();

    /// <param name="onCreate">Called when the figure has come. There is none for a model that isn't in the table.</param>
    public void UpdateDisPlayInfoAsync(uint modelId, Action? onCreate = null)
    {
        if (ModelConfigMgr.Instance.GetSkeloModelCfg(modelId) is { } config) ActorSpineWidget.AsyncCreateModel(config, model => OnModelCreated(model, config, onCreate));
    }

    protected override void OnCreate()
    {
        PlaceRoot(c_scale);
        ActorSpineWidget.m_root = GoModelRootTrans;
    }

    protected override void OnDestroy()
    {
        DestroyEffects();
        ActorSpineWidget.OnDestroy();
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
}

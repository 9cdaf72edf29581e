using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows a 2D model with skeletal animation in a window, such as a magic treasure or a retainer.</summary>
public sealed class UIActorSpineWidget : UIModelWidget
{
    /// <summary>UI units for one unit of the model.</summary>
    private const float c_scale = 100;

    private readonly List<UIEffectGo> m_goEffList = [];
    private uint m_shownId;
    private bool m_isGray;

    public ActorSpineWidget ActorSpineWidget { get; } = new();

    /// <param name="onCreate">Called when the model has loaded; never if it isn't in the table.</param>
    public void UpdateDisPlayInfoAsync(uint modelId, Action? onCreate = null)
    {
        if (ModelConfigMgr.Instance.GetSkeloModelCfg(modelId) is not { } config)
            return;

        ActorSpineWidget.AsyncCreateModel(config, model => OnModelCreated(model, config, onCreate));
    }

    /// <summary>Shows a model, clipped by the scroll views around it. If it is shown already, it isn't loaded again.</summary>
    /// <param name="modelId">0 shows none.</param>
    public void ShowModel(uint modelId, bool isGray = false)
    {
        m_isGray = isGray;
        ActorSpineWidget.SetGray(isGray);
        if (modelId == m_shownId)
            return;

        m_shownId = modelId;
        UIClipEffectMgr.Instance.RmvScrollRect(ActorSpineWidget.SpineModel);
        ActorSpineWidget.ReleaseModel();
        UpdateDisPlayInfoAsync(modelId, () =>
        {
            ActorSpineWidget.SetGray(m_isGray);
            UIClipEffectMgr.Instance.CheckClipEffect(ActorSpineWidget.SpineModel);
        });
    }

    protected override void OnCreate()
    {
        InitModelRoot(c_scale);
        ActorSpineWidget.m_root = GoModelRootTrans;
    }

    protected override void OnDestroy()
    {
        DestroyEffects();
        UIClipEffectMgr.Instance.RmvScrollRect(ActorSpineWidget.SpineModel);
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
        if (config.SelfEffectID == 0)
            return;

        var effects = ModelConfigMgr.Instance.GetFashionKindEffectCfg(config.SelfEffectID, isInBattle: false) ?? [];
        foreach (var effect in effects)
            m_goEffList.Add(CreateUIEffect(effect.Path, model.Transform));
    }

    private void DestroyEffects()
    {
        foreach (var effect in m_goEffList)
            DestroyUIEffect(effect);

        m_goEffList.Clear();
    }
}

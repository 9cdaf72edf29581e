namespace Q9Game;

/// <summary>Base of models with effects of their own, which are created anew whenever the model is shown.</summary>
public abstract class ActorFashionModel : ActorModelInterface
{
    private List<UIEffectGo> m_goEffList = [];

    public override List<UIEffectGo>? GetUIEffectGo() => m_goEffList;

    public override void SetEffectActive(bool isActive)
    {
        foreach (var effect in m_goEffList)
            effect.SetActive(isActive);
    }

    /// <summary>Destroys the effects when any model of the actor is destroyed. They return when the actor is shown again.</summary>
    public override void OnModelDestroy(ModelType modelType) => DestroyEffect();

    /// <param name="effectId">0 for none.</param>
    protected void ResetEffects(uint effectId)
    {
        DestroyEffect();
        if (effectId == 0 || ModelGo is not { } go)
            return;

        var layer = m_displayInfo.IsShowInUI ? GameLayer.UILayer : ActorLayer.GetActorLayerBySide(m_ownActor.ActorSide);
        m_goEffList = ActorHelper.CreateFashionKindEffectByEffID(go, effectId, layer) ?? [];
    }

    private void DestroyEffect()
    {
        foreach (var effect in m_goEffList)
            effect.Destroy();

        m_goEffList.Clear();
    }
}

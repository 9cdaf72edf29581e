using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Base of models that are attached to a dummy point of the body. They are inactive while there is no body.</summary>
public abstract class ActorHeldModel<TRenderer> : ActorFashionModel where TRenderer : Renderer
{
    private const string c_grayPhase = "_GrayPhase";

    protected TRenderer? m_renderer { get; private set; }

    public override void SetGray(bool isGray)
    {
        if (m_renderer == null)
            return;

        (m_renderer.Block ??= new()).Set(c_grayPhase, isGray ? 1 : 0);
    }

    public override void OnModelDestroy(ModelType modelType)
    {
        base.OnModelDestroy(modelType);
        m_renderer = null;
        if (modelType != ModelType.MainModelType || m_trans is not { } trans)
            return;

        trans.SetParent(DisplayRoot, false);
        trans.SceneObject.SetActive(false);
    }

    /// <summary>Attaches the model to a dummy point. Returns null if the body has no such point; the model then stays at the actor's root.</summary>
    protected Transform? AttachTo(DummyPoint point)
    {
        var trans = m_trans!;
        if (m_ownActor.Display.ActorDummy.GetDummyPoint(point) is { } parent)
            trans.SetParent(parent, false);

        m_renderer = trans.SceneObject.GetInChildren<TRenderer>(true);
        SetGray(false);
        return ReferenceEquals(trans.Parent, DisplayRoot) ? null : trans;
    }
}

using Engine;
using ResDef;
using ZorGame;

namespace Q9Game;

/// <summary>Holds one figure of bones at a time.</summary>
public class ActorSpineWidget : ActorBaseModelWidget
{
    private readonly BAsyncOper m_loading = new();

    /// <summary>Figures are put below it.</summary>
    public Transform? m_root;

    public SceneObject? SpineModel => m_modelGo;

    /// <summary>Takes the place of the figure before, even of one that hasn't come yet.</summary>
    public void AsyncCreateModel(SkeloModelConfig config, Action<SceneObject>? onCreate)
    {
        Release();
        DResources.AllocGameObjectAsync(
            config.ModelFile,
            model =>
            {
                if (model is null) return;
                m_modelGo = model;
                onCreate?.Invoke(model);
            },
            m_root,
            m_loading);
    }

    public override void OnDestroy() => Release();

    private void Release()
    {
        m_loading.Cancel();
        DResources.DestroyObject(m_modelGo);
        m_modelGo = null;
    }
}

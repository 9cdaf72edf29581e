using Engine;
using ResDef;

namespace Q9Game;

/// <summary>How a figure looks: its facing, tint, outline and the flash of a hit.</summary>
public abstract class ActorBaseModelWidget
{
    protected ModelConfig? m_modelCfg { get; private set; }

    protected SceneObject? m_modelGo { get; set; }

    protected Transform? m_modelTrans { get; private set; }

    protected ActorDisplayInfo? m_displayInfo { get; private set; }

    public void Init(ModelConfig? cfg, SceneObject? go, Transform? trans, ActorDisplayInfo? displayInfo) =>
        (m_modelCfg, m_modelGo, m_modelTrans, m_displayInfo) = (cfg, go, trans, displayInfo);

    public virtual void OnDestroy()
    {
        DisableHighLight();
        DisableOutLine();
    }

    public virtual void InitShader()
    {
    }

    public virtual void ReleaseModel()
    {
    }

    /// <param name="orientation">1 as the figure was drawn, -1 mirrored.</param>
    public virtual void OnTransRotChg(int orientation)
    {
    }

    /// <param name="color">Six or eight hexadecimal digits.</param>
    public virtual void EnableOutLine(uint width, string color)
    {
    }

    public virtual void DisableOutLine()
    {
    }

    /// <param name="color">Of 255 each.</param>
    public virtual void EnableHighLight(Color color, float highLightPhase)
    {
    }

    public virtual void DisableHighLight()
    {
    }

    /// <summary>Lets the flash fade by a part.</summary>
    public virtual void UpdateHighLight(float highLightPhase)
    {
    }

    public virtual void SetActorColor(Color color)
    {
    }

    public virtual void SetGray(bool isGray)
    {
    }

    public virtual void SetAlphaValue(float alpha)
    {
    }

    /// <summary>The animator that fits the figure and what it holds; empty keeps the one it has.</summary>
    public virtual string GetAnimatorPath() => "";
}

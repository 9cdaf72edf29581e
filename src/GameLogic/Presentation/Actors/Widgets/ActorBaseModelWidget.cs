using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Controls how a model looks: mirroring, tint, outline, and the flash of a hit.</summary>
public abstract class ActorBaseModelWidget
{
    private const string c_color = "_Color", c_gray = "_GrayPhase";
    private const string c_outlineOpen = "_OutLineOpen", c_outlineWidth = "_OutlineWidth", c_outlineColor = "_OutlineColor";
    private const string c_flashOpen = "_HightLightOpen", c_flashColor = "_HighlightColor", c_flash = "_HighlightVal";

    /// <summary>Strength below which a flash isn't faded any further.</summary>
    private const float c_minFlash = 0.1f;

    private Renderer? m_renderer;

    protected ModelConfig? m_modelCfg { get; private set; }

    protected SceneObject? m_modelGo { get; set; }

    protected Transform? m_modelTrans { get; private set; }

    protected ActorDisplayInfo? m_displayInfo { get; private set; }

    /// <summary>Shader values of this model, which override those of its material.</summary>
    private ShaderValues? Block => m_renderer == null ? null : m_renderer.Block ??= new();

    /// <summary>Creates the widget for a skeletal model, or for one that is drawn frame by frame.</summary>
    public static ActorBaseModelWidget Create(ModelConfig config) => config.ShowType == 1 ? new ActorSpineWidget() : new ActorFrameAnimationWidget();

    public void Init(ModelConfig? cfg, SceneObject? go, Transform? trans, ActorDisplayInfo? displayInfo)
    {
        m_modelCfg = cfg;
        m_modelGo = go;
        m_modelTrans = trans;
        m_displayInfo = displayInfo;
    }

    public virtual void OnDestroy()
    {
        DisableHighLight();
        DisableOutLine();
        ReleaseModel();
    }

    /// <summary>Finds the model's renderer.</summary>
    public virtual void InitShader() => m_renderer = m_modelGo.OrNull()?.GetInChildren<Renderer>(true);

    public virtual void ReleaseModel() => m_renderer = null;

    /// <param name="orientation">1 as the model was drawn, -1 mirrored.</param>
    public abstract void OnTransRotChg(int orientation);

    /// <param name="color">Six or eight hexadecimal digits.</param>
    public void EnableOutLine(uint width, string color)
    {
        if (Block is not { } block)
            return;

        block.Set(c_outlineOpen, 1);
        block.Set(c_outlineWidth, width);
        block.Set(c_outlineColor, UICommonCfg.ParseColor(color));
    }

    public void DisableOutLine() => Block?.Set(c_outlineOpen, 0);

    public void EnableHighLight(Color color, float highLightPhase)
    {
        if (Block is not { } block)
            return;

        block.Set(c_flashOpen, 1);
        block.Set(c_flashColor, color);
        block.Set(c_flash, highLightPhase);
    }

    public void DisableHighLight()
    {
        Block?.Set(c_flash, 0);
        Block?.Set(c_flashOpen, 0);
    }

    /// <summary>Reduces the flash by the given share.</summary>
    public void UpdateHighLight(float highLightPhase)
    {
        if (Block is not { } block)
            return;

        var flash = block.GetFloat(c_flash);
        if (flash >= c_minFlash)
            block.Set(c_flash, flash * (1 - Math.Clamp(highLightPhase, 0, 1)));
    }

    public void SetActorColor(Color color) => Block?.Set(c_color, color);

    public void SetGray(bool isGray) => Block?.Set(c_gray, isGray ? 1 : 0);

    /// <summary>Path of the animator for the model and its weapon; empty keeps the current one.</summary>
    public virtual string GetAnimatorPath() => "";
}

using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Model of a machine in a window, scaled and placed as in the tables. Bound to a <c>Figure</c> node of the template.</summary>
public sealed class ShenJiFigure : UIWindowWidget
{
    [Child] private UIActorSpineWidget m_model;
    private SceneObject m_goShadow;

    /// <param name="icon">Shown instead if the refit has no model.</param>
    public void ShowRefit(ShenJiRefitConfig refit, Image icon)
    {
        ShowModel(refit.ModelID);
        icon.SceneObject.SetActive(refit.ModelID == 0);
        UICommonCfg.SetSprite(icon, refit.RefitIcon);
    }

    /// <param name="scale">Parameter with the scale. The two after it are the position.</param>
    public void ShowModel(uint modelId, ShenJiFuncID scale = ShenJiFuncID.SHENJI_FUNC_UI_MODEL_SCALE)
    {
        var config = ShenJiCfgMgr.Instance;
        m_goShadow.SetActive(modelId != 0);
        m_model.ChangeScale(config.GetShenJiFuncParam(scale));
        m_model.ChangeLocalPos(config.GetShenJiFuncParam(scale + 1), config.GetShenJiFuncParam(scale + 2), 0);
        m_model.ShowModel(modelId);
    }
}

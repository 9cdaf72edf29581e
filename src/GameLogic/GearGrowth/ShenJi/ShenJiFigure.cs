using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A machine in a window, placed as the tables say. Lives on a <c>Figure</c> of the template.</summary>
public sealed class ShenJiFigure : UIWindowWidget
{
    [Child] private UIActorSpineWidget m_model;
    private SceneObject m_goShadow;

    /// <summary>What the skill of a machine does; empty for an unknown one.</summary>
    public static string Describe(uint? skillId) => SkillConfigMgr.Instance.GetSkillBaseConfig(skillId ?? 0)?.SkillDesc ?? "";

    /// <param name="icon">Stands in for a refit without a model.</param>
    public void ShowRefit(ShenJiRefitConfig refit, Image icon)
    {
        ShowModel(refit.ModelID);
        icon.SceneObject.SetActive(refit.ModelID == 0);
        UICommonCfg.SetSprite(icon, refit.RefitIcon);
    }

    /// <param name="scale">The two parameters after it say where it stands.</param>
    public void ShowModel(uint modelId, ShenJiFuncID scale = ShenJiFuncID.SHENJI_FUNC_UI_MODEL_SCALE)
    {
        var config = ShenJiCfgMgr.Instance;
        m_goShadow.SetActive(modelId != 0);
        m_model.ChangeScale(config.GetShenJiFuncParam(scale));
        m_model.ChangeLocalPos(config.GetShenJiFuncParam(scale + 1), config.GetShenJiFuncParam(scale + 2), 0);
        m_model.ShowFigure(modelId);
    }
}

using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A retainer's model with his name, class and stars. Belongs on a <c>MenKeFigure</c> of the template.</summary>
public sealed class MenKeItem : UIWindowWidget
{
    [Child] private UIActorSpineWidget m_model;
    [Child] private FashionStarNode m_stars;
    private ZorText m_textRetainer;
    private Image m_imgType;

    /// <inheritdoc cref="MenKeConfigMgr.ScaleModel"/>
    public void ScaleModel(MEN_KE_FUNC_PARAM_DEF screen) => MenKeConfigMgr.Instance.ScaleModel(m_model, screen);

    /// <param name="info">Null hides the widget.</param>
    /// <param name="isGrayIfLocked">Draws a retainer in grey until he is recruited.</param>
    public void Init(MenKeInfo? info, bool isGrayIfLocked = false)
    {
        Show(info is not null);
        if (info is null)
            return;

        m_model.ShowModel((uint)info.Config.ModelID, isGrayIfLocked && !info.IsActive);
        m_textRetainer.Text = info.ColoredName;
        UICommonCfg.SetSprite(m_imgType, UICommonCfg.GetMenKeTypeIcon((MenKeType)info.Config.Type));
        m_stars.Show(info.IsActive);
        UICommonCfg.SetFashionStar(info.Level, m_stars);
    }
}

using Engine;

namespace Q9Game;

/// <summary>
/// The foot of a page: what the next step costs and the button that takes it, or why there is none.
/// Lives on a <c>StepBar</c> of the template.
/// </summary>
public class StepBar : UIWindowWidget
{
    [Child] private CostRow m_costs;
    private Button m_btnStep;
    private ZorText m_textStep, m_textNoStep;
    private SceneObject m_goStep, m_goStepRed;
    private Action? m_step;

    /// <summary>Where there is room for it.</summary>
    protected virtual bool NamesCosts => true;

    /// <param name="price">Null at the top.</param>
    public void Offer(StepPrice? price, TextDefine caption, bool isRed, Action step)
    {
        Tell(price is null ? G.R(TextDefine.ID_TIPS_HORSE_LV_LIMIT) : "");
        m_costs.PaysFor(m_btnStep).ShowCosts(price?.Costs ?? []);
        (m_textStep.Text, m_step) = (G.R(caption), step);
        m_goStepRed.SetActive(isRed);
    }

    /// <summary>Shows these words instead of a step.</summary>
    public void Tell(string why)
    {
        m_textNoStep.Text = why;
        m_goStep.SetActive(why.Length == 0);
    }

    protected override void BindMemberProperty()
    {
        m_costs.ShowsNames = NamesCosts;
        m_btnStep.Clicked.Add(() => m_step?.Invoke());
    }

    protected void SetButton(string sprite) => UICommonCfg.SetSprite(m_btnStep.Get<Image>(), sprite);

    /// <summary>Says in place of its costs why the step must wait.</summary>
    protected void Hinder(string why)
    {
        m_textNoStep.Text = why;
        m_costs.ShowCosts();
        m_btnStep.SetGray(true);
    }
}

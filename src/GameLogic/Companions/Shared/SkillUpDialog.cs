namespace Q9Game;

/// <summary>Dialog to upgrade a skill, with its present and next effect and the price.</summary>
public abstract class SkillUpDialog : UIWindow
{
    private ZorText m_textTitle, m_textNow, m_textNext;
    [Child] private StepBar m_step;

    /// <param name="next">Effect of the next level; null at the highest one.</param>
    protected void ShowStep(string title, string now, string? next, StepPrice? price, Action step)
    {
        m_textTitle.Text = title;
        m_textNow.Text = now;
        m_textNext.Text = next ?? G.R(TextDefine.ID_LABEL_BIANSHEN_MAX_SKILL_LV);
        m_step.ShowStep(price, TextDefine.ID_BTN_LEVEL_UP, isRed: false, step);
    }
}

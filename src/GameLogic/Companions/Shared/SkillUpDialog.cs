namespace Q9Game;

/// <summary>What a skill does now and at its next level, and what that costs.</summary>
public abstract class SkillUpDialog : UIWindow
{
    private ZorText m_textTitle, m_textNow, m_textNext;
    [Child] private StepBar m_step;

    /// <param name="next">Null at the top.</param>
    protected void ShowStep(string title, string now, string? next, StepPrice? price, Action step)
    {
        (m_textTitle.Text, m_textNow.Text, m_textNext.Text) = (title, now, next ?? G.R(TextDefine.ID_LABEL_BIANSHEN_MAX_SKILL_LV));
        m_step.Offer(price, TextDefine.ID_BTN_LEVEL_UP, false, step);
    }
}

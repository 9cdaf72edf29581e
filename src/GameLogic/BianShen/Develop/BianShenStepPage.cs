namespace Q9Game;

/// <summary>A page on a <c>FormStep</c>: what a transformation has reached, and its next step or why there is none.</summary>
public abstract class BianShenStepPage : BianShenPage
{
    private ZorText m_textName, m_textLevel, m_textHint;

    public override void RefreshCurrentChildPage() => ReadChoice();

    /// <param name="hint">Stands in the button's place; null for none.</param>
    protected void ShowStep(BianShenInfo info, string? level, string? hint)
    {
        m_textName.Text = info.BianShenName;
        m_textLevel.Text = level ?? "";
        m_textHint.Text = hint ?? "";
        m_textHint.SetActive(hint is not null);
    }
}

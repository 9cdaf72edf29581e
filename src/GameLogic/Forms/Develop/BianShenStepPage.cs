namespace Q9Game;

/// <summary>Base class of pages that show the current state of a transformation and its next upgrade. Template element: <c>FormStep</c>.</summary>
public abstract class BianShenStepPage : BianShenPage
{
    private ZorText m_textName, m_textLevel, m_textHint;

    public override void RefreshCurrentChildPage() => UpdateSelection();

    /// <param name="hint">Text in place of the button that says why there is no upgrade; null if there is one.</param>
    protected void ShowStep(BianShenInfo info, string? level, string? hint)
    {
        m_textName.Text = info.BianShenName;
        m_textLevel.Text = level ?? "";
        m_textHint.Text = hint ?? "";
        m_textHint.SetActive(hint is not null);
    }
}

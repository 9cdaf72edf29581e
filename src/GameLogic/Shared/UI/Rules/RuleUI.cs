namespace Q9Game;

/// <summary>Base class of windows with a long text.</summary>
public abstract class RuleUI : UIWindow
{
    private ZorText m_textContent;

    public void InitContent(string content) => m_textContent.Text = content;

    protected void InitContent(TextDefine content) => InitContent(G.R(content));
}

/*
 * Shows one text, given as a string or as an entry that G.R looks up.
 */
namespace Q9Game;

/// <summary>A long text to read.</summary>
public abstract class RuleUI : UIWindow
{
    private ZorText m_textContent;

    public void InitContent(string content) => m_textContent.Text = content;

    protected void InitContent(TextDefine content) => InitContent(G.R(content));
}

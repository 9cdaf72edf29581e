using Engine;

namespace Q9Game;

/// <summary>The ground of a window that others share: a title and a close button.</summary>
public sealed class CommBGWidget : UIWindowWidget
{
    private ZorText m_textTitle;
    private Button m_btnClose;

    public void BindTitle(TextDefine textId) => m_textTitle.Text = G.R(textId);

    public void BindCloseAction(Action closeAction) => m_btnClose.Clicked.Add(closeAction);
}

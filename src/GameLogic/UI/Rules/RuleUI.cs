using Engine;

namespace Q9Game;

/// <summary>A long text to read.</summary>
public abstract class RuleUI : UIWindow
{
    private ZorText m_textContent;
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public void InitContent(string content) => m_textContent.Text = content;

    protected void InitContent(TextDefine content) => InitContent(G.R(content));

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);
}

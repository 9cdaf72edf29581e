using Engine;

namespace Q9Game;

/// <summary>A plain question over everything else. Open it with <see cref="MessageBox.Show"/>.</summary>
public sealed class MessageBoxUI : UIWindow
{
    private ZorText txtTitle, txtContent;
    private Button btnOK, btnCancel;
    [Child("btnOK/Text")] private ZorText m_textOk;
    [Child("btnCancel/Text")] private ZorText m_textCancel;
    private Action? m_okCb, m_cancelCb;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override ModalType GetModalType() => ModalType.TransparentType;

    public void Init(string title, string content, string textOk, string textCancel, Action? okCb, Action? cancelCb)
    {
        txtTitle.Text = title;
        txtContent.Text = content;
        m_textOk.Text = textOk;
        m_textCancel.Text = textCancel;
        m_okCb = okCb;
        m_cancelCb = cancelCb;
    }

    protected override void BindMemberProperty()
    {
        // It may open by itself, and an answer may give up a battle.
        btnOK.AddSingleClick(() => Answer(m_okCb));
        btnCancel.AddSingleClick(() => Answer(m_cancelCb));
    }

    private void Answer(Action? callback)
    {
        Close();
        callback?.Invoke();
    }
}

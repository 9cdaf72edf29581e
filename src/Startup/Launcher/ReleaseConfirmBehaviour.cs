using Engine;

namespace Q9Game;

/// <summary>A question of the launcher. Either answer closes it.</summary>
public sealed class ReleaseConfirmBehaviour : Component
{
    private const int c_confirm = 1044, c_cancel = 1045, c_title = 1046;

    private Action? m_confirmAction, m_cancelAction;

    public Label? m_titleText { get; set; }

    public Label? m_contentText { get; set; }

    public Button? m_confirmBtn { get; set; }

    public Button? m_cancelBtn { get; set; }

    public void ShowConfirm(string content, bool showCancel = true, Action? confirmAction = null, Action? cancelAction = null)
    {
        SceneObject.SetActive(true);
        m_contentText!.Text = content;
        m_cancelBtn!.SceneObject.SetActive(showCancel);
        m_confirmAction = confirmAction;
        m_cancelAction = cancelAction;
    }

    public void ConfirmOnClick() => Close(m_confirmAction);

    public void CancelOnClick() => Close(m_cancelAction);

    protected override void Awake()
    {
        m_confirmBtn!.Clicked.Add(ConfirmOnClick);
        m_cancelBtn!.Clicked.Add(CancelOnClick);
        StartupTextLabel.Show(m_titleText, c_title);
        StartupTextLabel.Show(Transform.Find("GoButton/ButtonConfirm/Title")?.Get<Label>(), c_confirm);
        StartupTextLabel.Show(Transform.Find("GoButton/ButtonCancel/Title")?.Get<Label>(), c_cancel);
    }

    private void Close(Action? action)
    {
        SceneObject.SetActive(false);
        action?.Invoke();
    }
}

using Engine;

namespace Q9Game;

/// <summary>A question of the launcher with help. It stays open, because the answer leads out of the game and the player may come back.</summary>
public sealed class ReleaseConfirmBehaviourIos : Component
{
    private const int c_confirm = 1044, c_title = 1046, c_help = 1047;

    private Action? m_confirmAction, m_helpAction;

    public Label? m_titleText { get; set; }

    public Label? m_contentText { get; set; }

    public Button? m_confirmBtn { get; set; }

    public Button? m_helpBtn { get; set; }

    public void ShowConfirm(string content, Action? confirmAction, Action? helpAction)
    {
        SceneObject.SetActive(true);
        m_contentText!.Text = content;
        m_confirmAction = confirmAction;
        m_helpAction = helpAction;
    }

    public void ConfirmOnClick() => m_confirmAction?.Invoke();

    public void HelpOnClick() => m_helpAction?.Invoke();

    protected override void Awake()
    {
        m_confirmBtn!.Clicked.Add(ConfirmOnClick);
        m_helpBtn!.Clicked.Add(HelpOnClick);
        StartupTextLabel.Show(m_titleText, c_title);
        StartupTextLabel.Show(Transform.Find("GoButton/ButtonConfirm/Title")?.Get<Label>(), c_confirm);
        StartupTextLabel.Show(Transform.Find("GoButton/ButtonHelp/Title")?.Get<Label>(), c_help);
    }
}

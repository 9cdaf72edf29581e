using Engine;

namespace Q9Game;

/// <summary>The launcher's dialog with a help button. It stays open, because both buttons leave the game and the player may come back.</summary>
public sealed class ReleaseConfirmBehaviourIos : Component
{
    private const string c_confirmBtn = "GoButton/ButtonConfirm", c_helpBtn = "GoButton/ButtonHelp";

    private Action? m_confirmAction, m_helpAction;

    public void ShowConfirm(string content, Action? confirmAction, Action? helpAction)
    {
        SceneObject.SetActive(true);
        this.Part<Label>("ContentText").Text = content;
        m_confirmAction = confirmAction;
        m_helpAction = helpAction;
    }

    public void ConfirmOnClick() => m_confirmAction?.Invoke();

    public void HelpOnClick() => m_helpAction?.Invoke();

    protected override void Awake()
    {
        this.Part<Button>(c_confirmBtn).Clicked.Add(ConfirmOnClick);
        this.Part<Button>(c_helpBtn).Clicked.Add(HelpOnClick);
    }
}

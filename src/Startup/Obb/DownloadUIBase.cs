using Engine;

namespace Q9Game;

/// <summary>A download screen with a progress bar, a button and a message.</summary>
public abstract class DownloadUIBase : Component
{
    private Action? m_ctrlBtnOnClick;
    private string? m_message;

    protected Label m_title { get; private set; } = null!;

    protected Slider m_process { get; private set; } = null!;

    private ReleaseConfirmBehaviour m_confirmUI = null!;
    private Button m_btn = null!;

    /// <summary>Shows a message; an empty text hides it. A message that the player has closed isn't shown again until the text changes.</summary>
    public void ShowText(string text)
    {
        if (text == m_message)
            return;

        m_message = text;
        if (text.Length == 0)
            m_confirmUI.SceneObject.SetActive(false);
        else
            m_confirmUI.ShowConfirm(text, false);
    }

    public static string GetDataSizeDisp(long size) => XGameStartup.GetDataSize(size);

    /// <summary>Shows the button with a label and an action.</summary>
    public void ShowCtrlBtn(string labelText, Action onBtnClick)
    {
        this.Part<Label>("CtrlBtn/Title").Text = labelText;
        m_ctrlBtnOnClick = onBtnClick;
        m_btn.SceneObject.SetActive(true);
    }

    protected override void Awake()
    {
        XGameStartup.ShowOnCamera(SceneObject);
        m_title = this.Part<Label>("Title");
        m_process = this.Part<Slider>("Process");
        m_confirmUI = this.Part<RectTransform>("ConfirmUI").SceneObject.Add<ReleaseConfirmBehaviour>();
        m_btn = this.Part<Button>("CtrlBtn");
        m_btn.Clicked.Add(() => m_ctrlBtnOnClick?.Invoke());
    }
}

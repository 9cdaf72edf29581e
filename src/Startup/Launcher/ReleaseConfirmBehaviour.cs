/*
 * Shows a message with one or two buttons and runs the action given for the pressed one. Awake
 * connects the buttons, and each ShowConfirm replaces the text and both actions, so the latest
 * call counts.
 */
using Engine;

namespace Q9Game;

/// <summary>The launcher's dialog. Both buttons close it.</summary>
public sealed class ReleaseConfirmBehaviour : Component
{
    private const string c_confirmBtn = "GoButton/ButtonConfirm", c_cancelBtn = "GoButton/ButtonCancel";

    private Action? m_confirmAction, m_cancelAction;

    public void ShowConfirm(string content, bool showCancel = true, Action? confirmAction = null, Action? cancelAction = null)
    {
        SceneObject.SetActive(true);
        this.Part<Label>("ContentText").Text = content;
        this.Part<Button>(c_cancelBtn).SceneObject.SetActive(showCancel);
        m_confirmAction = confirmAction;
        m_cancelAction = cancelAction;
    }

    public void ConfirmOnClick() => Close(m_confirmAction);

    public void CancelOnClick() => Close(m_cancelAction);

    protected override void Awake()
    {
        this.Part<Button>(c_confirmBtn).Clicked.Add(ConfirmOnClick);
        this.Part<Button>(c_cancelBtn).Clicked.Add(CancelOnClick);
    }

    private void Close(Action? action)
    {
        // Hidden before the action runs, because an action may call ShowConfirm again and its new
        // message must stay visible.
        SceneObject.SetActive(false);
        action?.Invoke();
    }
}

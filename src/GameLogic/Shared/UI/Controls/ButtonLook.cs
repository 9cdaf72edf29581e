using Engine;

namespace Q9Game;

/// <summary>Shows the state of buttons: gray, disabled, or with a red dot.</summary>
public static class ButtonLook
{
    /// <summary>Shows or hides a <c>DotButton</c> or <c>ArrowButton</c> and its red dot.</summary>
    public static void ShowWithDot(this Button button, bool isShown, bool isRed)
    {
        button.SceneObject.SetActive(isShown);
        button.SceneObject.Transform.Find("m_goRedDot")!.SceneObject.SetActive(isRed);
    }

    /// <summary>Grays the button. It can still be clicked, to say what is missing; a disabled button stays gray.</summary>
    public static void SetGray(this Button button, bool isGray) =>
        UISpriteHelper.Instance.SetGray(button.Get<Image>()!, isGray || !button.Interactable);

    /// <summary>Enables or disables the button. A disabled one is gray with everything on it, and can't be clicked.</summary>
    public static void Enable(this Button button, bool isEnabled)
    {
        button.Interactable = isEnabled;
        UISpriteHelper.Instance.SetGray(button.SceneObject, !isEnabled);
    }
}

using Engine;

namespace Q9Game;

/// <summary>How buttons tell what can be done.</summary>
public static class ButtonLook
{
    /// <summary>For the controls <c>DotButton</c> and <c>ArrowButton</c>.</summary>
    public static void ShowWithDot(this Button button, bool isShown, bool isRed)
    {
        button.SceneObject.SetActive(isShown);
        button.SceneObject.Transform.Find("m_goRedDot")!.SceneObject.SetActive(isRed);
    }

    /// <summary>A grey button can still be pressed: it tells what is missing. One without use stays grey.</summary>
    public static void SetGray(this Button button, bool isGray) =>
        UISpriteHelper.Instance.SetGray(button.Get<Image>()!, isGray || !button.Interactable);

    /// <summary>Without use a button is grey with all that lies on it, and can't be pressed.</summary>
    public static void Enable(this Button button, bool isEnabled)
    {
        button.Interactable = isEnabled;
        UISpriteHelper.Instance.SetGray(button.SceneObject, !isEnabled);
    }
}

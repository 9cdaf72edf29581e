/*
 * Sets a button's visibility and its dot's separately; the button must have a child found as
 * m_goRedDot.
 */
using Engine;

namespace Q9Game;

/// <summary>For the controls <c>DotButton</c> and <c>ArrowButton</c>.</summary>
public static class DotButtons
{
    public static void ShowWithDot(this Button button, bool isShown, bool isRed)
    {
        button.SceneObject.SetActive(isShown);
        button.SceneObject.Transform.Find("m_goRedDot")!.SceneObject.SetActive(isRed);
    }
}

using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Fills the area of the notch, and moves the content below it.</summary>
public sealed class LiuHaipingWidget : UIWindowWidget
{
    /// <summary>Adapts the widget and the content to the notch. Destroys the widget if there is none.</summary>
    /// <param name="brother">The content that is moved down, or the whole window. The widget then lies above its upper edge.</param>
    public void InitLiuHaiInfo(RectTransform brother)
    {
        var height = UISys.TopOffset;
        if (height == 0)
        {
            Destroy();
            return;
        }

        // A mini-game's host draws its own buttons there.
        gameObject.SetActive(!ZorPlatform.IsMiniGameScreen());
        transform.AnchoredPosition = Vector2.Zero;
        brother.OffsetMax = new Vector2(0, -height);
    }
}

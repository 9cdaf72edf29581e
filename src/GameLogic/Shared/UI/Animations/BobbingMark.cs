/*
 * Shows or hides a mark and moves it between its place and a point c_height above it, back and
 * forth.
 */
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>A mark that bobs up and down.</summary>
public sealed class BobbingMark : UIWindowWidget
{
    private const float c_height = 8, c_seconds = 0.5f;

    private Tween m_bobbing;

    public void ShowBobbing(bool isShown)
    {
        Show(isShown);
        // A second tween would start from a raised position and shift the mark.
        if (!isShown || m_bobbing.IsRunning)
            return;

        var top = transform.AnchoredPosition + new Vector2(0, c_height);
        m_bobbing = Tweens.MoveAnchored(transform, top, c_seconds).PingPong();
    }
}

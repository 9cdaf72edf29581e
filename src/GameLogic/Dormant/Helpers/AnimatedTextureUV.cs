/*
 * Turns the time since enabling into a frame number and shows that frame by moving the material's
 * texture area.
 */
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Plays the frames of a sprite sheet, row by row from the top left.</summary>
public sealed class AnimatedTextureUV : Component
{
    private int m_index;
    private float m_startTime;

    public int uvAnimationTileX { get; set; } = 8;

    public int uvAnimationTileY { get; set; } = 4;

    public int frameMax { get; set; } = 32;

    public float framesPerSecond { get; set; } = 10;

    protected override void OnEnable()
    {
        SetIndex(0);
        m_startTime = Clock.Time;
    }

    /// <summary>
    /// Wraps at frameMax: with the defaults, 3.5 seconds give 35 % 32, frame 3.
    /// </summary>
    protected override void Update() => SetIndex((int)((Clock.Time - m_startTime) * framesPerSecond) % frameMax);

    private void SetIndex(int index)
    {
        if (index == m_index)
            return;

        m_index = index;
        var size = new Vector2(1f / uvAnimationTileX, 1f / uvAnimationTileY);
        var (row, column) = Math.DivRem(index, uvAnimationTileX);
        // V counts from the bottom, so rows are subtracted from 1. With 8 by 4 tiles, index 9 is
        // row 1, column 1, at (0.125, 0.5).
        Get<Renderer>()?.Material.SetTextureArea(new Vector2(column * size.X, 1 - size.Y - (row * size.Y)), size);
    }
}

/*
 * Paints a striped grey texture over a picture and makes its pixels transparent along the path of
 * the pointer. RefreshShow must come first, as it creates the cover, and BrushSize must be set
 * after it, as it resets the brush to 0. Presses and drags then share m_last to join their points
 * into strokes, while m_cleared feeds ClearedShare.
 */
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>A silver cover that the player rubs off. Stands beside a <see cref="RawImage"/>, whose picture it paints.</summary>
public sealed class UIEraseMask : Component, IPointerDown, IDrag
{
    [Transient] private Texture? m_cover;
    [Transient] private Vector2 m_last;
    [Transient] private int m_cleared;

    /// <summary>In units of the cover. With 0 nothing comes off.</summary>
    public int BrushSize { get; set; }

    [field: Transient]
    public Action? Pressed { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float ClearedShare => m_cover is null ? 0 : (float)m_cleared / m_cover.Pixels.Length;

    private RectTransform Area => (RectTransform)Transform;

    public void RefreshShow()
    {
        // The texture is made once, at the size the area has then, and repainted on later calls.
        Get<RawImage>()!.Texture = m_cover ??= new((int)Area.Width, (int)Area.Height);
        var pixels = m_cover.Pixels;
        for (var i = 0; i < pixels.Length; i++)
        {
            // Diagonal bands 14 pixels wide differ by 12, plus noise of 0 to 9. The shade is at
            // most 197, so adding 6 for blue still fits a byte.
            var shade = (byte)(176 + (((i % m_cover.Width) + (i / m_cover.Width)) / 14 % 2 * 12) + Random.Shared.Next(10));
            pixels[i] = new(shade, shade, (byte)(shade + 6), byte.MaxValue);
        }

        (m_cleared, BrushSize) = (0, 0);
        m_cover.Apply();
        SceneObject.SetActive(true);
    }

    public void RefreshOver() => SceneObject.SetActive(false);

    public void OnPointerDown(PointerEvent e)
    {
        // Runs before the first rub, so a handler can still set BrushSize for this press.
        Pressed?.Invoke();
        m_last = PointOf(e);
        OnDrag(e);
    }

    public void OnDrag(PointerEvent e)
    {
        // The last point moves on even when nothing is erased, so a later stroke doesn't start
        // from an old place.
        var (from, to) = (m_last, m_last = PointOf(e));
        if (m_cover is null || BrushSize <= 0) return;
        // Keeps the dabs less than half a radius apart: 50 units with a brush of 10 give 11 steps.
        var steps = 1 + (int)(2 * Vector2.Distance(from, to) / BrushSize);
        for (var step = 1; step <= steps; step++) Erase(m_cover, Vector2.Lerp(from, to, (float)step / steps));
        m_cover.Apply();
    }

    protected override void OnDestroy() => m_cover?.Destroy();

    /// <summary>From the lower left corner.</summary>
    private Vector2 PointOf(PointerEvent e) => Area.PixelToLocal(e.Position, e.PressCamera) - new Vector2(Area.Rect.XMin, Area.Rect.YMin);

    private void Erase(Texture cover, Vector2 at)
    {
        for (var y = Math.Max(0, (int)at.Y - BrushSize); y < Math.Min(cover.Height, at.Y + BrushSize); y++)
        {
            for (var x = Math.Max(0, (int)at.X - BrushSize); x < Math.Min(cover.Width, at.X + BrushSize); x++)
            {
                ref var pixel = ref cover.Pixels[(y * cover.Width) + x];
                // Skipping transparent pixels counts each one once, however often it is rubbed.
                if (pixel.A == 0 || Vector2.DistanceSquared(new(x, y), at) > BrushSize * BrushSize) continue;
                pixel = default;
                m_cleared++;
            }
        }
    }
}

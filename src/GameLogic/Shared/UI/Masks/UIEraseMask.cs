using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>A cover that the player rubs off. Once enough of the target areas is free, the rest disappears.</summary>
public sealed class UIEraseMask
{
    /// <summary>Distance between two points that a stroke erases, in screen pixels.</summary>
    private const float c_pointDistance = 12;

    /// <summary>Shortest move that erases, in screen pixels.</summary>
    private const float c_minMove = 1;

    /// <summary>Most segments of the curve between two positions of the pointer.</summary>
    private const int c_maxSegments = 10;

    private readonly SceneObject m_obj;
    private readonly RectTransform m_rectTransform;
    private readonly Camera? m_uiCamera;
    private readonly Texture m_maskTexture;
    private readonly Vector2 m_deviant;
    private readonly int m_overRate;
    private readonly Action? m_overAction;
    private List<RectTransform> m_cleanRects = [];
    private Vector2 m_lastPos, m_penultPos;
    private bool m_twoPoints; // whether the stroke has a second point yet

    /// <summary>Percentage of a target area that is free before the player has erased anything.</summary>
    private int m_startArea;

    /// <param name="obj">The cover; it has a <see cref="RawImage"/>.</param>
    /// <param name="parentRect">Object in whose units the sizes are given.</param>
    /// <param name="brushSize">Radius that a touch erases.</param>
    /// <param name="deviant">Offset of the cover's middle from that of <paramref name="parentRect"/>.</param>
    /// <param name="overRate">Percentage that must be exceeded in each target area.</param>
    /// <param name="overAction">Called when enough is free.</param>
    public UIEraseMask(
        SceneObject obj, RectTransform parentRect, Camera? camera, int imgWidth, int imgHeight, Texture texture,
        int brushSize, Vector2 deviant, int overRate, Action? overAction)
    {
        m_obj = obj;
        m_rectTransform = parentRect;
        m_uiCamera = camera;
        BrushSize = brushSize;
        m_deviant = deviant;
        m_overRate = overRate;
        m_overAction = overAction;
        m_maskTexture = new(imgWidth, imgHeight);
        var image = obj.Get<RawImage>()!;
        image.Texture = texture;
        image.Material = new(DResources.FindShader("Orvel/UI/EraseMask")!);
        image.Material.Values.Set("_RendTex", m_maskTexture);
        image.Material.Values.Set("_Part", image.Part);
        CoverAll();
        var trigger = obj.GetOrAdd<EventTrigger>();
        trigger.Add(PointerKind.Down, OnPointerDown);
        trigger.Add(PointerKind.Up, _ => m_twoPoints = false);
        trigger.Add(PointerKind.Drag, OnDrag);
    }

    /// <summary>Radius that a touch erases; 0 disables erasing.</summary>
    public int BrushSize { get; set; }

    private int Width => m_maskTexture.Width;

    private int Height => m_maskTexture.Height;

    /// <summary>Sets the target areas.</summary>
    public void SetCleanRect(List<RectTransform> rects)
    {
        m_cleanRects = rects;
        foreach (var rect in rects)
            m_startArea = CheckRectClean(rect);
    }

    /// <summary>Covers everything again.</summary>
    public void RefreshShow()
    {
        CoverAll();
        m_obj.SetActive(true);
    }

    /// <summary>Removes the cover.</summary>
    public void RefreshOver() => m_obj.SetActive(false);

    /// <returns>1 untouched, 2 begun, 3 done.</returns>
    public int CheckEraseState()
    {
        if (!m_obj.ActiveSelf)
            return 3;

        return m_cleanRects.Exists(rect => CheckRectClean(rect) > m_startArea) ? 2 : 1;
    }

    /// <summary>Removes the cover if enough is free. The owner calls this from time to time.</summary>
    public void CheckEraseProgress()
    {
        if (!m_obj.ActiveSelf || m_cleanRects.Exists(rect => CheckRectClean(rect) <= m_overRate))
            return;

        m_overAction?.Invoke();
        m_obj.SetActive(false);
    }

    /// <returns>Percentage of the area that is free.</returns>
    public int CheckRectClean(RectTransform rect)
    {
        var (place, size) = (rect.LocalPosition, rect.Size);
        var area = (int)(size.X * size.Y);
        if (area == 0)
            return 0;

        var free = 0;
        for (var y = Math.Max(0, (int)(place.Y - (size.Y / 2)) + (Height / 2)); y < Math.Min(Height, (int)(place.Y + (size.Y / 2)) + (Height / 2)); y++)
        {
            for (var x = Math.Max(0, (int)(place.X - (size.X / 2)) + (Width / 2)); x < Math.Min(Width, (int)(place.X + (size.X / 2)) + (Width / 2)); x++)
            {
                if (PixelAt(x, y).A == 0)
                    free++;
            }
        }

        return free * 100 / area;
    }

    /// <summary>Erases a circle around a point of the screen.</summary>
    public void CheckPoint(Vector2 screenPoint)
    {
        if (!PixelRay.Through(screenPoint, m_uiCamera).Hits(m_rectTransform, out var point))
            return;

        point -= m_deviant;
        var half = new Vector2(Width / 2, Height / 2);
        if (MathF.Abs(point.X) >= half.X || MathF.Abs(point.Y) >= half.Y)
            return;

        var center = point + half;
        for (var y = Math.Max(0, (int)center.Y - BrushSize); y < Math.Min(Height, (int)center.Y + BrushSize); y++)
        {
            for (var x = Math.Max(0, (int)center.X - BrushSize); x < Math.Min(Width, (int)center.X + BrushSize); x++)
            {
                if (Vector2.DistanceSquared(new(x, y), center) <= BrushSize * BrushSize)
                    PixelAt(x, y) = default;
            }
        }

        m_maskTexture.Apply();
    }

    /// <summary>Points of a curve from <paramref name="mid"/> to <paramref name="end"/>, bent towards <paramref name="start"/>.</summary>
    public static Vector2[] Beizier(Vector2 start, Vector2 mid, Vector2 end, int segments)
    {
        var places = new Vector2[segments + 1];
        for (var i = 0; i <= segments; i++)
        {
            var t = (float)i / segments;
            places[i] = (mid * (1 - t) * (1 - t)) + (start * 2 * t * (1 - t)) + (end * t * t);
        }

        return places;
    }

    private void OnPointerDown(PointerEvent e)
    {
        m_penultPos = e.Position;
        CheckPoint(e.Position);
    }

    private void OnDrag(PointerEvent e)
    {
        var moved = Vector2.Distance(e.Position, m_lastPos);
        if (m_twoPoints && moved > c_minMove)
        {
            var places = Beizier(m_penultPos, m_lastPos, e.Position, Math.Clamp((int)(moved / c_pointDistance), 1, c_maxSegments));
            foreach (var place in places)
                CheckPoint(place);

            if (places.Length > 2)
                m_penultPos = places[^2];
        }

        m_twoPoints = true;
        m_lastPos = e.Position;
    }

    private void CoverAll()
    {
        m_maskTexture.Pixels.AsSpan().Fill(new(0, 0, 0));
        m_maskTexture.Apply();
    }

    /// <param name="y">Row from the bottom; the texture's rows run from the top down.</param>
    private ref Color32 PixelAt(int x, int y) => ref m_maskTexture.Pixels[((Height - 1 - y) * Width) + x];
}

using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>A cover that the player rubs away. Once enough of the places that count is free, the rest of it goes too.</summary>
public sealed class UIEraseMask
{
    /// <summary>Pixels of the screen between two places that a stroke rubs.</summary>
    private const float c_radius = 12;

    /// <summary>Pixels of the screen; a shorter move doesn't rub.</summary>
    private const float c_distance = 1;

    private const int c_mostSegments = 10;

    private readonly SceneObject m_obj;
    private readonly RectTransform m_rectTransform;
    private readonly Camera? m_uiCamera;
    private readonly Texture m_maskTexture;
    private readonly Vector2 m_deviant;
    private readonly int m_overRate;
    private readonly Action? m_overAction;
    private List<RectTransform> m_cleanRects = [];
    private Vector2 m_lastPos, m_penultPos;
    private bool m_twoPoints;
    private int m_startArea = 12;

    /// <param name="obj">The cover, a raw image.</param>
    /// <param name="parentRect">What the sizes and the brush are measured in.</param>
    /// <param name="brushSize">The radius that a touch rubs free.</param>
    /// <param name="deviant">The middle of the cover, from that of <paramref name="parentRect"/>.</param>
    /// <param name="overRate">Percent that must be free of each place that counts, and more.</param>
    /// <param name="overAction">Called once, when it ends.</param>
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
        Cover();
        var trigger = obj.GetOrAdd<EventTrigger>();
        trigger.Add(PointerKind.Down, OnPointerDown);
        trigger.Add(PointerKind.Up, _ => m_twoPoints = false);
        trigger.Add(PointerKind.Drag, OnDrag);
    }

    /// <summary>With 0 nothing comes off.</summary>
    public int BrushSize { get; set; }

    private int Width => m_maskTexture.Width;

    private int Height => m_maskTexture.Height;

    /// <summary>Tells which places count.</summary>
    public void SetCleanRect(List<RectTransform> rects)
    {
        m_cleanRects = rects;
        foreach (var rect in rects) m_startArea = CheckRectClean(rect);
    }

    /// <summary>Covers everything again.</summary>
    public void RefreshShow()
    {
        Cover();
        m_obj.SetActive(true);
    }

    public void RefreshOver() => m_obj.SetActive(false);

    /// <returns>1 untouched, 2 begun, 3 done.</returns>
    public int CheckEraseState()
    {
        if (!m_obj.ActiveSelf) return 3;
        return m_cleanRects.Exists(rect => CheckRectClean(rect) > m_startArea) ? 2 : 1;
    }

    /// <summary>Ends it when enough is free. The owner asks from time to time.</summary>
    public void CheckEraseProgress()
    {
        if (!m_obj.ActiveSelf || m_cleanRects.Exists(rect => CheckRectClean(rect) <= m_overRate)) return;
        m_overAction?.Invoke();
        m_obj.SetActive(false);
    }

    /// <returns>Percent of the place that is free.</returns>
    public int CheckRectClean(RectTransform rect)
    {
        var (place, size) = (rect.LocalPosition, rect.Size);
        var area = (int)(size.X * size.Y);
        if (area == 0) return 0;
        var free = 0;
        for (var y = Math.Max(0, (int)(place.Y - (size.Y / 2)) + (Height / 2)); y < Math.Min(Height, (int)(place.Y + (size.Y / 2)) + (Height / 2)); y++)
        {
            for (var x = Math.Max(0, (int)(place.X - (size.X / 2)) + (Width / 2)); x < Math.Min(Width, (int)(place.X + (size.X / 2)) + (Width / 2)); x++)
            {
                if (PixelAt(x, y).A == 0) free++;
            }
        }

        return free * 100 / area;
    }

    /// <summary>Rubs around a pixel of the screen.</summary>
    public void CheckPoint(Vector2 screenPoint)
    {
        if (!PixelRay.Through(screenPoint, m_uiCamera).Hits(m_rectTransform, out var point)) return;
        point -= m_deviant;
        var half = new Vector2(Width / 2, Height / 2);
        if (MathF.Abs(point.X) >= half.X || MathF.Abs(point.Y) >= half.Y) return;
        var center = point + half;
        for (var y = Math.Max(0, (int)center.Y - BrushSize); y < Math.Min(Height, (int)center.Y + BrushSize); y++)
        {
            for (var x = Math.Max(0, (int)center.X - BrushSize); x < Math.Min(Width, (int)center.X + BrushSize); x++)
            {
                if (Vector2.DistanceSquared(new(x, y), center) <= BrushSize * BrushSize) PixelAt(x, y) = default;
            }
        }

        m_maskTexture.Apply();
    }

    /// <summary>Places on the way from <paramref name="mid"/> to <paramref name="end"/>, bent towards where the stroke came from.</summary>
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
        if (m_twoPoints && moved > c_distance)
        {
            var places = Beizier(m_penultPos, m_lastPos, e.Position, Math.Clamp((int)(moved / c_radius), 1, c_mostSegments));
            foreach (var place in places) CheckPoint(place);
            if (places.Length > 2) m_penultPos = places[^2];
        }

        (m_twoPoints, m_lastPos) = (true, e.Position);
    }

    private void Cover()
    {
        m_maskTexture.Pixels.AsSpan().Fill(new(0, 0, 0));
        m_maskTexture.Apply();
    }

    /// <param name="y">From below; the texture's rows run from the top down.</param>
    private ref Color32 PixelAt(int x, int y) => ref m_maskTexture.Pixels[((Height - 1 - y) * Width) + x];
}

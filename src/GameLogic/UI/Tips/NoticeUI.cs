using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>
/// Words that stand over everything for a moment, at the highest free place below the header: never on one another, and on what the player
/// reads, presses or looks at only where the screen has no room left.
/// </summary>
public abstract class NoticeUI : UIWindow
{
    /// <summary>Over a window that darkens the game, its header is free too: one line nearly fits above the tallest sheet.</summary>
    private const float c_edge = 2;

    /// <summary>There a lower place costs as much for each unit as so much covered area, so that no sheet is cut in two.</summary>
    private const float c_drop = 40;

    private const float c_header = 80, c_lowest = 640, c_step = 8, c_margin = 6;

    /// <summary>Elements that fill more than this share of the screen count as background and may be covered.</summary>
    private const float c_groundShare = 0.3f;

    private const float c_checkTime = 0.25f;

    private UIWindow? m_over;
    private int m_looks;
    private float m_nextCheck;

    public sealed override bool IsBanner => true;

    public sealed override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public sealed override ModalType GetModalType() => ModalType.NoneType;

    /// <summary>Hangs from the upper edge.</summary>
    protected abstract RectTransform Plate { get; }

    protected virtual Vector2 PlateSize => Plate.Size;

    /// <summary>Moves the notice to a free place on the screen, and again in the next frame, when the layout is final.</summary>
    protected void FindPlace()
    {
        m_looks = 2;
        Look();
    }

    protected sealed override void OnUpdate()
    {
        var over = UISys.Mgr.GetSeenTopWindow();
        if (over != m_over) m_looks = 2;
        m_over = over;
        if (m_looks > 0) Look();
        else if (over is BattleMainUI && GameTime.unscaledTime >= m_nextCheck) Look(true);
        OnTick();
    }

    protected virtual void OnTick()
    {
    }

    /// <param name="isPlaced">It moves only out of the way of what has come since, as a boss's health in a battle.</param>
    private void Look(bool isPlaced = false)
    {
        m_looks = Math.Max(0, m_looks - 1);
        m_nextCheck = GameTime.unscaledTime + c_checkTime;
        var space = Plate.ParentRect!;
        var size = PlateSize + new Vector2(2 * c_margin);
        var left = space.Rect.Center.X - (size.X / 2);
        var taken = GetTaken(space).ToArray();
        var isSheet = UISys.Mgr.GetSeenTopWindow() is { Darkens: true };
        var first = UISys.TopOffset + (isSheet ? c_edge : c_header);
        var (best, least) = (first, float.MaxValue);
        if (isPlaced && GetCovered(-Plate.AnchoredPosition.Y) == 0) return;
        for (var top = first; top < c_lowest && least > 0; top += c_step)
        {
            var covered = GetCovered(top);
            if (isSheet) covered += c_drop * (top - first);
            if (covered < least) (best, least) = (top, covered);
        }

        Plate.AnchoredPosition = new(0, -best);

        float GetCovered(float top)
        {
            var place = new Rect(new(left, space.Rect.YMax - top - size.Y + c_margin), size);
            return taken.Sum(other => other.Weight * GetArea(place.Intersect(other.Place)));
        }
    }

    /// <summary>What lies behind a dark backdrop may be covered, another notice never.</summary>
    private IEnumerable<(Rect Place, float Weight)> GetTaken(RectTransform space)
    {
        const float ofNotice = 1000;
        var isCovered = false;
        foreach (var window in UISys.Mgr.GetSortWindowList().Reverse())
        {
            if (window == this || window is not { Visible: true, gameObject.ActiveSelf: true }) continue;
            if (window is NoticeUI { Plate: { SceneObject.ActiveInHierarchy: true } plate }) yield return (Measure(plate, space), ofNotice);
            if (window.IsBanner || isCovered) continue;
            foreach (var place in GetContent(window.gameObject).Select(rect => Measure(rect, space)))
            {
                if (GetArea(place) < c_groundShare * GetArea(space.Rect)) yield return (place, 1);
            }

            isCovered = window.Darkens;
        }
    }

    private static IEnumerable<RectTransform> GetContent(SceneObject window) =>
    [
        .. window.GetAllInChildren<Label>().Where(static label => label.Text.Length > 0).Select(static label => label.Rect),
        .. window.GetAllInChildren<Image>().Where(static image => image.Type == ImageType.Filled || IsPicture(image)).Select(static image => image.Rect),
        .. window.GetAllInChildren<Selectable>().Select(static control => control.Transform).OfType<RectTransform>(),
    ];

    private static bool IsPicture(Image image) => image.Type == ImageType.Simple && image.ShownSprite is { } sprite && sprite.Border == Vector4.Zero;

    private static Rect Measure(RectTransform rect, RectTransform space)
    {
        var (from, to) = (At(rect.Rect.Min), At(rect.Rect.Max));
        var min = Vector2.Min(from, to);
        return new(min, Vector2.Max(from, to) - min);

        Vector2 At(Vector2 point) => space.WorldToLocal(rect.LocalToWorld(new(point, 0))).AsVector2();
    }

    private static float GetArea(Rect rect) => Math.Max(0, rect.Width) * Math.Max(0, rect.Height);
}

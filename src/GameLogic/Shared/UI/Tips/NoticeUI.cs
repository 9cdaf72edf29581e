using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>
/// A short notice above all windows. It looks for the place where it covers the least: texts, buttons, pictures and figures, in a battle also heroes and
/// bosses. Distances from the preferred place are added to the covered area, as costs. Notices never cover each other. A dialog is here any window that
/// darkens or blurs what is behind it.
/// </summary>
public abstract class NoticeUI : UIWindow
{
    /// <summary>Top margin over a dialog. The notice may cover the header there.</summary>
    private const float c_dialogTop = 2;

    /// <summary>Cost of each unit further down over a dialog, to keep clear of its middle; at the foot of a battle, of each unit further up.</summary>
    private const float c_costPerUnit = 40;

    /// <summary>Cost of the foot of the screen over a dialog, so that a notice only lies there if the top isn't free.</summary>
    private const float c_costOfFoot = 3000;

    /// <summary>Cost of each unit between the answer to a tap and the player's finger.</summary>
    private const float c_costFromFinger = 25;

    /// <summary>Height of the foot of the screen below a dialog.</summary>
    private const float c_footOfDialog = 100;

    /// <summary>Top margin below the header, and the lowest place.</summary>
    private const float c_normalTop = 80, c_lowest = 900;

    /// <summary>Distance between two places that are compared, and the least distance from other elements.</summary>
    private const float c_step = 4, c_margin = 8;

    /// <summary>The lowest place below the header of a battle: under a boss's health, but not in the midst of the field.</summary>
    private const float c_lowestInBattle = 300;

    /// <summary>Height of the foot of a battle with the bar of inner force.</summary>
    private const float c_foot = 48;

    /// <summary>Elements that fill more than this share of the screen count as background and may be covered.</summary>
    private const float c_backgroundShare = 0.3f;

    /// <summary>Seconds between two checks whether the notice covers something new.</summary>
    private const float c_checkTime = 0.25f;

    /// <summary>How much the covered area of heroes and bosses counts, compared with that of windows.</summary>
    private const float c_fighterWeight = 0.2f;

    /// <summary>Seconds in which a window that has opened fills with figures and what the server sends.</summary>
    private const float c_fillTime = 1;

    private UIWindow? m_over;
    private int m_pendingMoves;
    private float m_nextCheck, m_filledTime, m_finger;

    public sealed override bool IsBanner => true;

    public sealed override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public sealed override ModalType GetModalType() => ModalType.NoneType;

    /// <summary>The visible part of the notice, anchored at the upper edge.</summary>
    protected abstract RectTransform Plate { get; }

    protected virtual Vector2 PlateSize => Plate.Size;

    /// <summary>Whether it answers a tap. It then lies near the player's finger, in a battle at the foot of the screen.</summary>
    protected virtual bool IsAnswer => false;

    /// <summary>Whether it keeps to the upper edge over a dialog. Other notices make way for it.</summary>
    protected virtual bool KeepsToTop => false;

    /// <summary>Moves the notice to a free place on the screen, and again in the next frame, when the layout is final.</summary>
    protected void FindPlace()
    {
        m_pendingMoves = 2;
        m_finger = GetHeightOfFinger();
        MoveToFreePlace();
        if (!KeepsToTop)
            return;

        foreach (var other in UISys.Mgr.GetSortWindowList().OfType<NoticeUI>())
            other.m_pendingMoves = 2;
    }

    protected sealed override void OnUpdate()
    {
        var over = UISys.Mgr.GetSeenTopWindow();
        if (over != m_over)
        {
            m_pendingMoves = 2;
            m_filledTime = GameTime.unscaledTime + c_fillTime;
        }

        m_over = over;
        if (m_pendingMoves > 0)
            MoveToFreePlace();
        else if ((over is BattleMainUI || GameTime.unscaledTime < m_filledTime) && GameTime.unscaledTime >= m_nextCheck)
            MoveToFreePlace(onlyIfCovering: true);

        OnTick();
    }

    protected virtual void OnTick()
    {
    }

    /// <param name="onlyIfCovering">Moves only if the notice covers something that has appeared since, such as a boss's health bar in a battle.</param>
    private void MoveToFreePlace(bool onlyIfCovering = false)
    {
        m_pendingMoves = Math.Max(0, m_pendingMoves - 1);
        m_nextCheck = GameTime.unscaledTime + c_checkTime;
        var space = Plate.ParentRect!;
        var size = PlateSize + new Vector2(2 * c_margin);
        var left = space.Rect.Center.X - (size.X / 2);
        var obstacles = GetObstacles(space).ToList();
        if (onlyIfCovering && GetCovered(-Plate.AnchoredPosition.Y) == 0)
            return;

        // Added only now, because a notice that moves away from each approaching fighter can't be read.
        if (!IsAtFootOfBattle)
        {
            obstacles.AddRange(GetFighters().SelectMany(body => GetPartsOf(body, space, UISys.ConvertToUISpace))
                .Select(static part => part with { Weight = part.Weight * c_fighterWeight }));
        }

        var (best, least) = (0f, float.MaxValue);
        foreach (var (top, cost) in GetPlaces(space.Rect.Height))
        {
            var covered = GetCovered(top) + cost;
            if (covered < least)
                (best, least) = (top, covered);

            if (least <= 0)
                break;
        }

        Plate.AnchoredPosition = new(0, -best);

        float GetCovered(float top)
        {
            var place = new Rect(new(left, space.Rect.YMax - top - size.Y + c_margin), size);
            return obstacles.Sum(other => other.Weight * GetArea(place.Intersect(other.Place)));
        }
    }

    private bool IsAtFootOfBattle => IsAnswer && UISys.Mgr.GetSeenTopWindow() is BattleMainUI;

    /// <summary>Distance of the finger or the mouse from the upper edge.</summary>
    private float GetHeightOfFinger()
    {
        var space = Plate.ParentRect!;
        UISys.Mgr.GetMouseDownUiPos(out var finger);
        return space.Rect.YMax - space.WorldToLocal(finger).Y;
    }

    /// <summary>Tops of the places to choose from, the best first, each with the covered area that it counts as.</summary>
    private IEnumerable<(float Top, float Cost)> GetPlaces(float height)
    {
        var foot = height - PlateSize.Y;
        if (IsAtFootOfBattle)
            return GetSteps(c_lowestInBattle - c_normalTop).Select(way => (foot - c_foot - way, c_costPerUnit * way));

        if (IsAnswer)
        {
            var highest = UISys.TopOffset + c_dialogTop;
            return GetSteps(foot - c_dialogTop - highest)
                .Select(way => (Top: highest + way, Cost: c_costFromFinger * MathF.Abs(highest + way + (PlateSize.Y / 2) - m_finger)))
                .OrderBy(static place => place.Cost);
        }

        var isInBattle = UISys.Mgr.GetSeenTopWindow() is BattleMainUI;
        var way = GetSteps((isInBattle ? c_lowestInBattle : c_lowest) - c_normalTop);
        if (!IsOverDialog())
        {
            // Without a hero there is no header.
            var first = UISys.TopOffset + (DataCenterSys.Instance.m_curPlayerData is null ? c_dialogTop : c_normalTop);
            return way.Select(down => (first + down, 0f));
        }

        var top = UISys.TopOffset + c_dialogTop;
        if (KeepsToTop)
            return [(top, 0)];

        return way.Select(down => (top + down, c_costPerUnit * down))
            .Concat(GetSteps(c_footOfDialog).Select(up => (foot - c_dialogTop - up, c_costOfFoot + (c_costPerUnit * up))));

        static IEnumerable<float> GetSteps(float length) => Enumerable.Range(0, (int)(length / c_step)).Select(static i => i * c_step);
    }

    /// <summary>Whether the topmost large window is a dialog. Small ones, such as an item's tips, don't count.</summary>
    private static bool IsOverDialog() => UISys.Mgr.GetSortWindowList().LastOrDefault(
        static window => window is { Visible: true, IsBanner: false, gameObject.ActiveSelf: true } && (window.IsFullScreen || HidesBehind(window)))
        is { } filling && HidesBehind(filling);

    /// <summary>
    /// Places of all elements that shouldn't be covered, and how much their area counts. Windows behind a dialog are left out.
    /// </summary>
    private IEnumerable<(Rect Place, float Weight)> GetObstacles(RectTransform space)
    {
        const float noticeWeight = 1000;
        var isCovered = false;
        foreach (var window in UISys.Mgr.GetSortWindowList().Reverse())
        {
            if (window == this || window is not { Visible: true, gameObject.ActiveSelf: true })
                continue;

            if (!KeepsToTop && window is NoticeUI { Plate: { SceneObject.ActiveInHierarchy: true } plate })
                yield return (GetRectIn(plate, space), noticeWeight);

            if (window.IsBanner || isCovered)
                continue;

            var figures = window.gameObject.GetAllInChildren<SkeletonRenderer>().SelectMany(figure => GetPartsOf(figure, space, static point => point));
            foreach (var part in GetContent(window.gameObject).Select(rect => (Place: GetRectIn(rect, space), Weight: 1f)).Concat(figures))
            {
                if (GetArea(part.Place) < c_backgroundShare * GetArea(space.Rect))
                    yield return part;
            }

            isCovered = HidesBehind(window);
        }
    }

    /// <summary>Whether the windows behind it are dark or blurred.</summary>
    private static bool HidesBehind(UIWindow window) => window.Darkens || window.NeedBlur();

    private static IEnumerable<RectTransform> GetContent(SceneObject window) =>
    [
        .. window.GetAllInChildren<Label>().Where(static label => label.Text.Length > 0).Select(static label => label.Rect),
        .. window.GetAllInChildren<Image>().Where(static image => image.Type == ImageType.Filled || IsPicture(image)).Select(static image => image.Rect),
        .. window.GetAllInChildren<Selectable>().Select(static control => control.Transform).OfType<RectTransform>(),
    ];

    /// <summary>Bodies of the heroes and bosses in the battle that the player sees.</summary>
    private static IEnumerable<SkeletonRenderer> GetFighters()
    {
        if (UISys.Mgr.GetSeenTopWindow() is not BattleMainUI)
            return [];

        List<GameActor> actors = [];
        ActorManager.Instance.GetActorsByType(ActorType.eGamePlayer, actors);
        ActorManager.Instance.GetActorsByType(ActorType.eMonster, actors);
        return actors.Where(static actor => actor.GetActorType() == ActorType.eGamePlayer || actor.IsBoss())
            .Select(static actor => actor.Display.FindBodySkeleton()).OfType<SkeletonRenderer>();
    }

    private static bool IsPicture(Image image) => image.Type == ImageType.Simple && image.ShownSprite is { } sprite && sprite.Border == Vector4.Zero;

    private static Rect GetRectIn(RectTransform rect, RectTransform space) => GetRectIn(rect.Rect, rect, space, static point => point);

    /// <summary>A figure's upper half, with the face, weighs as much as a text, the rest less, and the tip of its hair nothing.</summary>
    /// <param name="toCanvas">From the figure's world to that of the windows.</param>
    private static IEnumerable<(Rect Place, float Weight)> GetPartsOf(SkeletonRenderer figure, RectTransform space, Func<Vector3, Vector3> toCanvas)
    {
        const float bodyWeight = 0.4f, heightWithoutTip = 0.95f;
        var body = GetRectIn(figure.GetPoseBounds(), figure.Transform, space, toCanvas);
        body = new(body.Min, body.Size * new Vector2(1, heightWithoutTip));
        yield return (body, bodyWeight);
        yield return (new(body.XMin, body.Center.Y, body.Width, body.Height / 2), 1 - bodyWeight);
    }

    private static Rect GetRectIn(Rect rect, Transform owner, RectTransform space, Func<Vector3, Vector3> toCanvas)
    {
        var (from, to) = (At(rect.Min), At(rect.Max));
        var min = Vector2.Min(from, to);
        return new(min, Vector2.Max(from, to) - min);

        Vector2 At(Vector2 point) => space.WorldToLocal(toCanvas(owner.LocalToWorld(new(point, 0)))).AsVector2();
    }

    private static float GetArea(Rect rect) => Math.Max(0, rect.Width) * Math.Max(0, rect.Height);
}

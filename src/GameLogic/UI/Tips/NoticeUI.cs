using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>
/// A short notice above all windows, at the highest free place below the header. Notices never cover each other. Only if the screen has no free place do
/// they cover texts, buttons, pictures and figures, or heroes and bosses in a battle.
/// </summary>
public abstract class NoticeUI : UIWindow
{
    /// <summary>Top margin over a window that darkens or blurs what is behind. It may cover the header: one line nearly fits above a dialog.</summary>
    private const float c_dialogTop = 2;

    /// <summary>
    /// Over such a window each unit further down counts as this much covered area, so that a notice doesn't end up in the middle of a dialog. At the foot of a
    /// battle each unit further up does.
    /// </summary>
    private const float c_costPerUnit = 40;

    /// <summary>Over such a window the foot of the screen counts as this much covered area, so that a notice only lies there if the top isn't free.</summary>
    private const float c_costOfFoot = 3000;

    /// <summary>For the answer to a tap, each unit between it and the player's finger counts as this much covered area.</summary>
    private const float c_costFromFinger = 25;

    /// <summary>Height of the foot of the screen below such a window.</summary>
    private const float c_footOfDialog = 100;

    private const float c_normalTop = 80, c_lowest = 900, c_step = 4, c_margin = 8;

    /// <summary>The lowest place below the header of a battle: under a boss's health, but not in the midst of the field.</summary>
    private const float c_lowestInBattle = 300;

    /// <summary>Height of the foot of a battle with the bar of inner force.</summary>
    private const float c_foot = 48;

    /// <summary>Elements that fill more than this share of the screen count as background and may be covered.</summary>
    private const float c_backgroundShare = 0.3f;

    private const float c_checkTime = 0.25f;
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

    /// <summary>Whether it answers the player: it lies near his finger, where he looks, but at the foot of a battle, where it hides no foes.</summary>
    protected virtual bool IsAnswer => false;

    /// <summary>Whether it keeps to the upper edge over a window that darkens or blurs what is behind. Other notices make way for it.</summary>
    protected virtual bool KeepsToTop => false;

    /// <summary>Moves the notice to a free place on the screen, and again in the next frame, when the layout is final.</summary>
    protected void FindPlace()
    {
        m_pendingMoves = 2;
        m_finger = GetHeightOfFinger();
        MoveToFreePlace();
        if (!KeepsToTop) return;
        foreach (var other in UISys.Mgr.GetSortWindowList().OfType<NoticeUI>()) other.m_pendingMoves = 2;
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
        if (m_pendingMoves > 0) MoveToFreePlace();
        else if ((over is BattleMainUI || GameTime.unscaledTime < m_filledTime) && GameTime.unscaledTime >= m_nextCheck) MoveToFreePlace(onlyIfCovering: true);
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
        if (onlyIfCovering && GetCovered(-Plate.AnchoredPosition.Y) == 0) return;

        // Fighters don't make a notice move, as one that fled from whoever comes near couldn't be read. It only avoids them when it looks for a place.
        // The numbers and bars of the battle matter more than they do.
        if (!IsAtFootOfBattle)
        {
            obstacles.AddRange(GetFighters().SelectMany(body => GetPartsOf(body, space, UISys.ConvertToUISpace))
                .Select(static part => part with { Weight = part.Weight * c_fighterWeight }));
        }

        var (best, least) = (0f, float.MaxValue);
        foreach (var (top, cost) in GetPlaces(space.Rect.Height))
        {
            var covered = GetCovered(top) + cost;
            if (covered < least) (best, least) = (top, covered);
            if (least <= 0) break;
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
        if (IsAtFootOfBattle) return GetSteps(c_lowestInBattle - c_normalTop).Select(way => (foot - c_foot - way, c_costPerUnit * way));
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
            // The header shows the purse, so there is none before the hero has come.
            var first = UISys.TopOffset + (DataCenterSys.Instance.m_curPlayerData is null ? c_dialogTop : c_normalTop);
            return way.Select(down => (first + down, 0f));
        }

        var top = UISys.TopOffset + c_dialogTop;
        if (KeepsToTop) return [(top, 0)];
        return way.Select(down => (top + down, c_costPerUnit * down))
            .Concat(GetSteps(c_footOfDialog).Select(up => (foot - c_dialogTop - up, c_costOfFoot + (c_costPerUnit * up))));

        static IEnumerable<float> GetSteps(float length) => Enumerable.Range(0, (int)(length / c_step)).Select(static i => i * c_step);
    }

    /// <summary>Whether the window that fills the screen, below small ones such as an item's tips, darkens or blurs what is behind.</summary>
    private static bool IsOverDialog() => UISys.Mgr.GetSortWindowList().LastOrDefault(
        static window => window is { Visible: true, IsBanner: false, gameObject.ActiveSelf: true } && (window.IsFullScreen || HidesBehind(window)))
        is { } filling && HidesBehind(filling);

    /// <summary>
    /// Places of all elements that shouldn't be covered, with their weights. Another notice has a high weight; windows that are dark or blurred don't
    /// count.
    /// </summary>
    private IEnumerable<(Rect Place, float Weight)> GetObstacles(RectTransform space)
    {
        const float ofNotice = 1000;
        var isCovered = false;
        foreach (var window in UISys.Mgr.GetSortWindowList().Reverse())
        {
            if (window == this || window is not { Visible: true, gameObject.ActiveSelf: true }) continue;
            if (!KeepsToTop && window is NoticeUI { Plate: { SceneObject.ActiveInHierarchy: true } plate }) yield return (GetRectIn(plate, space), ofNotice);
            if (window.IsBanner || isCovered) continue;
            var figures = window.gameObject.GetAllInChildren<SkeletonRenderer>().SelectMany(figure => GetPartsOf(figure, space, static point => point));
            foreach (var part in GetContent(window.gameObject).Select(rect => (Place: GetRectIn(rect, space), Weight: 1f)).Concat(figures))
            {
                if (GetArea(part.Place) < c_backgroundShare * GetArea(space.Rect)) yield return part;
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
        if (UISys.Mgr.GetSeenTopWindow() is not BattleMainUI) return [];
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
        const float ofBody = 0.4f, withoutTip = 0.95f;
        var body = GetRectIn(figure.GetPoseBounds(), figure.Transform, space, toCanvas);
        body = new(body.Min, body.Size * new Vector2(1, withoutTip));
        yield return (body, ofBody);
        yield return (new(body.XMin, body.Center.Y, body.Width, body.Height / 2), 1 - ofBody);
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

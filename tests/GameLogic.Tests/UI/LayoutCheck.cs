using System.Numerics;
using System.Text.RegularExpressions;
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>
/// Finds what a player would call broken in an open window: texts that don't fit or can't be read, parts that leave their sheet or lie
/// on each other. What is meant to has the tag "loose" in its template.
/// </summary>
internal sealed partial class LayoutCheck
{
    /// <summary>Overlaps of up to so many canvas units are ignored.</summary>
    private const float c_slack = 2;

    /// <summary>Smaller letters can't be read on a phone.</summary>
    private const float c_leastSize = 17;

    private const int c_shownLetters = 40;

    /// <summary>Of a control, as shares of its size.</summary>
    private static readonly Vector2[] s_touched = [new(0.5f), new(0.2f, 0.3f), new(0.8f, 0.3f), new(0.2f, 0.7f), new(0.8f, 0.7f)];

    private readonly HashSet<string> m_faults = [];
    private readonly List<Part> m_texts = [], m_controls = [], m_solids = [];
    private readonly Dictionary<Transform, int> m_orders = [];
    private readonly TextLayout m_layout = new();

    private LayoutCheck(UIWindow window)
    {
        var canvas = (RectTransform)UISys.Mgr.CanvasTrans!;
        Walk(window.transform, new(window.GetType().Name, canvas.Rect));
        m_texts.ForEach(CheckCovered);
        m_controls.ForEach(CheckTouch);
    }

    public static IReadOnlyCollection<string> FaultsOf(UIWindow window) => new LayoutCheck(window).m_faults;

    /// <summary>In the units of the canvas.</summary>
    private static Rect PlaceOf(RectTransform rect, Rect local)
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var corner in (Vector2[])[local.Min, local.Max, new(local.XMin, local.YMax), new(local.XMax, local.YMin)])
        {
            var at = UISys.Mgr.CanvasTrans!.WorldToLocal(rect.LocalToWorld(new(corner, 0)));
            (min, max) = (Vector2.Min(min, new(at.X, at.Y)), Vector2.Max(max, new(at.X, at.Y)));
        }

        return new(min, max - min);
    }

    private static Rect Common(Rect one, Rect other)
    {
        var min = Vector2.Max(one.Min, other.Min);
        return new(min, Vector2.Max(Vector2.Zero, Vector2.Min(one.Max, other.Max) - min));
    }

    private static float AreaOf(Rect place) => place.Width * place.Height;

    /// <summary>How far the part that can be seen stands out of its sheet.</summary>
    private static float Excess(Rect sheet, Rect part) =>
        new[] { sheet.XMin - part.XMin, part.XMax - sheet.XMax, sheet.YMin - part.YMin, part.YMax - sheet.YMax }.Max();

    private static bool IsLoose(Transform? at) => at is not null && (at.SceneObject.Tag == "loose" || IsLoose(at.Parent));

    private void Tell(string path, string fault) => m_faults.Add($"{path}: {fault}");

    private void Walk(Transform at, Scope above)
    {
        var node = at.SceneObject;
        var alpha = node.Get<CanvasGroup>() is { IsLive: true } group ? group.Alpha : 1;
        var scope = above with { Alpha = above.Alpha * alpha, IsLoose = above.IsLoose || node.Tag == "loose" };
        if (!node.ActiveInHierarchy || at is not RectTransform rect || scope.Alpha < 0.1f) return;
        m_orders.Add(at, m_orders.Count);
        scope = Enter(rect, scope);
        foreach (var child in at.Children.ToArray()) Walk(child, scope with { Path = $"{scope.Path}/{child.SceneObject.Name}" });
    }

    /// <returns>What holds for its children.</returns>
    private Scope Enter(RectTransform rect, Scope scope)
    {
        var node = rect.SceneObject;
        var place = PlaceOf(rect, rect.Rect);
        var part = new Part(rect, Common(place, scope.Mask), scope.Path, m_orders.Count, scope.Picture, scope.IsLoose);

        // A row at the end of a list shows only in part.
        var isControl = node.Get<Selectable>() is { IsLive: true, Interactable: true } && CanvasGroup.IsInteractable(rect);
        if (isControl && AreaOf(part.Place) > 0.6f * AreaOf(place)) m_controls.Add(part);
        switch (node.Get<Graphic>())
        {
            case Label { IsLive: true } label when label.Color.A > 0 && !string.IsNullOrWhiteSpace(label.Text) && label.Get<VerticalText>() is null:
                CheckText(label, scope);
                break;
            case Image { IsLive: true, ShownSprite: not null } image when image.Color.A > 0.1f:
                scope = scope with { Picture = part };

                // What lets touches through is a glow, a frame or a mark.
                if (!image.CatchesPointer || image.Color.A < 0.5f) break;
                if (AreaOf(part.Place) > 0) CheckSheet(part, scope, "it");
                m_solids.Add(part);
                scope = scope with { Sheet = new(place, scope.Sheet), IsLoose = false };
                break;
        }

        return node.Get<RectMask>() is { IsLive: true } || node.Get<ShapeMask>() is { IsLive: true } ? scope.Under(rect, place) : scope;
    }

    /// <summary>
    /// What lies beside it altogether belongs to the next one, as the name below a button; what lies on a picture sticks out with it, as the
    /// word on a seal.
    /// </summary>
    private void CheckSheet(Part part, Scope scope, string what)
    {
        var sheet = scope.Sheet;
        while (sheet is not null && AreaOf(Common(sheet.Place, part.Place)) == 0) sheet = sheet.Above;
        if (part.Picture is { } picture && Excess(picture.Place, part.Place) < c_slack) return;
        if (!scope.IsLoose && sheet is not null && Excess(sheet.Place, part.Place) > 3 * c_slack) Tell(part.Path, $"{what} leaves its sheet");
    }

    private void CheckText(Label label, Scope scope)
    {
        var told = label.Text.Length > c_shownLetters ? label.Text[..c_shownLetters] + "…" : label.Text;
        if (Unfilled().IsMatch(label.Text)) Tell(scope.Path, $"\"{told}\" isn't filled in");

        // All digits are as wide as the widest, so that no clock makes the check fail now and then.
        m_layout.Set(Digit().Replace(label.Text, "8"), label.Style with { CutLines = false }, label.Rect.Rect, Color.White);
        var ink = InkOf(label);
        var whole = PlaceOf(label.Rect, ink);
        var seen = Common(whole, scope.Mask);
        if (seen.Width <= 0 || seen.Height <= 0) return;
        var (room, isLoose) = (label.Rect.Size, label.SceneObject.Tag == "loose");
        var isMadeToMeasure = Math.Abs(room.X - label.PreferredWidth) < c_slack;
        if (!isLoose && !isMadeToMeasure && ink.Width > room.X + c_slack) Tell(scope.Path, $"\"{told}\" is too wide");
        if (!isLoose && ink.Height > room.Y + c_slack) Tell(scope.Path, $"\"{told}\" is too high");
        if (!isLoose && m_layout.HasSplitWord) Tell(scope.Path, $"\"{told}\" breaks a word");
        if (m_layout.Size * whole.Width / ink.Width < c_leastSize - 0.1f && !IsLoose(label.Rect)) Tell(scope.Path, $"\"{told}\" is too small");
        var isCutOff = (whole.Width > seen.Width + c_slack && !scope.ScrollsX) || (whole.Height > seen.Height + c_slack && !scope.ScrollsY);
        if (!isLoose && isCutOff) Tell(scope.Path, $"\"{told}\" is cut off");
        var part = new Part(label.Rect, seen, scope.Path, m_orders.Count, scope.Picture, scope.IsLoose);
        CheckSheet(part, scope, $"\"{told}\"");
        m_texts.Add(part);
    }

    /// <summary>Where letters are, without the room that each line has above and below them.</summary>
    private Rect InkOf(Label label)
    {
        var (box, extent, blank) = (label.Rect.Rect, m_layout.Extent, m_layout.Lines[^1].Height - m_layout.Size);
        var left = box.XMin + ((box.Width - extent.X) * ((int)label.Align % 3 / 2f));
        var top = box.YMax - ((box.Height - extent.Y) * ((int)label.Align / 3 / 2f));
        return new(left, top - extent.Y + (blank / 2), extent.X, extent.Y - blank);
    }

    private void CheckCovered(Part text)
    {
        if (text.IsLoose) return;
        foreach (var other in m_solids.Where(solid => !solid.IsLoose && !text.Rect.IsChildOf(solid.Rect)).Concat(m_texts.Where(static other => !other.IsLoose)))
        {
            if (other.Order <= text.Order || IsHidden(text, other)) continue;
            var common = Common(text.Place, other.Place);
            if (common.Width > 2 * c_slack && common.Height > 2 * c_slack) Tell(text.Path, $"{other.Path} lies on it");
        }
    }

    /// <summary>The later text has a picture of its own behind it that hides the earlier one, as the mark of a tab does.</summary>
    private static bool IsHidden(Part text, Part later) =>
        later.Picture is { } picture && picture.Order > text.Order && Excess(picture.Place, text.Place) < 3 * c_slack;

    private void CheckTouch(Part control)
    {
        // A backdrop lies under its window.
        var (canvas, camera) = ((RectTransform)UISys.Mgr.CanvasTrans!, UISys.Mgr.Camera!);
        if (Excess(control.Place, canvas.Rect) < c_slack) return;
        if (!control.Rect.SceneObject.GetAllInChildren<Graphic>().Exists(static graphic => graphic.IsLive && graphic.CatchesPointer))
        {
            if (!control.IsLoose && control.Rect.SceneObject.Get<Button>() is not { Clicked.HasHandlers: false }) Tell(control.Path, "no touch reaches it");
            return;
        }

        foreach (var share in s_touched)
        {
            var pixel = camera.WorldToScreen(canvas.LocalToWorld(new(control.Place.Min + (control.Place.Size * share), 0)));
            if (HitTest.Find(new(pixel.X, pixel.Y), out _) is not { Transform: var hit } || control.Rect.IsChildOf(hit) || IsLoose(hit)) continue;

            // It may have holes, through which what lies behind it is touched.
            if (m_orders.TryGetValue(hit, out var order) && order < control.Order) continue;
            if (hit.IsChildOf(control.Rect) || PointerSender.FindHandler(hit.SceneObject, PointerKind.Click) == control.Rect.SceneObject) continue;
            Tell(control.Path, $"{hit.Parent?.SceneObject.Name}/{hit.SceneObject.Name} covers it");
            return;
        }
    }

    [GeneratedRegex(@"\{\d+(:[^}]*)?\}|\bid:")]
    private static partial Regex Unfilled();

    /// <summary>Not those of a mark.</summary>
    [GeneratedRegex(@"\d(?![^<>]*>)")]
    private static partial Regex Digit();

    /// <summary>Something that is seen.</summary>
    /// <param name="Place">Of what no mask cuts off.</param>
    /// <param name="Order">Later ones lie over it.</param>
    /// <param name="Picture">The nearest behind it.</param>
    private sealed record Part(RectTransform Rect, Rect Place, string Path, int Order, Part? Picture, bool IsLoose);

    /// <summary>A solid ground, and the one that it lies on.</summary>
    private sealed record Sheet(Rect Place, Sheet? Above);

    /// <summary>What a node inherits from its parents: mask, background and opacity.</summary>
    private sealed record Scope(string Path, Rect Mask)
    {
        public bool ScrollsX { get; private init; }

        public bool ScrollsY { get; private init; }

        public Sheet? Sheet { get; init; }

        public Part? Picture { get; init; }

        public float Alpha { get; init; } = 1;

        public bool IsLoose { get; init; }

        public Scope Under(RectTransform mask, Rect place)
        {
            var (scroll, isList) = (mask.SceneObject.GetInParents<ScrollView>(), mask.SceneObject.GetInParents<LoopListView>() is not null);
            return this with { Mask = Common(Mask, place), ScrollsX = scroll?.Horizontal ?? isList, ScrollsY = scroll?.Vertical ?? isList };
        }
    }
}

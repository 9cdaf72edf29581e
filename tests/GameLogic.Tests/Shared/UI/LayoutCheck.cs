using System.Numerics;
using System.Text.RegularExpressions;
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>
/// Finds layout faults in an open window: texts that don't fit or can't be read, parts that leave their background or overlap.
/// Intended ones have the tag "loose" in their template.
/// </summary>
internal sealed partial class LayoutCheck
{
    /// <summary>Overlaps of up to so many canvas units are ignored.</summary>
    private const float c_tolerance = 2;

    /// <summary>Minimum size of letters, to be readable on a phone.</summary>
    private const float c_minLetterSize = 17;

    private const int c_shownLetters = 40;

    /// <summary>Points of a control that must be touchable, as shares of its size.</summary>
    private static readonly Vector2[] s_touchPoints = [new(0.5f), new(0.2f, 0.3f), new(0.8f, 0.3f), new(0.2f, 0.7f), new(0.8f, 0.7f)];

    private readonly HashSet<string> m_faults = [];
    private readonly List<Part> m_texts = [], m_controls = [], m_solids = [];
    private readonly Dictionary<Transform, int> m_orders = [];
    private readonly TextLayout m_layout = new();

    private LayoutCheck(UIWindow window)
    {
        var canvas = (RectTransform)UISys.Mgr.CanvasTrans!;
        CheckNode(window.transform, new(window.GetType().Name, canvas.Rect));
        m_texts.ForEach(CheckCovered);
        m_controls.ForEach(CheckTouch);
    }

    public static IReadOnlyCollection<string> FindFaults(UIWindow window) => new LayoutCheck(window).m_faults;

    /// <summary>Converts a local rectangle to the units of the canvas.</summary>
    private static Rect ToCanvas(RectTransform rect, Rect local)
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var corner in (Vector2[])[local.Min, local.Max, new(local.XMin, local.YMax), new(local.XMax, local.YMin)])
        {
            var at = UISys.Mgr.CanvasTrans!.WorldToLocal(rect.LocalToWorld(new(corner, 0)));
            (min, max) = (Vector2.Min(min, new(at.X, at.Y)), Vector2.Max(max, new(at.X, at.Y)));
        }

        return new(min, max - min);
    }

    private static Rect Intersect(Rect one, Rect other)
    {
        var min = Vector2.Max(one.Min, other.Min);
        return new(min, Vector2.Max(Vector2.Zero, Vector2.Min(one.Max, other.Max) - min));
    }

    private static float GetArea(Rect place) => place.Width * place.Height;

    /// <summary>Distance by which the visible part exceeds its background.</summary>
    private static float GetExcess(Rect sheet, Rect part) =>
        new[] { sheet.XMin - part.XMin, part.XMax - sheet.XMax, sheet.YMin - part.YMin, part.YMax - sheet.YMax }.Max();

    private static bool IsLoose(Transform? at) => at is not null && (at.SceneObject.Tag == "loose" || IsLoose(at.Parent));

    private void AddFault(string path, string fault) => m_faults.Add($"{path}: {fault}");

    private void CheckNode(Transform at, Scope above)
    {
        var node = at.SceneObject;
        var alpha = node.Get<CanvasGroup>() is { IsLive: true } group ? group.Alpha : 1;
        var scope = above with { Alpha = above.Alpha * alpha, IsLoose = above.IsLoose || node.Tag == "loose" };
        if (!node.ActiveInHierarchy || at is not RectTransform rect || scope.Alpha < 0.1f)
            return;

        m_orders.Add(at, m_orders.Count);
        scope = CheckGraphic(rect, scope);
        foreach (var child in at.Children.ToArray())
            CheckNode(child, scope with { Path = $"{scope.Path}/{child.SceneObject.Name}" });
    }

    /// <returns>The scope of its children.</returns>
    private Scope CheckGraphic(RectTransform rect, Scope scope)
    {
        var node = rect.SceneObject;
        var place = ToCanvas(rect, rect.Rect);
        var part = new Part(rect, Intersect(place, scope.Mask), scope.Path, m_orders.Count, scope.Picture, scope.IsLoose);

        // Skips rows that are partly scrolled out of a list.
        var isControl = node.Get<Selectable>() is { IsLive: true, Interactable: true } && CanvasGroup.IsInteractable(rect);
        if (isControl && GetArea(part.Place) > 0.6f * GetArea(place))
            m_controls.Add(part);

        switch (node.Get<Graphic>())
        {
            case Label { IsLive: true } label when label.Color.A > 0 && !string.IsNullOrWhiteSpace(label.Text) && label.Get<VerticalText>() is null:
                CheckText(label, scope);
                break;
            case Image { IsLive: true, Sprite: not null } image when image.Color.A > 0.1f:
                scope = scope with { Picture = part };

                // Images that let touches through are glows, frames or marks, not backgrounds.
                if (!image.CatchesPointer || image.Color.A < 0.5f)
                    break;

                if (GetArea(part.Place) > 0)
                    CheckBackground(part, scope, "it");

                m_solids.Add(part);
                scope = scope with { Background = new(place, scope.Background), IsLoose = false };
                break;
        }

        return node.Get<RectMask>() is { IsLive: true } || node.Get<ShapeMask>() is { IsLive: true } ? scope.AddMask(rect, place) : scope;
    }

    /// <summary>
    /// Reports a part that exceeds its background. A part completely outside belongs to the next background, such as a name below a button. One
    /// on a picture may exceed the background together with it.
    /// </summary>
    private void CheckBackground(Part part, Scope scope, string what)
    {
        var sheet = scope.Background;
        while (sheet is not null && GetArea(Intersect(sheet.Place, part.Place)) == 0)
            sheet = sheet.Above;

        if (part.Picture is { } picture && GetExcess(picture.Place, part.Place) < c_tolerance)
            return;

        if (!scope.IsLoose && sheet is not null && GetExcess(sheet.Place, part.Place) > 3 * c_tolerance)
            AddFault(part.Path, $"{what} leaves its sheet");
    }

    private void CheckText(Label label, Scope scope)
    {
        var told = label.Text.Length > c_shownLetters ? label.Text[..c_shownLetters] + "…" : label.Text;
        if (Unfilled().IsMatch(label.Text))
            AddFault(scope.Path, $"\"{told}\" isn't filled in");

        // Measures all digits as the widest, so that the result doesn't depend on clocks.
        m_layout.Set(Digit().Replace(label.Text, "8"), label.Style with { CutLines = false }, label.Rect.Rect, Color.White);
        var ink = GetLetterArea(label);
        var whole = ToCanvas(label.Rect, ink);
        var seen = Intersect(whole, scope.Mask);
        if (seen.Width <= 0 || seen.Height <= 0)
            return;

        var (room, isLoose) = (label.Rect.Size, label.SceneObject.Tag == "loose");
        var isMadeToMeasure = Math.Abs(room.X - label.PreferredWidth) < c_tolerance;
        if (!isLoose && !isMadeToMeasure && ink.Width > room.X + c_tolerance)
            AddFault(scope.Path, $"\"{told}\" is too wide");

        if (!isLoose && ink.Height > room.Y + c_tolerance)
            AddFault(scope.Path, $"\"{told}\" is too high");

        if (!isLoose && m_layout.HasSplitWord)
            AddFault(scope.Path, $"\"{told}\" breaks a word");

        if (m_layout.Size * whole.Width / ink.Width < c_minLetterSize - 0.1f && !IsLoose(label.Rect))
            AddFault(scope.Path, $"\"{told}\" is too small");

        var isCutOff = (whole.Width > seen.Width + c_tolerance && !scope.ScrollsX) || (whole.Height > seen.Height + c_tolerance && !scope.ScrollsY);
        if (!isLoose && isCutOff)
            AddFault(scope.Path, $"\"{told}\" is cut off");

        var part = new Part(label.Rect, seen, scope.Path, m_orders.Count, scope.Picture, scope.IsLoose);
        CheckBackground(part, scope, $"\"{told}\"");
        m_texts.Add(part);
    }

    /// <summary>Area of the letters, without the space above and below each line.</summary>
    private Rect GetLetterArea(Label label)
    {
        var (box, extent, blank) = (label.Rect.Rect, m_layout.Extent, m_layout.Lines[^1].Height - m_layout.Size);
        var left = box.XMin + ((box.Width - extent.X) * ((int)label.Align % 3 / 2f));
        var top = box.YMax - ((box.Height - extent.Y) * ((int)label.Align / 3 / 2f));
        return new(left, top - extent.Y + (blank / 2), extent.X, extent.Y - blank);
    }

    private void CheckCovered(Part text)
    {
        if (text.IsLoose)
            return;

        foreach (var other in m_solids.Where(solid => !solid.IsLoose && !text.Rect.IsChildOf(solid.Rect)).Concat(m_texts.Where(static other => !other.IsLoose)))
        {
            if (other.Order <= text.Order || IsHidden(text, other))
                continue;

            var common = Intersect(text.Place, other.Place);
            if (common.Width > 2 * c_tolerance && common.Height > 2 * c_tolerance)
                AddFault(text.Path, $"{other.Path} lies on it");
        }
    }

    /// <summary>Whether the later text has its own picture that hides the earlier one completely, like the mark of a tab.</summary>
    private static bool IsHidden(Part text, Part later) =>
        later.Picture is { } picture && picture.Order > text.Order && GetExcess(picture.Place, text.Place) < 3 * c_tolerance;

    private void CheckTouch(Part control)
    {
        // Skips backdrops, which lie under their window.
        var (canvas, camera) = ((RectTransform)UISys.Mgr.CanvasTrans!, UISys.Mgr.Camera!);
        if (GetExcess(control.Place, canvas.Rect) < c_tolerance)
            return;

        if (!control.Rect.SceneObject.GetAllInChildren<Graphic>().Exists(static graphic => graphic.IsLive && graphic.CatchesPointer))
        {
            if (!control.IsLoose && control.Rect.SceneObject.Get<Button>() is not { Clicked.HasHandlers: false })
                AddFault(control.Path, "no touch reaches it");

            return;
        }

        var node = control.Rect.SceneObject;
        if (node.Get<Button>() is { Clicked.HasHandlers: false } && node.Get<EventTrigger>() is null &&
            !node.GetAllInChildren<IPointerClick>().Exists(static other => other is not (Button or UIButtonSound)))
        {
            AddFault(control.Path, "a touch does nothing");
        }

        foreach (var share in s_touchPoints)
        {
            var pixel = camera.WorldToScreen(canvas.LocalToWorld(new(control.Place.Min + (control.Place.Size * share), 0)));
            if (HitTest.Find(new(pixel.X, pixel.Y), out _) is not { Transform: var hit } || control.Rect.IsChildOf(hit) || IsLoose(hit))
                continue;

            // The control may have holes through which objects behind it are touched.
            if (m_orders.TryGetValue(hit, out var order) && order < control.Order)
                continue;

            if (hit.IsChildOf(control.Rect) || PointerSender.FindHandler(hit.SceneObject, PointerKind.Click) == control.Rect.SceneObject)
                continue;

            AddFault(control.Path, $"{hit.Parent?.SceneObject.Name}/{hit.SceneObject.Name} covers it");
            return;
        }
    }

    [GeneratedRegex(@"\{\d+(:[^}]*)?\}|\bid:")]
    private static partial Regex Unfilled();

    /// <summary>Digits outside of tags.</summary>
    [GeneratedRegex(@"\d(?![^<>]*>)")]
    private static partial Regex Digit();

    /// <summary>A visible part of the window.</summary>
    /// <param name="Place">Area that isn't clipped by masks.</param>
    /// <param name="Order">Drawing order.</param>
    /// <param name="Picture">The nearest picture behind it.</param>
    private sealed record Part(RectTransform Rect, Rect Place, string Path, int Order, Part? Picture, bool IsLoose);

    /// <summary>An opaque background, and the one behind it.</summary>
    private sealed record BackgroundArea(Rect Place, BackgroundArea? Above);

    /// <summary>What a node inherits from its parents: mask, background and opacity.</summary>
    private sealed record Scope(string Path, Rect Mask)
    {
        public bool ScrollsX { get; private init; }

        public bool ScrollsY { get; private init; }

        public BackgroundArea? Background { get; init; }

        public Part? Picture { get; init; }

        public float Alpha { get; init; } = 1;

        public bool IsLoose { get; init; }

        public Scope AddMask(RectTransform mask, Rect place)
        {
            var (scroll, isList) = (mask.SceneObject.GetInParents<ScrollView>(), mask.SceneObject.GetInParents<LoopListView>() is not null);
            return this with { Mask = Intersect(Mask, place), ScrollsX = scroll?.Horizontal ?? isList, ScrollsY = scroll?.Vertical ?? isList };
        }
    }
}

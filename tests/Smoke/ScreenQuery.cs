using System.Numerics;
using System.Text.RegularExpressions;
using Engine;

namespace Smoke;

/// <summary>Finds visible objects by name or text.</summary>
internal static partial class ScreenQuery
{
    /// <param name="path">
    /// Steps separated by "/", each a descendant of the one before: a name, "name#2" for the second object of that name, or
    /// "'Claim'" for a label that contains this text.
    /// </param>
    public static IEnumerable<SceneObject> Find(string path) => path.Split('/').Aggregate(Scene.Roots.ToArray().AsEnumerable(), FindBelow);

    /// <param name="words">English text, whatever the game's language.</param>
    public static bool Contains(string text, string words) =>
        Phrasebook.Translate(text).Append(text).Append(Q9Game.UICommonCfg.RemoveColorFormat(text)).Any(told => told.Contains(words, StringComparison.Ordinal));

    /// <summary>
    /// Name, sprite, text and grey state of every visible object, without clocks. Two results differ when a tap has changed something.
    /// </summary>
    public static string Describe() => string.Join('\n', Scene.Roots.ToArray().SelectMany(GetActive).Select(static node =>
        $"{node.Name} {node.Get<Image>()?.Sprite?.Name} {Clock().Replace(node.Get<Label>()?.Text ?? "", "")} {IsGrey(node)}"));

    public static bool IsGrey(SceneObject node) =>
        node.Get<Selectable>() is { Interactable: false } || node.Get<Q9Game.UIImageEffect>() is { Enabled: true, IsGray: true };

    /// <summary>Taps the object if possible. Otherwise scrolls it into view for the next attempt.</summary>
    public static bool TryTap(SceneObject target)
    {
        if (InputSimulator.Tap(target) || (target.Get<Label>() is not null && InputSimulator.Tap(target.GetInParents<Selectable>()?.SceneObject)))
            return true;

        // While the game waits for a reply nothing can be tapped, and scrolling to each object in turn would move the first out of view.
        if (target.Transform is not RectTransform rect || Q9Game.UISys.Mgr.GetWindow<Q9Game.WaitingUI>() is not null)
            return false;

        for (var above = target.Transform; above is not null; above = above.Parent)
        {
            if (above.Get<ScrollView>() is { Enabled: true, Content: { } content } scroll)
                BringIntoView(rect, scroll, content);
        }

        return false;
    }

    [GeneratedRegex(@"\d+:\d\d(:\d\d)?")]
    private static partial Regex Clock();

    private static void BringIntoView(RectTransform rect, ScrollView scroll, RectTransform content)
    {
        var view = scroll.Viewport ?? scroll.Rect;
        var at = view.WorldToLocal(rect.LocalToWorld(new Vector3(rect.Rect.Center, 0)));
        var place = new Vector2(at.X, at.Y);
        if (view.Rect.Contains(place))
            return;

        scroll.Stop();
        content.AnchoredPosition += (view.Rect.Center - place) * new Vector2(scroll.Horizontal ? 1 : 0, scroll.Vertical ? 1 : 0);
    }

    private static IEnumerable<SceneObject> FindBelow(IEnumerable<SceneObject> tops, string step)
    {
        var all = tops.SelectMany(GetActive).Distinct();
        if (step is ['\'', .. var words, '\''])
            return all.Where(node => node.Get<Label>() is { } label && Contains(label.Text, words));

        var parts = step.Split('#');
        var named = all.Where(node => node.Name == parts[0]);
        return parts.Length > 1 ? named.Skip(int.Parse(parts[1]) - 1).Take(1) : named;
    }

    private static IEnumerable<SceneObject> GetActive(SceneObject node) =>
        node.ActiveInHierarchy ? node.Transform.Children.ToArray().SelectMany(static child => GetActive(child.SceneObject)).Prepend(node) : [];
}

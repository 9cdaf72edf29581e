using System.Numerics;
using System.Text.RegularExpressions;
using Engine;

namespace Smoke;

/// <summary>Finds on the screen what a player is told to look for.</summary>
internal static partial class Sight
{
    /// <param name="path">
    /// Steps with "/" between them, each somewhere below the one before: a name, "name#2" for the second of that name, or
    /// "'Claim'" for a text that holds these words.
    /// </param>
    public static IEnumerable<SceneObject> Find(string path) => path.Split('/').Aggregate(Scene.Roots.ToArray().AsEnumerable(), Step);

    /// <param name="words">In English, whatever the game speaks.</param>
    public static bool Holds(string text, string words) =>
        Phrasebook.Translate(text).Append(text).Append(Q9Game.UICommonCfg.RemoveColorFormat(text)).Any(told => told.Contains(words, StringComparison.Ordinal));

    /// <summary>
    /// Name, sprite, text and grey state of every visible object, without clocks. Two results differ when a tap has changed something.
    /// </summary>
    public static string Read() => string.Join('\n', Scene.Roots.ToArray().SelectMany(Active).Select(static node =>
        $"{node.Name} {node.Get<Image>()?.ShownSprite?.Name} {Clock().Replace(node.Get<Label>()?.Text ?? "", "")} {IsGrey(node)}"));

    public static bool IsGrey(SceneObject node) =>
        node.Get<Selectable>() is { Interactable: false } || node.Get<Q9Game.UIImageEffect>() is { Enabled: true, IsGray: true };

    /// <summary>Taps it; what lies outside its list is scrolled into view for the next try.</summary>
    public static bool Reach(SceneObject target)
    {
        if (InputSimulator.Tap(target) || (target.Get<Label>() is not null && InputSimulator.Tap(target.GetInParents<Selectable>()?.SceneObject))) return true;

        // While the game waits nothing can be tapped: scrolling to each in turn would move the first out of view.
        if (target.Transform is not RectTransform rect || Q9Game.UISys.Mgr.GetWindow<Q9Game.WaitingUI>() is not null) return false;
        for (var above = target.Transform; above is not null; above = above.Parent)
        {
            if (above.Get<ScrollView>() is { Enabled: true, Content: { } content } scroll) BringIntoView(rect, scroll, content);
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
        if (view.Rect.Contains(place)) return;
        scroll.Stop();
        content.AnchoredPosition += (view.Rect.Center - place) * new Vector2(scroll.Horizontal ? 1 : 0, scroll.Vertical ? 1 : 0);
    }

    private static IEnumerable<SceneObject> Step(IEnumerable<SceneObject> tops, string step)
    {
        var all = tops.SelectMany(Active).Distinct();
        if (step is ['\'', .. var words, '\'']) return all.Where(node => node.Get<Label>() is { } label && Holds(label.Text, words));
        var parts = step.Split('#');
        var named = all.Where(node => node.Name == parts[0]);
        return parts.Length > 1 ? named.Skip(int.Parse(parts[1]) - 1).Take(1) : named;
    }

    private static IEnumerable<SceneObject> Active(SceneObject node) =>
        node.ActiveInHierarchy ? node.Transform.Children.ToArray().SelectMany(static child => Active(child.SceneObject)).Prepend(node) : [];
}

using System.Numerics;
using Engine;
using Q9Game;

namespace Smoke;

/// <summary>Chooses random controls among those that can be tapped, and prefers those tapped least.</summary>
internal sealed class Controls(Random dice)
{
    private readonly Dictionary<string, int> m_taps = [];

    public int TriedCount => m_taps.Count;

    /// <summary>Returns a short path: the window, the nearest parents, and the index among objects of the same name.</summary>
    public static string GetPath(SceneObject node)
    {
        var path = new List<Transform>();
        for (var at = node.Transform; at is not null && at != UISys.Mgr.CanvasTrans; at = at.Parent)
            path.Add(at);

        var near = path.SkipLast(1).Take(3).Reverse().Select(static at => at.SceneObject.Name + GetIndexSuffix(at));
        return string.Join('/', near.Prepend(path[^1].SceneObject.Name));
    }

    public Vector2 GetRandomPixel() => new(dice.Next(Screen.Width), dice.Next(Screen.Height));

    /// <returns>Null if nothing can be tapped.</returns>
    public (SceneObject Node, Vector2 Pixel)? Choose()
    {
        // Takes one number from the main sequence however many controls there are, so that a passing effect doesn't change all later actions.
        var turn = new Random(dice.Next());
        var middles = Scene.Roots.ToArray().SelectMany(GetControls).OrderBy(node => (m_taps.GetValueOrDefault(GetPath(node)) + 0.5) * turn.NextDouble())
            .Select(static node => (Node: (SceneObject?)node, Pixel: InputSimulator.PixelOf((RectTransform)node.Transform) ?? -Vector2.One))
            .Where(static place => new Rect(0, 0, Screen.Width, Screen.Height).Contains(place.Pixel) && HandlerAt(place.Pixel) == place.Node);

        // The middle of a backdrop is covered by its window.
        var others = Enumerable.Range(0, 40).Select(_ => new Vector2(turn.Next(Screen.Width), turn.Next(Screen.Height)))
            .Select(static pixel => (Node: HandlerAt(pixel), Pixel: pixel));
        if (middles.Concat(others).FirstOrDefault(static place => place.Node is not null) is not ({ } chosen, var pixel))
            return null;

        m_taps[GetPath(chosen)] = m_taps.GetValueOrDefault(GetPath(chosen)) + 1;
        return (chosen, pixel);
    }

    private static IEnumerable<SceneObject> GetControls(SceneObject node)
    {
        if (!node.ActiveSelf)
            return [];

        var below = node.Transform.Children.ToArray().SelectMany(static child => GetControls(child.SceneObject));
        return IsControl(node) ? below.Prepend(node) : below;
    }

    private static bool IsControl(SceneObject node) =>
        node.Transform is RectTransform && node.Components.Any(static part => part.IsLive && part is IPointerClick or IPointerDown or EventTrigger);

    private static SceneObject? HandlerAt(Vector2 pixel) =>
        HitTest.Find(pixel, out _) is { } hit ? PointerSender.FindHandler(hit, PointerKind.Click) ?? PointerSender.FindHandler(hit, PointerKind.Down) : null;

    private static string GetIndexSuffix(Transform at)
    {
        var before = at.Parent!.Children.ToArray().TakeWhile(other => other != at).Count(other => other.SceneObject.Name == at.SceneObject.Name);
        return before > 0 ? $"#{before + 1}" : "";
    }
}

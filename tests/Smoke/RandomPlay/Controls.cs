using System.Numerics;
using Engine;
using Q9Game;

namespace Smoke;

/// <summary>Chooses among all that a finger can reach; what was tried least comes most likely.</summary>
internal sealed class Controls(Random dice)
{
    private readonly Dictionary<string, int> m_taps = [];

    public int Tried => m_taps.Count;

    /// <summary>Its window, its nearest parents, and which of a row it is.</summary>
    public static string NameOf(SceneObject node)
    {
        var path = new List<Transform>();
        for (var at = node.Transform; at is not null && at != UISys.Mgr.CanvasTrans; at = at.Parent) path.Add(at);
        var near = path.SkipLast(1).Take(3).Reverse().Select(static at => at.SceneObject.Name + PlaceOf(at));
        return string.Join('/', near.Prepend(path[^1].SceneObject.Name));
    }

    public Vector2 AnyPixel() => new(dice.Next(Screen.Width), dice.Next(Screen.Height));

    /// <returns>Null when the screen takes no touch.</returns>
    public (SceneObject Node, Vector2 Pixel)? Choose()
    {
        // One throw, however many controls there are: a passing effect must not change all that follows.
        var turn = new Random(dice.Next());
        var middles = Scene.Roots.ToArray().SelectMany(Below).OrderBy(node => (m_taps.GetValueOrDefault(NameOf(node)) + 0.5) * turn.NextDouble())
            .Select(static node => (Node: (SceneObject?)node, Pixel: InputSimulator.PixelOf((RectTransform)node.Transform) ?? -Vector2.One))
            .Where(static place => new Rect(0, 0, Screen.Width, Screen.Height).Contains(place.Pixel) && HandlerAt(place.Pixel) == place.Node);

        // A backdrop's middle lies under its window.
        var others = Enumerable.Range(0, 40).Select(_ => new Vector2(turn.Next(Screen.Width), turn.Next(Screen.Height)))
            .Select(static pixel => (Node: HandlerAt(pixel), Pixel: pixel));
        if (middles.Concat(others).FirstOrDefault(static place => place.Node is not null) is not ({ } chosen, var pixel)) return null;
        m_taps[NameOf(chosen)] = m_taps.GetValueOrDefault(NameOf(chosen)) + 1;
        return (chosen, pixel);
    }

    private static IEnumerable<SceneObject> Below(SceneObject node)
    {
        if (!node.ActiveSelf) return [];
        var below = node.Transform.Children.ToArray().SelectMany(static child => Below(child.SceneObject));
        return IsControl(node) ? below.Prepend(node) : below;
    }

    private static bool IsControl(SceneObject node) =>
        node.Transform is RectTransform && node.Components.Any(static part => part.IsLive && part is IPointerClick or IPointerDown or EventTrigger);

    private static SceneObject? HandlerAt(Vector2 pixel) =>
        HitTest.Find(pixel, out _) is { } hit ? PointerSender.FindHandler(hit, PointerKind.Click) ?? PointerSender.FindHandler(hit, PointerKind.Down) : null;

    private static string PlaceOf(Transform at)
    {
        var before = at.Parent!.Children.ToArray().TakeWhile(other => other != at).Count(other => other.SceneObject.Name == at.SceneObject.Name);
        return before > 0 ? $"#{before + 1}" : "";
    }
}

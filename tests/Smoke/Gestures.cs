using System.Numerics;
using Engine;
using Q9Game;

namespace Smoke;

/// <summary>Gestures of certain mini games.</summary>
internal static class Gestures
{
    /// <summary>Waits until the fruits are at rest, and drags over three neighbours of the same kind.</summary>
    public static void LinkFruits(this InputDriver me)
    {
        const float nearby = 100;
        me.Until(IsResting, "the fruits don't come to rest");
        foreach (var cell in Cells())
            cell.UpdatePos();

        var chain = Cells().Select(FindChain).FirstOrDefault(static fruits => fruits.Length == 3) ?? throw new StuckException("no three fruits lie together");
        me.Drag(Array.ConvertAll(chain, static cell => InputSimulator.PixelOf(cell.transform) ?? default));

        static bool IsResting() =>
            Cells().Count > 0 && Cells().Count == FruitsFeastDataMgr.Instance.Fruits.Count && ScreenQuery.Find("m_tfCells").First().Get<BodyFrame>()!.IsResting;

        // Two others of the same kind are near the middle one.
        static FruitsItem[] FindChain(FruitsItem middle)
        {
            var near = Cells().Where(other => other != middle && other.Entry.Kind == middle.Entry.Kind
                && Vector2.Distance(other.Entry.Position, middle.Entry.Position) < nearby);
            return near.Take(2).ToArray() is [var first, var last] ? [first, middle, last] : [];
        }

        static IReadOnlyList<FruitsItem> Cells() => UISys.Mgr.GetWindow<FruitsFeastUI>() is { IsCreated: true } window ? window.Basket.Cells : [];
    }

    /// <summary>Drags in a zigzag over the whole object, from top to bottom.</summary>
    public static void Rub(this InputDriver me, string path)
    {
        const int strokes = 12;
        var rect = (RectTransform)ScreenQuery.Find(path).First().Transform;
        var strokeEnds = Enumerable.Range(0, strokes + 1)
            .Select(i => 0.9f * new Vector3(rect.Width * ((i % 2) - 0.5f), rect.Height * (0.5f - ((float)i / strokes)), 0));
        me.Drag([.. strokeEnds.Select(point => UISys.Mgr.Camera!.WorldToScreen(rect.LocalToWorld(point)).AsVector2())]);
    }
}

/*
 * Holds where a template node sits in its parent, and writes that to a scene object's transform.
 * Parse turns the text of an "at" setting into anchors and pivot only;
 * TemplateCompiler.ReadPlacement then fills in size, position, margin, scale and rotation in a
 * copy of the record. Apply only reads the finished record, so one placement can serve many copies
 * of a template.
 */
using System.Numerics;

namespace Engine;

/// <summary>Position, size and anchors of a template node.</summary>
internal sealed record Placement
{
    public Vector2 AnchorMin { get; init; } = new(0.5f);

    public Vector2 AnchorMax { get; init; } = new(0.5f);

    public Vector2 Pivot { get; init; } = new(0.5f);

    public Vector3 Position { get; init; }

    /// <summary>
    /// The default of 100 survives only on axes where both anchors are equal, because ReadPlacement
    /// zeroes it where the node stretches.
    /// </summary>
    public Vector2 Size { get; init; } = new(100);

    public Sides Margin { get; init; }

    public Vector3 Euler { get; init; }

    public Vector3 Scale { get; init; } = Vector3.One;

    /// <summary>Reads the anchors: "top right", "bottom wide", "fill", two numbers for a point or four for a rectangle of the parent.</summary>
    public static Placement? Parse(string text)
    {
        // Numbers leave the pivot in the middle; one, three or more than four of them give null.
        if (TemplateValue.ParseNumbers(text) is { Length: > 0 } n)
        {
            return n.Length switch
            {
                2 => new Placement { AnchorMin = new Vector2(n[0], n[1]), AnchorMax = new Vector2(n[0], n[1]) },
                4 => new Placement { AnchorMin = new Vector2(n[0], n[1]), AnchorMax = new Vector2(n[2], n[3]) },
                _ => null,
            };
        }

        Vector2 min = new(0.5f), max = new(0.5f), pivot = new(0.5f);
        // Words apply in order and later ones overwrite: "left wide" stretches from 0 to 1 with
        // the pivot at 0, while "wide left" ends as a point at 0.
        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            switch (word)
            {
                case "left":
                    min.X = max.X = pivot.X = 0;
                    break;
                case "right":
                    min.X = max.X = pivot.X = 1;
                    break;
                case "bottom":
                    min.Y = max.Y = pivot.Y = 0;
                    break;
                case "top":
                    min.Y = max.Y = pivot.Y = 1;
                    break;
                case "wide":
                    min.X = 0;
                    max.X = 1;
                    break;
                case "tall":
                    min.Y = 0;
                    max.Y = 1;
                    break;
                case "fill":
                    min = Vector2.Zero;
                    max = Vector2.One;
                    break;
                case "center":
                    break;
                default:
                    return null;
            }
        }

        return new Placement { AnchorMin = min, AnchorMax = max, Pivot = pivot };
    }

    public void Apply(Transform transform)
    {
        transform.LocalScale = Scale;
        transform.LocalEuler = Euler;
        // Anchors, size, pivot and margin have no effect on a plain Transform.
        if (transform is not RectTransform rect)
        {
            transform.LocalPosition = Position;
            return;
        }

        // Only the depth: the rest follows from the anchors.
        if (Position.Z != 0)
            rect.LocalPosition = new Vector3(0, 0, Position.Z);

        rect.AnchorMin = AnchorMin;
        rect.AnchorMax = AnchorMax;
        rect.Pivot = Pivot;
        var isWide = AnchorMin.X != AnchorMax.X;
        var isTall = AnchorMin.Y != AnchorMax.Y;
        // Margins count only on stretched axes. With left 10, right 30, size 0 and pivot 0.5,
        // SizeDelta.X becomes -40 and AnchoredPosition.X becomes 10 * 0.5 - 30 * 0.5 = -10.
        var low = new Vector2(isWide ? Margin.Left : 0, isTall ? Margin.Bottom : 0);
        var high = new Vector2(isWide ? Margin.Right : 0, isTall ? Margin.Top : 0);
        rect.SizeDelta = Size - low - high;
        rect.AnchoredPosition = new Vector2(Position.X, Position.Y) + (low * (Vector2.One - Pivot)) - (high * Pivot);
    }
}

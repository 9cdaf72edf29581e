using System.Numerics;

namespace Engine;

/// <summary>The scrolling content of a list, measured along the direction in which it runs: down, or to the right.</summary>
internal sealed class LoopListContent(ScrollView scroll)
{
    public int Axis => scroll.Vertical ? 1 : 0;

    public float ViewLength => scroll.View.Size[Axis];

    /// <summary>Distance from the start of the content to the start of the view.</summary>
    public float Offset
    {
        get
        {
            var (view, content) = (scroll.View.Rect, scroll.ContentArea());
            return Axis == 1 ? content.YMax - view.YMax : view.XMin - content.XMin;
        }

        set => scroll.Content!.AnchoredPosition += ToContentShift(value - Offset);
    }

    /// <summary>The offset at the end of the content.</summary>
    public float LastOffset => Math.Max(0, Length - ViewLength);

    public float Length
    {
        get => scroll.ContentArea().Size[Axis];
        set
        {
            var size = scroll.Content!.Size;
            if (MathF.Abs(size[Axis] - value) > 0.01f)
            {
                size[Axis] = value;
                scroll.Content.Size = size;
            }
        }
    }

    /// <summary>Creates the content of a list that has no node for it.</summary>
    public static RectTransform Make(ScrollView scroll)
    {
        var content = (RectTransform)new SceneObject("Content", scroll.View, isRect: true).Transform;
        content.Stretch();
        return content;
    }

    /// <summary>Anchors the content at its start, so that it grows towards its end.</summary>
    public void PinStart()
    {
        var content = scroll.Content!;
        var (min, max, pivot) = (content.AnchorMin, content.AnchorMax, content.Pivot);

        // The start is at the left (0) or at the top (1), which is the number of the axis.
        min[Axis] = max[Axis] = pivot[Axis] = Axis;
        content.AnchorMin = min;
        content.AnchorMax = max;
        content.Pivot = pivot;
    }

    /// <summary>Moves the content against a shift of its rows, so that they stay in place on the screen.</summary>
    public void CompensateRowShift(float rowShift) => scroll.Shift(ToContentShift(rowShift));

    public void Place(LoopListItem item)
    {
        var rect = item.Rect;
        var (min, max, position) = (rect.AnchorMin, rect.AnchorMax, rect.AnchoredPosition);
        min[Axis] = max[Axis] = Axis;
        position[Axis] = Axis == 1 ? -item.Top - (item.Length * (1 - rect.Pivot.Y)) : item.Top + (item.Length * rect.Pivot.X);
        rect.AnchorMin = min;
        rect.AnchorMax = max;
        rect.AnchoredPosition = position;
    }

    /// <summary>Converts a change of the offset to a movement of the content.</summary>
    private Vector2 ToContentShift(float offsetChange) => Axis == 1 ? new Vector2(0, offsetChange) : new Vector2(-offsetChange, 0);
}

using Engine;

namespace ContentBuilder;

/// <summary>Packs pictures into a larger one, in rows from the top, the highest first.</summary>
internal sealed record Sheet(int Width, int Height, (int X, int Y)[] Places)
{
    public const int MaxSize = PictureCodec.LargestSide;

    /// <summary>Pixels between sprites, so that they don't bleed into each other down to the third mipmap level.</summary>
    public const int Gap = 8;

    /// <returns>The smallest sheet that holds all, or null when none does.</returns>
    public static Sheet? Pack((int Width, int Height)[] pictures)
    {
        Sheet? best = null;
        for (var width = 64; width <= MaxSize; width *= 2)
        {
            if (Pack(pictures, width) is { } sheet && (best is null || sheet.Width * sheet.Height < best.Width * best.Height))
                best = sheet;
        }

        return best;
    }

    private static Sheet? Pack((int Width, int Height)[] pictures, int width)
    {
        var places = new (int X, int Y)[pictures.Length];
        var (x, y, rowHeight) = (Gap, Gap, 0);
        foreach (var i in Enumerable.Range(0, pictures.Length).OrderByDescending(i => pictures[i].Height))
        {
            if (x > Gap && x + pictures[i].Width + Gap > width)
            {
                x = Gap;
                y += rowHeight + Gap;
                rowHeight = 0;
            }

            places[i] = (x, y);
            x += pictures[i].Width + Gap;
            rowHeight = Math.Max(rowHeight, pictures[i].Height);
            if (x > width || y + rowHeight + Gap > MaxSize)
                return null;
        }

        return new Sheet(width, y + rowHeight + Gap, places);
    }
}

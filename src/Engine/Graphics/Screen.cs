using System.Numerics;

namespace Engine;

/// <summary>The window's drawing area in pixels. Without a window it has the size that was set last.</summary>
public static class Screen
{
    public static int Width { get; private set; } = 750;

    public static int Height { get; private set; } = 1334;

    public static Vector2 Size => new(Width, Height);

    /// <summary>The area without camera cutouts, in pixels from the lower left corner. On a desktop it is the whole window.</summary>
    public static Rect SafeArea => new(Vector2.Zero, Size);

    /// <summary>The areas that are covered by cameras and rounded corners of the device.</summary>
    public static IReadOnlyList<Rect> Cutouts => [];

    public static void Resize(int width, int height)
    {
        if (width > 0 && height > 0)
            (Width, Height) = (width, height);
    }
}

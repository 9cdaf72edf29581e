using System.Numerics;

namespace Engine;

/// <summary>The window's drawing area in pixels. Without a window it has the size that was set last.</summary>
public static class Screen
{
    public static int Width { get; private set; } = 750;

    public static int Height { get; private set; } = 1334;

    public static Vector2 Size => new(Width, Height);

    /// <summary>Where nothing of the device covers the picture, in pixels from the lower left corner. A desktop window is never covered.</summary>
    public static Rect SafeArea => new(Vector2.Zero, Size);

    /// <summary>Where cameras and corners of the device cover the picture.</summary>
    public static IReadOnlyList<Rect> Cutouts => [];

    /// <summary>Raised after the size changed.</summary>
    public static event Action? Resized;

    public static void Resize(int width, int height)
    {
        if (width > 0 && height > 0 && (width, height) != (Width, Height))
        {
            (Width, Height) = (width, height);
            Resized?.Invoke();
        }
    }
}

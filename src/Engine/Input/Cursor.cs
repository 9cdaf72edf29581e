namespace Engine;

/// <summary>The shapes of the mouse pointer.</summary>
public enum CursorShape
{
    Arrow,
    Hand,
    Text,
}

/// <summary>The mouse pointer's look over the window.</summary>
public static class Cursor
{
    public static CursorShape Shape { get; set; }
}

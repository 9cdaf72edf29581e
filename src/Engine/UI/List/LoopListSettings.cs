namespace Engine;

/// <summary>
/// Distances beyond the view, in units of the canvas: rows farther than the recycling ones are put away, rows nearer than the
/// others are made. The rest tells how a list snaps, and how long a row is thought to be before one was seen.
/// </summary>
/// <param name="SmoothRate">Part of the way to the row that is made in a frame.</param>
/// <param name="SnapSpeed">Units a second below which a gliding list is caught.</param>
public sealed record LoopListSettings(
    float RecycleBefore = 300,
    float MakeBefore = 200,
    float RecycleAfter = 300,
    float MakeAfter = 200,
    float SmoothRate = 0.3f,
    float SnapFinish = 0.01f,
    float SnapSpeed = 145,
    float ItemLength = 20);

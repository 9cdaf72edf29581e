namespace Engine;

/// <summary>
/// Distances beyond the view at which rows are recycled or made, in units of the canvas; how a list snaps; and the assumed length of a row until one
/// was measured.
/// </summary>
/// <param name="SmoothRate">Share of the remaining distance to the row that is scrolled in a frame.</param>
/// <param name="SnapFinish">Distance in units over which snapping is finished in one frame.</param>
/// <param name="SnapSpeed">Units per second below which a scrolling list snaps to a row.</param>
public sealed record LoopListSettings(
    float RecycleBefore = 300,
    float MakeBefore = 200,
    float RecycleAfter = 300,
    float MakeAfter = 200,
    float SmoothRate = 0.3f,
    float SnapFinish = 0.01f,
    float SnapSpeed = 145,
    float ItemLength = 20);

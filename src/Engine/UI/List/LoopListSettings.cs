namespace Engine;

/// <summary>Distances beyond the view, in units of the canvas: rows farther than the first kind are put away, rows nearer than the second kind are made.</summary>
public sealed record LoopListSettings(
    float RecycleBefore = 300,
    float MakeBefore = 200,
    float RecycleAfter = 300,
    float MakeAfter = 200,
    float SmoothRate = 0.3f,
    float SnapFinish = 0.01f,
    float SnapSpeed = 145,
    float ItemLength = 20);

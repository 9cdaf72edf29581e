namespace Engine;

/// <summary>Objects that are destroyed at the end of this frame, or of a later one.</summary>
internal static class DestroyQueue
{
    private static readonly List<(EngineObject Target, float At)> s_waiting = [];

    public static void Add(EngineObject target, float delay) =>
        s_waiting.Add((target, delay <= 0 ? float.NegativeInfinity : Clock.Time + delay));

    public static void Run()
    {
        for (var i = 0; i < s_waiting.Count; i++)
        {
            var (target, at) = s_waiting[i];
            if (at > Clock.Time)
                continue;

            s_waiting.RemoveAt(i--);
            if (!target.IsDestroyed)
                Guard.Run(target, static t => t.Release());
        }
    }

    public static void Clear() => s_waiting.Clear();
}

namespace PracticeServer;

/// <summary>The entries of the server list. All of them are this process; their heroes are kept apart.</summary>
public static class Worlds
{
    public static readonly uint OpenTime = (uint)new DateTimeOffset(2024, 1, 1, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();

    /// <summary>Emei is closed: neither open nor running.</summary>
    public static readonly (int Id, string Name, string State)[] All =
        [(1, "华山|Huashan", "open|run"), (2, "武当|Wudang", "open|run"), (3, "峨眉|Emei", ""), (11, "桃花岛|Taohua", "open|run|new")];

    /// <summary>Whether new heroes can be created there. The server list then shows it as running.</summary>
    public static bool TakesNewcomers(int id) =>
        id != Regions.ClosedWorld && All.Concat(Regions.WestWorlds).Any(world => world.Id == id && world.State.Contains("run"));
}

namespace PracticeServer;

/// <summary>
/// Knows whether a hero has had the time for the solo battles that he submits; the relay paces the others. Not saved, so one that was begun before the server's
/// start is never refused.
/// </summary>
public sealed class BattlePace(TimeProvider clock)
{
    /// <summary>How many times as fast as the clock a battle may have run. Players can double its speed; the rest is leeway, so that none is wronged.</summary>
    private const int c_fastest = 3;

    /// <summary>How far a hero may be ahead of the clock: once, not in each battle, because the next one begins at the end of the last.</summary>
    private static readonly TimeSpan s_slack = TimeSpan.FromMinutes(1);

    /// <summary>Each hero's last solo battle, by role id.</summary>
    private readonly Dictionary<ulong, (ulong Gid, TimeSpan Begin)> m_battles = [];

    /// <summary>The earliest time at which each hero can have ended the battles that counted, by role id.</summary>
    private readonly Dictionary<ulong, TimeSpan> m_ends = [];

    /// <summary>The time on a clock that nobody sets.</summary>
    private TimeSpan Now => clock.GetElapsedTime(0);

    public void Begin(ulong roleId, ulong gid) => m_battles[roleId] = (gid, Now);

    /// <summary>When the hero began this battle. Must be read when he submits it, because he may begin the next one during the check.</summary>
    /// <returns>Null for a team battle, and for one that was begun before the server's start.</returns>
    public TimeSpan? BeginOf(ulong roleId, ulong gid) => m_battles.TryGetValue(roleId, out var battle) && battle.Gid == gid ? battle.Begin : null;

    /// <summary>Whether a battle that began then can have lasted so long by now. If so, it counts.</summary>
    public bool Allows(ulong roleId, TimeSpan? begin, uint seconds)
    {
        if (begin is not { } start)
            return true;

        var last = m_ends.GetValueOrDefault(roleId);
        var end = (last > start ? last : start) + (TimeSpan.FromSeconds(seconds) / c_fastest);
        if (end > Now + s_slack)
            return false;

        m_ends[roleId] = end;
        Rollback.Add(() => m_ends[roleId] = last);
        return true;
    }
}

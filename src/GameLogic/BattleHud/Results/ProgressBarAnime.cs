namespace Q9Game;

/// <summary>Animates progress bars, which can fill up several times on the way. One timer drives them all.</summary>
public sealed class ProgressBarAnime : Singleton<ProgressBarAnime>
{
    private const float c_tick = 0.02f; // seconds

    private readonly Dictionary<uint, ProgressBarAnimeData> m_pBarAnimeDatas = [];
    private readonly GameTimer? m_frameTimer;
    private uint m_countAnime = 1; // id of the next animation

    public ProgressBarAnime() => GameTimerMgr.Instance.CreateUnscaleLoopTimer(ref m_frameTimer, nameof(ProgressBarAnime), c_tick, Tick);

    /// <returns>The animation's id; that of the last one when the same bar is still running.</returns>
    public uint StartProgressBarAnime(ProgressBarAnimeParam param)
    {
        var id = param.LastId;
        if (id != 0 && m_pBarAnimeDatas.TryGetValue(id, out var last))
            param.AddData(last);
        else
            id = m_countAnime++;

        m_pBarAnimeDatas[id] = new(param);
        return id;
    }

    /// <summary>Stops an animation without calling its callbacks.</summary>
    public void StopProgressBarAnime(uint id) => m_pBarAnimeDatas.Remove(id);

    private void Tick()
    {
        foreach (var (id, data) in m_pBarAnimeDatas.ToArray())
        {
            var isEnd = data.Step(out var hasTurned);
            if (hasTurned)
                data.Param.CBWhenNext?.Invoke(id);

            // The callback may have stopped it or started it anew.
            if (!isEnd || m_pBarAnimeDatas.GetValueOrDefault(id) != data)
                continue;

            m_pBarAnimeDatas.Remove(id);
            data.Param.CB?.Invoke(id);
        }
    }
}

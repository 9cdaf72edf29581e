namespace Engine;

/// <summary>An asset on its way.</summary>
public sealed class AssetLoad : IWait
{
    private readonly Task<Func<EngineObject?>>? m_work;
    private readonly Func<EngineObject?, EngineObject?>? m_keep;
    private readonly int m_run = EngineLoop.RunNumber;

    internal AssetLoad(EngineObject? asset)
    {
        Asset = asset;
        IsDone = true;
    }

    internal AssetLoad(Task<Func<EngineObject?>> work, Func<EngineObject?, EngineObject?> keep)
    {
        m_keep = keep;
        m_work = work.TrackAsBackgroundWork(() => EngineLoop.Post(Finish));
    }

    /// <summary>A load that was on its way when the engine began anew doesn't come any more.</summary>
    internal bool IsLost => !IsDone && m_run != EngineLoop.RunNumber;

    /// <summary>Null until it has come, and for good when there is no such file.</summary>
    public EngineObject? Asset { get; private set; }

    public bool IsDone { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float Progress => IsDone ? 1 : 0;

    /// <summary>Waits for the asset now.</summary>
    public void Finish()
    {
        if (IsDone)
        {
            return;
        }

        IsDone = true;
        try
        {
            Asset = m_work!.GetAwaiter().GetResult()();
        }
        catch (Exception e)
        {
            Log.Error(e);
        }

        Asset = m_keep!(Asset);
    }
}

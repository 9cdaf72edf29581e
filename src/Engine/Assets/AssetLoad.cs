namespace Engine;

/// <summary>An asset that is loaded in the background.</summary>
public sealed class AssetLoad : IWait
{
    /// <summary>Reads the file. The function that it returns does the rest on the main thread.</summary>
    private readonly Task<Func<EngineObject?>>? m_work;

    /// <summary>Adds the loaded asset to the library's cache, and returns it.</summary>
    private readonly Func<EngineObject?, EngineObject?>? m_addToCache;

    private readonly int m_run = EngineLoop.RunNumber;

    internal AssetLoad(EngineObject? asset)
    {
        Asset = asset;
        IsDone = true;
    }

    internal AssetLoad(Task<Func<EngineObject?>> work, Func<EngineObject?, EngineObject?> addToCache)
    {
        m_addToCache = addToCache;
        m_work = work.TrackAsBackgroundWork(() => EngineLoop.Post(Finish));
    }

    /// <summary>Whether <see cref="EngineLoop.Reset"/> came before the load was done, so that it never ends by itself.</summary>
    internal bool IsAborted => !IsDone && m_run != EngineLoop.RunNumber;

    /// <summary>The loaded asset; null until then, and when there is no such file.</summary>
    public EngineObject? Asset { get; private set; }

    public bool IsDone { get; private set; }

    /// <summary>Progress from 0 to 1.</summary>
    public float Progress => IsDone ? 1 : 0;

    /// <summary>Blocks until the asset is loaded.</summary>
    public void Finish()
    {
        if (IsDone)
            return;

        IsDone = true;
        try
        {
            Asset = m_work!.GetAwaiter().GetResult()();
        }
        catch (Exception e)
        {
            Log.Error(e);
        }

        Asset = m_addToCache!(Asset);
    }
}

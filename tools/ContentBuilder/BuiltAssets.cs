using Engine;

namespace ContentBuilder;

/// <summary>While it lives, the engine finds what has been built, as it will in the game.</summary>
internal sealed class BuiltAssets : IDisposable
{
    private readonly FolderSource m_source;

    public BuiltAssets(Build build)
    {
        m_source = new FolderSource(build.Output);
        Assets.Library.AddSource(m_source, isFirst: true);
    }

    public void Dispose()
    {
        Assets.Library.RemoveSource(m_source);
        Assets.Library.Clear();
    }
}

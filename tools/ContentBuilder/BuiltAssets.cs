using Engine;

namespace ContentBuilder;

/// <summary>While it lives, the engine finds what has been built, as it will in the game.</summary>
internal sealed class BuiltAssets : IDisposable
{
    private readonly Source m_source;

    public BuiltAssets(Build build)
    {
        m_source = new Source(build);
        Assets.Library.AddSource(m_source, isFirst: true);
    }

    public void Dispose()
    {
        Assets.Library.RemoveSource(m_source);
        Assets.Library.Clear();
    }

    /// <summary>The folder may still hold what was made of sources that are gone.</summary>
    private sealed class Source(Build build) : IAssetSource
    {
        private readonly HashSet<string> m_files = [.. build.Written];

        public IEnumerable<string> Files => m_files;

        public bool Has(string file) => m_files.Contains(file);

        public byte[]? Read(string file) => Has(file) ? File.ReadAllBytes(Path.Combine(build.Output, file)) : null;
    }
}

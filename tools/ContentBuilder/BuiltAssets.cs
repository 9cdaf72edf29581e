using Engine;

namespace ContentBuilder;

/// <summary>Lets the engine load the built files until it is disposed.</summary>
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

    /// <summary>The files of this run only: the folder may still have some whose sources were deleted.</summary>
    private sealed class Source(Build build) : IAssetSource
    {
        private readonly HashSet<string> m_files = [.. build.Written];

        public IEnumerable<string> Files => m_files;

        public bool Has(string file) => m_files.Contains(file);

        public byte[]? Read(string file) => Has(file) ? File.ReadAllBytes(Path.Combine(build.Output, file)) : null;
    }
}

namespace ContentBuilder;

/// <summary>Files that are built together. They are cached, as building them takes long.</summary>
/// <param name="Name">Unique name, the key in the cache.</param>
/// <param name="Make">Builds the files. Returns none when it has reported a problem.</param>
internal sealed record Job(string Name, IReadOnlyList<string> Sources, Func<IEnumerable<(string Path, byte[] Bytes)>> Make)
{
    public static ParallelOptions OnAllCores { get; } = new() { MaxDegreeOfParallelism = Environment.ProcessorCount };
}

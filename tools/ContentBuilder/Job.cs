namespace ContentBuilder;

/// <summary>Files that are made together and take long.</summary>
/// <param name="Name">Tells this group of files from others.</param>
/// <param name="Make">Gives no file after it has reported a problem.</param>
internal sealed record Job(string Name, IReadOnlyList<string> Sources, Func<IEnumerable<(string Path, byte[] Bytes)>> Make)
{
    public static ParallelOptions OnAllCores { get; } = new() { MaxDegreeOfParallelism = Environment.ProcessorCount };
}

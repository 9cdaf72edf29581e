/*
 * Lets a test write and delete files in a temporary folder and run the content build on them
 * repeatedly, until Dispose removes the folder together with the output.
 */
namespace ContentBuilder.Tests;

/// <summary>A temporary repository with the content of one test.</summary>
internal sealed class Repository : IDisposable
{
    private readonly string m_folder = Directory.CreateTempSubdirectory("content").FullName;

    public string Output => Path.Combine(m_folder, "built");

    public void Write(string path, string text)
    {
        var file = Path.Combine(m_folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    public void Delete(string path) => File.Delete(Path.Combine(m_folder, path));

    /// <returns>The problems, with paths relative to the repository.</returns>
    public string[] Build()
    {
        // Each call makes a new Build, so this class carries nothing but files from one run to the
        // next.
        var build = new Build(m_folder, Output);
        foreach (var step in Steps.All)
            step(build);

        build.Finish();
        // The folder's name differs from run to run and the separator between platforms, so both
        // are evened out for exact comparison.
        return [.. build.Problems.Select(p => p.Replace(m_folder + Path.DirectorySeparatorChar, "").Replace('\\', '/'))];
    }

    public void Dispose() => Directory.Delete(m_folder, recursive: true);
}

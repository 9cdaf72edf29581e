using System.Collections.Concurrent;

namespace ContentBuilder;

/// <summary>A run of the builder: its folders, the files written and the problems found. Steps may call it from several threads.</summary>
public sealed class Build(string root, string output, bool isShared = true)
{
    private readonly BuildCache m_cache = new(output, isShared);
    private readonly HashSet<string> m_written = [];
    private readonly SortedSet<(string File, int Line, string What)> m_problems = [];

    public string Root { get; } = root;

    /// <summary>Folder of the built files. Their paths below it are those that the game loads.</summary>
    public string Output { get; } = output;

    public IEnumerable<string> Problems => m_problems.Select(p => $"{p.File}({p.Line}): error CONTENT: {p.What}");

    /// <summary>Paths of all files of this run, including unchanged ones.</summary>
    public IReadOnlyCollection<string> Written => m_written;

    /// <summary>Files below a folder of the repository, in the order of their paths.</summary>
    public IEnumerable<string> Find(string folder, string pattern)
    {
        var top = Path.Combine(Root, folder);
        if (!Directory.Exists(top))
            return [];

        return Directory.EnumerateFiles(top, pattern, SearchOption.AllDirectories)
            .Where(f => !IsBuilt(Path.GetRelativePath(top, f)))
            .OrderBy(f => PathBelow(folder, f), StringComparer.Ordinal); // The same order on every system.
    }

    /// <summary>The path below a folder of the repository, with "/".</summary>
    public string PathBelow(string folder, string file) => Path.GetRelativePath(Path.Combine(Root, folder), file).Replace('\\', '/');

    /// <summary>Writes a file unless it has these bytes already: then it keeps its date, so that no later step copies it again.</summary>
    public void Write(string path, byte[] bytes)
    {
        MarkWritten([path]);
        var file = Path.Combine(Output, path);
        if (File.Exists(file) && File.ReadAllBytes(file).AsSpan().SequenceEqual(bytes))
            return;

        // Replaces the file as a whole: programs may have links to the old one, and a stopped build must not leave half a file.
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file + ".new", bytes);
        File.Move(file + ".new", file, overwrite: true);
    }

    /// <summary>Runs slow jobs on all cores. Jobs whose sources and code haven't changed take their files from the cache.</summary>
    /// <param name="doing">Shown in the terminal with the progress.</param>
    internal void RunJobs(string doing, IEnumerable<Job> jobs)
    {
        var due = jobs.Select(job => (Job: job, Print: BuildCache.ComputeHash(Root, job.Sources))).Where(j => !TryReuse(j.Job, j.Print)).ToArray();
        var progress = new Progress(doing, due.Length);
        var bySize = due.OrderByDescending(j => j.Job.Sources.Sum(f => new FileInfo(f).Length));
        var longestFirst = Partitioner.Create(bySize, EnumerablePartitionerOptions.NoBuffering);
        Parallel.ForEach(longestFirst, Job.OnAllCores, j =>
        {
            var files = j.Job.Make().ToArray();
            if (files.Length > 0)
            {
                StoreResult(j.Job, j.Print, files);
                m_cache.StoreShared(j.Print, files);
            }
            else
            {
                // Keeps the old files; otherwise each use of their sprites would be reported too.
                MarkWritten(m_cache.KeepPrevious(j.Job.Name));
            }

            progress.Advance();
        });
    }

    /// <param name="line">From 1, or 0 for the whole file.</param>
    public void Report(string file, int line, string what)
    {
        lock (m_problems)
            m_problems.Add((file, Math.Max(1, line), what));
    }

    /// <summary>Prints the problems as compiler errors. If there are none, deletes the files in the output that this run didn't write.</summary>
    /// <returns>Whether there are no problems.</returns>
    public bool Finish()
    {
        foreach (var problem in Problems)
            Console.WriteLine(problem);

        m_cache.Save();
        if (m_problems.Count > 0)
            return false;

        foreach (var file in Directory.EnumerateFiles(Output, "*", SearchOption.AllDirectories))
        {
            if (!m_written.Contains(Path.GetRelativePath(Output, file).Replace('\\', '/')))
                File.Delete(file);
        }

        return true;
    }

    /// <summary>Ends a run of a few steps: a later one finds their jobs done, and those of the other steps as they were.</summary>
    internal void FinishPart() => m_cache.Save(isPart: true);

    /// <summary>Takes the job's files from an earlier run or from the cache that work trees share.</summary>
    private bool TryReuse(Job job, string print)
    {
        if (m_cache.Find(job.Name, print) is { } made)
        {
            MarkWritten(made);
            return true;
        }

        if (m_cache.FindShared(print) is not { Length: > 0 } shared)
            return false;

        StoreResult(job, print, shared);
        return true;
    }

    private void StoreResult(Job job, string print, (string Path, byte[] Bytes)[] files)
    {
        foreach (var (path, bytes) in files)
            Write(path, bytes);

        m_cache.Add(job.Name, print, files.Select(f => f.Path));
    }

    private void MarkWritten(IEnumerable<string> paths)
    {
        lock (m_written)
            m_written.UnionWith(paths);
    }

    private static bool IsBuilt(string path) =>
        path.Split(Path.DirectorySeparatorChar).Any(folder => folder is "bin" or "obj");
}

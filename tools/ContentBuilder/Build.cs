using System.Collections.Concurrent;

namespace ContentBuilder;

/// <summary>One run: where the content is, what was made of it, and what is wrong with it. Steps may work on several threads.</summary>
public sealed class Build(string root, string output, bool isShared = true)
{
    private readonly MadeFiles m_made = new(output, isShared);
    private readonly HashSet<string> m_written = [];
    private readonly SortedSet<(string File, int Line, string What)> m_problems = [];

    public string Root { get; } = root;

    /// <summary>The folder of what is built, in which files have the paths that the game asks for.</summary>
    public string Output { get; } = output;

    public IEnumerable<string> Problems => m_problems.Select(p => $"{p.File}({p.Line}): error CONTENT: {p.What}");

    /// <summary>Paths of all files of this run, also of those that stayed as they were.</summary>
    public IReadOnlyCollection<string> Written => m_written;

    /// <summary>Files below a folder of the repository, in the order of their paths.</summary>
    public IEnumerable<string> Find(string folder, string pattern)
    {
        var top = Path.Combine(Root, folder);
        if (!Directory.Exists(top))
        {
            return [];
        }

        return Directory.EnumerateFiles(top, pattern, SearchOption.AllDirectories)
            .Where(f => !IsBuilt(Path.GetRelativePath(top, f)))
            .OrderBy(f => PathBelow(folder, f), StringComparer.Ordinal); // The same on every system.
    }

    /// <summary>The path below a folder of the repository, with "/".</summary>
    public string PathBelow(string folder, string file) => Path.GetRelativePath(Path.Combine(Root, folder), file).Replace('\\', '/');

    /// <summary>A file that stays as it is keeps its date, so that nobody copies it again.</summary>
    public void Write(string path, byte[] bytes)
    {
        Keep([path]);
        var file = Path.Combine(Output, path);
        if (File.Exists(file) && File.ReadAllBytes(file).AsSpan().SequenceEqual(bytes))
        {
            return;
        }

        // Programs may hold links to the old file, and a build that is stopped must leave no half one.
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file + ".new", bytes);
        File.Move(file + ".new", file, overwrite: true);
    }

    /// <summary>For files that take long to make: they are made anew only when their sources, or this program, have changed, and on all cores.</summary>
    /// <param name="doing">What the terminal says meanwhile.</param>
    internal void Make(string doing, IEnumerable<Job> jobs)
    {
        var due = jobs.Select(job => (Job: job, Print: MadeFiles.PrintOf(Root, job.Sources))).Where(j => !Reuse(j.Job, j.Print)).ToArray();
        var progress = new Progress(doing, due.Length);
        var bySize = due.OrderByDescending(j => j.Job.Sources.Sum(f => new FileInfo(f).Length));
        var longestFirst = Partitioner.Create(bySize, EnumerablePartitionerOptions.NoBuffering);
        Parallel.ForEach(longestFirst, Job.OnAllCores, j =>
        {
            var files = j.Job.Make().ToArray();
            if (files.Length > 0)
            {
                Take(j.Job, j.Print, files);
                m_made.Share(j.Print, files);
            }
            else
            {
                // Keeps the old files; otherwise each use of their sprites would be reported too.
                Keep(m_made.KeepLast(j.Job.Name));
            }

            progress.Advance();
        });
    }

    /// <param name="line">From 1; 0 when the file is meant as a whole.</param>
    public void Report(string file, int line, string what)
    {
        lock (m_problems)
        {
            m_problems.Add((file, Math.Max(1, line), what));
        }
    }

    /// <summary>Prints the problems in the form that build tools understand; without any, removes what is no longer made.</summary>
    /// <returns>Whether all is well.</returns>
    public bool Finish()
    {
        foreach (var problem in Problems)
        {
            Console.WriteLine(problem);
        }

        m_made.Save();
        if (m_problems.Count > 0)
        {
            return false;
        }

        foreach (var file in Directory.EnumerateFiles(Output, "*", SearchOption.AllDirectories))
        {
            if (!m_written.Contains(Path.GetRelativePath(Output, file).Replace('\\', '/')))
            {
                File.Delete(file);
            }
        }

        return true;
    }

    /// <returns>Whether an earlier run, or another work tree, has made the files.</returns>
    private bool Reuse(Job job, string print)
    {
        if (m_made.Find(job.Name, print) is { } made)
        {
            Keep(made);
            return true;
        }

        if (m_made.FindShared(print) is not { Length: > 0 } shared)
        {
            return false;
        }

        Take(job, print, shared);
        return true;
    }

    private void Take(Job job, string print, (string Path, byte[] Bytes)[] files)
    {
        foreach (var (path, bytes) in files)
        {
            Write(path, bytes);
        }

        m_made.Add(job.Name, print, files.Select(f => f.Path));
    }

    private void Keep(IEnumerable<string> paths)
    {
        lock (m_written)
        {
            m_written.UnionWith(paths);
        }
    }

    private static bool IsBuilt(string path) =>
        path.Split(Path.DirectorySeparatorChar).Any(folder => folder is "bin" or "obj");
}

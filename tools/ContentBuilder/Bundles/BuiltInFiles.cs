using ZorGame;

namespace ContentBuilder;

/// <summary>Copies the files that the launcher needs before bundles can be loaded, and those that are never bundled.</summary>
internal static class BuiltInFiles
{
    private const string c_plain = "StreamingAssets/";

    public static void Copy(Package package)
    {
        var wanted = Package.ReadLines("BuiltIn");
        var waiting = new Queue<string>(package.Files.Where(f => wanted.Contains(BundleFile.RemoveExtension(f))));
        var taken = new HashSet<string>();
        while (waiting.TryDequeue(out var file))
        {
            // Files that differ only in their extensions belong together.
            foreach (var member in package.Files.Where(f => BundleFile.RemoveExtension(f) == BundleFile.RemoveExtension(file) && taken.Add(f)))
            {
                package.Build.Write("content/" + member, package.Read(member));
                foreach (var needed in package.References.FindIn(member))
                    waiting.Enqueue(needed);
            }
        }

        foreach (var file in package.Build.Find(c_plain, "*"))
            package.Build.Write($"content/{c_plain}{package.Build.PathBelow(c_plain, file)}", File.ReadAllBytes(file));
    }
}

namespace Engine;

/// <summary>Files that are never half written, whenever the program or the machine stops.</summary>
public static class SafeFile
{
    /// <summary>Puts the new content beside the old file and then in its place; makes the folder when it is missing.</summary>
    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);

        // Two running games must not write into each other's new file.
        var next = $"{path}.{Environment.ProcessId}.new";
        try
        {
            using (var file = File.Create(next))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }

            File.Move(next, path, overwrite: true);
        }
        catch
        {
            File.Delete(next);
            throw;
        }
    }
}

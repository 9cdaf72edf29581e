namespace ContentBuilder;

/// <summary>Lets programs that build into one folder take turns. A turn ends when it is disposed, or with its program.</summary>
public static class Turn
{
    public static IDisposable Take(string output)
    {
        Directory.CreateDirectory(output);
        var file = output.TrimEnd('/', '\\') + ".turn";
        while (true)
        {
            try
            {
                return new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (File.Exists(file))
            {
                Thread.Sleep(100);
            }
        }
    }
}

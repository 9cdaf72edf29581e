namespace Q9Game;

/// <summary>File operations of the platform. They answer false instead of raising.</summary>
public interface IFileUtil
{
    bool WriteToFile(string dirOut, string fileName, byte[] data, int length) => false;

    bool CreateDir(string dir) => false;

    void DeleteFile(string path)
    {
    }

    void DeleteDir(string dir)
    {
    }

    /// <summary>Of files only.</summary>
    bool Exists(string filePath) => false;
}

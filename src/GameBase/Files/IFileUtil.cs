namespace Q9Game;

/// <summary>File operations of the platform. They return false instead of throwing exceptions.</summary>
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

    /// <summary>Whether a file exists; false for folders.</summary>
    bool Exists(string filePath) => false;
}

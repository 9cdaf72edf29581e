/*
 * Implements each operation of IFileUtil by handing it unchanged to XFileUtil, whose results are
 * returned as they are; the class has no state of its own.
 */
using ZorGame;

namespace Q9Game;

/// <summary>File operations on a normal file system.</summary>
public sealed class FileUtilImp : IFileUtil
{
    public bool WriteToFile(string dirOut, string fileName, byte[] data, int length) => XFileUtil.WriteToFile(dirOut, fileName, data, length);

    public bool CreateDir(string dir) => XFileUtil.CreateDir(dir);

    public void DeleteFile(string path) => XFileUtil.DeleteFile(path);

    public void DeleteDir(string dir) => XFileUtil.DeleteDir(dir);

    public bool Exists(string filePath) => XFileUtil.IsFileExist(filePath);
}

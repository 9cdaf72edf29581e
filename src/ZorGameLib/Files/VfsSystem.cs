namespace ZorGame;

/// <summary>Creates the file system of a platform.</summary>
public delegate VfsSystem? VfsCreateSystem();

/// <summary>
/// A virtual file system over several drivers. The first driver that has a file provides it, so that downloaded files replace those
/// that came with the program.
/// </summary>
public sealed class VfsSystem
{
    private readonly List<IVfsDriver> m_vfsDriver = [];

    public void AddVfsDriver(IVfsDriver driver) => m_vfsDriver.Add(driver);

    public void ClearFileExistCache() => m_vfsDriver.ForEach(static d => d.ClearFileExistCache());

    public bool IsFileExist(string fileName, ref string errInfo) => FindDriver(fileName, ref errInfo) is not null;

    /// <summary>Opens a file with the first driver that has it. If that fails, no other driver is tried, because its file could be outdated.</summary>
    public IVfsFileReader? OpenReader(string fileName, ref string errInfo)
    {
        if (FindDriver(fileName, ref errInfo) is { } driver)
        {
            errInfo = "io-" + driver.GetType().FullName;
            return driver.OpenReader(fileName, ref errInfo);
        }

        errInfo = "file not exist: " + errInfo;
        return null;
    }

    public void Destroy() => m_vfsDriver.ForEach(static d => d.Destroy());

    public string? GetWWWPath(string fileName, out UInt128 hash128)
    {
        var ignored = "";
        hash128 = 0;
        return FindDriver(fileName, ref ignored)?.GetWWWPath(fileName, out hash128);
    }

    private IVfsDriver? FindDriver(string fileName, ref string errInfo)
    {
        foreach (var driver in m_vfsDriver)
        {
            if (driver.IsFileExist(fileName, ref errInfo))
                return driver;
        }

        return null;
    }
}

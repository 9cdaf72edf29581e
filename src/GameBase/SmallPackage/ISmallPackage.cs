namespace Q9Game;

/// <summary>
/// Stores the trial version that the player has chosen, so that the next start asks for it again. Only used by small packages, which download most resources
/// during the game.
/// </summary>
public interface ISmallPackage
{
    void RecordSmallPkgGrayInfo(string version, string assetUrl)
    {
    }

    void RemoveSmallPkgGrayInfo()
    {
    }

    /// <returns>False if there is none; both values are then empty.</returns>
    bool GetSmallPkgGrayInfo(out string version, out string assetUrl)
    {
        version = assetUrl = "";
        return false;
    }
}

/// <inheritdoc cref="ISmallPackage"/>
public sealed class DSmallPackage : BaseClsTemplate<ISmallPackage>
{
    private static readonly ISmallPackage s_none = new NoRecord();

    private static ISmallPackage Record => m_imp ?? s_none;

    public static void RecordSmallPkgGrayInfo(string version, string assetUrl) => Record.RecordSmallPkgGrayInfo(version, assetUrl);

    public static void RemoveSmallPkgGrayInfo() => Record.RemoveSmallPkgGrayInfo();

    /// <inheritdoc cref="ISmallPackage.GetSmallPkgGrayInfo"/>
    public static bool GetSmallPkgGrayInfo(out string version, out string assetUrl) => Record.GetSmallPkgGrayInfo(out version, out assetUrl);

    private sealed class NoRecord : ISmallPackage;
}

namespace Q9Game;

public enum AssetUpdateType
{
    UPDATE_NONE = 0,

    /// <summary>Files of the game.</summary>
    UPDATE_ASSET = 1,

    /// <summary>The program itself.</summary>
    UPDATE_PROGRAME = 2,

    /// <summary>The service has only a text for the player.</summary>
    UPDATE_ERROR = 3,
    UPDATE_REPAIR_CLIENT = 4,
}

/// <summary>What the update service wants this player to run.</summary>
public sealed class AssetVerInfo
{
    public string m_name = "";

    /// <summary>Where the files lie: their paths are appended after a "/".</summary>
    public string m_assetUrl = "";

    public string m_version = "";
    public AssetUpdateType m_updateType;

    /// <summary>A text for the player.</summary>
    public string m_err = "";

    /// <summary>Where the new program is to be had.</summary>
    public string m_progUrl = "";

    public int m_progSize;

    /// <summary>Address of a page that helps with the new program; may be empty.</summary>
    public string m_help = "";
}

/// <summary>Passes the trial version that the player chose on the login screen to the restarted launcher.</summary>
public static class XGameStartParamData
{
    public static bool fromGrayUpdate;
    public static AssetVerInfo? grayVerInfo;
}

namespace Q9Game;

/// <summary>What the update service demands.</summary>
public enum AssetUpdateType
{
    UPDATE_NONE = 0,

    /// <summary>Only files of the game are updated.</summary>
    UPDATE_ASSET = 1,

    /// <summary>A new version of the program must be installed.</summary>
    UPDATE_PROGRAME = 2,

    /// <summary>There is no update, only a message for the player.</summary>
    UPDATE_ERROR = 3,

    /// <summary>Files of the game are updated, as for <see cref="UPDATE_ASSET"/>, because the player has asked for a repair.</summary>
    UPDATE_REPAIR_CLIENT = 4,
}

/// <summary>The answer of the update service: the version that the player should use.</summary>
public sealed class AssetVerInfo
{
    /// <summary>Name of the version. Nothing reads it.</summary>
    public string m_name = "";

    /// <summary>Base URL of the files.</summary>
    public string m_assetUrl = "";

    public string m_version = "";
    public AssetUpdateType m_updateType;

    /// <summary>Message for the player.</summary>
    public string m_err = "";

    /// <summary>URL of the new program.</summary>
    public string m_progUrl = "";

    /// <summary>Size of the new program. Nothing reads it.</summary>
    public int m_progSize;

    /// <summary>URL of a help page for the installation; can be empty.</summary>
    public string m_help = "";
}

/// <summary>Passes the trial version that the player chose on the login screen to the restarted launcher.</summary>
public static class XGameStartParamData
{
    public static bool fromGrayUpdate;
    public static AssetVerInfo? grayVerInfo;
}

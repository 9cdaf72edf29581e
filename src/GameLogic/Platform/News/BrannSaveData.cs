namespace Q9Game;

/// <summary>When the button of the companion app was last refreshed.</summary>
public sealed class BrannSaveData : BaseClientData
{
    /// <summary>Time of the red dot's last refresh, in seconds of the server's time zone.</summary>
    [SaveKey("Brann_LastClickTime")] public int m_lastClickTime;

    /// <summary>1 once the button has been refreshed for the first time.</summary>
    [SaveKey("Brann_HasLogined")] public int hasLogined;
}

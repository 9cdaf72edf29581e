namespace Q9Game;

/// <summary>When the entry to the companion app was seen.</summary>
public sealed class BrannSaveData : BaseClientData
{
    /// <summary>Of its red dot's last refresh, in the server's local seconds.</summary>
    [SaveKey("Brann_LastClickTime")] public int m_lastClickTime;

    [SaveKey("Brann_HasLogined")] public int hasLogined;
}

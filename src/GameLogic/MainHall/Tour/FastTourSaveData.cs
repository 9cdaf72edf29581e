namespace Q9Game;

/// <summary>The last quick trip on this device.</summary>
public sealed class FastTourSaveData : BaseClientData
{
    /// <summary>The role's id and the server's seconds, with a "_" between them.</summary>
    [SaveKey("Tour_LastFastTourTime")] public string m_lastFastTourTimeStr = "";
}

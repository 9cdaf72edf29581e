namespace Q9Game;

/// <summary>The time of the last quick tour.</summary>
public sealed class FastTourSaveData : BaseClientData
{
    /// <summary>Role id and server seconds, separated by "_".</summary>
    [SaveKey("Tour_LastFastTourTime")] public string m_lastFastTourTimeStr = "";
}

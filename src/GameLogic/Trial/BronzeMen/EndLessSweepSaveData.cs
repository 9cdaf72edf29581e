namespace Q9Game;

/// <summary>When the player last cleared the red dot of the sweep.</summary>
public sealed class EndLessSweepSaveData : BaseClientData
{
    [SaveKey("EndLessSweep_LastClickTime")] public int m_lastClickTime;
}

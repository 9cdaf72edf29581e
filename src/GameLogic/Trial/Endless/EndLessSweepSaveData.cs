namespace Q9Game;

/// <summary>When the player last answered the dot on the sweep.</summary>
public sealed class EndLessSweepSaveData : BaseClientData
{
    [SaveKey("EndLessSweep_LastClickTime")] public int m_lastClickTime;
}

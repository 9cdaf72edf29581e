namespace Q9Game;

/// <summary>When, and by which role, the window of recommended sects was opened last.</summary>
public sealed class MenPaiRecommendRedSaveData : BaseClientData
{
    [SaveKey("Tour_LastOpenRecommendMenPaiUiTime")] public int m_lastOpenRecommendUiTime;
    [SaveKey("Tour_LastOpenRecommendUiRoleId")] public long m_lastOpenRecommendUiRoleId;
}

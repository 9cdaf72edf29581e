namespace Q9Game;

/// <summary>When, and by whom, the offer of other sects was seen last.</summary>
public sealed class MenPaiRecommendRedSaveData : BaseClientData
{
    [SaveKey("Tour_LastOpenRecommendMenPaiUiTime")] public int m_lastOpenRecommendUiTime;
    [SaveKey("Tour_LastOpenRecommendUiRoleId")] public long m_lastOpenRecommendUiRoleId;
}

namespace Q9Game;

/// <summary>Whether the group of platform offers is collapsed.</summary>
public sealed class OfficialWelfareBtnGroupSaveData : BaseClientData
{
    [SaveKey] public int m_isFold = 1;
}

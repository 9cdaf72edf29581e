namespace Q9Game;

/// <summary>The last role on this device that was in a sect. It gets no red dot on the choice of sects any more.</summary>
public sealed class GongfaSaveData : BaseClientData
{
    [SaveKey("Gongfa_m_haveShowRedNote")] public long m_haveShowRedNoteRoleID;

    public void SaveJoinedRole(ulong roleId)
    {
        if (m_haveShowRedNoteRoleID == (long)roleId)
            return;

        m_haveShowRedNoteRoleID = (long)roleId;
        Save();
    }
}

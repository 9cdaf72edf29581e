namespace Q9Game;

/// <summary>Whom this device need no longer point to the arts of the sects.</summary>
public sealed class GongfaSaveData : BaseClientData
{
    [SaveKey("Gongfa_m_haveShowRedNote")] public long m_haveShowRedNoteRoleID;

    public void NoteJoined(ulong roleId)
    {
        if (m_haveShowRedNoteRoleID == (long)roleId) return;
        m_haveShowRedNoteRoleID = (long)roleId;
        Save();
    }
}

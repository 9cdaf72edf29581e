namespace Q9Game;

/// <summary>Who invited the player, if the game was opened from a shared link. The link defines the values; they are passed on to the server.</summary>
public static class MiniGameShareInfo
{
    public static string m_inviter_svrid = "", m_inviter_roleid = "", m_inviter_type = "", m_inviter_chapterId = "";
}

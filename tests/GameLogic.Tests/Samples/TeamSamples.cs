using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Fills the windows of teams, for <see cref="WindowSamples"/>.</summary>
internal static class TeamSamples
{
    /// <summary>Shows an invitation to a tower, with the inviter's record and badge.</summary>
    private static void Fill(TeamInviteInfoUI window)
    {
        TeamSys.Instance.AddInviteData(new()
        {
            LevelID = 29102,
            LevelDiffcult = 1,
            InviteRoleBaseData = new()
            {
                RoleID = 10002, RoleName = "沈秋月", BodyType = 2, Head = 1001, HeadSex = 2, HeadFrame = 2001,
                Level = 9, SealID = 1, SealStage = 3, ElementTeamMaxFloor = 4,
            },
        });
        window.RunOnClose(TeamSys.Instance.OnRoleLogout);
    }
}

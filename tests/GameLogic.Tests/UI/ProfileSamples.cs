using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

internal static class ProfileSamples
{
    /// <summary>Somebody must be logged in for his profile to be seen.</summary>
    private static void Fill(PersonSettingUI window)
    {
        var player = new PlayerData { RenameRedState = true };
        DataCenterSys.Instance.m_curPlayerData = player;
        player.UpdateRoleBaseData(
            new()
            {
                RoleID = 10001, RoleName = "令狐青松", BodyType = 1, Head = 1001, HeadSex = 1, HeadFrame = 2003, Level = 12, FightVal = 5120, HeadURL = "",
                CreateTime = (uint)TimeUtil.GetServerSeconds(), Sign = "",
            },
            isDirty: false);
        GameEvent.Get<IHeadSettingUI>().TitleIdChange(2);
    }
}

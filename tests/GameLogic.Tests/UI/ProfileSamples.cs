using net;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Somebody must be logged in for his profile to be seen.</summary>
internal static class ProfileSamples
{
    private static void Fill(PersonSettingUI window)
    {
        LogIn();
        GameEvent.Get<IHeadSettingUI>().TitleIdChange(2);
    }

    private static void Fill(HeadSettingUI window) => LogIn();

    private static void Fill(HeadItemTipsUI window)
    {
        LogIn();
        var item = new GoodsInfo();
        item.UpdateData(1101, 0, 1);
        window.Init(item, 1);
    }

    private static void Fill(PlayerDetailUI window)
    {
        var record = new CSPublicRoleData();
        (record.BaseData.RoleID, record.BaseData.RoleNO, record.BaseData.RoleName, record.BaseData.BodyType) = (10002, 77, "沈秋月", 2);
        (record.BaseData.Head, record.BaseData.HeadSex, record.BaseData.HeadFrame, record.BaseData.Level, record.BaseData.TitleID) = (1001, 2, 2001, 9, 2);
        (record.AttrData.MaxHP, record.AttrData.Damage) = (900, 45);
        var player = new OtherPlayerData();
        player.ProcessRoleData(record);
        window.Init(player);
    }

    internal static void LogIn()
    {
        var player = DataCenterSys.Instance.m_curPlayerData = new() { RenameRedState = true };
        player.UpdateRoleBaseData(
            new()
            {
                RoleID = 10001, RoleName = "令狐青松", BodyType = 1, Head = 1001, HeadSex = 1, HeadFrame = 2003, Level = 12, FightVal = 5120, HeadURL = "",
                CreateTime = (uint)TimeUtil.GetServerSeconds(), Sign = "", Diamond = 100,
            },
            isDirty: false);
        HeadDataMgr.Instance.OnLoginData();

        var heads = new CSGetHeadInfoRes { HeadID = 1001, Sex = 1, HeadFrameID = 2003, ChatFrameID = 3001, HeadCnt = 1, HeadFrameCnt = 2, ChatFrameCnt = 1 };
        (heads.HeadList[0].HeadID, heads.HeadList[0].Sex, heads.HeadList[0].IsActive) = (1001, 1, 1);
        (heads.HeadFrameList[0].HeadFrameID, heads.HeadFrameList[0].IsActive) = (2001, 1);
        (heads.HeadFrameList[1].HeadFrameID, heads.HeadFrameList[1].IsActive) = (2003, 1);
        (heads.ChatFrameList[0].ChatFrameID, heads.ChatFrameList[0].IsActive) = (3001, 1);
        HeadDataMgr.Instance.UpdataPlayerHeadInfo(heads);
    }
}

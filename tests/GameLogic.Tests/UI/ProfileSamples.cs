/*
 * Gives two windows made-up data to show. The item tip takes one piece of goods as it is, while
 * the player window needs a server record that OtherPlayerData has processed first.
 */
using net;
using Q9Game;

namespace GameLogic.Tests.UI;

internal static class ProfileSamples
{
    private static void Fill(HeadItemTipsUI window)
    {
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
        // Copies the record's parts into the player, so the record must be complete by now.
        player.ProcessRoleData(record);
        window.Init(player);
    }
}

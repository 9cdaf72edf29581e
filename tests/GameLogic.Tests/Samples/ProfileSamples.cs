/*
 * Fills a tip with one head item, and a profile with an invented player whose record is written by
 * hand.
 */
using net;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Fills the windows of players, for <see cref="WindowSamples"/>.</summary>
internal static class ProfileSamples
{
    private static void Fill(HeadItemTipsUI window)
    {
        var item = new GoodsInfo();
        item.UpdateData(1101, 0, 1);
        window.Init(item, 1);
    }

    /// <summary>
    /// BaseData and AttrData are written without being created, so a new record must already hold
    /// them. All fields are set before ProcessRoleData reads the record into the player that the
    /// window takes.
    /// </summary>
    private static void Fill(PlayerDetailUI window)
    {
        var record = new CSPublicRoleData();
        record.BaseData.RoleID = 10002;
        record.BaseData.RoleNO = 77;
        record.BaseData.RoleName = "沈秋月";
        record.BaseData.BodyType = 2;
        record.BaseData.Head = 1001;
        record.BaseData.HeadSex = 2;
        record.BaseData.HeadFrame = 2001;
        record.BaseData.Level = 9;
        record.BaseData.TitleID = 2;
        (record.AttrData.MaxHP, record.AttrData.Damage) = (900, 45);
        var player = new OtherPlayerData();
        player.ProcessRoleData(record);
        window.Init(player);
    }
}

using net;

namespace PracticeServer;

/// <summary>Other heroes (Player/OtherPlayer, Player/Detail). Tells a player about another hero: what anybody may know, and nothing of his purse.</summary>
public sealed class OtherPlayerRules : Feature
{
    public OtherPlayerRules() => On<CSRoleDetailReq, CSRoleDetailRes>(static (player, req, res) => Tell(player.Server.Hero(req.RoleID), res.RoleData));

    public static void Tell(Role role, CSPublicRoleData data)
    {
        Tell(role.Base, data.BaseData);
        data.BaseData.IsBuyXaiKeLing = XiaKeXingRules.HasToken(role);
        role.Tell(data.AttrData);
        role.Tell(data.EquipData);
        role.Of<TreasureChest>().Tell(data.FaBaoData);
        role.Of<FormBook>().Tell(data.BianShenData);
        ShenJiRules.Tell(role, data.ShenJiData);
        ChongWuRules.Tell(role, data.PetData);
        data.WingData.WingID = WingRules.LookOf(role);
        data.HorseData.IsRiding = (byte)(HorseRules.IsRiding(role) ? 1 : 0);
        role.Of<Progress>().Tell(data.LevelData);
        role.Tell(data.FashionData);
        data.PvpData.DivisionID = PvpRules.DivisionOf(role);
        role.Of<Membership>().Tell(data.MenPaieData);
        role.Of<MartialArts>().Tell(data.WuXueData);
    }

    private static void Tell(CSRoleBaseData role, CSRoleBaseData shown)
    {
        (shown.RoleID, shown.RoleNO, shown.WorldID) = (role.RoleID, role.RoleNO, role.WorldID);
        (shown.RoleName, shown.CreateTime, shown.BodyType) = (role.RoleName, role.CreateTime, role.BodyType);
        (shown.Level, shown.FightVal, shown.Sign, shown.TitleID) = (role.Level, role.FightVal, role.Sign, role.TitleID);
        (shown.Head, shown.HeadSex, shown.HeadURL) = (role.Head, role.HeadSex, role.HeadURL);
        (shown.HeadFrame, shown.ChatFrame) = (role.HeadFrame, role.ChatFrame);
    }
}

/*
 * Answers a request for another hero's details by filling each section of the reply from that
 * hero's role. The base data is copied field by field by the private Tell, while the other
 * sections are filled by the role itself, by its records or by the rules that own them.
 */
using net;
using PracticeServer.GearGrowth;
using PracticeServer.Items;
using PracticeServer.Rules;
using PracticeServer.World;

namespace PracticeServer.Profile;

/// <summary>Tells a player about another hero: what anybody may know, and nothing of his purse.</summary>
public sealed class DetailRules : Feature
{
    public DetailRules() => On<CSRoleDetailReq, CSRoleDetailRes>(static (player, req, res) =>
    {
        // The hero comes from the id in the request, so everything below must read this role and
        // not the asking player's.
        var role = player.Server.Hero(req.RoleID);
        Tell(role.Base, res.RoleData.BaseData);
        role.Tell(res.RoleData.AttrData);
        role.Tell(res.RoleData.EquipData);
        role.Of<FaBao.TreasureChest>().Tell(res.RoleData.FaBaoData);
        role.Of<FaBao.FormBook>().Tell(res.RoleData.BianShenData);
        MachineRules.Tell(role, res.RoleData.ShenJiData);
        Pet.PetRules.Tell(role, res.RoleData.PetData);
        res.RoleData.WingData.WingID = GearGrowth.WingRules.LookOf(role);
        res.RoleData.HorseData.IsRiding = (byte)(Pet.HorseRules.IsRiding(role) ? 1 : 0);
        role.Of<Levels.Progress>().Tell(res.RoleData.LevelData);
        role.Tell(res.RoleData.FashionData);
    });

    /// <summary>
    /// Only the fields named here reach the asker. Passing on the whole base record would also show
    /// what the summary promises to keep back, so a new field has to be added by hand.
    /// </summary>
    private static void Tell(CSRoleBaseData role, CSRoleBaseData shown)
    {
        (shown.RoleID, shown.RoleNO, shown.WorldID, shown.RoleName, shown.CreateTime) = (role.RoleID, role.RoleNO, role.WorldID, role.RoleName, role.CreateTime);
        (shown.Level, shown.FightVal, shown.Sign, shown.TitleID, shown.BodyType) = (role.Level, role.FightVal, role.Sign, role.TitleID, role.BodyType);
        (shown.Head, shown.HeadSex, shown.HeadFrame, shown.ChatFrame, shown.HeadURL) = (role.Head, role.HeadSex, role.HeadFrame, role.ChatFrame, role.HeadURL);
    }
}

/*
 * Answers a request for another hero's details with a copy of what may be shown of him. The
 * constructor registers the handler, which looks the hero up by the requested id and passes him to
 * FillPublicData. That is static and public, so other features can fill the same message; it
 * copies the base data itself and lets the features add their own sections.
 */
using net;

namespace PracticeServer;

/// <summary>Other heroes (Player/OtherPlayer, Player/Detail). Sends a hero's public data to other players. His currencies aren't part of it.</summary>
public sealed class OtherPlayerRules : Feature
{
    public OtherPlayerRules() => On<CSRoleDetailReq, CSRoleDetailRes>(static (player, req, res) =>
        FillPublicData(player.Server.GetRole(req.RoleID), res.RoleData));

    /// <summary>
    /// The token flag comes from XiaKeXingRules, not from the base data, so it is set separately
    /// after the copy.
    /// </summary>
    public static void FillPublicData(Role role, CSPublicRoleData data)
    {
        FillBaseData(role.Base, data.BaseData);
        data.BaseData.IsBuyXaiKeLing = XiaKeXingRules.HasToken(role);
        role.FillAttributes(data.AttrData);
        role.FillEquipData(data.EquipData);
        role.Get<TreasureChest>().FillShowData(data.FaBaoData);
        role.Get<FormBook>().FillShowData(data.BianShenData);
        ShenJiRules.FillShowData(role, data.ShenJiData);
        ChongWuRules.FillPetData(role, data.PetData);
        data.WingData.WingID = WingRules.LookOf(role);
        data.HorseData.IsRiding = (byte)(HorseRules.IsRiding(role) ? 1 : 0);
        role.Get<Progress>().FillLevelData(data.LevelData);
        role.FillFashionData(data.FashionData);
        data.PvpData.DivisionID = PvpRules.DivisionOf(role);
        role.Get<Membership>().FillSectData(data.MenPaieData);
        role.Get<MartialArts>().FillArts(data.WuXueData);
    }

    /// <summary>
    /// Copies field by field, so that private values of the same class, such as FreeRenameTimes or
    /// TotalRmb, stay out. A new field reaches other players only once it is added here.
    /// </summary>
    private static void FillBaseData(CSRoleBaseData role, CSRoleBaseData shown)
    {
        shown.RoleID = role.RoleID;
        shown.RoleNO = role.RoleNO;
        shown.WorldID = role.WorldID;
        shown.RoleName = role.RoleName;
        shown.CreateTime = role.CreateTime;
        shown.BodyType = role.BodyType;
        shown.Level = role.Level;
        shown.FightVal = role.FightVal;
        shown.Sign = role.Sign;
        shown.TitleID = role.TitleID;
        shown.Head = role.Head;
        shown.HeadSex = role.HeadSex;
        shown.HeadURL = role.HeadURL;
        shown.HeadFrame = role.HeadFrame;
        shown.ChatFrame = role.ChatFrame;
    }
}

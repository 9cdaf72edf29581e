/*
 * Looks up heroes among the saved accounts and the server's bots, and copies their data into the
 * messages that show them to others. The lookups all draw on one sequence that joins both groups,
 * so callers needn't care which kind they get. The two profile overloads read the base data and
 * take the look from the features' rules; a bot goes through the same path as a player's hero.
 */
using net;

namespace PracticeServer;

/// <summary>Finds heroes by id, both players' and bots, and fills the short profiles that other players see.</summary>
public static class RoleLookup
{
    /// <summary>
    /// Evaluated lazily: each enumeration walks the current accounts again, players' heroes first
    /// and then the bots. A caller that adds heroes meanwhile should copy it first.
    /// </summary>
    public static IEnumerable<Role> Everybody(this GameServer server) =>
        server.Save.Accounts.Accounts.SelectMany(static account => account.Roles.Values).Concat(server.Bots);

    /// <summary>
    /// A linear search that stops at the first match; null when no hero has the id. Bots are
    /// reached only after all players' heroes.
    /// </summary>
    public static Role? FindRole(this GameServer server, ulong roleId) => server.Everybody().FirstOrDefault(role => role.Base.RoleID == roleId);

    /// <summary>Finds a hero; refuses the request when there is none.</summary>
    public static Role GetRole(this GameServer server, ulong roleId) => server.FindRole(roleId) ?? throw new Refusal(RefusalReason.NoSuchRole);

    /// <summary>
    /// Decided by the id alone: with 20 bots, 9001 to 9020.
    /// </summary>
    public static bool IsBot(this Role role) => Bots.IsBot(role.Base.RoleID);

    /// <summary>Whether the hero is online. Bots always are.</summary>
    public static bool IsOnline(this GameServer server, Role role) => role.IsBot() || server.FindPlayer(role.Base.RoleID) is not null;

    public static void FillProfile(this Role role, CSRoleBaseShowData shown)
    {
        var hero = role.Base;
        shown.RoleID = hero.RoleID;
        shown.RoleNO = hero.RoleNO;
        shown.RoleName = hero.RoleName;
        shown.WorldID = hero.WorldID;
        shown.BirthWorldID = hero.BirthWorldID;
        shown.Level = hero.Level;
        shown.FightVal = hero.FightVal;
        shown.TitleID = hero.TitleID;
        shown.BodyType = (byte)hero.BodyType;
        // Sex follows the body type, which for bots is 1 for male and 2 for female.
        shown.Sex = (byte)hero.BodyType;
        shown.Head = (ushort)hero.Head;
        shown.HeadSex = hero.HeadSex;
        shown.HeadURL = hero.HeadURL;
        shown.HeadFrame = hero.HeadFrame;
        shown.ChatFrame = hero.ChatFrame;
        shown.Stma = (int)hero.Stma;

        // When the server was stopped hard while he played, nobody has logged him out.
        shown.LastLogoutTime = Math.Max(role.LastLogout, role.LastSeen);
        shown.IsBuyXaiKeLing = XiaKeXingRules.HasToken(role);
        shown.IsHideInfo = hero.IsHideInfo;
        (shown.WeaponID, shown.ClothID) = Outfit(role);
        shown.EquipSuitStarLv = role.SuitStars();
        shown.WingID = WingRules.LookOf(role);
        shown.HorseID = HorseRules.LookOf(role);
        shown.MenPaiID = role.Get<Membership>().Sect;
        // Cut to the message's limit; treasures beyond it are left out.
        shown.WearFaBaoList = [.. role.Get<TreasureChest>().HoveringTreasures().Take(CSRoleBaseShowData.WearFaBaoListMax)];
    }

    public static void FillProfile(this Role role, CSMiniRoleBaseShowData shown)
    {
        var hero = role.Base;
        shown.RoleID = hero.RoleID;
        shown.WorldID = hero.WorldID;
        shown.RoleName = hero.RoleName;
        shown.FightVal = hero.FightVal;
        shown.TitleID = hero.TitleID;
        shown.BodyType = hero.BodyType;
        shown.Sex = (byte)hero.BodyType;
        shown.Head = (ushort)hero.Head;
        shown.HeadSex = hero.HeadSex;
        shown.HeadURL = hero.HeadURL;
        shown.HeadFrame = hero.HeadFrame;
        shown.ChatFrame = hero.ChatFrame;
        (shown.WeaponID, shown.ClothID) = Outfit(role);
    }

    /// <summary>
    /// Converts both ids to the signed type of the message fields, for both profiles.
    /// </summary>
    private static (int Weapon, int Cloth) Outfit(Role role) => ((int, int))role.Outfit();
}

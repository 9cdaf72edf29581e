/*
 * Looks up heroes by role id and copies what others may see of them into messages. Everybody joins
 * the heroes of the saved accounts with the townsfolk; FindHero searches that sequence, and Hero
 * turns a miss into a refusal. The two Tell overloads fill a full and a short profile, and both
 * get weapon and clothes through Outfit.
 */
using net;

namespace PracticeServer;

/// <summary>Finds heroes by id, both players' and townsfolk, and fills the short profiles that other players see.</summary>
public static class People
{
    /// <summary>
    /// Lazy: each loop walks the accounts anew, so don't add heroes to an account while looping
    /// over this.
    /// </summary>
    public static IEnumerable<Role> Everybody(this GameServer server) =>
        server.Save.Accounts.Accounts.SelectMany(static account => account.Roles.Values).Concat(server.Townsfolk);

    /// <summary>
    /// Scans hero by hero and gives null for an unknown id.
    /// </summary>
    public static Role? FindHero(this GameServer server, ulong roleId) => server.Everybody().FirstOrDefault(role => role.Base.RoleID == roleId);

    /// <summary>Refuses the request when there is none.</summary>
    public static Role Hero(this GameServer server, ulong roleId) => server.FindHero(roleId) ?? throw new Refusal(RefusalReason.NoSuchRole);

    public static bool IsTownsfolk(this Role role) => Townsfolk.IsTownsfolk(role.Base.RoleID);

    /// <summary>Townsfolk never leave.</summary>
    public static bool IsOnline(this GameServer server, Role role) => role.IsTownsfolk() || server.FindRole(role.Base.RoleID) is not null;

    public static void Tell(this Role role, CSRoleBaseShowData shown)
    {
        var hero = role.Base;
        (shown.RoleID, shown.RoleNO, shown.RoleName) = (hero.RoleID, hero.RoleNO, hero.RoleName);
        (shown.WorldID, shown.BirthWorldID) = (hero.WorldID, hero.BirthWorldID);
        (shown.Level, shown.FightVal, shown.TitleID) = (hero.Level, hero.FightVal, hero.TitleID);
        (shown.BodyType, shown.Sex) = ((byte)hero.BodyType, (byte)hero.BodyType);
        (shown.Head, shown.HeadSex, shown.HeadURL) = ((ushort)hero.Head, hero.HeadSex, hero.HeadURL);
        (shown.HeadFrame, shown.ChatFrame) = (hero.HeadFrame, hero.ChatFrame);
        (shown.Stma, shown.LastLogoutTime) = ((int)hero.Stma, role.LastLogout);
        (shown.IsBuyXaiKeLing, shown.IsHideInfo) = (XiaKeXingRules.HasToken(role), hero.IsHideInfo);
        (shown.WeaponID, shown.ClothID) = Outfit(role);
        (shown.EquipSuitStarLv, shown.WingID, shown.HorseID) = (role.SuitStars(), WingRules.LookOf(role), HorseRules.LookOf(role));
        shown.MenPaiID = role.Of<Membership>().Sect;
        // The count is also the write index below, so it must start at 0 even if the message was
        // filled before.
        shown.WearFaBaoCount = 0;
        // Take keeps within the message's fixed array: with 3 slots and 5 treasures, the first 3
        // are sent.
        foreach (var treasure in role.Of<TreasureChest>().Splendid().Take(shown.WearFaBaoList.Length))
            shown.WearFaBaoList[shown.WearFaBaoCount++] = treasure;
    }

    /// <summary>
    /// Shares only Outfit with the full profile, so a change to a common field must be made in
    /// both.
    /// </summary>
    public static void Tell(this Role role, CSMiniRoleBaseShowData shown)
    {
        var hero = role.Base;
        (shown.RoleID, shown.WorldID, shown.RoleName) = (hero.RoleID, hero.WorldID, hero.RoleName);
        (shown.FightVal, shown.TitleID, shown.BodyType, shown.Sex) = (hero.FightVal, hero.TitleID, hero.BodyType, (byte)hero.BodyType);
        (shown.Head, shown.HeadSex, shown.HeadURL) = ((ushort)hero.Head, hero.HeadSex, hero.HeadURL);
        (shown.HeadFrame, shown.ChatFrame) = (hero.HeadFrame, hero.ChatFrame);
        (shown.WeaponID, shown.ClothID) = Outfit(role);
    }

    /// <summary>
    /// Calls the role's own Outfit, not itself, and converts both parts to the int that the
    /// messages take.
    /// </summary>
    private static (int Weapon, int Cloth) Outfit(Role role) => ((int, int))role.Outfit();
}

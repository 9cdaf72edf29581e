/*
 * Takes a player from no hero to the game by three requests: a suggested name, a new hero, and
 * entry with that hero. Create stores the hero in the account under the player's server id, one
 * per id, and Enter finds it there again and compares the hero id. Both the suggestion and the
 * creation look for the name among bots and heroes, as a suggestion reserves nothing. Enter must
 * put the hero into the player before it uses player.Role, and fills the reply after the hero's
 * values are brought up to date.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>New hero (Shared/Session/Login). Creates heroes, suggests names, and enters the game with a hero.</summary>
public sealed class RoleRules : Feature
{
    /// <summary>
    /// RandomName tests just length and use, so these parts must consist of visible letters:
    /// CheckName would otherwise refuse the suggestion when it comes back for a new hero.
    /// </summary>
    private static readonly string[] s_families = ["令狐", "慕容", "独孤", "上官", "南宫", "欧阳", "司马", "诸葛"];
    private static readonly string[] s_givenNames = ["川", "云", "风", "寒", "星", "秋", "若水", "望舒", "青松", "流萤"];
    private static readonly string[] s_englishFirst = ["Swift", "Silent", "Iron", "Jade", "Crimson", "Lone", "Misty", "Golden"];
    private static readonly string[] s_englishLast = ["Crane", "Tiger", "River", "Willow", "Sparrow", "Blade", "Cloud", "Fox"];

    public RoleRules()
    {
        On<CSQueryRandNameReq, CSQueryRandNameRes>(static (player, req, res) => res.Name = RandomName(player, IsChinese(player, req.Lang)));
        On<CSRoleCreateReq, CSRoleCreateRes>(Create);
        On<CSRoleLoginReq, CSRoleLoginRes>(Enter);
    }

    /// <summary>
    /// Name queries and creation come from accounts that have no hero on this server yet.
    /// </summary>
    protected override bool ServesNewcomers => true;

    private static void Create(Player player, CSRoleCreateReq req, CSRoleCreateRes res)
    {
        if (player.Account.Roles.ContainsKey(player.ServerId))
            throw new Refusal(RefusalReason.HasRole);

        Refusal.Unless(Worlds.TakesNewcomers(player.ServerId), RefusalReason.NoSuchThing);
        // Written back into the request, because NewHero.Make takes the name from there and not
        // from a parameter.
        req.RoleName = req.RoleName.Trim();
        CheckName(player, req.RoleName);
        CheckBody(req.BodyType);
        // The number is raised after the checks, so a refused name or body doesn't use one up.
        var role = NewHero.Make(++player.Server.Save.Accounts.LastRoleId, player.ServerId, req, GameServer.Now);
        var heroes = player.Account.Roles;
        var serverId = player.ServerId;
        heroes.Add(serverId, role);
        // The undo step works on the two locals, so it removes the hero from the same account and
        // server id whatever the player holds by then.
        Rollback.Add(() => heroes.Remove(serverId));
        res.RoleID = role.Base.RoleID;
        res.RoleName = role.Base.RoleName;
        res.CreateTime = role.Base.CreateTime;
    }

    private static void Enter(Player player, CSRoleLoginReq req, CSRoleLoginRes res)
    {
        // A hero id from another server of the same account is refused too, since the lookup goes
        // by the current server id.
        if (!player.Account.Roles.TryGetValue(player.ServerId, out var role) || role.Base.RoleID != req.RoleID)
            throw new Refusal(RefusalReason.NotLoggedIn);

        LevelAtUpdate.Note(role);
        role.RepairTimes();

        // Earlier versions accepted any number.
        if (!IsBody(role.Base.BodyType))
            role.Base.BodyType = (int)RoleBodyType.ROLE_BODY_MALE;

        player.Enter(role);
        player.Account.LastServer = player.ServerId;
        ExperienceTable.Update(player.Role);
        // The account's own setting wins. Without one, language 0 means Chinese and any other
        // number English.
        player.IsChinese = IsChinese(player, req.Lang);
        res.UinInfo.Uin = player.Account.Uin;
        res.UinInfo.RoleID = req.RoleID;
        res.LastLogoutTime = role.LastLogout;
        res.IsMiniGameActOn = 1;
        // Comes before FillRoleData, which copies the hero's values into the reply.
        role.UpdateFightValue();
        role.FillRoleData(res.RoleData);

        // Sent before the reply, after which the client of a new hero may start with one of these games.
        ChannelMiniGameRules.PushGames(player);
        player.SendPushes();
        player.BeginVisit();
    }

    /// <param name="language">The language that the request names.</param>
    private static bool IsChinese(Player player, int language) => player.Account.IsChinese ?? language == 0;

    /// <summary>
    /// Draws a new pair on every round, first bare, then with 1, 2 and so on: "JadeFox" may be
    /// taken, and the next try be "IronCrane1". The growing number lets the search end even when
    /// all plain pairs are in use.
    /// </summary>
    private static string RandomName(Player player, bool isChinese)
    {
        var (first, last) = isChinese ? (s_families, s_givenNames) : (s_englishFirst, s_englishLast);
        for (var number = 0; ; number++)
        {
            var name = ServerRandom.Instance.GetItems(first, 1)[0] + ServerRandom.Instance.GetItems(last, 1)[0] + (number == 0 ? "" : number.ToString());
            if (!IsTooLong(name) && !IsTaken(player, name))
                return name;
        }
    }

    /// <summary>Refuses the request when the name has signs other than visible letters, digits and single spaces, is too long, or taken.</summary>
    public static void CheckName(Player player, string name)
    {
        // These Hangul fillers count as letters for char.IsLetterOrDigit but show as blank, so the
        // test of the words alone would let them pass.
        const string invisibleLetters = "\u115f\u1160\u3164\uffa0";
        // A leading, trailing or double space gives an empty word: "A  B" splits into "A", "" and
        // "B", and is refused. So is the empty name. Signs made of two chars, such as emoji, fail
        // because neither half is a letter.
        var isFit = !IsTooLong(name) && !name.AsSpan().ContainsAny(invisibleLetters)
            && name.Split(' ').All(static word => word.Length > 0 && word.All(char.IsLetterOrDigit));
        if (!isFit)
            throw new Refusal(RefusalReason.NameUnfit);

        if (IsTaken(player, name))
            throw new Refusal(RefusalReason.NameTaken);
    }

    /// <summary>
    /// Refuses where Enter corrects: a new choice can be made again, while a stored hero must still
    /// be able to enter.
    /// </summary>
    public static void CheckBody(int body) => Refusal.Unless(IsBody(body), RefusalReason.NoSuchThing);

    private static bool IsBody(int body) => body is (int)RoleBodyType.ROLE_BODY_MALE or (int)RoleBodyType.ROLE_BODY_FEMALE;

    /// <summary>Whether the name is too long. As in the client, other than ASCII letters count twice.</summary>
    private static bool IsTooLong(string name) => name.Sum(static letter => char.IsAscii(letter) ? 1 : 2) > Params.Of(FuncIdDef.RoleNameMaxLen);

    /// <summary>
    /// Compares exactly, so "Fox" and "fox" are two names. Create trims beforehand, or a space at
    /// the end would make a taken name look free.
    /// </summary>
    private static bool IsTaken(Player player, string name) =>
        Bots.HaveName(name) || player.Server.Everybody().Any(role => role.Base.RoleName == name);
}

using net;
using ResDef;

namespace PracticeServer;

/// <summary>The bots that stand in for other players. They are not saved: what each is depends on his row and on the day.</summary>
public static class Bots
{
    /// <summary>First role id of the bots. Those of players' heroes are higher.</summary>
    public const ulong FirstId = 9001;

    private const int c_male = 1, c_female = 2;

    /// <summary>Levels from which a bot has a sect, a move, a pet, a mount and wings, as they open to heroes.</summary>
    private const int c_sectLevel = 30, c_moveLevel = 3, c_petLevel = 12, c_mountLevel = 12, c_wingLevel = 16;

    /// <summary>The first bot's portrait, and the clothes that give him a figure with the same face. Those of the others follow.</summary>
    private const int c_firstHead = 1101, c_firstCloth = 21901;

    /// <summary>Level above which a bot is a master, and what each further level adds to his attack.</summary>
    private const int c_master = 17, c_masterAttack = 32;

    /// <summary>
    /// Bots train daily, so that the best keep ahead of a hero who plays daily. A day adds a point of attack for each level above <see cref="c_master"/>, and
    /// another for each ten levels. Days after the sixteenth don't count.
    /// </summary>
    private const int c_practiceLevels = 10, c_practiceDays = 16;

    /// <summary>Exponent of a bot's share of the best value, by his place among the bots.</summary>
    private const double c_shareCurve = 1.4;

    /// <summary>Health that comes with each point of that attack, and how many points of it bring one of defence.</summary>
    private const int c_masterHealth = 12, c_masterDefence = 8;

    private static readonly uint[] s_weapons = [10001, 10002, 10003, 10004], s_gear = [10012, 10015, 10011, 10014, 10013];
    private static readonly uint[] s_robes = [20501, 20502, 20503, 20504], s_sects = [1, 2], s_moves = [24021, 24022, 24023];

    private static readonly (string Name, int Body, ushort Level)[] s_people =
    [
        ("苇童|ReedBoy", c_male, 2), ("梅雨|PlumRain", c_female, 3), ("老山参|OldGinseng", c_male, 5),
        ("小雀儿|LittleWren", c_female, 8), ("斗笠客|StrawHat", c_male, 11), ("雪兰|SnowOrchid", c_female, 15),
        ("茶贩子|TeaPedlar", c_male, 19), ("红袖|RedSleeve", c_female, 23), ("摆渡人|Ferryman", c_male, 27),
        ("月琴|MoonLute", c_female, 31), ("松隐|PineHermit", c_male, 31), ("霜花|FrostPetal", c_female, 31),
        ("墨书生|InkScholar", c_male, 30), ("莲步|LotusStep", c_female, 31), ("夜雨|NightRain", c_male, 34),
        ("秋荻|AutumnReed", c_female, 36), ("酒仙|WineSage", c_male, 38), ("白鹭|WhiteHeron", c_female, 41),
        ("北风|NorthWind", c_male, 43), ("云娘子|CloudQueen", c_female, 45),
    ];

    /// <summary>Returns the fashion id of a bot's wings. It only decides how they look.</summary>
    public static uint WingsOf(Role bot)
    {
        var wings = Tables<WingFashionExConfig>.Rows;
        return wings[(int)(bot.Base.RoleID - FirstId) % wings.Count].FashionID;
    }

    /// <summary>Sum of <see cref="ShareOfBest(Role)"/> for all bots.</summary>
    public static double Shares { get; } = Enumerable.Range(1, s_people.Length).Sum(ShareOfBest);

    /// <summary>Number of stronger bots.</summary>
    public static int CountAbove(Role bot) => s_people.Length - 1 - (int)(bot.Base.RoleID - FirstId);

    public static bool IsBot(ulong roleId) => roleId >= FirstId && roleId < FirstId + (ulong)s_people.Length;

    /// <returns>The bots, weakest first.</returns>
    public static Role[] Make() => [.. Enumerable.Range(0, s_people.Length).Select(Make)];

    /// <summary>
    /// Puts the bots on this player's server, with names in his language. Called before each of his messages is filled, because all players share the bots.
    /// </summary>
    public static void AdaptTo(Player reader)
    {
        if (!reader.HasRole)
            return;

        var bots = reader.Server.Bots;
        var world = reader.Role.Base.WorldID;
        if (bots[0].Base.WorldID == world && bots[0].Base.RoleName == reader.Localize(s_people[0].Name))
            return;

        foreach (var (bot, person) in bots.Zip(s_people))
        {
            bot.Base.RoleName = reader.Localize(person.Name);
            bot.Base.WorldID = bot.Base.BirthWorldID = world;
        }
    }

    /// <summary>
    /// Makes the bots stronger with each day since the first hero came, so that a hero who stays away falls behind. Their experience counts the days.
    /// Called at each login and on each new day.
    /// </summary>
    public static void UpdateTraining(GameServer server)
    {
        var heroes = server.Save.Accounts.Accounts.SelectMany(static account => account.Roles.Values);
        var first = heroes.Select(static role => role.Base.CreateTime).DefaultIfEmpty(GameServer.Now).Min();
        var days = Math.Clamp(Season.Today.DayNumber - Season.DayOf(first).DayNumber, 0, c_practiceDays);
        if (server.Bots[0].Base.Exp == days)
            return;

        foreach (var bot in server.Bots)
        {
            bot.Base.Exp = (uint)days;
            bot.UpdateFightValue();
        }
    }

    /// <summary>Whether a bot has this name in one of the languages.</summary>
    public static bool HaveName(string name) => Array.Exists(s_people, person => person.Name.Split('|').Contains(name));

    /// <summary>
    /// Returns a bot's value on leaderboards for something that bots don't do, as a fraction of the best bot's. A player with a third of the best value ranks
    /// in the lower half; with two thirds, in the upper third.
    /// </summary>
    public static double ShareOfBest(Role bot) => ShareOfBest(s_people.Length - CountAbove(bot));

    /// <summary>Bonuses in place of what bots don't have, such as treasures, beasts and pills, and for their daily training. 0 for a player's hero.</summary>
    public static IEnumerable<ResAttrImpactData> Mastery(Role role) =>
    [
        new() { DataType = (int)ActorAttrDataType.Damage, Value = MasterAttack(role) },
        new() { DataType = (int)ActorAttrDataType.MaxHp, Value = MasterAttack(role) * c_masterHealth },
        new() { DataType = (int)ActorAttrDataType.DamageReduce, Value = MasterAttack(role) / c_masterDefence },
    ];

    /// <summary>Halves the attack bonus of <see cref="Mastery"/> for a bot who helps players in a battle, or they would have little left to do.</summary>
    public static void HoldBack(Role role, CSActorAttrData attributes) => attributes.Damage -= MasterAttack(role) / 2;

    private static double ShareOfBest(int number) => Math.Pow(number / (double)s_people.Length, c_shareCurve);

    private static int MasterAttack(Role role)
    {
        var level = role.Base.Level;
        var days = (int)role.Base.Exp;
        return role.IsBot() ? (Math.Max(0, level - c_master) * (c_masterAttack + days)) + (days * level / c_practiceLevels) : 0;
    }

    private static Role Make(int index)
    {
        var (name, body, level) = s_people[index];
        var birth = new CSRoleCreateReq { RoleName = BilingualText.Select(name, isChinese: false), BodyType = (byte)body };
        var role = NewHero.MakeBare(FirstId + (ulong)index, Worlds.All[0].Id, birth, Worlds.OpenTime);
        role.Base.Level = level;
        role.Base.Head = c_firstHead + index;
        role.Base.HeadFrame = NewHero.HeadFrame + (level < 14 ? 0 : index % 3);
        foreach (var item in s_gear.Take(1 + (index / 2)).Prepend(s_weapons[index % s_weapons.Length]))
        {
            var piece = role.Get<Bag>().Add(item, (int)ColorQuality.COLOR_BAI + (index / 4));
            piece.IsWorn = true;
            piece.IsNew = false;
            piece.Level = Math.Min(level, piece.LevelCap());
        }

        foreach (var won in Progress.Story.Take(level / 2))
            role.Get<Progress>().Won[won.LevelID] = 1;

        if (index % (s_robes.Length + 1) is > 0 and var robe)
            role.Get<Wardrobe>().Looks.Add(new() { Id = s_robes[robe - 1] });

        role.Get<Wardrobe>().Looks.Add(new() { Id = c_firstCloth + (uint)index, IsWorn = true });
        if (level >= c_sectLevel)
            role.Get<Membership>().Join(s_sects[index % s_sects.Length]);

        if (level >= c_moveLevel)
            ArtRules.LearnAndEquip(role, s_moves[index % s_moves.Length]);

        if (level >= c_petLevel && index % 4 == 0)
            ChongWuRules.GivePetToBot(role, index / 4);

        if (level >= c_mountLevel && index % 4 == 3)
            HorseRules.RideHorse(role);

        if (level >= c_wingLevel && index % 3 != 1)
            WingRules.WearWings(role);

        var progress = role.Get<Progress>();
        // A phone's screen.
        progress.ScreenWidth = 750;
        progress.ScreenHeight = 1334;
        role.UpdateFightValue();
        return role;
    }
}

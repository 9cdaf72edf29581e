using net;
using ResDef;
using FP = BattleCore.FP;

namespace PracticeServer.Tests.Story;

/// <summary>Creates heroes as players have them at a stage of the story.</summary>
internal static class StoryHero
{
    /// <summary>Gold that a hero starts with, that the foes of a level drop at least, and that of his first gifts.</summary>
    private const long c_purse = 1_000, c_drops = 900, c_gift = 15_000;
    private const uint c_move = 24021, c_moveLevel = 3, c_retinueLevel = 15;
    private const int c_retainer = 21001;

    /// <summary>Experience and gold of a day on which a hero only fights again what he has won.</summary>
    private const long c_experienceOfDay = 50_000, c_goldOfDay = 40_000;

    public static List<LevelBaseConfig> Levels { get; } = Progress.Story.FindAll(static level =>
        Tables<ChapterConfig>.Get(chapter => chapter.ChapterID == level.ChapterID).Difficult == (int)LevelDifficultType.DifficultNormal);

    /// <summary>The first Elite levels, each with the story stage that a hero has reached when it is unlocked.</summary>
    public static Dictionary<uint, uint> Elites { get; } = new() { [18101] = 301, [18102] = 302, [18103] = 303 };

    /// <summary>
    /// Creates a hero who has won each earlier level once. Each has given him its experience, a plain piece of equipment, and gold, which he has spent on
    /// upgrades. Before the last two chapters he has grown for some days; without gifts it takes him
    /// twice as long.
    /// </summary>
    /// <param name="hasGifts">Whether he has also claimed the gifts for new players.</param>
    public static Role CreateForLevel(uint levelId, uint weaponId, bool hasGifts = false)
    {
        var stage = Elites.GetValueOrDefault(levelId, levelId);
        var won = Levels.TakeWhile(level => level.LevelID != stage).ToList();
        var days = (stage / 100) switch { 5 => 3, 6 => 8, _ => 0 } * (hasGifts ? 1 : 2);
        var role = new Role { Base = { RoleID = 1, Level = GetLevelFor(won.Sum(static level => level.AddExp) + (days * c_experienceOfDay)) } };
        foreach (var level in won)
            role.Get<Progress>().Won[level.LevelID] = 1;

        var armour = Tables<EquipConfig>.Rows.Where(static row => row.PinJie == 1 && row.WeaponType == 0).DistinctBy(static row => row.Type);
        var pieces = role.Get<Bag>().Pieces;
        var worn = armour.Take(won.Count).Select(static row => row.ItemID).Prepend(weaponId);
        var quality = (int)(hasGifts ? ColorQuality.COLOR_LV : ColorQuality.COLOR_BAI);
        pieces.AddRange(worn.Select(id => new Piece { ItemId = id, IsWorn = true, Quality = quality }));
        var rewards = won.SelectMany(static level => Prize.Booty((uint)level.BaseBooty))
            .Where(static prize => prize.Type == BootyItemType.BOOTY_ITEM_TYPE_GOLD).Sum(static prize => prize.Count);
        UpgradeEquipment(pieces, c_purse + (hasGifts ? c_gift : 0) + (c_drops * won.Count) + (days * c_goldOfDay) + rewards);
        if (role.Base.Level >= c_moveLevel)
            ArtRules.LearnAndEquip(role, c_move);

        if (hasGifts && role.Base.Level >= c_retinueLevel)
            AddRetainer(role);

        return role;
    }

    /// <summary>Creates a hero who has won every level of the story: none has the id 0, so none is left to win.</summary>
    public static Role CreateForStoryEnd(uint weaponId) => CreateForLevel(levelId: 0, weaponId);

    /// <summary>Creates a hero who has forged nothing. In the first level he wears nothing: many fight it before they have put anything on.</summary>
    public static Role CreateUnforged(uint levelId, uint weaponId)
    {
        var role = CreateForLevel(levelId, weaponId);
        var pieces = role.Get<Bag>().Pieces;
        pieces.ForEach(static piece => piece.Level = 1);
        if (levelId == Levels[0].LevelID)
            pieces.Clear();

        return role;
    }

    /// <summary>
    /// Adds what a hero has besides plain gear: better pieces with their bonuses, a mount, companions, arts, looks, forms. It grows with his level, as players'
    /// heroes did in their first evening; who claims no gifts has half.
    /// </summary>
    public static void Grow(CSActorBattleData fighter, bool hasGifts)
    {
        const int first = 4, attack = 32, health = 150, defence = 4;
        const float critical = 0.006f;
        var (attributes, levels) = (fighter.PlayerData.AttrData, Math.Max(0, fighter.PlayerData.BaseData.PlayerLevel - first) * (hasGifts ? 1 : 0.5f));
        attributes.MaxHP = fighter.PlayerData.ActorRunData.Hp += (int)(levels * health);
        attributes.Damage += FP.FromFloat(levels * attack).RawValue;
        attributes.BulletDamageReduce += FP.FromFloat(levels * defence).RawValue;
        attributes.CollisionDamageReduce += FP.FromFloat(levels * defence).RawValue;
        attributes.CritAtkRatio += FP.FromFloat(levels * critical).RawValue;
    }

    private static void AddRetainer(Role role)
    {
        var retinue = role.Get<Retinue>();
        retinue.Stars[c_retainer] = 1;
        retinue.Stations[0].Holder = c_retainer;
    }

    private static ushort GetLevelFor(long exp) => (ushort)Tables<PlayerExpConfig>.Rows.First(row => (exp -= row.Exp) < 0).Level;

    /// <summary>Upgrades the piece with the lowest level each time.</summary>
    private static void UpgradeEquipment(List<Piece> pieces, long gold)
    {
        while (pieces.MinBy(static piece => piece.Level) is { } piece && piece.Level < piece.LevelCap() && (gold -= piece.LevelRow(piece.Level)!.MoneyNum) >= 0)
            piece.Level++;
    }
}

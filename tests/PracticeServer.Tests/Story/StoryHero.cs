using PracticeServer.Items;
using PracticeServer.Levels;
using PracticeServer.World;
using ResDef;

namespace PracticeServer.Tests.Story;

/// <summary>A hero who has nothing but what the story has given him.</summary>
internal static class StoryHero
{
    public static List<LevelBaseConfig> Levels { get; } = Progress.Story.FindAll(static level =>
        Tables<ChapterConfig>.Get(chapter => chapter.ChapterID == level.ChapterID).Difficult == (int)LevelDifficultType.DifficultNormal);

    /// <summary>He has won each earlier level once. It gave him its experience, one plain piece of gear, and gold for the smith.</summary>
    public static Role Before(uint levelId, uint weaponId)
    {
        var won = Levels.TakeWhile(level => level.LevelID != levelId).ToList();
        var role = new Role { Base = { RoleID = 1, Level = LevelFor(won.Sum(static level => level.AddExp)) } };
        foreach (var level in won) role.Of<Progress>().Won[level.LevelID] = 1;

        var armour = Tables<EquipConfig>.Rows.Where(static row => row.PinJie == 1 && row.WeaponType == 0).DistinctBy(static row => row.Type);
        var pieces = role.Of<Bag>().Pieces;
        var worn = armour.Take(won.Count).Select(static row => row.ItemID).Prepend(weaponId);
        pieces.AddRange(worn.Select(static id => new Piece { ItemId = id, IsWorn = true }));
        Forge(pieces, won.SelectMany(static level => Prize.Booty((uint)level.BaseBooty))
            .Where(static prize => prize.Type == BootyItemType.BOOTY_ITEM_TYPE_GOLD).Sum(static prize => prize.Count));
        return role;
    }

    private static ushort LevelFor(long exp) => (ushort)Tables<PlayerExpConfig>.Rows.First(row => (exp -= row.Exp) < 0).Level;

    /// <summary>Always the piece that is furthest behind.</summary>
    private static void Forge(List<Piece> pieces, long gold)
    {
        while (pieces.MinBy(static piece => piece.Level) is { } piece && piece.Level < piece.LevelCap() && (gold -= piece.LevelRow(piece.Level)!.MoneyNum) >= 0)
            piece.Level++;
    }
}

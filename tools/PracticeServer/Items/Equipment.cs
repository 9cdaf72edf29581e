/*
 * Finds what a hero wears, sums up what it gives him and writes it into messages. No list of worn
 * pieces is kept: Worn filters the bag by IsWorn each time. Dress flips that flag, has the role
 * weighed, and sends base, bag, equipment and attribute data in one push before it announces the
 * strength.
 */
using net;
using PracticeServer.Rules;
using PracticeServer.World;
using ResDef;

namespace PracticeServer.Items;

/// <summary>What heroes wear, and how much stronger it makes them.</summary>
public static class Equipment
{
    private static IEnumerable<Piece> Worn(this Role role) => role.Of<Bag>().Pieces.Where(static piece => piece.IsWorn);

    /// <summary>
    /// Expects a row for the piece's ItemId; callers read the result without a check for null.
    /// </summary>
    public static EquipConfig Config(this Piece piece) => Tables<EquipConfig>.Rows.Find(row => row.ItemID == piece.ItemId)!;

    public static Piece? Wears(this Role role, EquipPosDefine position) => role.Worn().FirstOrDefault(piece => piece.Config().Type == (int)position);

    public static IEnumerable<ResAttrImpactData> WornAttributes(this Role role) => role.Worn().SelectMany(Attributes);

    public static void Tell(this Role role, CSEquipData data)
    {
        (data.IsOpen, data.FightVal) = (1, Strength.FightValue(role.WornAttributes()));
        foreach (var piece in role.Worn()) piece.Tell(data.EquipList[data.EquipCnt++], 1);
    }

    public static void Tell(this Piece piece, CSItemData item, uint count)
    {
        (item.ItemGID, item.ItemID, item.StackCnt, item.ItemType) = (piece.Gid, piece.ItemId, count, 2);
        item.Detail.EquipDetail = new()
        {
            Level = piece.Level, Quality = piece.Quality, InitQuality = (byte)piece.Quality, Prefix = 1, InitPrefix = 1,
            IsLock = (byte)(piece.IsLocked ? 1 : 0), IsNew = (byte)(piece.IsNew ? 1 : 0),
        };
    }

    /// <summary>Changes what is worn, and tells what has become of the hero.</summary>
    public static void Dress(this Player player, params Piece[] changed)
    {
        var role = player.Role;
        // Each piece is flipped, not set, so callers must know its state beforehand. With no
        // pieces, the rest still runs and refreshes the game.
        foreach (var piece in changed) piece.IsWorn = !piece.IsWorn;
        role.Weigh();
        player.Push<CSNotifyRoleDataDirty>(push =>
        {
            var data = push.RoleData;
            (data.HaveBaseData, data.BaseData, data.HaveBagData, data.HaveEquipData, data.HaveAttrData) = (1, role.Base, 1, 1, 1);
            // A piece that is now worn is told with count 0, as gone from the bag; one taken off
            // comes back with 1.
            foreach (var piece in changed) piece.Tell(data.BagData.ItemData[data.BagData.ItemCnt++], piece.IsWorn ? 0u : 1);
            role.Tell(data.EquipData);
            role.Tell(data.AttrData);
        });
        player.AnnounceStrength();
    }

    private static IEnumerable<ResAttrImpactData> Attributes(Piece piece)
    {
        var config = piece.Config();
        // Prefix 1 matches what Tell writes for each piece. Without a row the quality adds
        // nothing.
        var quality = Tables<EquipPrefixParamConfig>.Rows.Find(row => row.Quality == piece.Quality && row.Prefix == 1)?.LevelParam ?? 0;
        var level = Tables<EquipUpLevelConfig>.Rows.Find(row => row.Type == config.Type && row.Level == piece.Level);
        // Quality multiplies and level adds: a value of 100 with a quality parameter of 1 and a
        // level bonus of 20 gives 100 * 2 + 20 = 220. The bonus must have the same DataType, and
        // of several the last counts.
        return config.ImpactData.Where(static attr => attr.DataType != 0).Select(attr => new ResAttrImpactData
        {
            DataType = attr.DataType,
            Value = (attr.Value * (1 + quality)) + (level?.ImpactData.LastOrDefault(bonus => bonus.DataType == attr.DataType)?.Value ?? 0),
        });
    }
}

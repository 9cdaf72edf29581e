using net;
using ResDef;

namespace PracticeServer;

/// <summary>What heroes wear, and how much stronger it makes them.</summary>
public static class Equipment
{
    public static IEnumerable<Piece> Worn(this Role role) => role.Of<Bag>().Pieces.Where(static piece => piece.IsWorn && piece.IsKnown());

    /// <summary>Whether this version has the item. Saves of later versions may hold others; those are kept and ignored.</summary>
    public static bool IsKnown(this Piece piece) => Tables<EquipConfig>.Rows.Exists(row => row.ItemID == piece.ItemId);

    public static EquipConfig Config(this Piece piece) => Tables<EquipConfig>.Get(row => row.ItemID == piece.ItemId);

    public static Piece? Wears(this Role role, EquipPosDefine position) => role.Worn().FirstOrDefault(piece => piece.Config().Type == (int)position);

    /// <summary>Whether a piece in his bag would make the hero stronger. It takes over what its place has grown.</summary>
    public static bool HasBetterPiece(this Role role) => role.Of<Bag>().Pieces.Exists(piece =>
        !piece.IsWorn && piece.IsKnown() && piece.Config().WearMinLv <= role.Base.Level
        && (role.Wears((EquipPosDefine)piece.Config().Type) is not { } worn
            || Strength.FightValue(piece.InPlaceOf(worn).Attributes()) > Strength.FightValue(worn.Attributes())));

    /// <summary>The stars of the suit that all six pieces have woken; 0 for none.</summary>
    public static uint SuitStars(this Role role) => role.Worn().Count() < (int)EquipPosDefine.EquipShoe ? 0
        : Tables<EquipStarLvSuitConfig>.Rows.FindLast(row => role.Worn().All(piece => piece.Stars >= row.SuitStarLv))?.SuitStarLv ?? 0;

    public static IEnumerable<ResAttrImpactData> WornAttributes(this Role role) =>
        role.Worn().SelectMany(PieceGrowth.Attributes).Concat(PieceGrowth.SuitAttributes([.. role.Worn()]));

    /// <summary>The levels that what he wears adds to a move.</summary>
    public static uint MoveLevels(this Role role, uint move) => (uint)role.Worn().Sum(piece => piece.MoveLevels(move));

    public static void Tell(this Role role, CSEquipData data)
    {
        (data.IsOpen, data.FightVal, data.DailyQiHunNum) = (1, Strength.FightValue(role.WornAttributes()), role.OfToday<Salvaged>().QiHun);
        foreach (var piece in role.Worn()) piece.Tell(data.EquipList[data.EquipCnt++], 1);
    }

    public static void Tell(this Piece piece, CSItemData item, uint count)
    {
        (item.ItemGID, item.ItemID, item.StackCnt, item.ItemType) = (piece.Gid, piece.ItemId, count, 2);
        item.Detail.EquipDetail = new()
        {
            Level = piece.Level,
            Quality = piece.Quality,
            InitQuality = (byte)piece.MadeQuality(),
            Prefix = piece.Prefix,
            InitPrefix = 1,
            StarLv = piece.Stars,
            WishVal = piece.Wish,
            ReforgeUseQiHun = piece.ReforgeCost,
            StoneCnt = piece.Stones.Count,
            EquipHoleStone = [.. piece.Stones.Select(static stone => new CSEquipHoleStone { HoleID = (byte)stone.Key, StoneID = stone.Value })],
            ExtraAttrData = Tell(piece.Extras),
            HaveXiLianTmpData = (byte)(piece.Offered.Count > 0 ? 1 : 0),
            XiLianTmpExtraAttrData = Tell(piece.Offered),
            IsLock = (byte)(piece.IsLocked ? 1 : 0),
            IsNew = (byte)(piece.IsNew ? 1 : 0),
        };
    }

    /// <summary>Changes what is worn, and tells what has become of the hero.</summary>
    public static void Dress(this Player player, params Piece[] changed)
    {
        var role = player.Role;
        foreach (var piece in changed) piece.IsWorn = !piece.IsWorn;
        role.Weigh();
        player.Push<CSNotifyRoleDataDirty>(push =>
        {
            var data = push.RoleData;
            (data.HaveBaseData, data.BaseData, data.HaveBagData, data.HaveEquipData, data.HaveAttrData, data.HaveKvAttrData) = (1, role.Base, 1, 1, 1, 1);
            foreach (var piece in changed) piece.Tell(data.BagData.ItemData[data.BagData.ItemCnt++], piece.IsWorn ? 0u : 1);
            role.Tell(data.EquipData);
            role.Tell(data.AttrData);
            role.Tell(data.KvAttrData);
        });
        player.AnnounceStrength();
    }

    /// <summary>Changes a piece, worn or not, and tells of it.</summary>
    public static void Change(this Player player, uint gid, Action<Piece> change)
    {
        var piece = player.Role.Of<Bag>().Pieces.Find(piece => piece.Gid == gid) ?? throw new Refusal(RefusalReason.NotOwned);
        change(piece);
        player.PushesFirst = true;
        if (piece.IsWorn) player.Dress();
        else player.Push(piece);
    }

    private static CSExtraAttrData Tell(List<int> extras)
    {
        CSExtraAttrEntry[] entries = [.. PieceGrowth.Extras(extras).Select(static attr => new CSExtraAttrEntry
        {
            ZhaoShiID = attr.ZhaoShiID,
            AttrID = (byte)attr.DataType,
            AddType = attr.AddType,
            AttrValue = attr.Value,
        })];
        return new() { ExtraAttrCount = (byte)entries.Length, ExtraAttrList = entries };
    }
}

using net;
using ResDef;

namespace PracticeServer;

/// <summary>The equipment that a hero wears, and the bonuses that it gives.</summary>
public static class Equipment
{
    /// <summary>Number of equipment slots. Their types count from 1, and shoes are the last.</summary>
    public const int Slots = (int)EquipPosDefine.EquipShoe;

    public static IEnumerable<Piece> Worn(this Role role) => role.Get<Bag>().Pieces.Where(static piece => piece.IsWorn && piece.IsKnown());

    /// <summary>Whether this version has the item. Saves of later versions may hold others; those are kept and ignored.</summary>
    public static bool IsKnown(this Piece piece) => Tables<EquipConfig>.Rows.Exists(row => row.ItemID == piece.ItemId);

    public static EquipConfig Config(this Piece piece) => Tables<EquipConfig>.Get(row => row.ItemID == piece.ItemId);

    /// <summary>The piece that the hero wears in a slot; null for none.</summary>
    public static Piece? Wears(this Role role, EquipPosDefine position) => role.Worn().FirstOrDefault(piece => piece.Config().Type == (int)position);

    /// <summary>The fewest stars of the six worn pieces, which decide how the hero's figure glows; 0 with an empty slot.</summary>
    public static uint SuitStars(this Role role) => role.Worn().Count() < Slots ? 0 : role.Worn().Min(static piece => piece.Stars);

    public static IEnumerable<ResAttrImpactData> WornAttributes(this Role role) =>
        role.Worn().SelectMany(PieceGrowth.Attributes).Concat(PieceGrowth.SuitAttributes([.. role.Worn()]));

    /// <summary>Number of levels that the worn equipment adds to a skill.</summary>
    public static uint MoveLevels(this Role role, uint move) => (uint)role.Worn().Sum(piece => piece.MoveLevels(move));

    public static void FillEquipData(this Role role, CSEquipData data)
    {
        data.IsOpen = 1;
        data.FightVal = Strength.FightValue(role.WornAttributes());
        data.DailyQiHunNum = role.GetToday<Salvaged>().QiHun;
        foreach (var piece in role.Worn())
            piece.FillItemData(data.EquipList.AddNew(), 1);
    }

    public static void FillItemData(this Piece piece, CSItemData item, uint count)
    {
        item.ItemGID = piece.Gid;
        item.ItemID = piece.ItemId;
        item.StackCnt = count;
        item.ItemType = 2; // equipment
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
            EquipHoleStone = [.. piece.Stones.Select(static stone => new CSEquipHoleStone { HoleID = (byte)stone.Key, StoneID = stone.Value })],
            ExtraAttrData = ToExtraAttrData(piece.Extras),
            HaveXiLianTmpData = (byte)(piece.Offered.Count > 0 ? 1 : 0),
            XiLianTmpExtraAttrData = ToExtraAttrData(piece.Offered),
            IsLock = (byte)(piece.IsLocked ? 1 : 0),
            IsNew = (byte)(piece.IsNew ? 1 : 0),
        };
    }

    /// <summary>
    /// Puts each of these pieces on, or takes it off if it is worn, and sends the hero's equipment and attributes.
    /// </summary>
    public static void ToggleWorn(this Player player, params Piece[] changed)
    {
        var role = player.Role;
        foreach (var piece in changed)
            piece.IsWorn = !piece.IsWorn;

        role.UpdateFightValue();
        player.Push<CSNotifyRoleDataDirty>(push =>
        {
            var data = push.RoleData;
            data.HaveBaseData = 1;
            data.BaseData = role.Base;
            data.HaveBagData = 1;
            data.HaveEquipData = 1;
            data.HaveAttrData = 1;
            data.HaveKvAttrData = 1;
            foreach (var piece in changed)
                piece.FillItemData(data.BagData.ItemData.AddNew(), piece.IsWorn ? 0u : 1);

            role.FillEquipData(data.EquipData);
            role.FillAttributes(data.AttrData);
            role.FillAttributes(data.KvAttrData);
        });
        player.AnnounceStrength();
    }

    /// <summary>Sends the hero's equipment, and the attributes that it changes.</summary>
    public static void PushEquipment(this Player player) => player.ToggleWorn([]);

    /// <summary>Changes a piece, worn or not, and sends it.</summary>
    public static void ChangePiece(this Player player, uint gid, Action<Piece> change)
    {
        var piece = player.Role.Get<Bag>().Pieces.Find(piece => piece.Gid == gid) ?? throw new Refusal(RefusalReason.NotOwned);
        change(piece);
        player.PushesFirst = true;
        if (piece.IsWorn)
            player.PushEquipment();
        else
            player.Push(piece);
    }

    private static CSExtraAttrData ToExtraAttrData(List<int> extras) => new()
    {
        ExtraAttrList = [.. PieceGrowth.AttributesOf(extras).Select(static attr => new CSExtraAttrEntry
        {
            ZhaoShiID = attr.ZhaoShiID,
            AttrID = (byte)attr.DataType,
            AddType = attr.AddType,
            AttrValue = attr.Value,
        })],
    };
}

using net;
using ResDef;

namespace PracticeServer;

/// <summary>Gear (Bag/Equip, Bag/Page). Puts equipment on and off, locks it, and sells slots of the bag.</summary>
public sealed class EquipRules : Feature
{
    public EquipRules()
    {
        On<CSWearEquipReq, CSWearEquipRes>(static (player, req, res) =>
        {
            var piece = Find(player, req.ItemGID, isWorn: false);
            Refusal.Unless(player.Role.Base.Level >= piece.Config().WearMinLv, RefusalReason.NotYet);
            var old = player.Role.Wears((EquipPosDefine)piece.Config().Type);

            // An empty slot has kept the growth of the piece that was last taken off.
            player.Role.Get<Bag>().Places.Remove(piece.Config().Type, out var slotGrowth);
            if ((old ?? slotGrowth) is { } previous && TransferGrowth(player, piece, previous))
                res.StoneRmvToBag = 1;

            player.ToggleWorn(old is null ? [piece] : [piece, old]);
            res.ItemGID = piece.Gid;
        });
        On<CSUnWearEquipReq, CSUnWearEquipRes>(static (player, req, res) =>
        {
            var piece = Find(player, req.ItemGID, isWorn: true);

            // A weapon can only be changed for another one, so the client doesn't offer this.
            Refusal.Unless(piece.Config().Type != (int)EquipPosDefine.EquipWeapon, RefusalReason.NoSuchThing);
            Refusal.Unless(player.Role.Get<Bag>().HasRoomFor(Prize.OfItem(piece.ItemId)), RefusalReason.BagFull);
            player.Role.Get<Bag>().Places[piece.Config().Type] = piece.DetachSlotGrowth();
            player.ToggleWorn(piece);
            res.ItemGID = piece.Gid;
        });
        On<CSEquipLockReq, CSEquipLockRes>(static (player, req, _) => player.ChangePiece(req.ItemGID, static piece => piece.IsLocked = true));
        On<CSEquipUnLockReq, CSEquipUnLockRes>(static (player, req, _) => player.ChangePiece(req.ItemGID, static piece => piece.IsLocked = false));
        On<CSEquipItemReadReq, CSEquipItemReadRes>(static (player, req, _) => player.ChangePiece((uint)req.ItemGID, static piece => piece.IsNew = false));
        On<CSEquipItemAllReadReq, CSEquipItemAllReadRes>(static (player, _, _) =>
        {
            var unread = player.Role.Get<Bag>().Pieces.Where(static piece => piece is { IsNew: true, IsWorn: false });
            foreach (var piece in unread)
                player.ChangePiece(piece.Gid, static piece => piece.IsNew = false);
        });
        On<CSBuyBagSizeReq, CSBuyBagSizeRes>(static (player, _, _) =>
        {
            var bag = player.Role.Get<Bag>();
            if (bag.Size >= Bag.MostRoom)
                throw new Refusal(RefusalReason.TooMany);

            player.Pay(FuncIdDef.BuyBagSizePriceID, bag.BoughtRoom + 1);
            bag.BoughtRoom++;
            PushSize(player);
        });
    }

    public override IEnumerable<ResAttrImpactData> Attributes(Role role) => role.WornAttributes();

    public override void OnRoleLogin(Player player) => PushSize(player);

    private static void PushSize(Player player) =>
        player.Push<CSNotifyBagSizeData>(push => (push.Size, push.BuyCnt) = (player.Role.Get<Bag>().Size, player.Role.Get<Bag>().BoughtRoom));

    private static Piece Find(Player player, uint gid, bool isWorn) =>
        player.Role.Get<Bag>().Pieces.Find(piece => piece.Gid == gid && piece.IsWorn == isWorn) ?? throw new Refusal(RefusalReason.NotOwned);

    /// <summary>
    /// Moves the better level and stars, and all stones, from the slot's old piece to the new one. Stones that don't fit go into the bag.
    /// </summary>
    /// <returns>Whether stones were put into the bag.</returns>
    private static bool TransferGrowth(Player player, Piece piece, Piece old)
    {
        if (old.Level > piece.Level)
            (piece.Level, old.Level) = (old.Level, piece.Level);

        if ((old.Stars, old.Wish).CompareTo((piece.Stars, piece.Wish)) > 0)
        {
            (piece.Stars, old.Stars) = (old.Stars, piece.Stars);
            (piece.Wish, old.Wish) = (old.Wish, piece.Wish);
        }

        var loose = old.Stones.Where(stone => !piece.FitsInHole(stone.Key, stone.Value) || !piece.Stones.TryAdd(stone.Key, stone.Value)).ToArray();
        foreach (var stone in loose)
            player.Give(stone.Value, 1);

        old.Stones.Clear();
        return loose.Length > 0;
    }
}

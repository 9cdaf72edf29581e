/*
 * Answers the requests about equipment and bag room. Each handler for a piece looks up its Gid in
 * the hero's own bag and refuses if it isn't there. Putting on and taking off go through Dress,
 * which flips IsWorn, while the flags for locked and new go through Change. The size of the bag is
 * pushed at login and after each purchase.
 */
using net;
using PracticeServer.Rules;
using ResDef;
using PracticeServer.World;

namespace PracticeServer.Items;

/// <summary>Lets heroes dress, look after their equipment and buy room in the bag.</summary>
public sealed class EquipRules : Feature
{
    public EquipRules()
    {
        On<CSWearEquipReq, CSWearEquipRes>(static (player, req, res) =>
        {
            var piece = Find(player, req.ItemGID, isWorn: false);
            if (player.Role.Base.Level < piece.Config().WearMinLv) throw new Refusal(RefusalReason.NotEnough);
            // Dress flips each piece that it gets, so passing both puts the new one on and takes
            // the old one off in a single push.
            if (player.Role.Wears((EquipPosDefine)piece.Config().Type) is { } old) player.Dress(piece, old);
            else player.Dress(piece);
            res.ItemGID = piece.Gid;
        });
        On<CSUnWearEquipReq, CSUnWearEquipRes>(static (player, req, res) =>
        {
            var piece = Find(player, req.ItemGID, isWorn: true);
            // A weapon can't be taken off, only exchanged by wearing another.
            if (piece.Config().Type == (int)EquipPosDefine.EquipWeapon) throw new Refusal(RefusalReason.NotOwned);
            player.Dress(piece);
            res.ItemGID = piece.Gid;
        });
        On<CSEquipLockReq, CSEquipLockRes>(static (player, req, _) => Change(player, req.ItemGID, static piece => piece.IsLocked = true));
        On<CSEquipUnLockReq, CSEquipUnLockRes>(static (player, req, _) => Change(player, req.ItemGID, static piece => piece.IsLocked = false));
        On<CSEquipItemReadReq, CSEquipItemReadRes>(static (player, req, _) => Change(player, (uint)req.ItemGID, static piece => piece.IsNew = false));
        On<CSEquipItemAllReadReq, CSEquipItemAllReadRes>(static (player, _, _) =>
        {
            // Change alters a flag but not the list, so the loop can go on while it runs.
            foreach (var piece in player.Role.Of<Bag>().Pieces.Where(static piece => piece is { IsNew: true, IsWorn: false })) Change(player, piece.Gid, static piece => piece.IsNew = false);
        });
        On<CSBuyBagSizeReq, CSBuyBagSizeRes>(static (player, _, _) =>
        {
            var bag = player.Role.Of<Bag>();
            if (bag.Size >= Bag.MostRoom) throw new Refusal(RefusalReason.TooMany);
            // Purchases count from 1, so a hero with BoughtRoom 0 pays for step 1. Paying comes
            // first, so a refusal adds no room.
            player.Pay(FuncIdDef.BuyBagSizePriceID, bag.BoughtRoom + 1);
            bag.BoughtRoom++;
            PushSize(player);
        });
    }

    public override IEnumerable<ResAttrImpactData> Attributes(Role role) => role.WornAttributes();

    public override void OnRoleLogin(Player player) => PushSize(player);

    private static void PushSize(Player player) =>
        player.Push<CSNotifyBagSizeData>(push => (push.Size, push.BuyCnt) = (player.Role.Of<Bag>().Size, player.Role.Of<Bag>().BoughtRoom));

    /// <summary>
    /// Asking for isWorn keeps Dress going the right way: a request to wear a piece that is already
    /// on would otherwise take it off.
    /// </summary>
    private static Piece Find(Player player, uint gid, bool isWorn) =>
        player.Role.Of<Bag>().Pieces.Find(piece => piece.Gid == gid && piece.IsWorn == isWorn) ?? throw new Refusal(RefusalReason.NotOwned);

    private static void Change(Player player, uint gid, Action<Piece> change)
    {
        var piece = player.Role.Of<Bag>().Pieces.Find(piece => piece.Gid == gid) ?? throw new Refusal(RefusalReason.NotOwned);
        change(piece);
        // Worn pieces are not part of the bag data, so Dress without pieces flips nothing and
        // sends the equipment anew.
        if (piece.IsWorn) player.Dress();
        else player.Push(piece);
    }
}

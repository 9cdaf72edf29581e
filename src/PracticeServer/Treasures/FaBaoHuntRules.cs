using net;
using ResDef;

namespace PracticeServer;

/// <summary>Treasure hunt (Treasures). Draws treasures and fragments. At least every tenth draw gives a whole treasure.</summary>
public sealed class FaBaoHuntRules : Feature
{
    /// <summary>Number of draws of which at least the last is a whole treasure, and number of whole ones that are listed.</summary>
    private const int c_pityLimit = 10, c_mostFinds = 30;

    public override void OnRoleLogin(Player player) => Push(player, player.Role.Get<TreasureChest>().Finds, isAll: true);

    public override Prize[]? Draw(Player player, BuyBoxConfig box)
    {
        if ((BuyBoxType)box.BoxType is not (BuyBoxType.BOX_TYPE_FABAONEW or BuyBoxType.BOX_TYPE_FABAONEW_TEN))
            return null;

        var chest = player.Role.Get<TreasureChest>();
        var prizes = BoxRules.FromPool(box).Select(prize => ApplyPity(chest, prize)).ToArray();
        var finds = prizes.Where(IsWhole).Select(prize => new CSFaBaoNewRecordEntry
        {
            RoleName = player.Role.Base.RoleName,
            ItemID = prize.Item,
            ItemCnt = prize.Count,
            Time = GameServer.Now,
        }).ToList();
        chest.Finds = [.. chest.Finds.Concat(finds).TakeLast(c_mostFinds)];
        Push(player, finds, isAll: false);
        return prizes;
    }

    private static bool IsWhole(Prize prize) => prize.Type == BootyItemType.BOOTY_ITEM_TYPE_FABAONEW;

    /// <summary>Replaces a fragment by a whole treasure when one is overdue.</summary>
    private static Prize ApplyPity(TreasureChest chest, Prize prize)
    {
        if (!IsWhole(prize) && ++chest.DryHunts < c_pityLimit)
            return prize;

        chest.DryHunts = 0;
        if (IsWhole(prize))
            return prize;

        var sure = (int)TreasureChest.Param(FABAONEW_FUNC_VAL_DEF.FABAONEW_FUNC_PURPLE_ENSURE_BOOTYID);
        return BoxRules.FromPool(new() { BootyID = sure })[0];
    }

    private static void Push(Player player, List<CSFaBaoNewRecordEntry> finds, bool isAll)
    {
        player.Push<CSNotifyFaBaoNewEnsureCnt>(push => push.PurpleEnsureCnt = (ushort)(c_pityLimit - player.Role.Get<TreasureChest>().DryHunts));
        player.Push<CSNotifyFaBaoNewRecord>(push =>
        {
            push.IsAll = Convert.ToByte(isAll);
            push.RecordList.AddRange(finds);
        });
    }
}

/*
 * Handles the requests to dismantle equipment, dismantle goods and combine goods, and tells the
 * client its balance of the two currencies at login and at each change. The handlers take goods
 * through Pay before they give anything, so a request for more than the hero has ends in a Refusal
 * without a reward. Equipment goes through Decompose, where Salvaged carries the day's total from
 * one request to the next.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Salvage, combine (Bag/Salvage, Bag/Combining). Dismantles equipment and goods for money, and combines goods into better ones.</summary>
public sealed class DecomposeRules : Feature
{
    /// <summary>Forge essence and silver pieces, which equipment and goods are dismantled into.</summary>
    private const CurrencyType c_qiHun = CurrencyType.CURRENCY_EQUIP_CURRENCY, c_silver = CurrencyType.CURRENCY_SUIJIAOYIN;

    public DecomposeRules()
    {
        On<CSEquipDecomposeReq, CSEquipDecomposeRes>(static (player, req, _) => Decompose(player, req.EquipList));
        On<CSItemDecomposeReq, CSItemDecomposeRes>(static (player, req, _) =>
        {
            var itemId = player.StackOf((uint)req.ItemGID).ItemId;
            var goods = Tables<GoodsConfig>.Get(row => row.ItemID == itemId && row.DecomposeMoneyType != 0);
            player.Pay(itemId, (uint)req.StackCnt);
            player.Give((CurrencyType)goods.DecomposeMoneyType, goods.DecomposeMoneyCnt * (uint)req.StackCnt);
        });
        On<CSItemComposeReq, CSItemComposeRes>(static (player, req, res) =>
        {
            var recipe = Tables<ItemComposeConfig>.Get(row => row.SrcItemID == req.ItemID);
            // The product is computed as a long: 3 goods times 1,500,000,000 would wrap to
            // 205,032,704 in 32 bits. Once it is known not to exceed the stack's Count, the uint
            // product for Pay is exact.
            Refusal.Unless(req.ItemCnt > 0 && (long)recipe.SrcItemCount * req.ItemCnt <= player.GetOrAddStack(req.ItemID).Count, RefusalReason.NotEnough);
            player.Pay(req.ItemID, recipe.SrcItemCount * (uint)req.ItemCnt);
            player.Give(recipe.DstItemID, (uint)req.ItemCnt);
            res.SuccCnt = req.ItemCnt;
        });
    }

    public override void OnRoleLogin(Player player)
    {
        OnCurrencyChanged(player, c_qiHun);
        OnCurrencyChanged(player, c_silver);
    }

    /// <summary>
    /// Sends the whole balance, not the difference, which is why login can call it without any
    /// change.
    /// </summary>
    public override void OnCurrencyChanged(Player player, CurrencyType currency)
    {
        if (currency == c_qiHun)
            player.Push<CSNotifyEquipQiHun>(push => push.EquipQiHun = player.Role.Money(currency));

        if (currency == c_silver)
            player.Push<CSNotifyPlayerSuiJiaoYin>(push => push.SuiJiaoYin = player.Role.Money(currency));
    }

    private static void Decompose(Player player, IEnumerable<uint> gids)
    {
        var bag = player.Role.Get<Bag>();
        var today = player.Role.GetToday<Salvaged>();
        var gold = 0;
        var qiHun = 0;
        var refund = 0;
        foreach (var gid in gids)
        {
            // Since RemovePiece runs within the loop, a gid that is listed twice isn't found the
            // second time and is refused.
            var piece = bag.Pieces.Find(other => other.Gid == gid && other is { IsWorn: false, IsLocked: false }) ?? throw new Refusal(RefusalReason.NotOwned);
            var made = piece.ReforgeRow(piece.MadeQuality(), 1);
            // A piece without a matching level or reforge row can still be dismantled; the missing
            // part counts as 0.
            gold += (piece.LevelRow(piece.Level)?.DecomposeMoneyNum ?? 0) + (made?.DecomposeGoldNum ?? 0);
            qiHun += made?.DecomposeMoneyNum ?? 0;
            refund += (int)(piece.ReforgeCost * Tables<FuncParamConfig>.Get(static row => row.FuncID == (int)FuncIdDef.EquipReforgeQiHunBackRate).FuncVal);
            foreach (var stone in piece.Stones.Values)
                player.Give(stone, 1);

            player.RemovePiece(piece);
        }

        // With a limit of 500, 450 gained today and 80 from these pieces, 50 are allowed and the
        // other 30 are lost. The lower bound of 0 matters when the limit is below what was already
        // gained.
        var allowed = (uint)Math.Clamp((long)DailyQiHun(player.Role) - today.QiHun, 0, qiHun);
        today.QiHun += allowed;
        player.Give(CurrencyType.CURRENCY_GOLD, (uint)gold);
        player.Give(c_qiHun, allowed + (uint)refund);
        player.PushEquipment();
        player.PushesFirst = true;
    }

    /// <summary>Maximum forge essence from dismantling in a day. What reforging has cost comes back in addition.</summary>
    private static float DailyQiHun(Role role) => Tables<PlayerExpConfig>.Rows.FindLast(row => row.Level <= role.Base.Level)!.DailyMaxHunQi
        + RequestDispatcher.Privilege(role, PrivilegeType.PRIVILEGE_EQUIP_CURRENCY_LIMIT);
}

/// <summary>What the hero has gained by dismantling equipment today.</summary>
public sealed class Salvaged
{
    /// <summary>
    /// Counts only what the daily limit has allowed; refunds for reforging aren't added.
    /// </summary>
    public uint QiHun;
}

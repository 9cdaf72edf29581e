using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Payment (Shop/Recharge). Sells the features' wares for silver notes, which heroes earn. No money is ever paid: a client that has too few notes can
/// order and simulate a payment, but only a server that was started for a developer accepts that.
/// </summary>
public sealed class ChargeRules : Feature
{
    /// <summary>Total payments at which the client reports to the channel.</summary>
    private static readonly int[] s_quotas = [30, 100, 500];

    public ChargeRules()
    {
        On<CSQueryGoodsInfoReq, CSQueryGoodsInfoRes>(static (player, _, res) => FillWares(player, res));
        On<CSChargeCheckReq, CSChargeCheckRes>(static (player, req, res) =>
        {
            var ware = GetAllowedWare(player, req.GoodId);
            if (!player.Server.AllowsGmCommands)
                throw new Refusal(RefusalReason.NotesLacking, Math.Max(0, ware.Price - player.GetOrAddStack(NoteId).Count));

            res.GoodId = player.Role.Get<Orders>().Allowed = ware.Id;
        });
        On<CSUseCouponBuyGoodsReq, CSUseCouponBuyGoodsRes>(static (player, req, res) =>
        {
            var ware = GetAllowedWare(player, req.GoodsID);
            player.Pay(NoteId, (uint)ware.Price);
            res.CostCoupon = ware.Price;
            res.LeftCoupon = (int)player.GetOrAddStack(NoteId).Count;
            DeliverWare(player, ware, "");
        });
    }

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_COUPON];

    public static uint NoteId => Params.Of(FuncIdDef.CouponItemID);

    public override void OnRoleLogin(Player player) => PushRecords(player);

    public override void OnNewDay(Player player)
    {
        PushRecords(player);
        PushWares(player);
    }

    public static void PushWares(Player player) => player.Push<CSQueryGoodsInfoRes>(push => FillWares(player, push));

    /// <summary>Creates an order, only for a purchase that was allowed on the hero's own connection: anybody can send this request.</summary>
    /// <returns>The order's id; null when it was refused.</returns>
    public static string? CreateOrder(GameServer server, uint uin, ulong roleId, uint wareId)
    {
        if (!server.AllowsGmCommands)
            return null;

        if (server.Playing.FirstOrDefault(player => player.RoleId == roleId && player.Account.Uin == uin)?.Role.Get<Orders>() is not { } orders)
            return null;

        if (wareId == 0 || orders.Allowed != wareId)
            return null;

        var id = Guid.NewGuid().ToString("N");
        orders.Open[id] = wareId;
        orders.Allowed = 0;
        return id;
    }

    /// <returns>False for an order that is unknown, paid already, paid too little, or no longer allowed.</returns>
    public static bool CompleteOrder(GameServer server, string orderId, float amount)
    {
        // Open orders are saved, so there may be one from a developer's session.
        if (!server.AllowsGmCommands)
            return false;

        if (server.Playing.FirstOrDefault(player => player.Role.Get<Orders>().Open.ContainsKey(orderId)) is not { } player)
            return false;

        var answer = new CSNotifyChargeSucc();
        var isDelivered = RequestDispatcher.RunOrRollBack(player, answer, () =>
        {
            player.Role.Get<Orders>().Open.Remove(orderId, out var wareId);
            var ware = GetAllowedWare(player, wareId);
            Refusal.Unless(amount >= ware.Price, RefusalReason.NotEnough);
            DeliverWare(player, ware, orderId);
            server.Save.SaveOrRefuse();
        });
        if (!isDelivered)
            player.Push<CSNotifyChargeSucc>(push => push.Result.Ret = answer.Result.Ret);

        return isDelivered;
    }

    private static List<Ware> AllWares(Role role) => RequestDispatcher.InSeason(role).Gather(feature => feature.Wares(role));

    private static Ware GetAllowedWare(Player player, uint id)
    {
        var role = player.Role;
        var ware = AllWares(role).FirstOrDefault(ware => ware.Id == id) ?? throw new Refusal(RefusalReason.NoSuchThing);
        Refusal.Unless(ware.Limit == 0 || BoughtOf(role, ware.IsSeasonal)[id] < ware.Limit, RefusalReason.TooMany);
        Refusal.Unless(ware.DailyLimit == 0 || role.GetToday<WaresBought>()[id] < ware.DailyLimit, RefusalReason.NoMoreToday);
        ware.Check?.Invoke(player);
        return ware;
    }

    /// <param name="orderId">Id of the order; empty for a purchase with notes.</param>
    private static void DeliverWare(Player player, Ware ware, string orderId)
    {
        var role = player.Role;
        WaresBought[] counts = [role.Get<WaresBought>(), role.GetToday<WaresBought>(), role.GetThisSeason<WaresBought>()];
        foreach (var bought in counts)
            bought.Counts[ware.Id] = bought[ware.Id] + 1;

        // The client reports a hero's second purchase to the channel.
        if (role.Get<WaresBought>().Counts.Values.Sum() == 2)
            player.Push<CSNotifyCreateRoleBuyCnt>(static _ => { });

        role.Get<Orders>().Last[ware.Id] = new() { GoodID = (int)ware.Id, GoodType = ware.Type, LastBuyTime = (int)GameServer.Now };
        role.Base.TotalRmb += (uint)ware.Price;
        foreach (var quota in s_quotas.Where(quota => role.Base.TotalRmb >= quota && role.Base.TotalRmb - ware.Price < quota))
            player.Push<CSNotifyChargeQuota>(push => push.ChargeQuota = quota);

        player.PushBase();
        player.Give(ware.Prizes);
        player.Push<CSNotifyChargeSucc>(push =>
        {
            push.GoodID = ware.Id;
            push.OrderID = orderId;
            push.Money = ware.Price;
            push.IsCoupon = (byte)(orderId.Length == 0 ? 1 : 0);
            push.GoodName = player.Localize(ware.Name);
            push.CurrencyType = "CNY";
        });
        PushRecords(player);
        ware.Paid?.Invoke(player);
        player.CountDeed(Deed.Recharge, ware.Price);
        player.CountDeed(Deed.BuyInShop);
        PushWares(player);
    }

    private static void FillWares(Player player, CSQueryGoodsInfoRes res)
    {
        foreach (var ware in AllWares(player.Role))
        {
            var entry = res.GoodsList.AddNew();
            entry.GoodsID = ware.Id;
            entry.SortID = (int)ware.Id;
            entry.GoodType = ware.Type;

            // Only the New Year's packs are shown by a window that divides this price; see RegionalAmounts.
            entry.Price = ware.Type == ChargeGoods.SpringGift ? player.ForClientsOf(ware.Price, "TW") : ware.Price;
            entry.Coupon = ware.Price;
            entry.Name = player.Localize(ware.Name);
            entry.Desc = player.Localize(ware.Desc);
            entry.Icon = ware.Icon;
            entry.DiscountRate = ware.Worth;
            entry.DailyLimitNum = ware.DailyLimit;
            entry.HisLimitNum = ware.Limit;
            entry.ShowPrice1 = entry.ShowPrice2 = $"💴{ware.Price}";
            entry.BootyList.AddPrizes(ware.Prizes);
            ware.Describe?.Invoke(entry);
            entry.FirstTimeDesc = player.Localize(entry.FirstTimeDesc ?? "");
        }
    }

    /// <summary>
    /// Sends the purchases. Seasonal wares count as bought today all season, because the festival's window computes the remaining packs from today's number.
    /// </summary>
    private static void PushRecords(Player player) => player.Push<CSChargeDataRes>(push =>
    {
        var role = player.Role;
        uint[] seasonal = [.. AllWares(role).Where(static ware => ware.IsSeasonal).Select(static ware => ware.Id)];
        push.Rmb = (int)role.Base.TotalRmb;
        foreach (var (id, last) in role.Get<Orders>().Last)
        {
            var entry = push.ChargeData.AddNew();
            entry.GoodID = last.GoodID;
            entry.GoodType = last.GoodType;
            entry.LastBuyTime = last.LastBuyTime;
            entry.BuyNum = BoughtOf(role, seasonal.Contains(id))[id];
            entry.TodayBuyNum = seasonal.Contains(id) ? entry.BuyNum : role.GetToday<WaresBought>()[id];
        }
    });

    private static WaresBought BoughtOf(Role role, bool isSeasonal) => isSeasonal ? role.GetThisSeason<WaresBought>() : role.Get<WaresBought>();

    private sealed class Orders
    {
        /// <summary>Id of the ware for which an order may be created.</summary>
        public uint Allowed;

        /// <summary>Ware ids of the unpaid orders, by order id.</summary>
        public Dictionary<string, uint> Open = [];

        public Dictionary<uint, CSChargeDataEntry> Last = [];
    }
}

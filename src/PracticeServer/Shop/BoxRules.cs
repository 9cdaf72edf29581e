using net;
using ResDef;

namespace PracticeServer;

/// <summary>Chests (Shop/Chests). Opens boxes of every kind: free at intervals, otherwise for keys or a price.</summary>
public sealed class BoxRules : Feature
{
    public BoxRules() => On<CSBuyBoxReq, CSBuyBoxRes>(static (player, req, res) =>
    {
        var level = player.Role.Base.Level;

        // The client may still show the box of the level before.
        var type = Tables<BuyBoxConfig>.Get(row => row.BoxID == req.BoxID).BoxType;
        var box = Tables<BuyBoxConfig>.Get(row => row.BoxType == type && row.levelMin <= level && level <= row.levelMax);
        Pay(player, box, req.AlreadyBuyNum);
        var prizes = RequestDispatcher.Features.FirstAnswer(feature => feature.Draw(player, box)) ?? FromPool(box);
        res.BoxID = box.BoxID;
        res.Type_ = box.BoxType;
        player.Reward(res.BootyList, prizes);
        if (box.BoxType <= (byte)BuyBoxType.BOX_TYPE_TEN_BOOTY)
        {
            player.CountDeed(Deed.OpenBox, prizes.Length);
            player.PushesFirst = true; // the client offers the next opening with the reply, for the keys that are left
        }

        Push(player);
    });

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_BOX_SYSTEM];

    public override void FillRoleData(Role role, CSRoleData data) => FillBoxes(role, data);

    public override void OnHeartbeat(Player player)
    {
        var opened = player.Role.Get<BoxesOpened>();
        if (Tables<BuyBoxConfig>.Rows.Exists(box => opened.Awaited.Contains(box.BoxType) && IsFree(opened, box)))
            Push(player);
    }

    /// <summary>Draws the box's number of prizes from its pool, by weight.</summary>
    public static Prize[] FromPool(BuyBoxConfig box)
    {
        var pool = Tables<BootyConfig>.Rows.FindAll(row => row.BootyID == box.BootyID);
        Refusal.Unless(pool.Count > 0, RefusalReason.NoSuchThing);
        return [.. Enumerable.Range(0, Math.Max(1, box.BuyCount)).Select(_ => Pick(pool, box.levelMin))];
    }

    /// <param name="level">Level from which on this row of the box counts. Its gear is of the best tier that one can wear then.</param>
    private static Prize Pick(List<BootyConfig> pool, int level)
    {
        var luck = ServerRandom.Instance.Next(pool.Sum(static row => Math.Max(1, row.RandParam)));
        var row = pool.First(row => (luck -= Math.Max(1, row.RandParam)) < 0);
        var prize = new Prize((BootyItemType)row.ItemType, (uint)row.ItemID, (uint)row.ItemCnt, (int)row.BootyQuality);
        return prize is { Type: BootyItemType.BOOTY_ITEM_TYPE_EQUIP, Item: 0 } ? prize with { Item = Prize.RandomPieceFor(level) } : prize;
    }

    /// <param name="claimedRun">Number of consecutive paid draws, as the client reports it. The server's own count is the limit.</param>
    private static void Pay(Player player, BuyBoxConfig box, int claimedRun)
    {
        var opened = player.Role.Get<BoxesOpened>();
        var run = Math.Clamp(claimedRun, 0, opened.PaidRuns.GetValueOrDefault(box.BoxType));
        opened.PaidRuns.Remove(box.BoxType);
        if (IsFree(opened, box))
        {
            opened.LastFree[box.BoxType] = GameServer.Now;
        }
        else if (box.CostItemID != 0 && player.GetOrAddStack((uint)box.CostItemID).Count >= box.CostItemCount)
        {
            player.Pay((uint)box.CostItemID, (uint)box.CostItemCount);
        }
        else
        {
            var step = Tables<LadderPriceConfig>.Rows.Where(row => row.PriceID == box.LadderPriceID && row.Num <= run + 1).MaxBy(static row => row.Num);
            Refusal.Unless(step is not null, RefusalReason.NotEnough);
            player.Pay((CurrencyType)step.CurrencyType, (uint)step.CurrencyNum);
            opened.PaidRuns[box.BoxType] = run + 1;
            player.CountDeed(Deed.BuyInShop);
        }
    }

    /// <summary>
    /// Start of the interval, counted from midnight, in which the box was last free; 0 for never. So the next free one isn't a little later each day.
    /// </summary>
    private static uint GetLastFree(BoxesOpened opened, BuyBoxConfig box)
    {
        if (box.FreeRefreshInterval == 0 || !opened.LastFree.TryGetValue(box.BoxType, out var time))
            return 0;

        return time - ((time - Season.StartOf(Season.DayOf(time))) % box.FreeRefreshInterval);
    }

    private static bool IsFree(BoxesOpened opened, BuyBoxConfig box) =>
        box.FreeRefreshInterval > 0 && GameServer.Now >= GetLastFree(opened, box) + box.FreeRefreshInterval;

    private static void Push(Player player) => player.Push<CSNotifyRoleDataDirty>(push => FillBoxes(player.Role, push.RoleData));

    private static void FillBoxes(Role role, CSRoleData data)
    {
        var opened = role.Get<BoxesOpened>();
        data.HaveBuyBoxData = 1;
        opened.Awaited = [];
        foreach (var box in Tables<BuyBoxConfig>.Rows.DistinctBy(static row => row.BoxType))
        {
            var entry = data.BuyBoxData.BuyBoxDataList.AddNew();
            entry.BoxType = box.BoxType;
            entry.IsFree = Convert.ToByte(IsFree(opened, box));
            entry.LastFreeTime = GetLastFree(opened, box);
            if (entry.IsFree == 0)
                opened.Awaited.Add(box.BoxType);
        }
    }

    /// <summary>A hero's draws by type of box.</summary>
    private sealed class BoxesOpened
    {
        /// <summary>When the hero last opened each for free.</summary>
        public Dictionary<byte, uint> LastFree = [];
        /// <summary>Number of consecutive draws paid with a currency, which grow dearer. A free draw or one for keys ends the row.</summary>
        public Dictionary<byte, int> PaidRuns = [];

        /// <summary>Types of box that the client shows as not free.</summary>
        public HashSet<byte> Awaited = [];
    }
}

/*
 * Turns materials into batches of pills, and pills into lasting attributes. A start request pays
 * for the parts and stores a batch in Cooking; a finish request, the heartbeat or a login hands it
 * over once IsDone holds. Both requests for taking pills end in TakePills, which moves them from
 * the stock to Taken. Attributes works from Taken, so PushStrength follows when that grows.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>The pills that a hero has taken, which add attributes to him, and the batches that are being made.</summary>
public sealed class Pills
{
    /// <summary>Number of pills taken, by item id.</summary>
    public Dictionary<uint, uint> Taken = [];
    public Dictionary<uint, CSDanYaoComposeEntry> Cooking = [];
}

/// <summary>Pills (MartialArts/Pills). Produces pills, which add attributes to heroes who take them.</summary>
public sealed class DanYaoRules : Feature
{
    private const uint c_largestBatch = 999;

    public DanYaoRules()
    {
        On<CSDanYaoStartComposeReq, CSDanYaoStartComposeRes>(static (player, req, _) =>
        {
            Refusal.Unless(req.ItemCnt is > 0 and <= c_largestBatch, RefusalReason.TooMany);
            var parts = Pill(req.DanYaoItemID).DanYaoComposeItemList.Where(static part => part.ItemID != 0);
            foreach (var part in parts)
                player.Pay(part.ItemID, part.ItemCnt * req.ItemCnt);

            // Pills that weren't collected yet are added to the new batch.
            var cooking = player.Role.Get<Pills>().Cooking;
            var count = req.ItemCnt + (cooking.GetValueOrDefault(req.DanYaoItemID)?.ItemCnt ?? 0);
            // The merged batch starts over: 3 waiting pills and 2 new ones with a ComposeTime of
            // 60 are all done 300 after now.
            cooking[req.DanYaoItemID] = new() { DanYaoItemID = req.DanYaoItemID, ItemCnt = count, StartComposeTime = GameServer.Now };
        });
        On<CSDanYaoFinishComposeReq, CSDanYaoFinishComposeRes>(static (player, req, res) =>
        {
            Refusal.Unless(player.Role.Get<Pills>().Cooking.Remove(req.DanYaoItemID, out var batch), RefusalReason.NotOwned);
            Refusal.Unless(IsDone(Pill(batch.DanYaoItemID), batch), RefusalReason.NotYet);
            player.Reward(res.BootyList, Prize.Goods(batch.DanYaoItemID, batch.ItemCnt));
        });
        On<CSDanYaoUseItemReq, CSDanYaoUseItemRes>(static (player, req, _) =>
            TakePills(player, [Pill((uint)req.DanYaoItemID)], (uint)Math.Max(0, req.ItemCnt)));
        On<CSDanYaoUseAllReq, CSDanYaoUseAllRes>(static (player, _, _) => TakePills(player, Tables<DanYaoConfig>.Rows, uint.MaxValue));
    }

    /// <summary>Also gives the started pills that take no time: the client only collects them when it hears that they were started.</summary>
    public override void OnRoleLogin(Player player)
    {
        GiveDone(player, Tables<DanYaoConfig>.Rows);
        PushTaken(player);
    }

    public override void OnNewDay(Player player) => PushTaken(player);

    /// <summary>
    /// Pills without a ComposeTime are left for the client's own finish request, which would be
    /// refused as NotOwned if their batch were already gone.
    /// </summary>
    public override void OnHeartbeat(Player player) => GiveDone(player, Tables<DanYaoConfig>.Rows.FindAll(static pill => pill.ComposeTime > 0));

    /// <summary>
    /// The bonus is the last row whose UseCnt has been reached, so a pill's rows must be sorted by
    /// rising UseCnt. AddRate and AttrList share their index. A value of 10 with 5 pills taken and
    /// a rate of 1 gives (1 + 1) * (10 * 5) = 100; without a bonus row it gives 50.
    /// </summary>
    public override IEnumerable<ResAttrImpactData> Attributes(Role role) =>
        from taken in role.Get<Pills>().Taken
        let bonus = Tables<SameDanYaoAttrAddConfig>.Rows.FindLast(row => row.DanYaoItemID == taken.Key && row.UseCnt <= taken.Value)
        from slot in Pill(taken.Key).AttrList.Index()
        where slot.Item.DataType != 0
        let factor = 1 + (bonus?.AddRate[slot.Index] ?? 0)
        select new ResAttrImpactData { DataType = slot.Item.DataType, AddType = slot.Item.AddType, Value = factor * (slot.Item.Value * taken.Value) };

    private static DanYaoConfig Pill(uint id) => Tables<DanYaoConfig>.Get(row => row.DanYaoItemID == id);

    /// <summary>
    /// The time grows with the number of pills; the cast makes the product 64 bits wide, so that it
    /// doesn't overflow.
    /// </summary>
    private static bool IsDone(DanYaoConfig pill, CSDanYaoComposeEntry batch) =>
        GameServer.Now >= batch.StartComposeTime + ((long)pill.ComposeTime * batch.ItemCnt);

    private static void GiveDone(Player player, List<DanYaoConfig> pills)
    {
        var cooking = player.Role.Get<Pills>().Cooking;
        foreach (var pill in pills.Where(pill => cooking.TryGetValue(pill.DanYaoItemID, out var batch) && IsDone(pill, batch)))
        {
            cooking.Remove(pill.DanYaoItemID, out var batch);
            player.Give(Prize.Goods(pill.DanYaoItemID, batch!.ItemCnt));
        }
    }

    /// <summary>Lets the hero swallow as many pills of each kind as he has and his level allows.</summary>
    private static void TakePills(Player player, List<DanYaoConfig> pills, uint most)
    {
        var taken = player.Role.Get<Pills>().Taken;
        var level = player.Role.Base.Level;
        var tookAny = false;
        foreach (var id in pills.Select(static pill => pill.DanYaoItemID))
        {
            // Without a row for the hero's level the limit is 0, and the pill is skipped.
            var limit = Tables<DanYaoMaxUseCntConfig>.Rows.Find(row => row.DanYaoItemID == id && row.MinLv <= level && level <= row.MaxLv)?.MaxUseCnt ?? 0;
            // The limit counts pills taken earlier too: with 8 in stock, a limit of 20 and 15
            // taken, at most 5 are taken now. As a long, the difference turns negative instead of
            // wrapping.
            var count = Math.Min(Math.Min(most, player.GetOrAddStack(id).Count), (long)limit - taken.GetValueOrDefault(id));
            if (count <= 0)
                continue;

            player.Pay(id, (uint)count);
            taken[id] = taken.GetValueOrDefault(id) + (uint)count;
            tookAny = true;
        }

        // One kind taken is enough; the request is refused only if every kind was skipped.
        Refusal.Unless(tookAny, RefusalReason.TooMany);
        PushTaken(player);
        player.PushStrength();
    }

    private static void PushTaken(Player player) => player.Push<CSNotifyDanYaoUseData>(push =>
    {
        push.Total = 1;
        foreach (var (id, count) in player.Role.Get<Pills>().Taken)
            push.DanYaoUseList.Add(new() { DanYaoItemID = id, UseCnt = count });
    });
}

/*
 * Keeps two records per hero: the day's thieves by spot, and a prison whose cells are held apart
 * from the day's state. A catch request takes a thief off the map and either jails him or puts him
 * back elsewhere; a later award request trades the cell for its reward once the idle time is over.
 * ThievesOf deals the day's layout on first use, so catching and sending both go through it.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Thieves (WorldEvents/Thief). Places a few thieves on the world map every day. One who escapes moves to another spot.</summary>
public sealed class ThiefRules : Feature
{
    public ThiefRules()
    {
        On<CSJiangHuThiefStopThiefReq, CSJiangHuThiefStopThiefRes>(CatchThief);
        On<CSJiangHuThiefAwardReq, CSJiangHuThiefAwardRes>(static (player, req, res) =>
        {
            var cells = player.Role.Get<ThiefPrison>().Cells;
            var prisoner = cells.Find(cell => cell.PrisonID == req.PrisonID) ?? throw new Refusal(RefusalReason.NoSuchThing);
            Refusal.Unless(GameServer.Now >= prisoner.StartTime + Kind(prisoner.ThiefID).IdleTime, RefusalReason.NotYet);
            // The cell is emptied before the reward is given, so a repeated request with the same
            // PrisonID finds nothing and is refused.
            cells.Remove(prisoner);
            player.Reward(res.BootyAwardList, Prize.Booty((uint)Kind(prisoner.ThiefID).BootyID));
            Push(player);
        });
    }

    private static IEnumerable<uint> Spots => Tables<JiangHuThiefPosConfig>.Rows.Select(static spot => spot.PosID);

    public override void OnRoleLogin(Player player) => Push(player);

    private static int Param(JiangHuThiefParam id) => (int)Tables<JiangHuThiefParamConfig>.Get(row => row.FuncID == (uint)id).FuncParam;

    private static JiangHuThiefBaseConfig Kind(uint id) => Tables<JiangHuThiefBaseConfig>.Get(row => row.ThiefID == id);

    /// <summary>The thieves on the hero's map today, by spot. The kinds are dealt out in turn.</summary>
    private static Dictionary<uint, uint> ThievesOf(Role role)
    {
        var kinds = Tables<JiangHuThiefBaseConfig>.Rows;
        var spots = Spots.Take(Param(JiangHuThiefParam.JIANGHU_THIEF_PARAM_MAX_THIEF_NUM)).Index();
        // With 3 kinds and 5 spots, the kinds run 0, 1, 2, 0, 1. Only a null map is dealt, so one
        // emptied by catches stays empty for the day.
        return role.GetToday<ThievesAbout>().BySpot ??= spots.ToDictionary(static spot => spot.Item, spot => kinds[spot.Index % kinds.Count].ThiefID);
    }

    private static void CatchThief(Player player, CSJiangHuThiefStopThiefReq req, CSJiangHuThiefStopThiefRes res)
    {
        var about = ThievesOf(player.Role);
        var prison = player.Role.Get<ThiefPrison>();
        Refusal.Unless(FuncOpenRules.IsOpen(player.Role, FuncType.FUNC_TYPE_JIANGHU_THIEF), RefusalReason.NotYet);
        // A thief whose time is up still fills his cell until the reward is collected.
        Refusal.Unless(prison.Cells.Count < Param(JiangHuThiefParam.JIANGHU_THIEF_PARAM_PRISON_NUM), RefusalReason.TooMany);
        // Chosen while the thief is still listed, so his own spot doesn't count as free; he stays
        // there only if no other is.
        var hideout = Spots.Except(about.Keys).Shuffled().FirstOrDefault(req.PosID);
        Refusal.Unless(about.Remove(req.PosID, out var thief), RefusalReason.NoSuchThing);
        res.PosID = req.PosID;
        res.IsSucc = (byte)(ServerRandom.Instance.NextSingle() < Kind(thief).SuccRate ? 1 : 0);
        if (res.IsSucc == 1)
            prison.Cells.Add(new() { PrisonID = ++prison.LastId, ThiefID = thief, StartTime = GameServer.Now });
        else
            about[hideout] = thief;

        Push(player);
    }

    private static void Push(Player player)
    {
        var about = ThievesOf(player.Role);
        var cells = player.Role.Get<ThiefPrison>().Cells;
        player.Push<CSNotifyJiangHuThiefData>(push =>
        {
            foreach (var (spot, thief) in about)
                push.ThiefList.Add(new() { PosID = spot, ThiefID = thief });

            push.PrisonList.AddRange(cells);
        });
    }

    private sealed class ThievesAbout
    {
        public Dictionary<uint, uint>? BySpot;
    }

    private sealed class ThiefPrison
    {
        public List<CSJiangHuPrisonEntry> Cells = [];
        /// <summary>
        /// Only counts up, so the number of an emptied cell isn't given to a later prisoner.
        /// </summary>
        public uint LastId;
    }
}

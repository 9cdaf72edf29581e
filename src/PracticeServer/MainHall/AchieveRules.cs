/*
 * Keeps the best progress reached and the set of rewards taken in the role's data, and compares
 * both with the rows of the achievement table. Login and deeds refresh the saved progress; claims
 * rely on what was saved and don't measure again. The client gets the full list at login, and
 * after that just the rows that changed.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Feats (MainHall/Feats). Tracks a hero's achievements, and gives the reward of each once.</summary>
public sealed class AchieveRules : Feature
{
    public AchieveRules()
    {
        On<CSDrawnAchieveAwardReq, CSDrawnAchieveAwardRes>(static (player, req, res) =>
            ClaimRewards(player, res.BootyList, [Tables<AchieveBaseConfig>.Get(row => row.ID == req.AchieveID)]));
        // With nothing due, the list is empty, and ClaimRewards refuses it.
        On<CSAchieveAllAwardReq, CSAchieveAllAwardRes>(static (player, _, res) =>
            ClaimRewards(player, res.BootyList, All.FindAll(row => IsDue(player.Role, row))));
    }

    private static List<AchieveBaseConfig> All => Tables<AchieveBaseConfig>.Rows;

    public override void OnRoleLogin(Player player)
    {
        UpdateProgress(player.Role);
        Push(player, All, isFull: true);
    }

    /// <summary>
    /// The kind of deed doesn't matter: the whole table is checked again, and nothing is sent
    /// unless a row has grown.
    /// </summary>
    public override void OnDeed(Player player, Deed deed, int amount) => OnStrength(player);

    public override void OnStrength(Player player)
    {
        if (UpdateProgress(player.Role) is [_, ..] grown)
            Push(player, grown);
    }

    private static bool IsDue(Role role, AchieveBaseConfig row)
    {
        var own = role.Get<Achievements>();
        return own.Best.GetValueOrDefault(row.ID) >= row.MaxProgress && !own.Drawn.Contains(row.ID);
    }

    /// <returns>The achievements with new progress, which is saved. Progress never decreases.</returns>
    private static List<AchieveBaseConfig> UpdateProgress(Role role) => All.FindAll(row =>
    {
        // The filter also writes: FindAll runs it once for each row, saving new progress on the
        // way. With a maximum of 10 and 4 saved, a reading of 7 saves 7 and returns the row; 12
        // saves 10. After that the row can't grow, so it isn't sent again.
        var best = role.Get<Achievements>().Best;
        var reached = (int)Math.Min(role.GetProgress(row.Behavior), row.MaxProgress);
        if (reached <= best.GetValueOrDefault(row.ID))
            return false;

        best[row.ID] = reached;
        return true;
    });

    private static void ClaimRewards(Player player, CSBootyAwardList list, List<AchieveBaseConfig> rows)
    {
        // TrueForAll is true for an empty list, hence the check of the count. One row that isn't
        // due refuses the entire claim, before anything is marked or paid.
        Refusal.Unless(rows.Count > 0 && rows.TrueForAll(row => IsDue(player.Role, row)), RefusalReason.NotYet);
        player.Role.Get<Achievements>().Drawn.UnionWith(rows.Select(static row => row.ID));
        // Equal prizes of several achievements are merged into one entry of the reward list.
        player.Reward(list, [.. rows.SelectMany(static row => Prize.Booty(row.BootyID)).MergeEqual()]);
        Push(player, rows);
    }

    private static void Push(Player player, List<AchieveBaseConfig> rows, bool isFull = false) => player.Push<CSAchieveNotifyRes>(push =>
    {
        var own = player.Role.Get<Achievements>();
        // 1 tells that the list holds all achievements, as at login; 0 marks a partial update.
        push.FullList = (byte)(isFull ? 1 : 0);
        foreach (var row in rows)
        {
            push.ArrAchieve.Add(new()
            {
                AchieveID = row.ID,
                Progress = own.Best.GetValueOrDefault(row.ID),
                ProgressMax = (int)row.MaxProgress,
                HaveDrawn = (byte)(own.Drawn.Contains(row.ID) ? 1 : 0),
            });
        }
    });

    private sealed class Achievements
    {
        /// <summary>The greatest progress by achievement, and the achievements whose reward was taken.</summary>
        public Dictionary<uint, int> Best = [];
        public HashSet<uint> Drawn = [];
    }
}

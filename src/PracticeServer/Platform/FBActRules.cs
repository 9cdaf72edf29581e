/*
 * Offers daily tasks that send the player to pages elsewhere, and pays a prize for each. Login
 * sends the task list and then the state; an operation request raises Times for its task, and an
 * award request checks that count, marks the task in Claimed and gives the prize. Both counters
 * live in Done, are kept per day and are indexed by task type. PushState follows each change.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Spread the word (Platform/SpreadTheWord). Rewards visits to the game's pages elsewhere. Setting out for one counts, because nobody can see what the player
/// does there.
/// </summary>
public sealed class FBActRules : Feature
{
    /// <summary>The daily tasks. The client knows what to open by their types.</summary>
    private static readonly (uint Type, uint Times, string Text, Prize[] Prizes)[] s_tasks =
    [
        (1, 2, "分享游戏|Share the game", [Prize.Diamond(30), Prize.Gold(2000)]),
        (2, 1, "访问主页|Visit the game's page", [Prize.Gold(3000)]),
        (3, 1, "加入群组|Join a group", [Prize.Diamond(50)]),
    ];

    public FBActRules()
    {
        On<CSFbActOpReq, CSFbActOpRes>(static (player, req, _) =>
        {
            Refusal.Unless(Array.Exists(s_tasks, task => task.Type == req.TaskType), RefusalReason.NoSuchThing);
            // Visits beyond the required number are still counted; PushState caps what the client
            // sees.
            player.Role.Get<Done>().Times[(int)req.TaskType]++;
            PushState(player);
        });
        On<CSFbActGetAwardReq, CSFbActGetAwardRes>(static (player, req, res) =>
        {
            var done = player.Role.Get<Done>();
            var task = Array.Find(s_tasks, task => task.Type == req.TaskID);
            // Find returns a default tuple when no task matches, and its Prizes is null.
            Refusal.Unless(task.Prizes is not null, RefusalReason.NoSuchThing);
            Refusal.Unless(done.Times[(int)task.Type] >= task.Times, RefusalReason.NotYet);
            // The old value is compared, so the first claim sees 0 and passes, and a second sees 1
            // and is refused. This comes after the other checks, because it already marks the
            // prize as claimed.
            Refusal.Unless(done.Claimed[(int)task.Type]++ == 0, RefusalReason.DoneAlready);
            player.Reward(res.Booty, task.Prizes);
            PushState(player);
        });
    }

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_FB_SHARE];

    public override bool IsFor(Player player) => player.Edition.HasChannel;

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSFbActCfg>(push =>
        {
            push.PortraitResource = "head_05";
            foreach (var task in s_tasks)
            {
                var entry = push.CSFbActCfgList.AddNew();
                // Award requests look up this id among the task types, so it must stay equal to
                // the type.
                entry.TaskID = task.Type;
                entry.SortID = task.Type;
                entry.TaskType = task.Type;
                entry.TaskMaxCnt = task.Times;
                entry.TaskDesc = player.Localize(task.Text);
                entry.JmupUrl = player.Server.WebAddress + "/friends";
                entry.TaskBooty.AddPrizes(task.Prizes);
            }
        });
        PushState(player);
    }

    private static void PushState(Player player)
    {
        var done = player.Role.Get<Done>();
        player.Push<CSFbActData>(push =>
        {
            push.IsOpen = 1;
            foreach (var task in s_tasks)
            {
                push.TaskList.Add(new()
                {
                    TaskID = task.Type,
                    TaskCnt = (uint)Math.Min(done.Times[(int)task.Type], task.Times),
                    IsGetAward = done.Claimed[(int)task.Type] > 0 ? 1u : 0,
                });
            }
        });
    }

    private sealed class Done
    {
        /// <summary>Completed and rewarded tasks of today, by type.</summary>
        public DailyCounts Times = new(), Claimed = new();
    }
}

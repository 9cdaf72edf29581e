using System.Text.Json;
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Players' circle (Platform/PlayersCircle). Rewards visits to the game's circle, which its host counts.</summary>
public sealed class GameClubRules : Feature
{
    /// <summary>Type of the tasks, and key of the visits in the host's report.</summary>
    private const int c_visit = 1;

    /// <summary>Id of the link that opens the circle.</summary>
    private const int c_circleLink = 1;

    private static readonly (uint Id, uint Visits, bool IsHiddenWhenClaimed, Prize Prize)[] s_tasks =
        [(1, 1, true, Prize.Diamond(30)), (2, 3, false, Prize.Gold(5000))];

    public GameClubRules() => On<CSRecvWXGameCircleTaskAwardReq, CSRecvWXGameCircleTaskAwardRes>(static (player, req, res) =>
    {
        var kept = player.Role.Get<CircleVisits>();
        var task = Array.Find(s_tasks, task => task.Id == req.TaskID);
        Refusal.Unless(task.Id != 0 && kept.Count >= task.Visits, RefusalReason.NotYet);
        Refusal.Unless(!kept.Claimed.Contains(task.Id), RefusalReason.DoneAlready);
        kept.Claimed.Add(task.Id);
        player.Reward(res.BootyAwardList, task.Prize);
        PushState(player);
    });

    /// <summary>Saves how often the player has visited the circle, for its tasks.</summary>
    /// <param name="report">JSON from the host app, with a count for each kind of action.</param>
    /// <returns>False when the data is invalid.</returns>
    public static bool SaveVisits(Player player, byte[] report)
    {
        try
        {
            var kept = player.Role.Get<CircleVisits>();
            kept.Count = Math.Max(kept.Count, JsonSerializer.Deserialize<Dictionary<int, uint>>(report)?.GetValueOrDefault(c_visit) ?? 0);
            PushState(player);
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    public override ActivityType[] ActivitiesFor(Player player) => player.Edition.IsInChatHost ? [ActivityType.ACTIVITY_TYPE_WX_GAME_CIRCLE] : [];

    public override void OnRoleLogin(Player player)
    {
        if (!player.Edition.IsInChatHost)
            return;

        player.Push<CSNotifyWXGameCircleCfg>(push =>
        {
            push.TaskTypeList.Add(new() { TaskType = c_visit });
            push.JumpList.Add(new() { JumpID = c_circleLink, ChannelName = player.Edition.Channel, JumpLink = "circle" });
            foreach (var task in s_tasks)
            {
                var entry = push.TaskList.AddNew();
                entry.TaskID = task.Id;
                entry.TaskType = c_visit;
                entry.JumpID = c_circleLink;
                entry.Progress = task.Visits;
                entry.TaskDesc = player.Localize("逛逛游戏圈|Visit the players' circle");
                entry.IsLife = task.IsHiddenWhenClaimed ? 1u : 0;
                entry.BootyAwardList.AddPrizes(task.Prize);
            }
        });
        PushState(player);
    }

    private static void PushState(Player player) => player.Push<CSNotifyWXGameCircleData>(push =>
    {
        var kept = player.Role.Get<CircleVisits>();
        foreach (var task in s_tasks)
        {
            var isClaimed = Convert.ToByte(kept.Claimed.Contains(task.Id));
            push.TaskList.Add(new() { TaskID = task.Id, Progress = Math.Min(kept.Count, task.Visits), IsRecvAward = isClaimed });
        }
    });

    private sealed class CircleVisits
    {
        public uint Count;
        public List<uint> Claimed = [];
    }
}

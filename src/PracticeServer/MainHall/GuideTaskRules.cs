/*
 * Walks a hero through a short fixed list of tasks, one at a time, and pays him when he claims
 * each. His place and his progress are kept in the nested GuideTasks, which hides the public class
 * of that name inside this one. At login the client gets the whole list and then his place in it.
 * After that, deeds and changes of strength go through Follow, which raises the progress, and Push
 * sends it only if it has grown. A claim pays, moves on to the next task and pushes that one.
 */
using net;
using PracticeServer.Connections;
using PracticeServer.Items;
using PracticeServer.Login;
using PracticeServer.Rules;
using PracticeServer.World;
using ResDef;

namespace PracticeServer.MainHall;

/// <summary>Leads a beginner from one task to the next.</summary>
public sealed class GuideTaskRules : Feature
{
    /// <summary>Rows of the table of ways.</summary>
    private const int c_story = 1, c_tour = 18001, c_shop = 18002, c_hero = 18003;

    /// <summary>A task's id is its place, from 1.</summary>
    private static readonly Step[] s_steps =
    [
        new("整装待发|Gear up", "打开角色页，穿上一件装备。|Open the Hero tab and put on a piece of gear. ",
            Goal.WearPieces, 0, 1, c_hero, Prize.Gold(500)),
        new("初试锋芒|First blood", "竹林里有狼。赢下第一关。|There are wolves in the bamboo. Win the first stage. ",
            Goal.WinThisLevel, 101, 1, c_story, Prize.Diamond(20)),
        new("小有所成|Reach level 3", "多历战阵，升到3级。|Every fight teaches you something. Reach level 3. ",
            Goal.ReachLevel, 0, 3, c_story, Prize.Gold(1000)),
        new("行万里路|Hit the road", "领取一次游历的收获。|Claim what your travels have brought. ",
            Goal.Tour, 0, 1, c_tour, Prize.Goods(1006, 5)),
        new("试试手气|Try your luck", "在商店开一个宝箱。|Open a chest in the shop. ",
            Goal.OpenBox, 0, 1, c_shop, Prize.Diamond(30)),
        new("为民除害|The pack's leader", "赢下第一章的每一关。|Win every stage of the first chapter. ",
            Goal.WinChapter, 1, 3, c_story, Prize.Diamond(50), Prize.Gold(2000)),
    ];

    public GuideTaskRules()
    {
        On<CSFinGuideReq, CSFinGuideRes>(static (player, _, _) =>
        {
            player.Role.Base.IsFinGuide = 1;
            player.PushBase();
        });
        On<CSClickNewGuideTaskReq, CSClickNewGuideTaskRes>(static (player, _, _) =>
        {
            player.Role.OfToday<GuideTaskSeen>().IsSeen = true;
            Push(player);
        });
        On<CSRecvNewGuideTaskAwardReq, CSRecvNewGuideTaskAwardRes>(static (player, req, res) =>
        {
            var own = player.Role.Of<GuideTasks>();
            // Ids start at 1 and indexes at 0: with Done = 2, only task 3 can be claimed. A
            // repeated claim finds Done = 3 and is refused, so nothing is paid twice. The bound
            // also protects the index in the next check.
            Refusal.Unless(req.TaskID == own.Done + 1 && own.Done < s_steps.Length, RefusalReason.DoneAlready);
            Refusal.Unless(own.Progress >= s_steps[own.Done].Count, RefusalReason.NotYet);
            // Progress must be cleared before the next task, because Follow uses it as the lower
            // bound of a clamp. The 3 left from reaching level 3 would exceed the next task's
            // count of 1, and Math.Clamp throws when its minimum is above its maximum.
            own.Progress = 0;
            player.Reward(res.BootyAwardList, s_steps[own.Done++].Prizes);
            res.IsLast = (byte)(own.Done == s_steps.Length ? 1 : 0);
            Push(player);
        });
    }

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_NEW_GUIDE_TASK];

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifyNewGuidTaskCfg>(push =>
        {
            foreach (var step in s_steps)
            {
                // The counter is the index before it is raised and the task's id after it, so the
                // first entry is at 0 and has id 1.
                var entry = push.TaskDataList[push.TaskDataCnt++];
                (entry.TaskID, entry.SortNo, entry.ProgressMax, entry.TaskJump) = (push.TaskDataCnt, push.TaskDataCnt, step.Count, step.Way);
                (entry.TaskName, entry.TaskDesc) = (player.Words(step.Name), player.Words(step.Desc));
                entry.BootyAwardList.Show(step.Prizes);
            }
        });
        Push(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount) => OnStrength(player);

    public override void OnStrength(Player player)
    {
        if (Follow(player.Role)) Push(player);
    }

    /// <returns>True when he has come further.</returns>
    private static bool Follow(Role role)
    {
        var own = role.Of<GuideTasks>();
        if (s_steps.ElementAtOrDefault(own.Done) is not { } step) return false;
        var before = own.Progress;
        // The old progress is the floor, so a hero who takes his gear off again keeps what he has
        // reached. The count is the ceiling: level 5 shows as 3 of 3.
        own.Progress = Math.Clamp(role.Reached(step.Goal, step.Parameter), before, step.Count);
        return own.Progress > before;
    }

    private static void Push(Player player)
    {
        var own = player.Role.Of<GuideTasks>();
        if (own.Done >= s_steps.Length) return;
        Follow(player.Role);
        player.Push<CSNotifyNewGuidTaskData>(push =>
        {
            (push.TaskID, push.CurProgress, push.IsClick) = (own.Done + 1, own.Progress, (byte)(player.Role.OfToday<GuideTaskSeen>().IsSeen ? 1 : 0));
            push.CompleteTime = own.Progress >= s_steps[own.Done].Count ? GameServer.Now : 0;
        });
    }

    private sealed record Step(string Name, string Desc, Goal Goal, int Parameter, int Count, int Way, params Prize[] Prizes);

    private sealed class GuideTasks
    {
        public int Done, Progress;
    }

    private sealed class GuideTaskSeen
    {
        public bool IsSeen;
    }
}

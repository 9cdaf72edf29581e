using net;
using ResDef;

namespace PracticeServer;

/// <summary>First tasks (MainHall/BeginnerGuide). Leads a beginner from one task to the next, through all that opens to him.</summary>
public sealed class BeginnerGuideRules : Feature
{
    public BeginnerGuideRules()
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
            Refusal.Unless(req.TaskID == own.Done + 1 && own.Done < GuideSteps.All.Count, RefusalReason.DoneAlready);
            Refusal.Unless(own.Progress >= GuideSteps.All[own.Done].Count, RefusalReason.NotYet);
            own.Progress = 0;
            player.Reward(res.BootyAwardList, GuideSteps.All[own.Done++].Prizes);
            res.IsLast = (byte)(own.Done == GuideSteps.All.Count ? 1 : 0);
            Push(player);
        });
    }

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_NEW_GUIDE_TASK];

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifyNewGuidTaskCfg>(push =>
        {
            foreach (var step in GuideSteps.All)
            {
                var entry = push.TaskDataList[push.TaskDataCnt++];
                (entry.TaskID, entry.SortNo, entry.ProgressMax, entry.TaskJump) = (push.TaskDataCnt, push.TaskDataCnt, step.Count, step.Way);
                (entry.TaskName, entry.TaskDesc) = (player.Words(step.Name), player.Words(step.Desc));
                entry.BootyAwardList.Show(step.Prizes);
            }
        });
        Push(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount) => OnStrength(player);

    /// <summary>Not all that is asked for is a deed.</summary>
    public override void OnTime(Player player) => OnStrength(player);

    public override void OnStrength(Player player)
    {
        if (Follow(player.Role)) Push(player);
    }

    /// <returns>True when he has come further.</returns>
    private static bool Follow(Role role)
    {
        var own = role.Of<GuideTasks>();
        if (GuideSteps.All.ElementAtOrDefault(own.Done) is not { } step) return false;
        var before = own.Progress;
        own.Progress = Math.Min(Math.Max(before, step.Reached(role)), step.Count);
        return own.Progress > before;
    }

    private static void Push(Player player)
    {
        var own = player.Role.Of<GuideTasks>();
        if (own.Done >= GuideSteps.All.Count) return;
        Follow(player.Role);
        player.Push<CSNotifyNewGuidTaskData>(push =>
        {
            (push.TaskID, push.CurProgress, push.IsClick) = (own.Done + 1, own.Progress, (byte)(player.Role.OfToday<GuideTaskSeen>().IsSeen ? 1 : 0));
            push.CompleteTime = own.Progress >= GuideSteps.All[own.Done].Count ? GameServer.Now : 0;
        });
    }

    private sealed class GuideTasks
    {
        public int Done, Progress;
    }

    private sealed class GuideTaskSeen
    {
        public bool IsSeen;
    }
}

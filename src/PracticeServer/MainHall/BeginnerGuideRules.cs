using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// First tasks (MainHall/BeginnerGuide). Guides a new player from task to task through everything that he unlocks. After a lost battle it first shows
/// him what would make him stronger.
/// </summary>
public sealed class BeginnerGuideRules : Feature
{
    public BeginnerGuideRules()
    {
        On<CSFinGuideReq, CSFinGuideRes>(static (player, _, _) =>
        {
            player.Role.Base.IsFinGuide = 1;
            player.PushBase();
        });
        On<CSClickNewGuideTaskReq, CSClickNewGuideTaskRes>(static (_, _, _) => { });
        On<CSRecvNewGuideTaskAwardReq, CSRecvNewGuideTaskAwardRes>(static (player, req, res) =>
        {
            var own = player.Role.Get<GuideTasks>();
            Refusal.Unless(req.TaskID == own.Done + 1 && own.Done < GuideSteps.All.Count, RefusalReason.DoneAlready);
            Refusal.Unless(own.Progress >= GuideSteps.All[own.Done].Count, RefusalReason.NotYet);
            own.Progress = 0;

            // Further steps that are already done are skipped, and their rewards given at once.
            var done = GuideSteps.All.Skip(own.Done + 1).TakeWhile(step => step.Reached(player.Role) >= step.Count).Prepend(GuideSteps.All[own.Done]).ToList();
            player.Reward(res.BootyAwardList, [.. done.SelectMany(static step => step.Prizes).MergeEqual()]);
            own.Done += done.Count;
            res.IsLast = (byte)(own.Done == GuideSteps.All.Count && own.Help == 0 ? 1 : 0);
            PushTasks(player);
            Push(player);
        });
    }

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_NEW_GUIDE_TASK];

    public override void OnRoleLogin(Player player)
    {
        OpenedFunctions.Update(player.Role);
        PushTasks(player);
        Push(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.LoseLevel)
            OfferHelp(player);
        else
            OnStrength(player);
    }

    /// <summary>Some tasks depend on things that raise no OnDeed, so progress is also checked from time to time.</summary>
    public override void OnHeartbeat(Player player) => OnStrength(player);

    public override void OnStrength(Player player)
    {
        var own = player.Role.Get<GuideTasks>();
        var role = player.Role;
        var before = own.Help;

        // One task leads to the next, as from the fight that brings gold to the forge, until the hero has become stronger.
        if (before != 0)
            own.Help = role.StrengthBesidesLevel() > own.LostWith ? 0 : DefeatHelp.ChooseTask(role);

        if (UpdateProgress(role) || own.Help != before)
            Push(player);
    }

    private static void OfferHelp(Player player)
    {
        var own = player.Role.Get<GuideTasks>();
        own.Help = DefeatHelp.ChooseTask(player.Role);
        own.LostWith = player.Role.StrengthBesidesLevel();

        // The client discards all tasks after the last one.
        if (own.Help != 0)
            PushTasks(player);

        Push(player);

        // Who tries again and again reads it once. The task stays on the home screen.
        var today = player.Role.GetToday<DefeatAdvice>();
        if (DefeatHelp.AdviceFor(player.Role, own.Help) is not { } advice || advice == today.Text)
            return;

        today.Text = advice;
        player.Announce(advice);
    }

    private static void PushTasks(Player player) => player.Push<CSNotifyNewGuidTaskCfg>(push =>
    {
        // The list has room for the next steps only. Those after them follow with each reward.
        var done = player.Role.Get<GuideTasks>().Done;
        var room = push.TaskDataList.Length - DefeatHelp.All.Count;
        var next = GuideSteps.All.Index().Skip(done).Take(room);
        foreach (var (index, step) in next.Concat(DefeatHelp.All.Select(static (step, index) => (GuideSteps.All.Count + index, step))))
        {
            var entry = push.TaskDataList[push.TaskDataCnt++];
            entry.TaskID = index + 1;
            entry.SortNo = index + 1;
            entry.ProgressMax = step.Count;
            entry.TaskJump = step.Way;
            entry.TaskName = player.Localize(step.Name);
            entry.TaskDesc = player.Localize(step.Desc);
            entry.BootyAwardList.AddPrizes(step.Prizes);
        }
    });

    /// <returns>Whether the progress has increased.</returns>
    private static bool UpdateProgress(Role role)
    {
        var own = role.Get<GuideTasks>();
        if (GuideSteps.All.ElementAtOrDefault(own.Done) is not { } step)
            return false;

        var before = own.Progress;
        own.Progress = Math.Min(Math.Max(before, step.Reached(role)), step.Count);
        return own.Progress > before;
    }

    private static void Push(Player player)
    {
        var own = player.Role.Get<GuideTasks>();
        UpdateProgress(player.Role);
        var isDone = own.Done < GuideSteps.All.Count && own.Progress >= GuideSteps.All[own.Done].Count;
        player.Push<CSNotifyNewGuidTaskData>(push =>
        {
            // A red dot means that a reward is waiting, not that there is a task.
            push.IsClick = 1;
            if (isDone)
                push.CompleteTime = GameServer.Now;

            if (own.Help != 0 && !isDone)
                push.TaskID = GuideSteps.All.Count + own.Help;
            else if (own.Done < GuideSteps.All.Count)
                (push.TaskID, push.CurProgress) = (own.Done + 1, own.Progress);
        });
    }

    private sealed class DefeatAdvice
    {
        /// <summary>What the hero was told after his last defeat.</summary>
        public string Text = "";
    }
}

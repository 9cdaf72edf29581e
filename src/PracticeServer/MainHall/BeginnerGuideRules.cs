/*
 * Walks a role through the ordered list GuideSteps.All, one step at a time. The saved Done counts
 * the finished steps and so is also the index of the current one, whose progress is saved beside
 * it. Login, deeds, changes of strength and heartbeats measure that step again, and a claim pays
 * it and moves on to the next. The client gets the texts and prizes of upcoming steps in one
 * message, and the current progress in another.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>First tasks (MainHall/FirstTasks). Guides a new player from task to task through everything that he unlocks.</summary>
public sealed class BeginnerGuideRules : Feature
{
    public BeginnerGuideRules()
    {
        // Sets a flag in the base data and sends it; the tasks below go on regardless.
        On<CSFinGuideReq, CSFinGuideRes>(static (player, _, _) =>
        {
            player.Role.Base.IsFinGuide = 1;
            player.PushBase();
        });
        On<CSClickNewGuideTaskReq, CSClickNewGuideTaskRes>(static (player, _, _) =>
        {
            player.Role.GetToday<GuideTaskSeen>().IsSeen = true;
            Push(player);
        });
        On<CSRecvNewGuideTaskAwardReq, CSRecvNewGuideTaskAwardRes>(static (player, req, res) =>
        {
            var own = player.Role.Get<GuideTasks>();
            // Task ids are the index plus 1: with Done at 3, only id 4 is accepted, so a repeated
            // request for id 3 is refused. Past the last step, ElementAtOrDefault gives null,
            // which is refused as well.
            if (req.TaskID != own.Done + 1 || GuideSteps.All.ElementAtOrDefault(own.Done) is not { } step)
                throw new Refusal(RefusalReason.DoneAlready);

            Refusal.Unless(own.Progress >= step.Count, RefusalReason.NotYet);
            player.Reward(res.BootyAwardList, step.Prizes);
            own.Done++;
            own.Progress = 0;
            res.IsLast = (byte)(own.Done == GuideSteps.All.Count ? 1 : 0);
            // Must follow the change of Done and Progress, as it measures the step that Done
            // points to. What the hero has already achieved may count for the new step, which can
            // thus be complete at once.
            UpdateProgress(player.Role);
            PushTasks(player);
            Push(player);
        });
    }

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_NEW_GUIDE_TASK];

    public override void OnRoleLogin(Player player)
    {
        OpenedFunctions.Update(player.Role);
        UpdateProgress(player.Role);
        PushTasks(player);
        Push(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount) => OnStrength(player);

    /// <summary>Some tasks depend on things that raise no OnDeed, so progress is also checked from time to time.</summary>
    public override void OnHeartbeat(Player player) => OnStrength(player);

    public override void OnStrength(Player player)
    {
        if (UpdateProgress(player.Role))
            Push(player);
    }

    private static void PushTasks(Player player) => player.Push<CSNotifyNewGuidTaskCfg>(push =>
    {
        // The list has room for the next steps only. Those after them follow with each reward.
        var done = player.Role.Get<GuideTasks>().Done;
        // Index() comes before Skip, so that the index still counts from the start of the whole
        // list: with Done at 3, the first entry sent has id 4.
        foreach (var (index, step) in GuideSteps.All.Index().Skip(done).Take(CSNotifyNewGuidTaskCfg.TaskDataListMax))
        {
            var entry = push.TaskDataList.AddNew();
            entry.TaskID = index + 1;
            entry.SortNo = index + 1;
            entry.ProgressMax = step.Count;
            entry.TaskJump = step.Way;
            entry.TaskName = player.Localize(step.Name);
            entry.TaskDesc = player.Localize(step.Desc);
            entry.BootyAwardList.AddPrizes(step.Prizes);
        }
    });

    /// <returns>Whether the player can see a change.</returns>
    private static bool UpdateProgress(Role role)
    {
        var own = role.Get<GuideTasks>();
        if (GuideSteps.All.ElementAtOrDefault(own.Done) is not { } step)
            return false;

        var progress = own.Progress;
        // Progress within a step never falls and stops at its count. With a count of 5 and 3
        // saved, a reading of 2 keeps 3 and returns false; 9 saves 5 and returns true.
        own.Progress = Math.Min(Math.Max(progress, step.Reached(role)), step.Count);
        return own.Progress > progress;
    }

    private static void Push(Player player)
    {
        var own = player.Role.Get<GuideTasks>();
        // After the last step there is no current task, so nothing is sent.
        if (GuideSteps.All.ElementAtOrDefault(own.Done) is not { } step)
            return;

        player.Push<CSNotifyNewGuidTaskData>(push =>
        {
            push.IsClick = (byte)(player.Role.GetToday<GuideTaskSeen>().IsSeen ? 1 : 0);
            push.TaskID = own.Done + 1;
            push.CurProgress = own.Progress;
            if (own.Progress >= step.Count)
                push.CompleteTime = GameServer.Now;
        });
    }

    /// <summary>
    /// Read through GetToday, so a click counts for the current day and not for a particular task.
    /// </summary>
    private sealed class GuideTaskSeen
    {
        public bool IsSeen;
    }
}

using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Errands of the world map (WorldEvents/Tasks). Runs the daily tasks, which are done one after the other. None comes again before fourteen days are over,
/// and a hero who stays away misses none.
/// </summary>
public sealed class JiangHuTaskRules : BattleMode
{
    /// <summary>Types of tasks.</summary>
    private const int c_talk = 1, c_handIn = 2;

    /// <summary>Type of navigation to a battle.</summary>
    private const int c_toLevel = 4;

    /// <summary>Share by which monsters get stronger with each point of the hero's fight value.</summary>
    private const decimal c_growth = 0.0002m;

    public JiangHuTaskRules()
    {
        On<CSCompleteJiangHuTaskReq, CSCompleteJiangHuTaskRes>(static (player, req, res) =>
        {
            res.TaskID = req.TaskID;
            var task = GetOpenTask(player, req.TaskID);
            Refusal.Unless(task.TaskType is c_talk or c_handIn, RefusalReason.NotYet);
            if (task.TaskType == c_handIn)
                player.Pay((uint)task.TaskEvent.Param[0], (uint)task.TaskEvent.Param[1]);

            CompleteTask(player);
        });
        On<CSQuickCompleteJiangHuTaskReq, CSQuickCompleteJiangHuTaskRes>(static (player, req, res) =>
        {
            res.TaskID = req.TaskID;
            var task = GetOpenTask(player, req.TaskID);
            Refusal.Unless(task.QuickCurrencyType != 0, RefusalReason.NoSuchThing);
            player.Pay((CurrencyType)task.QuickCurrencyType, (uint)task.QuickCurrencyCnt);
            CompleteTask(player);
        });
        On<CSDrawJiangHuTaskBootyReq, CSDrawJiangHuTaskBootyRes>(static (player, req, res) =>
        {
            var task = GetCurrentTask(player.Role);

            // Another task is the current one if the reward was drawn already.
            Refusal.Unless(task?.TaskID == req.TaskID, RefusalReason.DoneAlready);
            Refusal.Unless(IsDone(player.Role), RefusalReason.NotYet);
            EndTask(player.Role);
            res.TaskID = req.TaskID;
            player.Reward(res.BootyList, Prize.Booty(task.TaskBootyID));
            Push(player);
        });
    }

    private static List<JiangHuTaskConfig> TasksOf(Role role)
    {
        const int odd = 1, even = 2;
        var (weeks, day) = Math.DivRem(Today(role).Tale.GetValueOrDefault(), Season.Days);
        return Tables<JiangHuTaskConfig>.Rows.FindAll(task => (task.WeekXLimit[day] & (weeks % 2 == 0 ? odd : even)) != 0);
    }

    public override bool HasLevel(LevelBaseConfig level) => level.LogicType == (int)BattleCore.LevelLogicType.JiangHuTask;

    public override void OnRoleLogin(Player player) => Push(player);

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (GetCurrentTask(player.Role)?.TaskEvent.ID is > 0 and var goal && ((Goal)goal).IsAdvancedBy(deed))
            Push(player);
    }

    public override void Admit(Player player, LevelBaseConfig level)
    {
        Refusal.Unless(IsFor(player.Role, level), RefusalReason.LevelClosed);
        GetOpenTask(player, GetCurrentTask(player.Role)!.TaskID);
    }

    public override void FillEntry(Player player, CSNotifyEnterLevel push)
    {
        var growth = ((BattleCore.FP)(player.Role.Base.FightVal * c_growth)).RawValue;
        push.HasJHTaskLevelData = 1;
        push.JHTaskLevelData.AtkAddRatio = growth;
        push.JHTaskLevelData.HPAddRatio = growth;
    }

    public override Action<CSFinLevelRes> Finish(Player player, LevelBaseConfig level, CSFinLevelReq req)
    {
        if (req.IsWin != 0 && IsFor(player.Role, level))
            CompleteTask(player);

        return static _ => { };
    }

    /// <summary>
    /// What the hero has done today. When he has heard a tale, the next day on which he comes brings another, or first the rest of the last one if he hasn't
    /// reported a completed task.
    /// </summary>
    private static MapErrands Today(Role role)
    {
        var today = role.GetToday<MapErrands>();
        if (today.Tale is not null)
            return today;

        today.Tale = 0;
        if (role.GetLastDay<MapErrands>() is not { } last)
            return today;

        // In saves of earlier versions the seven tales begin again with each of the hero's weeks.
        today.Tale = last.Tale ?? Season.Of(role, role.LastDay ?? role.Today).Day - 1;
        today.Drawn.AddRange(last.Drawn);
        today.IsComplete = last.IsComplete || IsDone(role, role.GetLastDay<Deeds>() ?? new());
        if (!today.IsComplete && last.Drawn.Count > 0)
        {
            today.Tale++;
            today.Drawn.Clear();
        }

        return today;
    }

    private static JiangHuTaskConfig? GetCurrentTask(Role role) => TasksOf(role).ElementAtOrDefault(Today(role).Drawn.Count);

    /// <summary>Marks the current task's reward as drawn, which makes the next task the current one.</summary>
    private static void EndTask(Role role)
    {
        role.Get<Deeds>().Add(Deed.RunErrand);
        Today(role).Drawn.Add(GameServer.Now);
        Today(role).IsComplete = false;
    }

    private static bool IsFor(Role role, LevelBaseConfig level) => GetCurrentTask(role) is { NavType: c_toLevel } task && task.NavParamList[0] == level.LevelID;

    /// <summary>Whether the task's goal is reached. What the hero did earlier today counts, too.</summary>
    private static bool IsDone(Role role) => IsDone(role, role.GetToday<Deeds>());

    private static bool IsDone(Role role, Deeds deeds) =>
        Today(role).IsComplete || (GetCurrentTask(role)?.TaskEvent is { ID: > 0 } goal && role.GetProgress((Goal)goal.ID, 0, deeds) >= goal.Param[0]);

    /// <summary>The current task. Refuses the request when another one was meant, or the task is done.</summary>
    private static JiangHuTaskConfig GetOpenTask(Player player, uint taskId)
    {
        player.MustHaveOpened(FuncType.FUNC_TYPE_JIANGHU_TASK);
        Refusal.Unless(GetCurrentTask(player.Role)?.TaskID == taskId, RefusalReason.NotYet);
        Refusal.Unless(!IsDone(player.Role), RefusalReason.DoneAlready);
        return GetCurrentTask(player.Role)!;
    }

    private static void CompleteTask(Player player)
    {
        Today(player.Role).IsComplete = true;
        Push(player);
    }

    private static void Push(Player player)
    {
        var today = Today(player.Role);
        var isDone = IsDone(player.Role);
        player.Push<CSNotifyJiangHuTaskData>(push =>
        {
            foreach (var (index, task) in TasksOf(player.Role).Index())
            {
                var entry = push.TaskList[push.TaskCnt++];
                entry.TaskID = task.TaskID;
                entry.TaskOrder = index + 1;
                entry.TaskType = task.TaskType;
                entry.DrawTime = today.Drawn.ElementAtOrDefault(index);
                entry.IsComplete = (byte)(index < today.Drawn.Count + (isDone ? 1 : 0) ? 1 : 0);
            }
        });
    }

    private sealed class MapErrands
    {
        /// <summary>Number of the day's tale, from 0. The other tasks change with it.</summary>
        public int? Tale;

        /// <summary>Times at which rewards were drawn.</summary>
        public List<uint> Drawn = [];

        /// <summary>Whether the current task was completed by a talk, a battle or a payment.</summary>
        public bool IsComplete;
    }
}

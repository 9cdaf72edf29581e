/*
 * Runs a hero's membership in a sect: joining and leaving, donations, offices, wages, tasks and
 * training. The constructor registers each handler through OnSectRequest, which sends the whole
 * sect state once the handler succeeds. Lasting state is in Membership, while the counts that
 * start anew each day are in SectDay. Donations earn merit, which promotions and leaving use up.
 * Tasks and training each take two requests: the first stores a start time, the second compares it
 * with the clock and pays the reward.
 */
using net;
using ProtoBase;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Sect (Sect/Hall, Sect/Duties, Sect/Training, Sect/Join). Handles a hero's membership in a sect: joining, donations, offices, tasks and
/// training.
/// </summary>
public sealed class MenPaiRules : Feature
{
    /// <summary>
    /// Currency earned by donating, and spent on promotions and on leaving. Its amount travels in a
    /// message of its own, not in Push.
    /// </summary>
    private const CurrencyType c_merit = CurrencyType.CURRENCY_MENPAI_GONGXIAN;

    /// <summary>Type of a training with a teacher.</summary>
    private const byte c_taught = 2;

    public MenPaiRules()
    {
        OnSectRequest<CSJoinMenPaiReq, CSJoinMenPaiRes>(static (player, req, _) => Join(player, req.MenPaiID));
        // The privilege is the part of the price that is waived: 0.3 leaves 70%, and 1 or more
        // makes leaving free, as the share can't fall below 0.
        OnSectRequest<CSLeaveMenPaiReq, CSLeaveMenPaiRes>(static (player, _, _) =>
            Leave(player, Math.Max(0, 1 - RequestDispatcher.Privilege(player.Role, PrivilegeType.PRIVILEGE_LEAVE_MENPAI))));
        OnSectRequest<CSLeaveAndJoinMenPaiReq, CSLeaveAndJoinMenPaiRes>(static (player, req, _) =>
        {
            // Must come before Join, which refuses a hero who still has a sect. This way costs the
            // full price, without the privilege.
            Leave(player, priceShare: 1);
            Join(player, req.MenPaiID);
        });
        OnSectRequest<CSMenPaiDonateReq, CSMenPaiDonateRes>(static (player, req, _) =>
            Donate(player, Tables<MenPaiDonateConfig>.Get(row => row.DonateType == req.DonateType)));
        OnSectRequest<CSMenPaiUpOfficeReq, CSMenPaiUpOfficeRes>(static (player, req, _) =>
        {
            var held = Membership.OfficeOf(player.Role);
            // Offices can only be climbed one at a time.
            Refusal.Unless(req.DesOfficeLv == held.OfficeLevel + 1, RefusalReason.NoSuchThing);
            var next = Tables<MenPaiOfficeConfig>.Get(row => row.MenPaiID == held.MenPaiID && row.OfficeLevel == req.DesOfficeLv);
            // The price of a promotion stands in the row of the office held, not of the one
            // wanted: going from 2 to 3 costs what row 2 says.
            player.Pay(c_merit, held.NeedGongXian);
            player.Role.Get<Membership>().Offices[held.MenPaiID] = next.OfficeLevel;
        });
        OnSectRequest<CSMenPaiGetOfficeAwardReq, CSMenPaiGetOfficeAwardRes>(static (player, _, res) =>
        {
            var day = player.Role.GetToday<SectDay>();
            Refusal.Unless(!day.IsPaid, RefusalReason.DoneAlready);
            // Kept by day and not by sect, so changing sects brings no second wages.
            day.IsPaid = true;
            player.Reward(res.BootyList, Prize.Booty(Membership.OfficeOf(player.Role).DailyFengLuBootyID));
        });
        OnSectRequest<CSMenPaiStartXiuLianReq, CSMenPaiStartXiuLianRes>(static (player, req, _) => StartTraining(player, req.XiuLianType));
        OnSectRequest<CSMenPaiFinishXiuLianReq, CSMenPaiFinishXiuLianRes>(static (player, _, res) => FinishTraining(player, res.BootyList));
        OnSectRequest<CSMenPaiStartTaskReq, CSMenPaiStartTaskRes>(static (player, req, _) =>
        {
            var office = Membership.OfficeOf(player.Role);
            // The task has to belong to the hero's own sect and be open to his office; a higher
            // office keeps access to the tasks of lower ones.
            var task = Tables<MenPaiTaskConfig>.Get(row => row.TaskID == req.TaskID && row.MenPaiID == office.MenPaiID && row.MinOffice <= office.OfficeLevel);
            player.Role.Get<Membership>().Task = new() { TaskID = task.TaskID, StartTaskTime = GameServer.Now };
        });
        OnSectRequest<CSMenPaiFinishTaskReq, CSMenPaiFinishTaskRes>(static (player, req, res) =>
        {
            var own = player.Role.Get<Membership>();
            var task = Tables<MenPaiTaskConfig>.Get(row => row.TaskID == req.TaskID);
            // IsDone also compares the id with the running task, so naming another task that takes
            // less time doesn't help.
            Refusal.Unless(IsDone(own, task), RefusalReason.NotYet);
            // Clearing the task makes a second request for the same reward fail in IsDone.
            own.Task = new();
            player.Reward(res.BootyList, RewardOf(player.Role, task));
        });
    }

    public override void OnRoleLogin(Player player)
    {
        Push(player);
        // Push doesn't contain the merit, so at login it's sent as if it had just changed.
        OnCurrencyChanged(player, c_merit);
    }

    public override void OnCurrencyChanged(Player player, CurrencyType currency)
    {
        if (currency == c_merit)
            player.Push<CSNotifyMenPaiGongXian>(push => push.GongXian = player.Role.Money(c_merit));
    }

    public static void Push(Player player) => player.Push<CSNotifyMenPaiData>(push =>
    {
        var own = player.Role.Get<Membership>();
        var day = player.Role.GetToday<SectDay>();
        push.HaveBaseData = 1;
        push.HaveDonateData = 1;
        push.HaveXiuLianData = 1;
        push.HaveFengLuData = 1;
        push.HaveTaskData = 1;
        push.HaveMenPaiOfficeRecordData = 1;
        own.FillSectData(push.MenPaiBaseData);
        // The count lives in SectDay, where it starts anew each day. The field in the lasting
        // Training is only refreshed here for the client, so don't rely on it elsewhere.
        own.Training.TodayXiuLianCnt = day.Trainings;
        push.MenPaiXiuLianData = own.Training;
        push.MenPaiTaskData = own.Task;
        push.MenPaiFengluData.TodayFenglu = (byte)(day.IsPaid ? 1 : 0);
        var donations = push.MenPaiDonateData;
        foreach (var (kind, count) in day.Donations)
            donations.MenPaiDonateList.Add(new() { DonateType = kind, TodayDonateCnt = count });

        // Includes sects that he has left, which lets the client show his former offices.
        foreach (var (sect, office) in own.Offices)
        {
            push.HistoryMenPaiList.Add((ushort)sect);
            push.MenPaiOfficeRecordData.OffRecordList.Add(new() { MenPaiID = sect, OfficeLevel = office });
        }
    });

    private static void Join(Player player, uint id)
    {
        var own = player.Role.Get<Membership>();
        var sect = Tables<MenPaiBaseConfig>.Get(row => row.MenPaiID == id && row.IsLocked != 1);
        // The comparison is strict: a sect with UnlockChapter 3 can be joined once chapter 4 is
        // open.
        Refusal.Unless(own.Sect == 0 && sect.UnlockChapter < player.Role.Get<Progress>().LastOpenChapter(), RefusalReason.NotYet);
        // Keeps an office from an earlier stay, because Membership.Join adds level 1 only for a
        // sect that isn't in Offices yet.
        own.Join(id);
        // The encounter of the day depends on the sect, so the client needs the new one.
        MenPaiPeopleRules.PushEncounters(player);
    }

    private static void Leave(Player player, float priceShare)
    {
        var own = player.Role.Get<Membership>();
        // Read while Sect still names the old sect; it's set to 0 further down.
        var price = Tables<MenPaiBaseConfig>.Get(row => row.MenPaiID == own.Sect).NeedGongXian;
        // The cast drops fractions: 99 at a share of 0.5 costs 49.
        player.Pay(c_merit, (uint)(price * priceShare));
        // Finds at most the hero's own task, and only if its time is over. It has to run before
        // Task is cleared, as the reward would be lost otherwise. An unfinished task is dropped
        // without pay.
        var errand = Tables<MenPaiTaskConfig>.Rows.Find(task => IsDone(own, task));
        if (errand is not null)
            player.Mail("师门旧差|Your last sect task", "差事已经办妥，这份酬劳仍归你。|It was finished, so its reward is still yours.", RewardOf(player.Role, errand));

        // Offices stays, for a later return. Training stays as well, and can still be finished
        // without a sect, because FinishTraining doesn't ask for an office.
        own.Sect = 0;
        own.Task = new();
        MenPaiPeopleRules.PushEncounters(player);
    }

    /// <summary>Whether this is the hero's task, and its time is over.</summary>
    private static bool IsDone(Membership own, MenPaiTaskConfig task) =>
        own.Task.TaskID == task.TaskID && own.Task.StartTaskTime + task.TaskTime <= GameServer.Now;

    private static Prize[] RewardOf(Role role, MenPaiTaskConfig task)
    {
        // A privilege of 0.2 gives a share of 1.2, so a count of 7 becomes 8.4 and is cut to 8.
        var share = 1 + RequestDispatcher.Privilege(role, PrivilegeType.PRIVILEGE_MENPAI_TASK);
        return [.. Prize.BootyForLevel(task.BootyID, role.Base.Level).Select(prize => prize with { Count = (uint)(prize.Count * share) })];
    }

    private static void Donate(Player player, MenPaiDonateConfig kind)
    {
        var given = player.Role.GetToday<SectDay>().Donations;
        given[kind.DonateType] = given.GetValueOrDefault(kind.DonateType) + 1;
        Refusal.Unless(player.Role.Get<Membership>().Sect != 0, RefusalReason.NotYet);
        var limit = kind.DailyDonateTimes + RequestDispatcher.Privilege(player.Role, PrivilegeType.PRIVILEGE_MENPAI_DONATE);
        // The count includes this donation: with 3 a day and a privilege of 1, the fourth passes
        // and the fifth is refused. DailyDonateTimes 0 means no limit, whatever the privilege.
        Refusal.Unless(kind.DailyDonateTimes == 0 || given[kind.DonateType] <= limit, RefusalReason.LastOneToday);
        player.Pay((CurrencyType)kind.MoneyType, kind.MoneyCnt);
        player.Give(c_merit, kind.AddGongXian);
    }

    private static void StartTraining(Player player, byte kind)
    {
        var own = player.Role.Get<Membership>();
        var office = Membership.OfficeOf(player.Role);
        // A running training is tested first, so asking again meanwhile doesn't use up one of the
        // day's. The count is compared before it grows: with 3 a day, the values 0, 1 and 2 pass.
        Refusal.Unless(own.Training.StartXiuLianTime == 0 && player.Role.GetToday<SectDay>().Trainings++ < office.DailyXiuLianCnt, RefusalReason.TooMany);
        if (kind == c_taught)
            player.Pay((CurrencyType)office.TeachXiuLianMoneyType, office.TeachXiuLianMoneyCnt);
        else
            player.Pay((CurrencyType)office.SelfXiuLianMoneyType, office.SelfXiuLianMoneyCnt);

        // Stores the level at the start, since the gain is based on it even if the hero levels up
        // before he finishes.
        own.Training = new() { StartXiuLianTime = GameServer.Now, XiuLianType = kind, StartXiuLianRoleLv = player.Role.Base.Level };
    }

    private static void FinishTraining(Player player, CSBootyAwardList rewards)
    {
        var own = player.Role.Get<Membership>();
        var start = own.Training.StartXiuLianTime;
        var duration = Tables<MenPaiParamConfig>.Rows[0].XiuLianTime;
        // A start time of 0 means that no training is running. Without that test, 0 plus the
        // duration would long be over and pay a reward for nothing.
        Refusal.Unless(start != 0 && start + duration <= GameServer.Now, RefusalReason.NotYet);
        var level = Tables<PlayerExpConfig>.Get(row => row.Level == own.Training.StartXiuLianRoleLv);
        var gain = own.Training.XiuLianType == c_taught ? level.TeachXiuLianAddXiuWei : level.SelfXiuLianAddXiuWei;
        var attributes = new CSActorAttrData();
        player.Role.FillAttributes(attributes);
        // The bonus is that of the hero's attributes now, not at the start: a gain of 1000 with a
        // ratio of 0.25 becomes 1250.
        player.Reward(rewards, new Prize(BootyItemType.BOOTY_ITEM_TYPE_XIUWEI, 0, (uint)(gain * (1 + attributes.XiuLianXiuWeiRatio))));
        // Sets the start time back to 0, which allows the next training and prevents a second
        // reward for this one.
        own.Training = new();
    }

    /// <summary>Registers a handler after which the hero's data in his sect is sent.</summary>
    private void OnSectRequest<TReq, TRes>(Action<Player, TReq, TRes> rule) where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage =>
        On<TReq, TRes>((player, req, res) =>
        {
            // A refusal in the handler leaves here as an exception, so the state is sent only
            // after success, and with all of the handler's changes in it.
            rule(player, req, res);
            Push(player);
        });
}

using net;
using ProtoBase;
using ResDef;

namespace PracticeServer;

/// <summary>
/// An activity whose configuration and progress are pushed to the client. Both are sent when it is unlocked, at each login and on each new day;
/// progress also after each request and each deed that it follows.
/// </summary>
/// <param name="gate">The function that unlocks the activity; null when it is open to all.</param>
public abstract class Festival(FuncType? gate = null, params Deed[] follows) : Feature
{
    public sealed override FuncType? Gate => gate;

    /// <summary>The tasks whose progress is pushed when the hero does something that they count.</summary>
    protected virtual IEnumerable<FestivalTask> Tasks => [];

    /// <summary>Key of the festival's counts in the save file. A renamed class returns its old name.</summary>
    public virtual string SavedAs => GetType().Name;

    public override void OnRoleLogin(Player player) => CountDayAndPush(player);

    public sealed override void OnNewDay(Player player) => CountDayAndPush(player);

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (!IsOpen(player.Role) || !IsFor(player))
            return;

        if (deed == Deed.LevelUp && !FuncOpenRules.IsOpenAt(player.Role.Base.Level - amount, gate))
            CountDayAndPush(player);
        else if (follows.Contains(deed) || Tasks.Any(task => task.Goal.IsAdvancedBy(deed)))
            PushProgress(player);
    }

    protected static byte Flag(bool isSo) => Convert.ToByte(isSo);

    /// <summary>The entry with this number, counted from 1. Refuses the request when there is none.</summary>
    protected static T Numbered<T>(IReadOnlyList<T> entries, long number) =>
        number >= 1 && number <= entries.Count ? entries[(int)number - 1] : throw new Refusal(RefusalReason.NoSuchThing);

    /// <summary>All entries with their numbers, from 1.</summary>
    protected static IEnumerable<(int Number, T Entry)> Numbered<T>(IEnumerable<T> entries) => entries.Select(static (entry, i) => (i + 1, entry));

    /// <summary>The entry with this key. Refuses the request when there is none.</summary>
    protected static T GetEntry<TKey, T>(Dictionary<TKey, T> entries, TKey key) where TKey : notnull =>
        entries.TryGetValue(key, out var entry) ? entry : throw new Refusal(RefusalReason.NoSuchThing);

    /// <summary>Limits a ware to one purchase a season.</summary>
    /// <param name="bought">Stores the time of the purchase, under key 0.</param>
    protected static Ware OnceASeason(Ware ware, TallyPage bought) => ware with
    {
        Check = player => Refusal.Unless(!bought.Of(player).Has(0), RefusalReason.DoneAlready),
        Paid = player => bought.Of(player)[0] = (int)GameServer.Now,
    };

    protected static Prize[] Claim(Player player, TallyPage taken, long id, FestivalTask task) =>
        taken.Of(player).Take(id, task.Prizes, task.IsDone(player));

    /// <summary>Takes the rewards of all completed tasks that are left.</summary>
    /// <param name="taken">Counts the claimed rewards by the tasks' numbers.</param>
    protected static Prize[] ClaimRest(Player player, TallyPage taken, IEnumerable<FestivalTask> tasks) => taken.Of(player).TakeRest(
        from task in Numbered(tasks) where task.Entry.IsDone(player) select ((long)task.Number, task.Entry.Prizes));

    /// <summary>Pushes the activity's configuration: tasks, prices and rewards.</summary>
    protected virtual void PushConfig(Player player)
    {
    }

    /// <summary>Pushes the hero's progress in the activity.</summary>
    protected virtual void PushProgress(Player player)
    {
    }

    protected Tally AllTime(Role role) => Page.AllTime(role);

    protected Tally ThisSeason(Role role) => Page.ThisSeason(role);

    protected Tally Today(Role role) => Page.Today(role);

    /// <summary>Registers a handler that is refused while the activity is closed to the hero, and pushes his progress afterwards.</summary>
    protected void OnRequest<TReq, TRes>(Action<Player, TReq, TRes> rule) where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage =>
        On<TReq, TRes>((player, req, res) =>
        {
            CheckOpen(player);
            rule(player, req, res);
            PushProgress(player);
        });

    /// <param name="rule">Returns the rewards to give.</param>
    protected void OnClaim<TReq, TRes>(Func<Player, TReq, Prize[]> rule) where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage, IRewardReply =>
        OnRequest<TReq, TRes>((player, req, res) => player.Reward(res.Rewards, rule(player, req)));

    protected bool IsOpen(Role role) => FuncOpenRules.IsOpen(role, gate);

    protected void CheckOpen(Player player) => Refusal.Unless(IsOpen(player.Role), RefusalReason.NotYet);

    /// <summary>Number of days on which the hero has logged in since the activity was unlocked.</summary>
    protected int DaysSeen(Role role) => role.Get<WelfareVisits>().Days.GetValueOrDefault(Page.Name);

    private TallyPage Page => new(SavedAs);

    /// <summary>Counts the day as visited, and pushes configuration and progress.</summary>
    private void CountDayAndPush(Player player)
    {
        var role = player.Role;
        if (!IsOpen(role))
            return;

        if (role.GetToday<WelfareVisits>().Days.TryAdd(Page.Name, 1))
            role.Get<WelfareVisits>().Days[Page.Name] = DaysSeen(role) + 1;

        PushConfig(player);
        PushProgress(player);
    }

    private sealed class WelfareVisits
    {
        public Dictionary<string, int> Days = [];
    }
}

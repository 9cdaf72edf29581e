using net;
using PracticeServer.Items;
using PracticeServer.MainHall;
using PracticeServer.Rules;
using PracticeServer.World;
using ProtoBase;
using ResDef;

namespace PracticeServer.Welfare;

/// <summary>
/// An activity that the game knows only from pushes. They are sent when it opens to the hero, at each login and each new day; how far
/// he is, also after each claim and each deed that it follows.
/// </summary>
public abstract class WelfareFeature(FuncType gate, params Deed[] follows) : Feature
{
    public override FuncType? Gate => gate;

    public override void OnRoleLogin(Player player)
    {
        player.Role.OfToday<WelfareTold>().Features.Remove(GetType().Name);
        OnTime(player);
    }

    public sealed override void OnTime(Player player)
    {
        if (!IsOpen(player.Role) || !player.Role.OfToday<WelfareTold>().Features.Add(GetType().Name)) return;
        BeginDay(player.Role);
        Describe(player);
        Report(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.LevelUp) OnTime(player);
        if (follows.Contains(deed) && IsOpen(player.Role)) Report(player);
    }

    protected static byte Flag(bool isSet) => Convert.ToByte(isSet);

    /// <summary>The step with this number, counted from 1.</summary>
    protected static T Numbered<T>(T[] steps, long number) => number >= 1 && number <= steps.Length ? steps[number - 1] : throw new Refusal(RefusalReason.NoSuchThing);

    protected static T Named<TKey, T>(Dictionary<TKey, T> steps, TKey key) where TKey : notnull =>
        steps.TryGetValue(key, out var step) ? step : throw new Refusal(RefusalReason.NoSuchThing);

    /// <summary>Pushes what it offers.</summary>
    protected virtual void Describe(Player player)
    {
    }

    /// <summary>Pushes how far the hero is.</summary>
    protected virtual void Report(Player player)
    {
    }

    protected bool IsOpen(Role role) => OpenRules.IsOpen(role, gate);

    protected Tally Ever(Role role) => role.Of<WelfareBook>().PageOf(this);

    protected Tally ThisSeason(Role role) => role.OfSeason<WelfareBook>().PageOf(this);

    protected Tally Today(Role role) => role.OfToday<WelfareBook>().PageOf(this);

    /// <summary>A request that is answered while the activity is open to the hero.</summary>
    protected void OnChange<TReq, TRes>(Action<Player, TReq, TRes> rule) where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage => On<TReq, TRes>((player, req, res) =>
    {
        CheckOpen(player);
        rule(player, req, res);
        Report(player);
    });

    /// <param name="rule">Says what he gets.</param>
    protected void OnClaim<TReq, TRes>(Func<Player, TReq, Prize[]> rule) where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage, IRewardReply =>
        OnChange<TReq, TRes>((player, req, res) => player.Reward(res.Rewards, rule(player, req)));

    protected void CheckOpen(Player player) => Refusal.Unless(IsOpen(player.Role), RefusalReason.NotYet);

    /// <summary>On how many days the hero has come since it opened to him.</summary>
    protected int DaysSeen(Role role) => role.Of<WelfareVisits>().Days.GetValueOrDefault(GetType().Name);

    private void BeginDay(Role role)
    {
        if (role.OfToday<WelfareVisits>().Days.TryAdd(GetType().Name, 1)) role.Of<WelfareVisits>().Days[GetType().Name] = DaysSeen(role) + 1;
    }

    private sealed class WelfareTold
    {
        public HashSet<string> Features = [];
    }

    private sealed class WelfareVisits
    {
        public Dictionary<string, int> Days = [];
    }

    private sealed class WelfareBook
    {
        public Dictionary<string, Tally> Pages = [];

        public Tally PageOf(Feature feature) => Pages.TryGetValue(feature.GetType().Name, out var page) ? page : Pages[feature.GetType().Name] = new();
    }
}

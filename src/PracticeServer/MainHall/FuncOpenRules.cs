using net;
using ResDef;

namespace PracticeServer;

/// <summary>What opens (MainHall/FuncOpen, Shared/Session/FuncOpen). Unlocks functions as the hero progresses, and sends the schedule of activities.</summary>
public sealed class FuncOpenRules : Feature
{
    public override ActivityType[] Activities =>
    [
        ActivityType.ACTIVITY_TYPE_CHANNEL_GIFT, ActivityType.ACTIVITY_TYPE_USER_PROTOCOL_BTN, ActivityType.ACTIVITY_TYPE_USER_PRIVACY_BTN,
        ActivityType.ACTIVITY_TYPE_MULTILANGUAGE,
    ];

    /// <summary>Hides all purchases on the world for app store reviewers, if the client's SDK settings ask for that, too.</summary>
    public override ActivityType[] ActivitiesFor(Player player) =>
        player.Role.Base.WorldID == Regions.ReviewWorld ? [.. Activities, ActivityType.ACTIVITY_TYPE_SHIELD_CHARGE] : Activities;

    public FuncOpenRules() => On<CSGuideFuncOpenedReq, CSGuideFuncOpenedRes>(static (player, _, res) => FillOpenFunctions(player, res));

    /// <summary>Fills the list of functions that the hero has unlocked.</summary>
    public static void FillOpenFunctions(Player player, CSGuideFuncOpenedRes res)
    {
        OpenedFunctions.Update(player.Role);
        var opened = OpenedFunctions.Of(player.Role);
        foreach (var func in Tables<FuncOpenConfig>.Rows.Where(func => opened.Contains(func.FuncID)))
            res.FuncOpenedList.Add(func.FuncID);
    }

    /// <summary>Whether the hero has unlocked a function; true for none.</summary>
    public static bool IsOpen(Role role, FuncType? gate) => IsOpenAt(role.Base.Level, gate) || OpenedFunctions.Of(role).Contains((uint)gate!);

    /// <summary>Whether a function opens to new heroes at this level or below; true for none.</summary>
    public static bool IsOpenAt(int level, FuncType? gate) =>
        gate is null || Tables<FuncOpenConfig>.Rows.Exists(func => func.FuncID == (uint)gate && func.OpenLevel <= level);

    /// <summary>The level at which a function opens to new heroes.</summary>
    public static uint LevelOf(FuncType func) => Tables<FuncOpenConfig>.Get(row => row.FuncID == (uint)func).OpenLevel;

    /// <summary>The function's name in both languages, as its button shows it.</summary>
    public static string NameOf(FuncType func)
    {
        List<FuncOpenConfig>[] languages = [Tables<FuncOpenConfig>.Rows, Tables<FuncOpenConfig>.EnglishRows];
        return string.Join('|', languages.Select(rows => rows.Find(row => row.FuncID == (uint)func)!.FuncName));
    }

    public override void OnRoleLogin(Player player)
    {
        OpenedFunctions.Update(player.Role);

        // The game also asks for them, but only after his team has come, to whose mode it turns at once.
        player.Push<CSGuideFuncOpenedRes>(push => FillOpenFunctions(player, push));
        PushSchedule(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.LevelUp)
            PushSchedule(player);
    }

    /// <summary>Sends the schedule again when a festival has ended, because the client doesn't watch the end times itself.</summary>
    public override void OnHeartbeat(Player player)
    {
        var told = player.Role.GetThisSeason<EndedFestivals>();
        var ended = RequestDispatcher.InSeason(player.Role).Count(feature => feature.Festivals.Length > 0 && feature.IsInResultTime(player.Role));
        if (told.Count == ended)
            return;

        told.Count = ended;
        PushSchedule(player);
    }

    private static void PushSchedule(Player player) => player.Push<CSNotifyActivityOpenConfig>(push =>
    {
        var features = RequestDispatcher.ShownTo(player).Where(feature => IsOpen(player.Role, feature.Gate)).ToList();
        foreach (var type in features.Gather(feature => feature.ActivitiesFor(player)).Distinct())
            push.ActivityList.Add(new() { ActivityType = (int)type });

        var festivals = features.SelectMany(static feature => feature.Festivals.Select(type => (type, feature)));
        foreach (var (type, feature) in festivals.DistinctBy(static festival => festival.type))
        {
            var entry = push.ActivityList.AddNew();
            var season = feature.SeasonOf(player.Role);
            entry.ActivityID = season.Number;
            entry.ActivityType = (int)type;
            entry.OpenTime = season.Begin;
            entry.EndTime = season.End - feature.ResultTime;
            entry.DelayTime = feature.ShowsResult ? feature.ResultTime : 0;
        }
    });

    /// <summary>Number of ended festivals that the client's schedule shows.</summary>
    private sealed class EndedFestivals
    {
        public int Count;
    }
}

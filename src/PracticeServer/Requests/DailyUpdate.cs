using net;

namespace PracticeServer;

/// <summary>Runs the features' hooks for a login and for a new day while the hero is online.</summary>
public static class DailyUpdate
{
    public static void BeginVisit(this Player player) => player.BeginDay(static (feature, player) => feature.OnRoleLogin(player));

    /// <summary>
    /// Called before each request and each delayed reply. On the first one after midnight it pushes the new time and role data and runs the features' OnNewDay.
    /// </summary>
    public static void UpdateDay(this Player player)
    {
        EndedRounds.KeepRanks(player.Server);
        if (!player.HasRole)
            return;

        player.Role.RepairTimes();
        if (player.ToldDay == Season.Of(player.Role))
            return;

        player.PushTime();
        player.Push<CSNotifyRoleDataDirty>(push =>
        {
            player.Role.FillRoleData(push.RoleData);
            push.RoleData.HaveBagData = 0;
        });
        player.BeginDay(static (feature, player) => feature.OnNewDay(player));
        player.Server.Save.Save();
    }

    public static void PushTime(this Player player) => player.Push<CSNotifySvrTime>(push =>
    {
        var now = player.Server.Clock.GetLocalNow();
        push.SvrTime = (uint)now.ToUnixTimeSeconds();
        push.tz_minuteswest = (int)now.Offset.TotalSeconds;
    });

    private static void BeginDay(this Player player, Action<Feature, Player> tell)
    {
        player.ToldDay = Season.Of(player.Role);
        Bots.UpdateTraining(player.Server);
        UnclaimedRewards.Send(player);
        RequestDispatcher.Features.TryForEach(player, static (feature, player) => feature.MailWhatIsDue(player));
        RequestDispatcher.ShownTo(player).TryForEach(player, tell);
        if (player.Role.GetToday<Deeds>()[Deed.Visit] == 0)
            player.CountDeed(Deed.Visit);
    }
}

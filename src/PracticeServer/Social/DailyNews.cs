using net;

namespace PracticeServer;

/// <summary>Tells each player who is online at midnight of an invented gambling win.</summary>
public sealed class DailyNews : Feature
{
    /// <summary>Type of a broadcast whose second parameter is an amount of gold.</summary>
    private const byte c_money = 15;

    private const int c_leastWon = 12_000, c_mostWon = 90_000;

    public override void OnNewDay(Player player)
    {
        var bots = player.Server.Bots;
        player.Push<CSBroadcastNotifyRes>(push =>
        {
            push.Type = c_money;
            push.Msg = player.Localize("昨夜{0}在赌坊赢了{1}金币！|{0} won {1} Gold at dice last night!");
            push.FormatMsg.Params.Add(bots[ServerRandom.Instance.Next(bots.Length)].Base.RoleName);
            push.FormatMsg.Params.Add($"{ServerRandom.Instance.Next(c_leastWon, c_mostWon)}");
        });
    }
}

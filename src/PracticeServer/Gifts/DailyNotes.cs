namespace PracticeServer;

/// <summary>Records how many notes the hero has spent on each day of the season.</summary>
public sealed class DailyNotes : Feature
{
    /// <summary>Notes by day, from the season's first.</summary>
    public static int[] Of(Role role) => role.GetThisSeason<TopUpDays>().Amounts;

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.Recharge)
            Of(player.Role)[Season.Of(player.Role).Day - 1] += amount;
    }

    private sealed class TopUpDays
    {
        public int[] Amounts = new int[Season.Days];
    }
}

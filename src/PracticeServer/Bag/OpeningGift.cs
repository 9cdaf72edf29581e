using ResDef;

namespace PracticeServer;

/// <summary>The items that a hero gets when he unlocks a function.</summary>
public static class OpeningGift
{
    public static void GiveOnce(Player player, FuncType function, uint bootyId, ref bool isGiven)
    {
        if (isGiven || !FuncOpenRules.IsOpen(player.Role, function))
            return;

        isGiven = true;
        foreach (var prize in Prize.Booty(bootyId))
            player.Give(prize);
    }
}

using ResDef;

namespace PracticeServer;

/// <summary>The items that a hero gets when he unlocks a function.</summary>
public static class OpeningGift
{
    public static void GiveOnce(Player player, FuncType function, uint bootyId, ref bool isGiven)
    {
        if (isGiven || player.Role.Base.Level < Tables<FuncOpenConfig>.Get(row => row.FuncID == (uint)function).OpenLevel) return;
        isGiven = true;
        foreach (var prize in Prize.Booty(bootyId)) player.Give(prize);
    }
}

using ResDef;

namespace PracticeServer;

/// <summary>Kinds of task requirements. The values are those of the config tables.</summary>
public enum Goal
{
    ReachLevel = 1,

    /// <summary>Number of levels won in the chapter given by the parameter.</summary>
    WinChapter = 2,

    /// <summary>Whether the level given by the parameter was won.</summary>
    WinThisLevel = 3,
    ReachFightValue = 4,
    WearPieces = 5,

    // The following count deeds; see GetCountedDeed.
    Visit = 10,
    WinLevel = 11,
    KillMonster = 12,
    SpendGold = 13,
    SpendDiamond = 14,
    SpendStamina = 15,
    RedeemCode = 16,
    Recharge = 17,
    BuyInShop = 18,
    BuyGold = 19,
    BuyStamina = 20,
    OpenBox = 21,
    Tour = 22,
    LevelUp = 23,
    Chat = 30,
    MakeFriend = 31,
    FightPlayer = 32,
    BeatPlayer = 33,
}

public static class Goals
{
    /// <param name="deeds">The counts to look at: <c>role.GetToday&lt;Deeds&gt;()</c>, those of the season, or null for all time.</param>
    public static int GetProgress(this Role role, Goal goal, int parameter = 0, Deeds? deeds = null) => goal switch
    {
        Goal.ReachLevel => role.Base.Level,
        Goal.WinChapter => Progress.Story.Count(level => level.ChapterID == parameter && role.Get<Progress>().Won.ContainsKey(level.LevelID)),
        Goal.WinThisLevel => role.Get<Progress>().Won.GetValueOrDefault((uint)parameter),
        Goal.ReachFightValue => (int)Math.Min(int.MaxValue, role.Base.FightVal),
        Goal.WearPieces => role.Get<Bag>().Pieces.Count(static piece => piece.IsWorn),
        _ => goal.GetCountedDeed() is { } deed ? (deeds ?? role.Get<Deeds>())[deed] : 0,
    };

    public static int GetProgress(this Role role, ResBehaviorRule rule, Deeds? deeds = null) => role.GetProgress((Goal)rule.Type, rule.Param[0], deeds);

    /// <summary>Whether the deed can change the progress towards the goal.</summary>
    public static bool IsAdvancedBy(this Goal goal, Deed deed) => deed == (goal == Goal.ReachLevel ? Deed.LevelUp : goal.GetCountedDeed());

    // No default arm, so that the compiler reports a goal that is missing here.
#pragma warning disable CS8524
    /// <summary>The deed whose count is the progress; null for goals that look at the hero's state.</summary>
    private static Deed? GetCountedDeed(this Goal goal) => goal switch
    {
        Goal.ReachLevel or Goal.WinChapter or Goal.WinThisLevel or Goal.ReachFightValue or Goal.WearPieces => null,
        Goal.Visit => Deed.Visit,
        Goal.WinLevel => Deed.WinLevel,
        Goal.KillMonster => Deed.KillMonster,
        Goal.SpendGold => Deed.SpendGold,
        Goal.SpendDiamond => Deed.SpendDiamond,
        Goal.SpendStamina => Deed.SpendStamina,
        Goal.RedeemCode => Deed.RedeemCode,
        Goal.Recharge => Deed.Recharge,
        Goal.BuyInShop => Deed.BuyInShop,
        Goal.BuyGold => Deed.BuyGold,
        Goal.BuyStamina => Deed.BuyStamina,
        Goal.OpenBox => Deed.OpenBox,
        Goal.Tour => Deed.Tour,
        Goal.LevelUp => Deed.LevelUp,
        Goal.Chat => Deed.Chat,
        Goal.MakeFriend => Deed.MakeFriend,
        Goal.FightPlayer => Deed.FightPlayer,
        Goal.BeatPlayer => Deed.BeatPlayer,
    };
#pragma warning restore CS8524
}

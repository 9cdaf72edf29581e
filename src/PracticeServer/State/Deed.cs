namespace PracticeServer;

/// <summary>Actions of a hero that tasks and achievements count. Saved by name: don't rename a value.</summary>
public enum Deed
{
    /// <summary>Logged in; counted once a day.</summary>
    Visit,
    LevelUp,

    /// <summary>Won a stage of the story.</summary>
    WinLevel,
    LoseLevel,
    KillMonster,
    SpendGold,
    SpendDiamond,
    SpendStamina,
    RedeemCode,
    WatchBossVideo,
    RollDice,

    /// <summary>Collected the rewards of an idle tour.</summary>
    Tour,
    Chat,
    MakeFriend,
    FightPlayer,
    BeatPlayer,

    /// <summary>Upgraded equipment; counted once for each level.</summary>
    RaiseEquip,

    /// <summary>Bought something for notes; counts the price.</summary>
    Recharge,
    BuyInShop,
    BuyGold,
    BuyStamina,

    /// <summary>Drew from the shop's boxes; counted once for each prize.</summary>
    OpenBox,

    /// <summary>Visited the game's guild in the app that hosts the client, which reports it.</summary>
    SeeGuild,

    /// <summary>Got the reward of an errand of the world map. Only the count of all time has it.</summary>
    RunErrand,

    /// <summary>Beat a lord of the underworld.</summary>
    BeatLord,
}

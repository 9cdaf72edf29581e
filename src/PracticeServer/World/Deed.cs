namespace PracticeServer;

/// <summary>Actions of a hero that tasks and achievements count. Saved by name: don't rename a value.</summary>
public enum Deed
{
    /// <summary>Once for each day on which the hero came.</summary>
    Visit,
    LevelUp,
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
    SendStamina,

    /// <summary>Once for each level of a piece of equipment.</summary>
    RaiseEquip,
    ReforgeEquip,
    InlayStone,
    CompoundStone,
    DecomposeEquip,

    /// <summary>The price of what was bought for money.</summary>
    Recharge,
    BuyInShop,
    BuyGold,
    BuyStamina,

    /// <summary>Once for each prize from the shop's own boxes.</summary>
    OpenBox,

    /// <summary>Is no longer counted, but stands in saves.</summary>
    TurnWheel,

    /// <summary>Looked in on the game's guild in the app that hosts it, which tells of it.</summary>
    SeeGuild,
}

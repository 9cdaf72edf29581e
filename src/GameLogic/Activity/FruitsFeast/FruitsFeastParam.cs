namespace Q9Game;

/// <summary>Ids of the fruit feast's parameters, which the server sends.</summary>
public enum FruitsFeastParam : uint
{
    StepCurrency = 2,
    StepPrice = 3,
    DailySteps = 4,
    StepItem = 7,
    FruitCount = 9,

    /// <summary>A chain of this length clears all normal fruits.</summary>
    AllClearLength = 10,
    IconSize = 11,
    LineSeconds = 14,
    ExitSeconds = 15,
    EntrySeconds = 16,
    FlightSeconds = 17,
    ChainSound = 18,
}

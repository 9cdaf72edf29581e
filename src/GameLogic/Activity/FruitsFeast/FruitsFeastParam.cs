namespace Q9Game;

/// <summary>The numbers by which the server tunes the feast.</summary>
public enum FruitsFeastParam : uint
{
    StepCurrency = 2,
    StepPrice = 3,
    DailySteps = 4,
    StepItem = 7,
    FruitCount = 9,

    /// <summary>A chain of this length takes all plain fruits along.</summary>
    AllClearLength = 10,
    IconSize = 11,
    LineSeconds = 14,
    ExitSeconds = 15,
    EntrySeconds = 16,
    FlightSeconds = 17,
    ChainSound = 18,
}

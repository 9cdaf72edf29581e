namespace Q9Game;

/// <summary>Shows one by one what the player has unlocked.</summary>
public sealed class UnlockUIController : BaseLogicSys<UnlockUIController>;

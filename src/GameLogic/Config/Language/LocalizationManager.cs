namespace Q9Game;

/// <summary>The texts' language and the pictures that go with it.</summary>
public sealed class LocalizationManager : BaseLogicSys<LocalizationManager>;

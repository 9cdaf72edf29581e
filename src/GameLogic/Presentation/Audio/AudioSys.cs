namespace Q9Game;

/// <summary>Sounds and music.</summary>
public sealed class AudioSys : BaseLogicSys<AudioSys>;

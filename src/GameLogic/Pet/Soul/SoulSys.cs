namespace Q9Game;

/// <summary>Souls.</summary>
public sealed class SoulSys : BaseLogicSys<SoulSys>;

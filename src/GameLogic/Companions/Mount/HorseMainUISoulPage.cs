using ResDef;

namespace Q9Game;

/// <summary>Page with the mount's souls.</summary>
public sealed class HorseMainUISoulPage() : SoulPage(ResSoulType.SOUL_RES_HORSE);

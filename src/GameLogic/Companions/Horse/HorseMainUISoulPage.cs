using ResDef;

namespace Q9Game;

/// <summary>The souls of the mount.</summary>
public sealed class HorseMainUISoulPage() : SoulPage(ResSoulType.SOUL_RES_HORSE);

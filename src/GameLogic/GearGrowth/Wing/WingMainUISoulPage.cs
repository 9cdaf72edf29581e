using ResDef;

namespace Q9Game;

/// <summary>The souls of the wings.</summary>
public sealed class WingMainUISoulPage() : SoulPage(ResSoulType.SOUL_RES_WING);

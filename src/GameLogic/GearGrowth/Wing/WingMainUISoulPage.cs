using ResDef;

namespace Q9Game;

/// <summary>The plumes (souls) of the wings.</summary>
public sealed class WingMainUISoulPage() : SoulPage(ResSoulType.SOUL_RES_WING);

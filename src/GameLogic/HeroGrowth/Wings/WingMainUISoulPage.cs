using ResDef;

namespace Q9Game;

/// <summary>Page with the souls of the wings, called plumes.</summary>
public sealed class WingMainUISoulPage() : SoulPage(ResSoulType.SOUL_RES_WING);

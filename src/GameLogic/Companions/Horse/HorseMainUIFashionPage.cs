using ResDef;

namespace Q9Game;

/// <summary>Page with the mount's outfits.</summary>
public sealed class HorseMainUIFashionPage() : LooksPage(FashionType.HorseFashionType);

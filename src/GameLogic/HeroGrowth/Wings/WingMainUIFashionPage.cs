using ResDef;

namespace Q9Game;

/// <summary>Page with the outfits for wings.</summary>
public sealed class WingMainUIFashionPage() : LooksPage(FashionType.WingFashionType);

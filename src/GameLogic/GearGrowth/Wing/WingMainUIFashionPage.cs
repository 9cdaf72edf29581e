using ResDef;

namespace Q9Game;

/// <summary>The looks of the wings.</summary>
public sealed class WingMainUIFashionPage() : LooksPage(FashionType.WingFashionType);

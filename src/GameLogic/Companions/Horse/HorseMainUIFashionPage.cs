using ResDef;

namespace Q9Game;

/// <summary>The looks of the mount.</summary>
public sealed class HorseMainUIFashionPage() : LooksPage(FashionType.HorseFashionType);

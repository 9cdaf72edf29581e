namespace Q9Game;

/// <summary>The shop of the season.</summary>
public sealed class ThemeShopDataMgr : BaseLogicSys<ThemeShopDataMgr>;

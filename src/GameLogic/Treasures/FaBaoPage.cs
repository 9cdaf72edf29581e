namespace Q9Game;

/// <summary>Base class of the pages of <see cref="FaBaoNewMainUI"/>, which refresh when treasures, items or currencies change.</summary>
public abstract class FaBaoPage : GrowthPage
{
    protected static FaBaoNewDataMgr Data => FaBaoNewDataMgr.Instance;

    protected static FaBaoNewConfigMgr Configs => FaBaoNewConfigMgr.Instance;

    protected static IFaBaoNewUI UI => GameEvent.Get<IFaBaoNewUI>();

    protected override int[] Events => [IFaBaoNewUI_Event.FaBaoDataChange];
}

namespace Q9Game;

/// <summary>Base class of the pages of <see cref="FaBaoNewMainUI"/>, which refresh when treasures, items or currencies change.</summary>
public abstract class FaBaoPage : GrowthPage
{
    protected static FaBaoNewDataMgr Data => FaBaoNewDataMgr.Instance;

    protected static FaBaoNewConfigMgr Configs => FaBaoNewConfigMgr.Instance;

    protected static IFaBaoNewUI Events => GameEvent.Get<IFaBaoNewUI>();

    protected override int[] Changes => [IFaBaoNewUI_Event.FaBaoDataChange];
}

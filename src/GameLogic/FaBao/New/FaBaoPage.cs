namespace Q9Game;

/// <summary>A page of the treasure hall. While it is shown it follows the treasures and what the player has.</summary>
public abstract class FaBaoPage : GrowthPage
{
    protected static FaBaoNewDataMgr Data => FaBaoNewDataMgr.Instance;

    protected static FaBaoNewConfigMgr Configs => FaBaoNewConfigMgr.Instance;

    protected static IFaBaoNewUI Events => GameEvent.Get<IFaBaoNewUI>();

    protected override int[] Changes => [IFaBaoNewUI_Event.FaBaoDataChange];
}

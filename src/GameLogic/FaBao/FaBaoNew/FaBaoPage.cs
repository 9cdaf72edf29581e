namespace Q9Game;

/// <summary>A page of the treasure hall. While it is shown it follows the treasures and what the player has.</summary>
public abstract class FaBaoPage : ChildPageBase
{
    protected static FaBaoNewDataMgr Data => FaBaoNewDataMgr.Instance;

    protected static FaBaoNewConfigMgr Configs => FaBaoNewConfigMgr.Instance;

    protected static IFaBaoNewUI Events => GameEvent.Get<IFaBaoNewUI>();

    public override void OnPageShowed(int oldShowType, int newShowType) => Refresh();

    protected abstract void Refresh();

    protected override void RegisterEvent()
    {
        AddUIEvent(IFaBaoNewUI_Event.FaBaoDataChange, RefreshIfShown);
        this.OnBelongingsChange(RefreshIfShown);
    }

    protected void RefreshIfShown()
    {
        if (Visible) Refresh();
    }
}

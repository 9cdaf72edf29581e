namespace Q9Game;

/// <summary>A page that refreshes when it is shown and, while visible, when the player's items, currencies, level or the page's own data change.</summary>
public abstract class GrowthPage : ChildPageBase
{
    /// <summary>Events of the page's own data, which have no arguments.</summary>
    protected abstract int[] Events { get; }

    public override void OnPageShowed(int oldShowType, int newShowType) => RefreshUI();

    public override void RefreshCurrentChildPage()
    {
        if (Visible)
            RefreshUI();
    }

    protected abstract void RefreshUI();

    protected override void RegisterEvent()
    {
        this.OnBelongingsChange(RefreshCurrentChildPage);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerLevelChange, RefreshCurrentChildPage);
        this.WatchOffers(RefreshCurrentChildPage, Events);
    }
}

namespace Q9Game;

/// <summary>A page that is filled whenever it is shown and, while it is, whenever the player's belongings, his level or its own data change.</summary>
public abstract class GrowthPage : ChildPageBase
{
    /// <summary>The events of its data, which have no arguments.</summary>
    protected abstract int[] Changes { get; }

    public override void OnPageShowed(int oldShowType, int newShowType) => RefreshUI();

    public override void RefreshCurrentChildPage()
    {
        if (Visible) RefreshUI();
    }

    protected abstract void RefreshUI();

    protected override void RegisterEvent()
    {
        this.OnBelongingsChange(RefreshCurrentChildPage);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerLevelChange, RefreshCurrentChildPage);
        this.WatchOffers(RefreshCurrentChildPage, Changes);
    }
}

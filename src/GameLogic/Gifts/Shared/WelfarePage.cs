using ResDef;

namespace Q9Game;

/// <summary>A tab page of an activity, with a banner. It refreshes when it is shown and, while it is visible, when its data changes.</summary>
/// <param name="activity">The banner counts down to its end. Null if the page has another end, or none.</param>
public abstract class WelfarePage(ActivityType? activity, TextDefine? rules = null) : ChildPageBase
{
    [Child] protected ActivityBanner m_banner;

    protected static WelfareDataMgr Data => WelfareDataMgr.Instance;

    protected static WelfareNetMgr Net => WelfareNetMgr.Instance;

    protected abstract int[] Events { get; }

    public override void OnPageShowed(int oldShowType, int newShowType) => Refresh();

    protected abstract void Refresh();

    protected override void ScriptGenerator()
    {
        base.ScriptGenerator();
        m_banner.Init(activity, rules);
    }

    protected override void RegisterEvent() => this.WatchOffers(
        () =>
        {
            if (Visible)
                Refresh();
        },
        Events);
}

using ResDef;

namespace Q9Game;

/// <summary>Base for the window of an activity, with its banner. It refreshes when it opens and when its data changes.</summary>
public abstract class ActivityWindow(ActivityType? activity, TextDefine? rules = null) : UIWindow
{
    [Child] protected ActivityBanner m_banner;

    protected abstract int[] Events { get; }

    protected abstract void Refresh();

    protected override void ScriptGenerator()
    {
        base.ScriptGenerator();
        m_banner.Init(activity, rules);
    }

    protected override void RegisterEvent() => this.WatchOffers(Refresh, Events);

    protected override void OnCreate() => Refresh();
}

using ResDef;

namespace Q9Game;

/// <summary>An activity in a window of its own, under its banner. Is filled when it opens and whenever its data change.</summary>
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

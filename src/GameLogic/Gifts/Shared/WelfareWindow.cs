using ResDef;

namespace Q9Game;

/// <summary>Base for windows of the welfare activities.</summary>
public abstract class WelfareWindow(ActivityType? activity, TextDefine? rules = null) : ActivityWindow(activity, rules)
{
    protected static WelfareDataMgr Data => WelfareDataMgr.Instance;

    protected static WelfareNetMgr Net => WelfareNetMgr.Instance;
}

using ResDef;

namespace Q9Game;

/// <summary>The definition of a tab in a <see cref="TabbedWindow"/>.</summary>
public sealed record WindowTab(int Id, Func<bool> IsOpen, Func<bool> IsRed, Action<SwitchPageMgr> Bind)
{
    public Func<string> Name { get; init; } = static () => "";

    /// <summary>Server time until which the rewards of an activity that has ended can still be claimed; null if it is running or has no such time.</summary>
    public Func<long?> LastClaim { get; init; } = static () => null;

    /// <summary>Server time of the end, for windows that count down; null if there is no end.</summary>
    public Func<long?> End { get; init; } = static () => null;

    public static WindowTab Of<TPage>(int id, Func<string> name, string icon, Func<bool> isOpen, Func<bool> isRed) where TPage : ChildPageBase, new() =>
        new(id, isOpen, isRed, pages =>
        {
            pages.BindChildPage<TPage>(id, name());
            pages.BindChildIcon(id, icon, icon);
        }) { Name = name };

    public static WindowTab Of<TPage>(Enum id, TextDefine name, string icon, Func<bool> isOpen, Func<bool> isRed) where TPage : ChildPageBase, new() =>
        Of<TPage>(Convert.ToInt32(id), () => G.R(name), icon, isOpen, isRed);

    /// <summary>Makes a tab that exists while its activity is open.</summary>
    public static WindowTab Of<TPage>(Enum id, TextDefine name, string icon, ActivityType activity, Func<bool> isRed) where TPage : ChildPageBase, new() =>
        Of<TPage>(id, name, icon, () => ActivityDataMgr.Instance.IsActivtyOpen(activity), isRed) with { End = EndOf(activity) };

    /// <summary>Makes a tab that exists as long as the rewards of its activity can be claimed.</summary>
    public static WindowTab OfUntilRewardsEnd<TPage>(Enum id, TextDefine name, string icon, ActivityType activity, Func<bool> isRed)
        where TPage : ChildPageBase, new() =>
        Of<TPage>(id, name, icon, activity, isRed) with
        {
            IsOpen = () => ActivityDataMgr.Instance.IsActivtyOpenAndDelay(activity),
            LastClaim = LastClaimOf(activity),
        };

    /// <inheritdoc cref="LastClaim"/>
    public static Func<long?> LastClaimOf(ActivityType activity) => () =>
        ActivityDataMgr.Instance.GetDelayActivityEntry(activity) is { } over ? over.EndTime + over.DelayTime : null;

    /// <summary>The end of an activity in server time: null if it is open without an end, 0 if it is over.</summary>
    public static Func<long?> EndOf(ActivityType activity) => () =>
        ActivityDataMgr.Instance.GetActivityEntry(activity)?.EndTime ?? (ActivityDataMgr.Instance.IsActivtyOpen(activity) ? null : 0);
}

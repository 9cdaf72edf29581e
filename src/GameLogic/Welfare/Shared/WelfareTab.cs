/*
 * Describes a possible tab as an id and three delegates, so that TabbedWelfareUI can filter, bind
 * and mark tabs without knowing their page types.
 */
using ResDef;

namespace Q9Game;

/// <summary>An activity that may have a tab in a <see cref="TabbedWelfareUI"/>.</summary>
public sealed record WelfareTab(int Id, Func<bool> IsOpen, Func<bool> IsRed, Action<SwitchPageMgr> Bind)
{
    /// <summary>
    /// The enum's number is the key for page, icon and dot alike, so ids must differ within a
    /// window.
    /// </summary>
    public static WelfareTab Of<TPage>(Enum id, TextDefine name, string icon, Func<bool> isOpen, Func<bool> isRed) where TPage : ChildPageBase, new() =>
        new(Convert.ToInt32(id), isOpen, isRed, pages =>
        {
            pages.BindChildPage<TPage>(Convert.ToInt32(id), name);
            pages.BindChildIcon(Convert.ToInt32(id), icon, icon);
        });

    public static WelfareTab Of<TPage>(Enum id, TextDefine name, string icon, ActivityType activity, Func<bool> isRed) where TPage : ChildPageBase, new() =>
        Of<TPage>(id, name, icon, () => ActivityDataMgr.Instance.IsActivtyOpen(activity), isRed);
}

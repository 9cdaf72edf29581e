using Engine;

namespace Q9Game;

/// <summary>The figures that an event puts on the floor.</summary>
public abstract class JiangHuCrowd<T> : UIWindowWidget where T : JiangHuUIFigure, new()
{
    private SceneObject m_itemMember;

    protected List<T> Members { get; } = [];

    protected abstract int[] Events { get; }

    protected abstract void Refresh();

    protected override void RegisterEvent() => WatchUIEvents(Refresh, Events);

    protected override void OnCreate() => Refresh();

    protected void ShowMembers<TData>(IReadOnlyList<TData> all, Action<T, TData> fill)
    {
        AdjustIconNum(Members, all.Count, transform, m_itemMember);
        foreach (var (figure, data) in Members.Zip(all)) fill(figure, data);
    }
}

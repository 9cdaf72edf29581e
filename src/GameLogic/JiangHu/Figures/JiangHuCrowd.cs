using Engine;

namespace Q9Game;

/// <summary>Figures that stand on the floor together.</summary>
public interface IJiangHuCrowd
{
    IEnumerable<JiangHuUIFigure> Figures { get; }
}

/// <summary>The figures that an event puts on the floor.</summary>
public abstract class JiangHuCrowd<T> : UIWindowWidget, IJiangHuCrowd where T : JiangHuUIFigure, new()
{
    private SceneObject m_itemMember;

    public IEnumerable<JiangHuUIFigure> Figures => Members;

    protected List<T> Members { get; } = [];

    protected abstract int[] Events { get; }

    protected abstract void Refresh();

    protected override void RegisterEvent() => WatchUIEvents(Refresh, Events);

    protected override void OnCreate() => Refresh();

    /// <param name="isHis">Who is still there keeps his figure, and what it is doing.</param>
    protected void ShowMembers<TData>(IReadOnlyList<TData> all, Action<T, TData> fill, Func<T, TData, bool>? isHis = null)
    {
        var kept = isHis is null ? [] : Members.FindAll(figure => all.Any(data => isHis(figure, data)));
        Members.RemoveAll(kept.Contains);
        Members.InsertRange(0, kept);
        AdjustIconNum(Members, all.Count, transform, m_itemMember);
        var free = new Queue<T>(Members.Skip(kept.Count));
        foreach (var data in all) fill(kept.Find(figure => isHis!(figure, data)) ?? free.Dequeue(), data);
    }
}

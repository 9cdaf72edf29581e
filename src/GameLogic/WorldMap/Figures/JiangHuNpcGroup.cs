using Engine;

namespace Q9Game;

/// <summary>Base of the groups of NPCs that a function puts on the world map.</summary>
public abstract class JiangHuNpcGroup<T> : UIWindowWidget where T : JiangHuUIFigure, new()
{
    private SceneObject m_itemMember;

    protected List<T> Members { get; } = [];

    protected abstract int[] Events { get; }

    protected abstract void Refresh();

    protected override void RegisterEvent() => WatchUIEvents(Refresh, Events);

    protected override void OnCreate() => Refresh();

    /// <summary>Shows a figure for each record.</summary>
    /// <param name="showsRecord">Whether a figure shows a record already. It is kept then, with its position and animation.</param>
    protected void ShowMembers<TData>(IReadOnlyList<TData> all, Action<T, TData> fill, Func<T, TData, bool>? showsRecord = null)
    {
        var kept = showsRecord is null ? [] : Members.FindAll(figure => all.Any(data => showsRecord(figure, data)));
        Members.RemoveAll(kept.Contains);
        Members.InsertRange(0, kept);
        AdjustIconNum(Members, all.Count, transform, m_itemMember);
        var free = new Queue<T>(Members.Skip(kept.Count));
        foreach (var data in all)
            fill(kept.Find(figure => showsRecord!(figure, data)) ?? free.Dequeue(), data);
    }
}

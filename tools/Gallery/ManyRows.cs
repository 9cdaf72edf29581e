/*
 * Gives the list only a count and a callback that makes the row for an index, using the child
 * "row" as its pattern.
 */
using Engine;

namespace Gallery;

/// <summary>Fills a list with a thousand rows.</summary>
public sealed class ManyRows : Component
{
    private const int c_count = 1000;

    protected override void Start() => SceneObject.Get<LoopListView>()!.Init(c_count, static (list, index) =>
    {
        var row = list.NewItem(list.Transform.Find("row")!.SceneObject);
        row.Transform.Find("m_textName")!.SceneObject.Get<Label>()!.Text = $"Row {index + 1} of {c_count}";
        return row;
    });
}

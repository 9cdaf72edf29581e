using System.Numerics;

namespace Engine;

/// <summary>
/// One of several texts, chosen from a list that opens over everything else. The node "Label" shows the choice; the
/// hidden node "Template" is the list, and the node "Item" in it a row; the node "Mark" of the chosen row is shown.
/// </summary>
[Element(null, typeof(Image))]
public sealed class DropDown : Selectable, IPointerClick
{
    /// <summary>Sorting order of the open list, above that of all windows.</summary>
    private const int c_listOrder = 30000;

    private readonly List<string> m_options = [];
    private int m_value;
    [Transient] private SceneObject? m_list, m_backdrop;

    /// <summary>Raised whenever the value changes, also from code.</summary>
    public Signal<int> Changed { get; } = new();

    public IReadOnlyList<string> Options
    {
        get => m_options;
        set => SetOptions(value);
    }

    /// <summary>The index of the chosen option.</summary>
    public int Value
    {
        get => m_value;
        set
        {
            var old = m_value;
            SetSilently(value);
            if (m_value != old)
                Changed.Raise(m_value);
        }
    }

    public Label? Label { get; set; }

    public SceneObject? Template { get; set; }

    public bool IsOpen => m_list.OrNull() is not null;

    /// <summary>Sets the value without raising <see cref="Changed"/>.</summary>
    public void SetSilently(int value)
    {
        m_value = Math.Clamp(value, 0, Math.Max(0, m_options.Count - 1));
        ShowValue();
    }

    public void SetOptions(IEnumerable<string> options)
    {
        var copy = options.ToArray();
        m_options.Clear();
        m_options.AddRange(copy);
        SetSilently(m_value);
    }

    public void Open()
    {
        if (IsOpen || Template.OrNull() is not { } template || template.Transform.FindDeep("Item") is null)
            return;

        m_backdrop = MakeBackdrop();
        m_list = template.Copy(Transform);
        m_list.Name = "List";
        SetSorting(m_list, c_listOrder);
        var row = m_list.Transform.FindDeep("Item")!.SceneObject;
        row.SetActive(false);
        for (var i = 0; i < m_options.Count; i++)
            AddRow(row, i);

        m_list.SetActive(true);
        Shorten(m_list, m_options.Count * ((RectTransform)row.Transform).Height);
    }

    public void Close()
    {
        Destroy(m_list.OrNull());
        Destroy(m_backdrop.OrNull());
        m_list = m_backdrop = null;
    }

    void IPointerClick.OnPointerClick(PointerEvent e)
    {
        if (IsUsable)
            Open();
    }

    protected internal override void Awake()
    {
        Label ??= Transform.FindDeep("Label")?.Get<Label>();
        Template ??= Transform.Find("Template")?.SceneObject;
        Template?.SetActive(false);
        ShowValue();
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        Close();
    }

    private void ShowValue()
    {
        if (Label.OrNull() is { } label)
            label.Text = m_value < m_options.Count ? m_options[m_value] : "";
    }

    private void AddRow(SceneObject template, int index)
    {
        var row = template.Copy(template.Transform.Parent);
        row.Name = "Item " + index;
        if (row.GetInChildren<Label>(includeInactive: true) is { } text)
            text.Text = m_options[index];

        row.Transform.FindDeep("Mark")?.SceneObject.SetActive(index == m_value);
        row.GetOrAdd<Button>().Clicked.Add(() =>
        {
            Close();
            Value = index;
        });
        row.SetActive(true);
    }

    /// <summary>Shrinks the list, towards its pivot, when its rows don't fill it.</summary>
    private static void Shorten(SceneObject list, float rows)
    {
        if (list.GetInChildren<ScrollView>()?.Transform is RectTransform view && view.Height > rows)
            ((RectTransform)list.Transform).SizeDelta -= new Vector2(0, view.Height - rows);
    }

    /// <summary>Adds an invisible button behind the list that covers everything else, so that a press beside the list closes it.</summary>
    private SceneObject? MakeBackdrop()
    {
        if (SceneObject.GetInParents<Canvas>()?.Root is not { } root)
            return null;

        var backdrop = new SceneObject("BehindList", root.Transform, isRect: true);
        ((RectTransform)backdrop.Transform).Stretch();
        SetSorting(backdrop, c_listOrder - 1);
        backdrop.Add<EmptyGraphic>();
        backdrop.Add<Button>().Clicked.Add(Close);
        return backdrop;
    }

    private static void SetSorting(SceneObject target, int order)
    {
        var canvas = target.GetOrAdd<Canvas>();
        canvas.OverrideSorting = true;
        canvas.SortingOrder = order;
    }
}

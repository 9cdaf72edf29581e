namespace Engine;

/// <summary>
/// A scrolling list that has row objects only for the entries in view. Rows may differ in length, and may be missing: a missing one takes no room.
/// The lengths of rows that were never shown are estimated from the others, so the total length is exact only once an end was reached.
/// </summary>
[Element("List", typeof(ScrollView))]
[RunOrder(RunOrders.List)]
public sealed class LoopListView : Component
{
    /// <summary>After so many missing rows in succession the list counts as ended.</summary>
    private const int c_maxMissing = 512;

    /// <summary>Limit for the estimated length of the rows after the last one in view; more costs precision.</summary>
    private const float c_maxGuess = 1_000_000;

    /// <summary>Room that an endless list keeps before and after its rows.</summary>
    private const float c_endlessRoom = 50_000;

    [Transient] private readonly List<LoopListItem> m_shown = [];
    private Func<LoopListView, int, LoopListItem?>? m_getItem;
    private LoopListSettings m_settings = new();
    [Transient] private int m_count;

    /// <summary>The first and the last entry that has a row; null until they are found.</summary>
    [Transient] private int? m_firstIndex, m_lastIndex;

    /// <summary>Sum of the measured lengths, for the average.</summary>
    [Transient] private double m_measuredLength;

    [Transient] private int m_measuredCount;
    [Transient] private bool m_isFilling;

    /// <summary>Loads the template of a row by its name; the game sets its own resource loader here.</summary>
    public static Func<string, SceneObject?> MakeTemplate { get; set; } = static name => Assets.Load<Template>("UI/" + name)?.Make(null);

    /// <summary>Room between two rows.</summary>
    public float Spacing { get; set; }

    /// <summary>Room before the first and after the last row.</summary>
    public float Padding { get; set; }

    /// <summary>Whether scrolling ends with a row at the start of the view.</summary>
    public bool Snap { get; set; }

    /// <summary>Number of entries; negative for an endless list.</summary>
    public int Count => m_count;

    public ScrollView ScrollView => field ??= SceneObject.Get<ScrollView>()!;

    /// <summary>All current rows, including those a little beyond the view.</summary>
    public ReadOnlyItems<LoopListItem> Shown => new(m_shown);

    private LoopListContent Content => field ??= new LoopListContent(ScrollView);

    private LoopListPools Pools => field ??= new LoopListPools(ScrollView);

    private float AverageLength => m_measuredLength > 0 ? (float)(m_measuredLength / m_measuredCount) : m_settings.ItemLength;

    /// <summary>Sets up the list, once, and shows its first rows.</summary>
    /// <param name="count">May be the largest number there is when the real one isn't known yet; negative for an endless list.</param>
    /// <param name="getItem">Creates and fills the row of an entry with <see cref="NewItem(string)"/>; returns null when it has none.</param>
    public void Init(int count, Func<LoopListView, int, LoopListItem?> getItem, LoopListSettings? settings = null)
    {
        if (m_getItem is not null)
        {
            Log.Error($"{this} was set up already");
            return;
        }

        m_getItem = getItem;
        m_settings = settings ?? m_settings;
        if (m_settings.RecycleBefore <= m_settings.MakeBefore || m_settings.RecycleAfter <= m_settings.MakeAfter)
        {
            Log.Error($"{this} would put rows away as soon as they are made");
            m_settings = new LoopListSettings();
        }

        ScrollView.FindParts();
        ScrollView.Content ??= LoopListContent.Make(ScrollView);
        DropCopiedRows();
        Content.PinStart();
        m_count = count;
        ResetView();
    }

    /// <summary>Does nothing when the count is the same; <see cref="RefreshShown"/> requests the rows in view again.</summary>
    /// <param name="resetPosition">Go back to the first entry; otherwise the view keeps its place as far as there are rows.</param>
    public void SetCount(int count, bool resetPosition = true)
    {
        if (count == m_count)
            return;

        m_count = count;
        ResetEnds();
        if (resetPosition)
        {
            ResetView();
            return;
        }

        for (var i = m_shown.Count - 1; i >= 0 && !IsInside(m_shown[i].Index); i--)
            RecycleAt(i);

        if (m_shown.Count == 0 && count > 0)
        {
            MoveTo(count - 1);
            return;
        }

        FillAndClamp();
    }

    /// <summary>Requests every row in view again.</summary>
    public void RefreshShown()
    {
        ResetEnds();
        m_measuredCount = 0;
        m_measuredLength = 0;
        var isAtStart = Content.Offset <= 0;
        if (m_shown.Count > 0)
            RequestRowsAgain();

        FillAndClamp();
        if (isAtStart && Content.Offset > 0)
        {
            // New rows before the first one are shown at once.
            Content.Offset = 0;
            Fill();
        }
    }

    /// <summary>Scrolls so that an entry is at the start of the view, plus an offset.</summary>
    public void MoveTo(int index, float offset = 0)
    {
        RecycleAll();
        index = m_count < 0 ? index : Math.Clamp(index, 0, Math.Max(0, m_count - 1));
        var start = GuessTop(index);
        if (RequestRowFrom(index, step: 1) is { } item)
        {
            Append(item, start);
            Content.Length = Math.Max(Content.Length, start + Content.ViewLength);
            Content.Offset = start - Padding - offset;
        }

        ScrollView.Stop();
        FillAndClamp();
    }

    /// <summary>Scrolls back to the first entry.</summary>
    public void ResetView()
    {
        RecycleAll();
        if (m_getItem is not null)
        {
            ScrollView.Stop();
            Content.Offset = 0;
            Fill();
        }
    }

    public LoopListItem? GetShownByIndex(int index) => m_shown.Find(i => i.Index == index);

    /// <summary>Returns a pooled or new row of the template; null when there is no such template.</summary>
    public LoopListItem? NewItem(string templateName) => Pools.GetItem(templateName);

    /// <summary>Returns a pooled or new copy of an object of the scene.</summary>
    public LoopListItem NewItem(SceneObject template) => Pools.GetItem(template);

    protected internal override void LateUpdate()
    {
        if (m_getItem is null)
            return;

        if (Snap && !ScrollView.IsHeld)
            SnapToRow();

        Fill();
    }

    /// <summary>Destroys the rows that were copied together with the list.</summary>
    private void DropCopiedRows()
    {
        foreach (var row in ScrollView.Content!.Children.Select(static c => c.Get<LoopListItem>()).OfType<LoopListItem>().ToArray())
            DestroyNow(row.SceneObject);
    }

    /// <summary>Moves the list towards the nearest row, once it is slow enough.</summary>
    private void SnapToRow()
    {
        var nearest = float.PositiveInfinity;
        foreach (var item in m_shown)
        {
            var distance = Math.Clamp(item.Top - Padding, 0, Content.LastOffset) - Content.Offset;
            nearest = MathF.Abs(distance) < MathF.Abs(nearest) ? distance : nearest;
        }

        if (float.IsFinite(nearest) && nearest != 0 && MathF.Abs(ScrollView.Velocity[Content.Axis]) <= m_settings.SnapSpeed)
        {
            ScrollView.Stop();
            Content.Offset += MathF.Abs(nearest) > m_settings.SnapFinish ? nearest * m_settings.SmoothRate : nearest;
        }
    }

    /// <summary>Adds the rows that come into view and recycles those that left it.</summary>
    private void Fill()
    {
        // The callback for a row may change the list, which must not fill it again meanwhile.
        if (m_isFilling)
            return;

        m_isFilling = true;
        try
        {
            FillView();
        }
        finally
        {
            m_isFilling = false;
        }
    }

    /// <summary>Recycles the rows outside the view, and adds those that are missing in it.</summary>
    private void FillView()
    {
        Reflow();
        var (from, to) = (Content.Offset, Content.Offset + Content.ViewLength);
        RecycleOutside(from - m_settings.RecycleBefore, to + m_settings.RecycleAfter);
        if (m_shown.Count == 0)
            AddFirstRow(from);

        while (m_shown.Count > 0 && m_shown[^1].Bottom < to + m_settings.MakeAfter && RequestRowFrom(m_shown[^1].Index + 1, step: 1) is { } next)
            Append(next, m_shown[^1].Bottom + Spacing);

        while (m_shown.Count > 0 && m_shown[0].Top > from - m_settings.MakeBefore && RequestRowFrom(m_shown[0].Index - 1, step: -1) is { } previous)
            Prepend(previous);

        FitContent();
        Pools.HideUnused();
    }

    /// <summary>Fills the view, and scrolls back if the list has become too short for its position.</summary>
    private void FillAndClamp()
    {
        if (m_getItem is null)
            return;

        Fill();
        if (Content.Offset < 0 || Content.Offset > Content.LastOffset)
        {
            Content.Offset = Math.Clamp(Content.Offset, 0, Content.LastOffset);
            Fill();
        }
    }

    /// <summary>Adds a row when there is none. Its entry is estimated from the scroll position.</summary>
    private void AddFirstRow(float from)
    {
        if (m_count == 0)
            return;

        var guess = Math.Max(0, (from - Padding) / (AverageLength + Spacing));
        var index = m_count < 0 ? (int)guess : (int)Math.Min(guess, m_count - 1);
        if ((RequestRowFrom(index, step: 1) ?? RequestRowFrom(index - 1, step: -1)) is { } item)
            Append(item, GuessTop(index));
    }

    /// <summary>Has the shown rows filled again, because their entries have changed.</summary>
    private void RequestRowsAgain()
    {
        var index = m_shown[0].Index;
        var top = m_shown[0].Top;
        var last = m_shown[^1].Index;
        var old = m_shown.ToArray();
        m_shown.Clear();
        for (var i = 0; index <= last; index++)
        {
            // The row that showed the entry is on top of its pool, so it will show it again.
            if (i < old.Length && old[i].Index == index)
                Pools.Recycle(old[i++]);

            if (RequestRow(index) is { } item)
            {
                Append(item, top);
                top = item.Bottom + Spacing;
            }
        }
    }

    /// <summary>Returns the first row that isn't missing, from an entry onwards in one direction.</summary>
    private LoopListItem? RequestRowFrom(int index, int step)
    {
        var nearest = index - step;
        for (var missing = 0; missing < c_maxMissing && IsInside(index) && !IsBeyondEnd(index, step); missing++, index += step)
        {
            if (RequestRow(index) is { } item)
            {
                // The average counts a missing row as one without length.
                m_measuredCount += missing;
                return item;
            }
        }

        if (step > 0)
            m_lastIndex = nearest;
        else
            m_firstIndex = nearest;

        return null;
    }

    /// <summary>Has the owner of the list fill a row for an entry; null if it gives none.</summary>
    private LoopListItem? RequestRow(int index)
    {
        LoopListItem? item = null;
        try
        {
            item = m_getItem!(this, index);
        }
        catch (Exception e)
        {
            Log.Error(e, this);
        }

        if (item is not null)
            item.Index = index;

        return item;
    }

    private bool IsInside(int index) => m_count < 0 || (index >= 0 && index < m_count);

    private bool IsBeyondEnd(int index, int step) => step > 0 ? index > m_lastIndex : index < m_firstIndex;

    private void ResetEnds() => m_firstIndex = m_lastIndex = null;

    private float GuessTop(int index) => Padding + (Math.Max(0, index) * (AverageLength + Spacing));

    private void Append(LoopListItem item, float top)
    {
        Measure(item);
        item.Top = top;
        Content.Place(item);
        m_shown.Add(item);
    }

    private void Prepend(LoopListItem item)
    {
        Measure(item);
        item.Top = m_shown[0].Top - Spacing - item.Length;
        Content.Place(item);
        m_shown.Insert(0, item);
    }

    /// <summary>Reads the length of a row, after its own layout, and counts it in the average.</summary>
    private void Measure(LoopListItem item)
    {
        if (item.Rect.LayoutCount > 0)
            Layout.RebuildNow(item.Rect);

        item.Length = item.Rect.Size[Content.Axis];
        m_measuredLength += item.Length;
        m_measuredCount++;
    }

    /// <summary>Moves rows when one before them has changed its length.</summary>
    private void Reflow()
    {
        for (var i = 0; i < m_shown.Count; i++)
        {
            var item = m_shown[i];
            var top = i == 0 ? item.Top : m_shown[i - 1].Bottom + Spacing;
            var length = item.Rect.Size[Content.Axis];
            if (top != item.Top || length != item.Length)
            {
                item.Top = top;
                item.Length = length;
                Content.Place(item);
            }
        }
    }

    /// <summary>Sets the length of the content as far as it is known, and moves the rows when the estimate for those before them has changed.</summary>
    private void FitContent()
    {
        if (m_shown.Count == 0)
        {
            Content.Length = 0;
            return;
        }

        var (first, last) = (m_shown[0], m_shown[^1]);
        var isEndless = m_count < 0;
        var isListStart = !isEndless && (first.Index == 0 || first.Index == m_firstIndex);
        var estimatedTop = isEndless ? c_endlessRoom : GuessTop(first.Index);
        if (isListStart)
            MoveFirstRowTo(Padding);
        else if (first.Top < Math.Min(estimatedTop, Content.ViewLength) || (isEndless && first.Top > c_endlessRoom * 2))
            MoveFirstRowTo(estimatedTop);

        var isListEnd = last.Index == m_lastIndex || last.Index == m_count - 1;
        var estimatedRest = isEndless ? c_endlessRoom : ((float)m_count - last.Index - 1) * (AverageLength + Spacing);
        Content.Length = last.Bottom + Padding + (isListEnd ? 0 : Math.Min(estimatedRest, c_maxGuess));
    }

    /// <summary>Moves all rows by the same distance. On the screen they stay in place.</summary>
    private void MoveFirstRowTo(float top)
    {
        var distance = top - m_shown[0].Top;
        if (distance == 0)
            return;

        foreach (var item in m_shown)
        {
            item.Top += distance;
            Content.Place(item);
        }

        Content.CompensateRowShift(distance);
    }

    private void RecycleOutside(float from, float to)
    {
        while (m_shown.Count > 0 && m_shown[^1].Top > to)
            RecycleAt(m_shown.Count - 1);

        while (m_shown.Count > 0 && m_shown[0].Bottom < from)
            RecycleAt(0);
    }

    private void RecycleAll()
    {
        while (m_shown.Count > 0)
            RecycleAt(m_shown.Count - 1);
    }

    private void RecycleAt(int place)
    {
        Pools.Recycle(m_shown[place]);
        m_shown.RemoveAt(place);
    }
}

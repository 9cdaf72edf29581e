namespace Engine;

/// <summary>
/// A scrolling list that has rows only for the entries in view. Rows may differ in length, and may be missing: a missing
/// one takes no room. The lengths of rows that were never seen are guessed from those that were, so the whole length is
/// exact only once an end was reached.
/// </summary>
[Element("List", typeof(ScrollView))]
[RunOrder(10)]
public sealed class LoopListView : Component
{
    /// <summary>So many missing rows in a line are the end of the list.</summary>
    private const int MaxMissing = 512;

    /// <summary>Beyond it a whole length means nothing to the player and costs precision.</summary>
    private const float MaxGuess = 1_000_000;

    /// <summary>Room that a list without ends keeps before and behind its rows.</summary>
    private const float EndlessRoom = 50_000;

    [Transient] private readonly List<LoopListItem> m_shown = [];
    private Func<LoopListView, int, LoopListItem?>? m_getItem;
    private LoopListSettings m_settings = new();
    [Transient] private int m_count;
    [Transient] private int? m_firstIndex, m_lastIndex;
    [Transient] private double m_seenLength;
    [Transient] private int m_seenCount;
    [Transient] private bool m_isFilling;

    /// <summary>Makes the template of a row by its name; the game puts its resource loader here.</summary>
    public static Func<string, SceneObject?> MakeTemplate { get; set; } = static name => Assets.Load<Template>("UI/" + name)?.Make(null);

    /// <summary>Room between two rows.</summary>
    public float Spacing { get; set; }

    /// <summary>Room before the first and after the last row.</summary>
    public float Padding { get; set; }

    /// <summary>Whether scrolling ends with a row at the start of the view.</summary>
    public bool Snap { get; set; }

    /// <summary>Negative for a list without ends.</summary>
    public int Count => m_count;

    public ScrollView ScrollView => field ??= SceneObject.Get<ScrollView>()!;

    /// <summary>All rows that are made, with those a little beyond the view.</summary>
    public ReadOnlyItems<LoopListItem> Shown => new(m_shown);

    private LoopListContent Content => field ??= new LoopListContent(ScrollView);

    private LoopListPools Pools => field ??= new LoopListPools(ScrollView);

    private float AverageLength => m_seenLength > 0 ? (float)(m_seenLength / m_seenCount) : m_settings.ItemLength;

    /// <param name="count">May be the largest number there is when the real one isn't known yet; negative for a list without ends.</param>
    /// <param name="getItem">Makes and fills the row of an entry with <see cref="NewItem(string)"/>, or says that there is none.</param>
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

    /// <summary>Does nothing when the count is the same; rows in view are asked for again by <see cref="RefreshShown"/>.</summary>
    /// <param name="resetPosition">Go back to the first entry; otherwise the view keeps its place as far as there are rows.</param>
    public void SetCount(int count, bool resetPosition = true)
    {
        if (count == m_count)
        {
            return;
        }

        m_count = count;
        ForgetEnds();
        if (resetPosition)
        {
            ResetView();
            return;
        }

        for (var i = m_shown.Count - 1; i >= 0 && !IsInside(m_shown[i].Index); i--)
        {
            PutAwayAt(i);
        }

        if (m_shown.Count == 0 && count > 0)
        {
            MoveTo(count - 1);
            return;
        }

        FillAndClamp();
    }

    /// <summary>Asks again for every row in view.</summary>
    public void RefreshShown()
    {
        ForgetEnds();
        (m_seenCount, m_seenLength) = (0, 0);
        var isAtStart = Content.Offset <= 0;
        if (m_shown.Count > 0)
        {
            AskAgain();
        }

        FillAndClamp();
        if (isAtStart && Content.Offset > 0)
        {
            // Rows that came before the first one are seen at once.
            Content.Offset = 0;
            Fill();
        }
    }

    /// <summary>Brings an entry to the start of the view, plus an offset.</summary>
    public void MoveTo(int index, float offset = 0)
    {
        PutAllAway();
        index = m_count < 0 ? index : Math.Clamp(index, 0, Math.Max(0, m_count - 1));
        var start = GuessTop(index);
        if (AskFrom(index, 1) is { } item)
        {
            Append(item, start);
            Content.Length = Math.Max(Content.Length, start + Content.ViewLength);
            Content.Offset = start - Padding - offset;
        }

        ScrollView.Stop();
        FillAndClamp();
    }

    /// <summary>Goes back to the first entry.</summary>
    public void ResetView()
    {
        PutAllAway();
        if (m_getItem is not null)
        {
            ScrollView.Stop();
            Content.Offset = 0;
            Fill();
        }
    }

    public LoopListItem? GetShownByIndex(int index) => m_shown.Find(i => i.Index == index);

    /// <summary>A free or new row of the template of that name; null when there is no such template.</summary>
    public LoopListItem? NewItem(string templateName) => Pools.Take(templateName);

    /// <summary>A free or new row made from an object of the scene.</summary>
    public LoopListItem NewItem(SceneObject template) => Pools.Take(template);

    protected internal override void LateUpdate()
    {
        if (m_getItem is null)
        {
            return;
        }

        if (Snap && !ScrollView.IsHeld)
        {
            SnapToRow();
        }

        Fill();
    }

    /// <summary>A copied list brings the rows of its source along.</summary>
    private void DropCopiedRows()
    {
        foreach (var row in ScrollView.Content!.Children.Select(static c => c.Get<LoopListItem>()).OfType<LoopListItem>().ToArray())
        {
            DestroyNow(row.SceneObject);
        }
    }

    private void SnapToRow()
    {
        var nearest = float.PositiveInfinity;
        foreach (var item in m_shown)
        {
            var way = Math.Clamp(item.Top - Padding, 0, Content.LastOffset) - Content.Offset;
            nearest = MathF.Abs(way) < MathF.Abs(nearest) ? way : nearest;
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
        // A callback that changes the list must not fill it a second time from inside.
        if (m_isFilling)
        {
            return;
        }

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

    private void FillView()
    {
        Reflow();
        var (from, to) = (Content.Offset, Content.Offset + Content.ViewLength);
        PutAwayOutside(from - m_settings.RecycleBefore, to + m_settings.RecycleAfter);
        if (m_shown.Count == 0)
        {
            AddFirstRow(from);
        }

        while (m_shown.Count > 0 && m_shown[^1].Bottom < to + m_settings.MakeAfter && AskFrom(m_shown[^1].Index + 1, 1) is { } next)
        {
            Append(next, m_shown[^1].Bottom + Spacing);
        }

        while (m_shown.Count > 0 && m_shown[0].Top > from - m_settings.MakeBefore && AskFrom(m_shown[0].Index - 1, -1) is { } previous)
        {
            Prepend(previous);
        }

        FitContent();
        Pools.HideUnused();
    }

    private void FillAndClamp()
    {
        if (m_getItem is null)
        {
            return;
        }

        Fill();
        if (Content.Offset < 0 || Content.Offset > Content.LastOffset)
        {
            Content.Offset = Math.Clamp(Content.Offset, 0, Content.LastOffset);
            Fill();
        }
    }

    /// <summary>Without any row left, guesses from the scroll position which entry to show.</summary>
    private void AddFirstRow(float from)
    {
        if (m_count == 0)
        {
            return;
        }

        var guess = Math.Max(0, (from - Padding) / (AverageLength + Spacing));
        var index = m_count < 0 ? (int)guess : (int)Math.Min(guess, m_count - 1);
        if ((AskFrom(index, 1) ?? AskFrom(index - 1, -1)) is { } item)
        {
            Append(item, GuessTop(index));
        }
    }

    private void AskAgain()
    {
        var (index, top, last) = (m_shown[0].Index, m_shown[0].Top, m_shown[^1].Index);
        var old = m_shown.ToArray();
        m_shown.Clear();
        for (var i = 0; index <= last; index++)
        {
            // The row that showed the entry lies on top of its pool, so it will show it again.
            if (i < old.Length && old[i].Index == index)
            {
                Pools.PutAway(old[i++]);
            }

            if (Ask(index) is { } item)
            {
                Append(item, top);
                top = item.Bottom + Spacing;
            }
        }
    }

    /// <summary>The nearest row that there is, from an entry onwards in one direction.</summary>
    private LoopListItem? AskFrom(int index, int step)
    {
        var nearest = index - step;
        for (var missing = 0; missing < MaxMissing && IsInside(index) && !IsBeyondEnd(index, step); missing++, index += step)
        {
            if (Ask(index) is { } item)
            {
                m_seenCount += missing;
                return item;
            }
        }

        if (step > 0)
        {
            m_lastIndex = nearest;
        }
        else
        {
            m_firstIndex = nearest;
        }

        return null;
    }

    private LoopListItem? Ask(int index)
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
        {
            item.Index = index;
        }

        return item;
    }

    private bool IsInside(int index) => m_count < 0 || (index >= 0 && index < m_count);

    private bool IsBeyondEnd(int index, int step) => step > 0 ? index > m_lastIndex : index < m_firstIndex;

    private void ForgetEnds() => m_firstIndex = m_lastIndex = null;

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

    private void Measure(LoopListItem item)
    {
        if (item.Rect.LayoutCount > 0)
        {
            Layout.RebuildNow(item.Rect);
        }

        item.Length = item.Rect.Size[Content.Axis];
        m_seenLength += item.Length;
        m_seenCount++;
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
                (item.Top, item.Length) = (top, length);
                Content.Place(item);
            }
        }
    }

    /// <summary>Gives the content the length of all its rows, as far as that is known, and the first row its place in it.</summary>
    private void FitContent()
    {
        if (m_shown.Count == 0)
        {
            Content.Length = 0;
            return;
        }

        var (first, last) = (m_shown[0], m_shown[^1]);
        var isFirst = m_count >= 0 && (first.Index == 0 || first.Index == m_firstIndex);
        var guess = m_count < 0 ? EndlessRoom : GuessTop(first.Index);
        var hasStrayed = first.Top < Math.Min(guess, Content.ViewLength) || (m_count < 0 && first.Top > EndlessRoom * 2);
        if (isFirst ? first.Top != Padding : hasStrayed)
        {
            MoveRows((isFirst ? Padding : guess) - first.Top);
        }

        var isLast = last.Index == m_lastIndex || last.Index == m_count - 1;
        var rest = isLast ? 0 : m_count < 0 ? EndlessRoom : ((float)m_count - last.Index - 1) * (AverageLength + Spacing);
        Content.Length = last.Bottom + Padding + Math.Min(rest, MaxGuess);
    }

    private void MoveRows(float way)
    {
        foreach (var item in m_shown)
        {
            item.Top += way;
            Content.Place(item);
        }

        Content.Follow(way);
    }

    private void PutAwayOutside(float from, float to)
    {
        while (m_shown.Count > 0 && m_shown[^1].Top > to)
        {
            PutAwayAt(m_shown.Count - 1);
        }

        while (m_shown.Count > 0 && m_shown[0].Bottom < from)
        {
            PutAwayAt(0);
        }
    }

    private void PutAllAway()
    {
        while (m_shown.Count > 0)
        {
            PutAwayAt(m_shown.Count - 1);
        }
    }

    private void PutAwayAt(int place)
    {
        Pools.PutAway(m_shown[place]);
        m_shown.RemoveAt(place);
    }
}

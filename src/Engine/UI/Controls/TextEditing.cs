namespace Engine;

/// <summary>The text, caret and selection of an input field, and their changes by keys.</summary>
internal sealed class TextEditing
{
    public string Text { get; private set; } = "";

    public int Caret { get; private set; }

    /// <summary>The other end of the selection; where the caret is when nothing is selected.</summary>
    public int Anchor { get; private set; }

    public int SelectionStart => Math.Min(Caret, Anchor);

    public int SelectionEnd => Math.Max(Caret, Anchor);

    public string Selected => Text[SelectionStart..SelectionEnd];

    /// <summary>Whether the caret can't stand at an index, because it is inside characters that are shown as one image.</summary>
    public Func<int, bool>? IsInPicture { get; set; }

    /// <summary>Replaces the text. The caret keeps its distance from the end, so that it stays put when something before it is taken out.</summary>
    public void Reset(string text)
    {
        var behind = Text.Length - Caret;
        Text = text;
        MoveTo(text.Length - behind, isSelecting: false);
    }

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

    public void MoveTo(int index, bool isSelecting)
    {
        Caret = Math.Clamp(index, 0, Text.Length);
        while (IsInside(Caret))
            Caret--;

        Anchor = isSelecting ? Math.Min(Anchor, Text.Length) : Caret;
    }

    /// <summary>Moves the caret by a character, or to where the next or the previous word begins.</summary>
    public void Step(int direction, bool isWord, bool isSelecting)
    {
        if (Caret != Anchor && !isSelecting)
        {
            MoveTo(direction < 0 ? SelectionStart : SelectionEnd, isSelecting: false);
            return;
        }

        MoveTo(Next(direction, isWord), isSelecting);
    }

    public void Insert(string text)
    {
        var start = SelectionStart;
        Text = string.Concat(Text.AsSpan(0, start), text, Text.AsSpan(SelectionEnd));
        MoveTo(start + text.Length, isSelecting: false);
    }

    /// <summary>Deletes the selection, or what lies before or behind the caret.</summary>
    public void Delete(int direction, bool isWord)
    {
        if (Caret == Anchor)
            Anchor = Next(direction, isWord);

        Insert("");
    }

    /// <summary>Returns where the caret would stand after a step by a character or a word.</summary>
    private int Next(int direction, bool isWord)
    {
        var at = Caret;
        do
        {
            at += direction;
            while (IsInside(at))
                at += direction;
        }
        while (isWord && at > 0 && at < Text.Length && (char.IsWhiteSpace(Text[at]) || !char.IsWhiteSpace(Text[at - 1])));

        return Math.Clamp(at, 0, Text.Length);
    }

    private bool IsInside(int at) => at > 0 && at < Text.Length && (char.IsLowSurrogate(Text[at]) || IsInPicture?.Invoke(at) == true);
}

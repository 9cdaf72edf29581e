using System.Numerics;

namespace Engine;

/// <summary>A text field of one or more lines. The nodes "Text" and "Placeholder" show its text.</summary>
[Element("Input", typeof(Image))]
public class InputField : Selectable, IFocusable, IDrag, IPointerClick
{
    private const float c_blinkTime = 0.5f;

    private readonly TextEditing m_editing = new();
    private string m_text = "";
    private ContentType m_contentType;
    [Transient] private string m_composition = "";
    [Transient] private CaretGraphic? m_caret;

    /// <summary>Time of the last input. The caret blinks from then on.</summary>
    [Transient] private float m_movedAt;

    /// <summary>Position of the label while its text isn't scrolled.</summary>
    [Transient] private Vector2 m_labelPosition;

    [Transient] private (string Text, float[] Places)? m_caretPositions;

    /// <summary>Raised whenever the text changes, also from code.</summary>
    public Signal<string> Changed { get; } = new();

    /// <summary>Raised with the text when the field loses the focus.</summary>
    public Signal<string> Ended { get; } = new();

    /// <summary>Raised when the player ends the input with Enter.</summary>
    public Signal Submitted { get; } = new();

    public string Text
    {
        get => m_text;
        set
        {
            if (TrySetText(value))
                Changed.Raise(m_text);
        }
    }

    /// <summary>Maximum number of characters; 0 for no limit.</summary>
    public int CharacterLimit { get; set; }

    public ContentType ContentType
    {
        get => m_contentType;
        set
        {
            m_contentType = value;
            Show();
        }
    }

    /// <summary>Whether pasted line feeds are kept. Enter ends the input all the same.</summary>
    public bool IsMultiLine { get; set; }

    public bool IsReadOnly { get; set; }

    public Label? Label { get; set; }

    /// <summary>
    /// For texts with inline images, which other code draws as a child of the hidden label. Returns the caret's distance from the start before each
    /// character and after the last; NaN where it can't stand. The caret skips and deletes such characters as one.
    /// </summary>
    public Func<string, float[]>? GetCaretPositions { get; set; }

    /// <summary>Shown while there is no text.</summary>
    public Graphic? Placeholder { get; set; }

    public bool IsFocused => ReferenceEquals(Focus.Current, this);

    protected override CursorShape HoverCursor => CursorShape.Text;

    private bool IsComposing => m_composition.Length > 0;

    /// <summary>Where the caret stands in the shown text. A composed word is shown in place of the selected text.</summary>
    private int ShownCaret => IsComposing ? m_editing.SelectionStart + m_composition.Length : m_editing.Caret;

    private int Room => CharacterLimit > 0 ? CharacterLimit : int.MaxValue;

    /// <summary>Sets the text without raising <see cref="Changed"/>.</summary>
    public void SetSilently(string text) => TrySetText(text);

    /// <summary>Gives the field the focus and selects all text.</summary>
    public void Activate()
    {
        m_editing.SelectAll();
        Focus.Set(this);
        Show();
    }

    public void Deactivate() => Focus.Leave(this);

    void IFocusable.OnFocus()
    {
        TextInput.Field = this;
        m_movedAt = Clock.UnscaledTime;
        Show();
    }

    void IFocusable.OnFocusLost()
    {
        TextInput.Field = null;

        // Some languages compose the last syllable until something else is written. It belongs to the text that a button is about to send.
        WriteComposition();
        m_editing.MoveTo(m_editing.Caret, isSelecting: false);
        Show();
        Ended.Raise(m_text);
    }

    void IFocusable.OnKey(in InputEvent e)
    {
        m_movedAt = Clock.UnscaledTime;

        // Escape cancels a suggestion or ends the editing. With an empty field the same press may also close the window.
        if (e is { Kind: InputKind.KeyDown, Key: Key.Escape } && m_text.Length + m_composition.Length > 0)
            Input.Consume(Key.Escape);

        switch (e.Kind)
        {
            case InputKind.Composition:
                // No input method writes here, but one may have got the keys right behind the one that led to this field.
                if (e.Text.Length == 0 && m_contentType != ContentType.Any)
                    WriteComposition();

                m_composition = IsReadOnly ? "" : e.Text;
                break;
            case InputKind.CompositionLost:
                WriteComposition();
                break;
            case InputKind.Text:
                m_composition = "";
                Write(e.Text);
                break;
            case InputKind.KeyDown when m_composition.Length == 0:
                Press(e.Key);
                break;
        }

        Show();
    }

    void IPointerClick.OnPointerClick(PointerEvent e)
    {
        if (e.ClickCount == 2 && IsFocused)
        {
            m_editing.SelectAll();
            Show();
        }
    }

    void IDrag.OnDrag(PointerEvent e)
    {
        if (IsFocused)
            MoveCaret(e, isSelecting: true);
    }

    protected override void OnPress(PointerEvent e)
    {
        Focus.Set(this);
        MoveCaret(e, Input.IsHeld(Key.Shift));
    }

    protected internal override void Awake()
    {
        Label ??= Transform.FindDeep("Text")?.Get<Label>();
        Placeholder ??= Transform.FindDeep("Placeholder")?.Get<Graphic>();
        if (Label.OrNull() is not { } label)
        {
            Log.Error($"{this} has no node Text to write into");
            return;
        }

        label.Markup = false;
        label.Wrap = false;
        m_labelPosition = label.Rect.AnchoredPosition;
        m_editing.IsInPicture = at => FindCaretPositions(m_editing.Text) is { } places && !float.IsFinite(places[at]);
        m_editing.Reset(m_text);
        SceneObject.GetOrAdd<RectMask>();
        m_caret = MakeCaret(label);
        Show();
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        Deactivate();
    }

    protected internal override void Update()
    {
        if (IsFocused)
            ShowCaret();
    }

    /// <summary>Creates the caret, drawn behind the text. A copied field already has that of its source.</summary>
    private static CaretGraphic MakeCaret(Label label)
    {
        var parent = label.Transform.Parent!;
        if (parent.Find("Caret")?.Get<CaretGraphic>() is not { } caret)
        {
            caret = new SceneObject("Caret", parent, isRect: true).Add<CaretGraphic>();
            caret.Transform.SiblingIndex = label.Transform.SiblingIndex;
            caret.CatchesPointer = false;
            caret.Rect.AnchorMin = label.Rect.AnchorMin;
            caret.Rect.AnchorMax = label.Rect.AnchorMax;
            caret.Rect.Pivot = label.Rect.Pivot;
            caret.Rect.SizeDelta = label.Rect.SizeDelta;
        }

        caret.Target = label;
        return caret;
    }

    /// <summary>Returns false when the text stays the same.</summary>
    private bool TrySetText(string? text)
    {
        text = TextRules.Limit(text ?? "", Room);
        if (text == m_text)
            return false;

        m_text = text;
        m_editing.Reset(text);
        Show();
        return true;
    }

    private void Press(Key key)
    {
        var isSelecting = Input.IsHeld(Key.Shift);
        var isCommand = Input.IsHeld(Key.Control) || Input.IsHeld(Key.Command);
        switch (key)
        {
            case Key.Left or Key.Right:
                m_editing.Step(key == Key.Left ? -1 : 1, isCommand, isSelecting);
                break;
            case Key.Home or Key.Up:
                m_editing.MoveTo(0, isSelecting);
                break;
            case Key.End or Key.Down:
                m_editing.MoveTo(m_text.Length, isSelecting);
                break;
            case Key.Backspace or Key.Delete when !IsReadOnly:
                m_editing.Delete(key == Key.Backspace ? -1 : 1, isCommand);
                ApplyEdit();
                break;
            case Key.Enter or Key.Escape:
                Deactivate();
                if (key == Key.Enter)
                    Submitted.Raise();

                break;
            case Key.Tab:
                ActivateNeighbour(isSelecting ? -1 : 1);
                break;
            case Key.A when isCommand:
                m_editing.SelectAll();
                break;
            case Key.C or Key.X when isCommand && m_editing.Selected.Length > 0 && m_contentType != ContentType.Password:
                Clipboard.Write(m_editing.Selected);
                if (key == Key.X)
                    Write("");

                break;
            case Key.V when isCommand:
                Write(Clipboard.Read());
                break;
        }
    }

    /// <summary>Moves the focus to the next or previous field of the window, from the last one to the first.</summary>
    private void ActivateNeighbour(int step)
    {
        if (SceneObject.GetInParents<Canvas>() is not { } window)
            return;

        var fields = window.SceneObject.GetAllInChildren<InputField>().FindAll(field => field == this || (field.IsUsable && !field.IsReadOnly));
        var neighbour = fields[(fields.IndexOf(this) + step + fields.Count) % fields.Count];
        if (neighbour != this)
            neighbour.Activate();
    }

    /// <summary>Replaces the selection by a text, of which only allowed characters are used.</summary>
    private void Write(string text)
    {
        if (IsReadOnly)
            return;

        var left = Room - (m_text.Length - m_editing.Selected.Length);
        m_editing.Insert(TextRules.Limit(TextRules.Filter(text, m_contentType, IsMultiLine), Math.Max(0, left)));
        ApplyEdit();
    }

    /// <summary>
    /// Writes what an input method is still composing. Letters that wait for a Chinese word stay as they were typed, without what the method shows between
    /// them: "li'xi a" is "lixia".
    /// </summary>
    private void WriteComposition()
    {
        var unfinished = string.Concat(m_composition.Where(static c => c != '\'' && !char.IsWhiteSpace(c)));
        m_composition = "";
        if (unfinished.Length > 0)
            Write(unfinished);
    }

    /// <summary>Takes over the edited text, and raises <see cref="Changed"/> if it is another one.</summary>
    private void ApplyEdit()
    {
        if (m_editing.Text != m_text)
        {
            m_text = m_editing.Text;
            Changed.Raise(m_text);
        }
    }

    private void MoveCaret(PointerEvent e, bool isSelecting)
    {
        if (Label.OrNull() is { } label && PixelRay.Through(e.Position, e.PressCamera).Hits(label.Rect, out var point))
        {
            m_editing.MoveTo(m_caret!.IndexAt(label, point), isSelecting);
            m_movedAt = Clock.UnscaledTime;
            Show();
        }
    }

    /// <summary>Updates the label, the placeholder and the caret.</summary>
    private void Show()
    {
        if (Label.OrNull() is not { } label || m_caret is null)
            return;

        var shown = IsComposing ? string.Concat(m_text.AsSpan(0, m_editing.SelectionStart), m_composition, m_text.AsSpan(m_editing.SelectionEnd)) : m_text;
        label.Text = m_contentType == ContentType.Password ? new string('*', shown.Length) : shown;
        m_caret.Places = FindCaretPositions(shown);
        if (Placeholder.OrNull() is { } placeholder)
            placeholder.Enabled = shown.Length == 0;

        ShowCaret();
        KeepCaretInView(label);
    }

    /// <summary>Returns the result of <see cref="GetCaretPositions"/>, which is called once for each text; null for plain texts.</summary>
    private float[]? FindCaretPositions(string text)
    {
        if (GetCaretPositions is { } find && text != m_caretPositions?.Text)
            m_caretPositions = (text, find(text));

        return m_caretPositions?.Places;
    }

    private void ShowCaret()
    {
        if (m_caret.OrNull() is not { } caret || Label.OrNull() is not { } label)
            return;

        var isShown = IsFocused && (int)((Clock.UnscaledTime - m_movedAt) / c_blinkTime) % 2 == 0;
        caret.Color = label.Color with { A = 1 };
        caret.Show(m_editing.SelectionStart, IsComposing ? m_editing.SelectionStart : m_editing.SelectionEnd, ShownCaret, isShown);
        if (IsFocused)
            TextInput.Caret = ToPixels(label, caret.PlaceOf(label, ShownCaret));
    }

    /// <summary>Scrolls a text that is larger than the field, so that the caret is visible.</summary>
    private void KeepCaretInView(Label label)
    {
        label.Rect.AnchoredPosition = m_labelPosition;
        var caret = m_caret!.PlaceOf(label, ShownCaret);
        var area = label.Rect.Rect;
        var over = new Vector2(Math.Max(0, caret.XMax - area.XMax) + Math.Min(0, caret.XMin - area.XMin), 0);
        label.Rect.AnchoredPosition = m_caret.Rect.AnchoredPosition = m_labelPosition - over;
    }

    private static Rect ToPixels(Label label, Rect place) =>
        label.SceneObject.GetInParents<Canvas>()?.Root.Camera.OrNull() is { } camera ? camera.ScreenRectOf(label.Rect, place) : default;
}
